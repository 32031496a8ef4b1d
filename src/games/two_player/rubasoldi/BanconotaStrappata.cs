namespace Corvane.Lumira.Rubasoldi;

/// <summary>The halves of a torn banknote fly apart and fade.</summary>
public sealed class BanconotaStrappata : Component
{
    private const float TempoDissolvenza = 1.5f;

    public Body2D pezzoUno { get; set; } = null!;

    public Body2D pezzoDue { get; set; } = null!;

    public float potenzaGravita { get; set; } = 1;

    protected override void OnFirstFrame()
    {
        var spinta = Transform.Up.ToVector2() * potenzaGravita;
        pezzoUno.AddForce(spinta, ForceKind.Impulse);
        pezzoDue.AddForce(-spinta, ForceKind.Impulse);
        TarselTween.Alpha(pezzoUno.Owner, 0, TempoDissolvenza).SetOnComplete(() => Owner.Active = false);
        TarselTween.Alpha(pezzoDue.Owner, 0, TempoDissolvenza);
    }
}
