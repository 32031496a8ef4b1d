namespace Corvane.NPlayers.Yazy;

/// <summary>What makes a die somebody: eyes that stick out at its top, a nightcap for its naps, and hops.</summary>
public sealed class DieBody : Component
{
    private const float HopTime = 0.32f;

    public Eyes Eyes { get; set; } = null!;

    /// <summary>Carries the eyes, and is drawn in while the die tumbles.</summary>
    public SceneObject Head { get; set; } = null!;

    public SceneObject Nightcap { get; set; } = null!;

    /// <summary>How high it hops.</summary>
    public float Height { get; set; }

    public bool IsAsleep
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Eyes.Mood = value ? Mood.Asleep : Mood.Awake;
            if (value) Nightcap.Appari();
            else Nightcap.Scompari();
        }
    }

    /// <summary>Something has frightened it, or woken it up.</summary>
    public void Startle()
    {
        Eyes.Show(Mood.Ouch, 0.5f);
        Hop(Randomness.Range(0.5f, 1.2f));
    }

    /// <param name="height">As a share of its usual hop.</param>
    public void Hop(float height = 1, float delay = 0)
    {
        // The last one may still be on its way.
        TarselTween.Cancella(Owner, TweenKind.Muovi);
        Transform.LocalPosition = Vector3.Zero;
        TarselTween.Salta(Owner, new Vector3(0, height * Height, 0), HopTime).SetLocalCoordinate().SetDelay(delay);
    }
}
