namespace Corvane.Lumira.Bowling;

/// <summary>The ball is heard as it rolls, and seen to hit.</summary>
public sealed class Palla : Component
{
    private const float VelocitaMassima = 12;

    private Vector3 posizionePrecedente;

    public AudioSource rotolio { get; set; } = null!;

    public LaneEffects effetti { get; set; } = null!;

    protected override void OnFrame()
    {
        var posizione = Transform.Position;
        var velocita = MathF.Min(Vector3.Distance(posizione, posizionePrecedente) / Clock.FrameLength, VelocitaMassima) / VelocitaMassima;
        posizionePrecedente = posizione;
        rotolio.Volume = 0.8f * velocita;
        rotolio.Pitch = 0.7f + 0.6f * velocita;
    }

    protected override void OnCollisionStarted(Contact3D contact)
    {
        if (contact.Object.Get<Birillo>() is not null) effetti.UrtoPalla(contact.Point, contact.RelativeVelocity.Length());
    }
}
