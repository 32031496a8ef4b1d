namespace Corvane.NPlayers.Throw;

/// <summary>A snowman's face. After a hit it may sit on the back of his head for a moment.</summary>
public sealed class ThrowFace : Component
{
    private const float Shift = 0.06f;
    private const float DazedTime = 0.75f;
    private const float BackwardsTime = 0.35f;
    private const float TurnTime = 0.18f;

    /// <summary>Farther out than that, a word would not be seen whole.</summary>
    private const float WordReach = 5.4f;

    /// <summary>How wide eyes open that see a ball come, for as long as most balls fly.</summary>
    private const float Fright = 1.2f;
    private const float FrightTime = 1.6f;

    private static readonly StringaTradotta Hm = new("Hm?");

    public Eyes Eyes { get; set; } = null!;

    /// <summary>His nose, which points where he looks.</summary>
    public Transform Carrot { get; set; } = null!;

    /// <summary>Open when he is frightened; too small to be seen otherwise.</summary>
    public Transform Mouth { get; set; } = null!;

    /// <summary>Stays on a head that was hit, until something else is.</summary>
    public SceneObject Plaster { get; set; } = null!;

    public AudioClip HmSound { get; set; } = null!;

    /// <param name="direction">1 to the right, -1 to the left.</param>
    public void Look(int direction)
    {
        Transform.LocalPosition = new Vector3(direction * Shift, 0, 0);
        Carrot.LocalScale = new Vector3(direction, 1, 1);
    }

    /// <summary>A ball comes.</summary>
    public void Fear()
    {
        var fright = Curve.Through((0, 0), (0.1f, 1), (0.85f, 1), (1, 0));
        TarselTween.Punch(Eyes.Owner, Fright * Eyes.Transform.LocalScale, FrightTime, fright);
        TarselTween.Punch(Mouth.Owner, Vector3.One, FrightTime, fright);
    }

    /// <summary>A head that was shot off its shoulders wonders where the rest of it is.</summary>
    public void Hit(bool isHeadshot)
    {
        Eyes.Mood = Mood.Ouch;
        Plaster.Active = isHeadshot;
        if (!isHeadshot) return;
        TarselTween.DelayedCall(Owner, () =>
        {
            Eyes.Mood = Mood.Awake;
            HmSound.Play();
            var place = Transform.Position;
            Effects.FloatingText(new Vector3(Math.Clamp(place.X, -WordReach, WordReach), place.Y + 0.8f, 0), Hm, Palette.Sun, 1.3f);
        }, DazedTime);
    }

    /// <summary>In a hurry he has put his head on backwards.</summary>
    public void Recover()
    {
        TarselTween.Cancella(Owner);
        Eyes.Mood = Mood.Awake;
        Transform.LocalScale = new Vector3(0, 1, 1);
        TarselTween.ScalaX(Owner, 1, TurnTime).SetDelay(BackwardsTime);
    }

    public void Smile() => Eyes.Mood = Mood.Hooray;

    public void Smile(float seconds) => Eyes.Show(Mood.Hooray, seconds);
}
