namespace Corvane.Lumira.Sumo;

/// <summary>How a wrestler takes it: the nudges, the danger, the bath.</summary>
public sealed class SumokaLook : Component
{
    private const float BathPlace = 4.4f;
    private const float FlightTime = 0.35f;

    /// <summary>This near to the rope, the calm is gone.</summary>
    private const float Danger = 1;

    public Sumoka wrestler { get; set; } = null!;

    public Figure head { get; set; } = null!;

    /// <summary>What lies on the head, and swims.</summary>
    public SceneObject orange { get; set; } = null!;

    /// <summary>All that goes under.</summary>
    public SceneObject body { get; set; } = null!;

    /// <summary>Foam around its neck while it bathes.</summary>
    public SceneObject foam { get; set; } = null!;

    public Particles splash { get; set; } = null!;

    public AudioClip bump { get; set; } = null!;

    public AudioClip plunge { get; set; } = null!;

    public AudioClip sigh { get; set; } = null!;

    /// <summary>Slides over the rope and into the warm water.</summary>
    public void Plunge()
    {
        wrestler.myRigidbody.Simulated = false;
        head.Eyes.Mood = Mood.Awake;
        TarselTween.MuoviY(wrestler.Owner, -wrestler.Up * BathPlace, FlightTime).SetOnComplete(() =>
        {
            plunge.Play();
            splash.Play();
            Camera.Main!.Push(new Vector2(0, -wrestler.Up));
            TarselTween.Alpha(body, 0, 0.12f);
            foam.Active = true;
            TarselTween.Salta(orange, new Vector3(0, 0.35f, 0), 0.6f).SetLocalCoordinate();
            TarselTween.DelayedCall(Owner, Relax, 0.3f);
        });
    }

    public void Win() => head.Rejoice(0.2f);

    public void ClimbOut()
    {
        TarselTween.Alpha(body, 1, 0);
        foam.Active = false;
        head.Eyes.Mood = Mood.Awake;
    }

    /// <summary>It pushes with its eyes closed, for as long as it can afford to.</summary>
    protected override void OnFrame()
    {
        if (!wrestler.controllerLivello.canTap) return;
        head.Eyes.Mood = wrestler.posizione == Posizione.Neutro || wrestler.RoomBehind < Danger ? Mood.Awake : Mood.Asleep;
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (contact.Other.Body is not { } other) return;
        bump.PlayHit(contact.RelativeVelocity.Length(), 4);
        head.Squash();
        if (wrestler.myRigidbody.Velocity.Length() + 0.01f <= other.Velocity.Length()) return;
        VFXManager.Instance!.Esplosione(
            TipoImpatto.RadialePiccolo, contact.Point.ToVector3(), -Vector3.UnitZ, Vector3.UnitY, Color.Hex("#000000"), 0.5f, 200);
    }

    private void Relax()
    {
        head.Eyes.Mood = Mood.Asleep;
        sigh.Play();
    }
}
