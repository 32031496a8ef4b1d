namespace Corvane.Lumira.Stercorari;

/// <summary>Strolls across the meadow, and leaves something in the middle.</summary>
public sealed class Elephant : Component
{
    /// <summary>From the middle of the meadow to where nobody sees her.</summary>
    private const float Away = 7.5f;

    /// <summary>From what she drops to the middle of her.</summary>
    private const float Rear = 0.9f;

    /// <summary>Seconds until she has come to whoever lost.</summary>
    private const float Hurry = 0.9f;
    private const float Leaving = 4;

    public AudioClip Steps { get; set; } = null!;

    public AudioClip Trumpet { get; set; } = null!;

    public Burden Burden { get; set; } = null!;

    /// <summary>Where she is drawn when she passes before the burrows.</summary>
    public int NearOrder { get; set; }

    public void Stroll(float seconds)
    {
        Owner.Active = true;
        Steps.Play();
        Walk(-Away, Away, seconds).SetOnComplete(() => Owner.Active = false);
    }

    /// <summary>The last ball is the largest, and whoever lost gets it on their head.</summary>
    public void Bury(Vector2 loser)
    {
        Owner.Active = true;
        Transform.Parent!.Position2D = loser;
        if (Vector2.Dot(loser, Screen.Up) < 0) Get<SortingGroup>()!.SortingOrder = NearOrder;
        Trumpet.Play();
        Walk(-2 * Away, 0, Hurry).SetOnComplete(() =>
        {
            Burden.Land(loser);
            Walk(0, 2 * Away, Leaving);
        });
    }

    private Tween Walk(float from, float to, float seconds)
    {
        Transform.LocalPosition = new Vector3(from + Rear, 0, 0);
        return TarselTween.Muovi(Owner, new Vector3(to + Rear, 0, 0), seconds).SetLocalCoordinate().SetCancellaTweenSimili();
    }
}
