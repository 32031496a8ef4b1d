namespace Corvane.NPlayers.Ludo;

/// <summary>Whoever stands further down the screen hides those behind.</summary>
internal static class Depth
{
    private const int Middle = 40;
    private const float StepsPerUnit = 6;

    public static int OrderAt(Vector3 place) => Middle - (int)MathF.Round(StepsPerUnit * place.Y);
}
