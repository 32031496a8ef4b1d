namespace Corvane.Lumira.FlappyDunk;

public sealed class BallWings : Component
{
    private const float DownTime = 0.1f;
    private const float UpTime = 0.2f;

    private float frontStart;
    private float backStart;

    public SceneObject FrontWing { get; set; } = null!;

    public SceneObject BackWing { get; set; } = null!;

    /// <summary>Degrees at the end of a beat.</summary>
    public float FlapRotation { get; set; }

    /// <summary>One beat.</summary>
    public void Animate()
    {
        TarselTween.Cancella(FrontWing);
        TarselTween.Cancella(BackWing);
        Turn(BackWing, -FlapRotation, DownTime).SetFrom(backStart).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn);
        Turn(FrontWing, FlapRotation, DownTime).SetFrom(frontStart).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn).SetOnComplete(() =>
        {
            Turn(BackWing, backStart, UpTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
            Turn(FrontWing, frontStart, UpTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        });
    }

    protected override void OnCreated()
    {
        frontStart = FrontWing.Transform.LocalAngle;
        backStart = BackWing.Transform.LocalAngle;
    }

    private static Tween Turn(SceneObject wing, float angle, float time) => TarselTween.RuotaZ(wing, angle, time);
}
