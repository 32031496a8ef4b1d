/// <summary>Shows how far the player came in a game.</summary>
internal static class LevelDisplay
{
    public static (SceneObject Display, Label Text) AddLevel(this SceneObject card, float x, float y)
    {
        var display = card.AddPart("Level", x, y, 170, 60);
        display.AddPlate(Palette.Grape.Base, 22, Palette.Grape.Lip, lipHeight: 6);
        var text = display.AddLabel("", 28, FontWeight.Bold);
        text.Color = Color.White;
        return (display, text);
    }

    /// <summary>Nothing is shown before the first level is done.</summary>
    public static void ShowLevel(this SceneObject display, Label text, Gioco gioco)
    {
        var level = GameUser.FindOrInitialize(gioco.id).levelNumber;
        display.Active = level > 0;
        text.Text = Texts.Level.Fill(level);
    }
}
