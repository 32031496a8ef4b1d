using System.Numerics;

/// <summary>A ball that rolls to and fro and turns blue when it is touched. Stands in for the loader.</summary>
internal sealed class Hello : Component, IPointerHandler
{
    [Scene("Loader")]
    internal static void Build()
    {
        new SceneObject("Camera").Add<Camera>(camera => camera.Background = Color.Hex("#FFF4E0"));
        var canvas = UiObject.Create("Hello");
        canvas.Add<Canvas>();
        var ball = UiObject.Create("Ball", canvas);
        ball.Rect().SizeDelta = new Vector2(160, 160);
        ball.Add<Image>(image => (image.Color, image.CornerRadius) = (Color.Hex("#EF3D4A"), 80));
        ball.Add<Hello>();
    }

    public void OnPointerDown(PointerEvent pointer) => Get<Image>()!.Color = Color.Hex("#2FA4FF");

    protected override void OnFrame() => this.Rect().AnchoredPosition = new Vector2(60 * MathF.Sin(Clock.RealNow), 0);
}
