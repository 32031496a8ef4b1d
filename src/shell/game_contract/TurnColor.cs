namespace Corvane.Shared.NPlayers;

public static class TurnColor
{
    /// <summary>The floor around the game takes the colour of whoever is in turn.</summary>
    public static Tween ShowTurn(this Camera camera, Player player, float seconds = 0.3f) =>
        camera.FadeTo(PlayerMethods.GetBackgroundColor(player), seconds);

    public static Tween FadeTo(this Camera camera, Color background, float seconds) =>
        TarselTween.Colore(camera.Owner, camera.Background, background, seconds)
            .SetCancellaTweenSimili()
            .SetOnUpdate((Color color) => camera.Background = color);
}
