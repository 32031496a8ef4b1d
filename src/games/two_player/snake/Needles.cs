namespace Corvane.Lumira.Snake;

/// <summary>Two needles that click for every second in which the scarves get longer.</summary>
public sealed class Needles : Component
{
    private const float Swing = 9;
    private const float SwingTime = 0.25f;

    /// <summary>They take turns.</summary>
    public SceneObject[] Pair { get; set; } = [];

    public void Click(bool tic) => TarselTween.RuotaZ(Pair[tic ? 0 : 1], tic ? Swing : -Swing, SwingTime).SetAdditivo().SetCurvaAnimazione(TipoCurvaAnimazione.Pulse);
}
