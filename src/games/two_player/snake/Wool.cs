namespace Corvane.Lumira.Snake;

/// <summary>The ball from which the scarves are knitted, and which winds up what unravels.</summary>
public sealed class Wool : Component
{
    private const float Swing = 9;
    private const float SwingTime = 0.25f;

    public Transform Ball { get; set; } = null!;

    /// <summary>The needles, which take turns.</summary>
    public SceneObject[] Needles { get; set; } = [];

    public void Click(bool tic) =>
        TarselTween.RuotaZ(Needles[tic ? 0 : 1], tic ? Swing : -Swing, SwingTime).SetAdditivo().SetCurvaAnimazione(TipoCurvaAnimazione.Pulse);
}
