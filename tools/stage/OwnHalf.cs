/// <summary>The half of the playfield in which a side's own fingers are.</summary>
internal static class OwnHalf
{
    public static Rect Of(Side side)
    {
        var areBeside = Display.IsWideForGames && !Screen.IsLying;
        var size = areBeside ? new Vector2(Screen.Width / 2, Screen.Height) : new Vector2(Screen.Width, Screen.Height / 2);
        return Rect.Around(Screen.MiddleOf(side), size);
    }
}
