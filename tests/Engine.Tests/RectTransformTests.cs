/// <summary>
/// Checks where interface elements end up on a canvas of 720 by 1280, as the expected numbers
/// imply. The tests place an element by anchors, pivot, position and size, and then read its
/// corners, hit tests or size. The canvas is made anew for each test and gets its Canvas component
/// in the constructor, before any element hangs on it.
/// </summary>
public sealed class RectTransformTests
{
    private readonly SceneObject canvas = UiObject.Create("canvas");

    public RectTransformTests() => canvas.Add<Canvas>();

    /// <summary>
    /// With both anchors at one point, SizeDelta is the size itself: in the second case the right
    /// edge is 720 - 10 = 710 and the left one 710 - 100 = 610. With anchors apart it is added to
    /// the distance between them: in the fourth case the width is 720 - 60 = 660, centred from 30
    /// to 690.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0, 0, 0, 10, 20, 100, 50, 10, 20, 110, 70)]
    [InlineData(1, 1, 1, 1, 1, 1, -10, -20, 100, 50, 610, 1210, 710, 1260)]
    [InlineData(0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0, 0, 100, 50, 310, 615, 410, 665)]
    [InlineData(0, 0, 1, 1, 0.5f, 0.5f, 0, 0, -60, -80, 30, 40, 690, 1240)]
    [InlineData(0, 1, 1, 1, 0.5f, 1, 0, -30, -40, 90, 20, 1160, 700, 1250)]
    public void HangsBetweenItsAnchors(
        float minX, float minY, float maxX, float maxY, float pivotX, float pivotY, float x, float y, float width, float height,
        float left, float bottom, float right, float top)
    {
        var element = new SceneObject("element", canvas).Rect();
        (element.AnchorMin, element.AnchorMax) = (new Vector2(minX, minY), new Vector2(maxX, maxY));
        (element.Pivot, element.AnchoredPosition, element.SizeDelta) = (new Vector2(pivotX, pivotY), new Vector2(x, y), new Vector2(width, height));

        var corners = new Vector3[4];
        element.GetWorldCorners(corners);
        // Corner 0 is the lower left one and corner 2 the upper right one, diagonally opposite.
        Assert.Equal(new Vector3(left, bottom, 0), corners[0]);
        Assert.Equal(new Vector3(right, top, 0), corners[2]);
    }

    [Theory]
    [InlineData(0, 1, 1, 110, 105, true)]
    [InlineData(0, 1, 1, 90, 105, false)]
    [InlineData(180, 1, 1, 90, 95, true)]
    [InlineData(180, 1, 1, 110, 105, false)]
    [InlineData(90, 1, 1, 95, 150, true)]
    [InlineData(90, 1, 1, 150, 105, false)]
    [InlineData(0, -1, -1, 90, 95, true)]
    [InlineData(0, 2, 1, 290, 105, true)]
    [InlineData(0, 0, 1, 100, 105, false)]
    public void FingersMeetTurnedAndScaledElementsWhereTheyAppear(float angle, float scaleX, float scaleY, float x, float y, bool met)
    {
        var element = new SceneObject("element", canvas);
        // With the pivot in the lower left corner, the element turns and scales about (100, 100).
        // At 180 degrees it covers x from 0 to 100 and y from 80 to 100, so (90, 95) meets it; at
        // 90 degrees it covers x from 80 to 100 and y from 100 to 200. Scaled to zero it has no
        // area to meet.
        element.Rect().Pivot = Vector2.Zero;
        element.Rect().SizeDelta = new Vector2(100, 20);
        (element.Transform.Position2D, element.Transform.Angle) = (new Vector2(100, 100), angle);
        element.Transform.LocalScale = new Vector3(scaleX, scaleY, 1);
        element.Add<Image>();

        Assert.Equal(met, element.Rect().ContainsScreenPoint(new Vector2(x, y)));
        Assert.Equal(met, UserInterface.IsOver(new Vector2(x, y)));
    }

    [Fact]
    public void StretchedElementsFollowTheirParentsSize()
    {
        var panel = new SceneObject("panel", canvas).Rect();
        var filling = new SceneObject("filling", panel.Owner).Rect();
        filling.Stretch(left: 10, bottom: 20, right: 30, top: 40);
        // A new panel measures 100 by 100, of which the margins leave 100 - 10 - 30 = 60 and 100 -
        // 20 - 40 = 40.
        Assert.Equal(new Vector2(60, 40), filling.Size);

        panel.SizeDelta = new Vector2(300, 200);
        Assert.Equal(new Vector2(260, 140), filling.Size);
        // The panel is centred at (360, 640), so its lower left corner is at (210, 540). Adding
        // the margins 10 and 20 and half the filling's size, 130 and 70, gives (350, 630).
        Assert.Equal(new Vector2(360 - 150 + 10 + 130, 640 - 100 + 20 + 70), filling.Position2D);
    }
}
