namespace Corvane.Lumira.Rubasoldi;

/// <summary>The halves of a torn banknote fly apart and fade.</summary>
public sealed class BanconotaStrappata : Component
{
    private const float FadeTime = 1.5f;

    public Body2D pezzoUno { get; set; } = null!;

    public Body2D pezzoDue { get; set; } = null!;

    public float potenzaGravita { get; set; } = 1;

    protected override void OnFirstFrame()
    {
        var push = Transform.Up.ToVector2() * potenzaGravita;
        pezzoUno.AddForce(push, ForceKind.Impulse);
        pezzoDue.AddForce(-push, ForceKind.Impulse);
        TarselTween.Alpha(pezzoUno.Owner, 0, FadeTime).SetOnComplete(() => Owner.Active = false);
        TarselTween.Alpha(pezzoDue.Owner, 0, FadeTime);
    }
}
