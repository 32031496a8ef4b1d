public sealed class ToastHintTests
{
    private readonly TestWorld world = new();
    private readonly SceneObject canvas = UiObject.Create("canvas");
    private readonly ToastHint toast;

    public ToastHintTests()
    {
        canvas.Add<Canvas>();
        toast = canvas.AddToastHint();
    }

    [Fact]
    public void ToastsKeepApart()
    {
        var hidden = 0;
        Assert.True(toast.ShowToast("one", 1, new ToastOptions { onHide = () => hidden++ }));
        Assert.False(toast.ShowToast("two", 1, new ToastOptions { ignoreTimeSinceLastHid = true }));
        world.Play(1.1f);
        Assert.Equal((false, true, 0), (toast.CurrentlyShowing, toast.CurrentlyVisible, hidden));
        world.Play(0.7f);
        Assert.Equal((false, 1, false), (toast.CurrentlyVisible, hidden, toast.Owner.Active));

        Assert.False(toast.ShowToast("two", 1, new ToastOptions()));
        Assert.True(toast.ShowToast("two", 1, new ToastOptions { ignoreTimeSinceLastHid = true }));
        Assert.Equal("two", toast.text.text);
    }

    [Fact]
    public void OnlyAWholeTapClosesIt()
    {
        toast.ShowToast("read me", 20, new ToastOptions());
        Tap(0.1f, 0.4f);
        Assert.True(toast.CurrentlyShowing);
        Tap(0.1f, 0.1f);
        Assert.False(toast.CurrentlyShowing);

        toast.ShowToast("stay", 20, new ToastOptions { ignoreTimeSinceLastHid = true, userHidingDisabled = true });
        Tap(1, 0.1f);
        Assert.True(toast.CurrentlyShowing);
    }

    [Fact]
    public void ItGrowsAndShrinksBackAndStaysBelowTheCloseButton()
    {
        var closeButton = new SceneObject("close", canvas);
        closeButton.Rect().AnchoredPosition = new Vector2(0, 300);
        (toast.gameCanvasRect, toast.closeButtonRect) = (canvas.Rect(), closeButton.Rect());
        var height = toast.background.SizeDelta.Y;

        toast.ShowToast("high", 1, new ToastOptions { extendHeight = 40, limitYOffsetToNotBeTooHigh = true });
        world.Play(0.5f);
        Assert.Equal(height + 40, toast.background.SizeDelta.Y);
        Assert.Equal(350 + 26, toast.background.TopYInAncestor(canvas.Rect()), 0.01);
        toast.Hide(instant: true);
        toast.ShowToast("low", 1, new ToastOptions { ignoreTimeSinceLastHid = true });
        Assert.Equal((height, 0), (toast.background.SizeDelta.Y, toast.background.AnchoredPosition.Y));
    }

    [Theory]
    [InlineData(PointDir.DownRight, -25, 25)]
    [InlineData(PointDir.DownLeft, 25, 25)]
    [InlineData(PointDir.UpLeft, 25, -25)]
    [InlineData(PointDir.UpRight, -25, -25)]
    public void TheFingerComesFromTheOtherSide(PointDir dir, float x, float y)
    {
        var target = new SceneObject("target", canvas);
        target.Rect().AnchoredPosition = new Vector2(100, -200);
        toast.ShowToast("there", 5, new ToastOptions { pointAt = target, pointAtDir = dir });
        Assert.False(toast.pointerHolderRect.Owner.Active);
        world.Play(1);
        Assert.True(toast.pointerHolderRect.Owner.Active);
        var away = toast.pointerHolderRect.Position - target.Transform.Position;
        Assert.Equal((x, y), (MathF.Round(away.X), MathF.Round(away.Y)));
    }

    private void Tap(float wait, float length)
    {
        world.Play(wait);
        Fingers.Press(1, Screen.Size / 2);
        world.Play(length);
        Fingers.Release(1);
        world.Play(0.05f);
    }
}
