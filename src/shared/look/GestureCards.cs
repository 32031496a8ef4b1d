/// <summary>Puts up cards that show what a hand does.</summary>
public static class GestureCards
{
    private static readonly Vector2 Size = new(380, 180);

    /// <summary>A card for what a side's hand does now, unless it is told otherwise. Its middle lies that far from the parent's.</summary>
    public static GestureCard AddGestureCard(this SceneObject parent, Side side, float x, float y, Action<GestureCard>? configure = null)
    {
        var item = parent.AddPart($"{side} hand", x, y, Size.X, Size.Y);
        item.AddPlate(Palette.Plum.Shade, 40, Palette.Plum.Lip, 9).IsTouchTarget = false;
        return item.Add<GestureCard>(card =>
        {
            card.Side = side;
            configure?.Invoke(card);
        });
    }
}
