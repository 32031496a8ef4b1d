using System.Collections;

namespace Corvane.NPlayers.SnakeLadders;

/// <summary>Sleeps until somebody comes near. Whoever it swallows bulges down its body and is burped out at the tail.</summary>
public sealed class Snake : Component
{
    private const float GapingSize = 1.5f;
    private const float GulpSize = 2.3f;
    private const float BurpSize = 0.7f;

    /// <summary>From the tail to the word, which stands on the side where there is more room.</summary>
    private static readonly Vector2 BurpPlace = new(1.5f, 0.6f);

    private static readonly StringaTradotta BurpWord = new("Burp!");

    public BoardItem Item { get; set; } = null!;

    public Figure Head { get; set; } = null!;

    public SceneObject Mouth { get; set; } = null!;

    /// <summary>One for the shape of each side.</summary>
    public Dictionary<Side, SceneObject> Bulges { get; } = [];

    public AudioClip GulpSound { get; set; } = null!;

    public AudioClip SlideSound { get; set; } = null!;

    public AudioClip BurpSound { get; set; } = null!;

    /// <summary>Nobody lets it sleep.</summary>
    public void Watch(Transform? traveller)
    {
        Head.Eyes.Mood = traveller is null ? Mood.Asleep : Mood.Awake;
        Head.Eyes.Target = traveller;
    }

    /// <summary>Somebody is on the way right into its mouth.</summary>
    public void Gape()
    {
        Head.Eyes.Mood = Mood.Awake;
        Mouth.Active = true;
        TarselTween.Scala(Head.Owner, GapingSize, 0.3f).SetCancellaTweenSimili();
    }

    /// <summary>To be awaited, from the first bite to the burp.</summary>
    public IEnumerator Swallow(Side side, float gulpTime, float slideTime)
    {
        TarselTween.Scala(Head.Owner, GulpSize, gulpTime / 2).SetCancellaTweenSimili();
        yield return Wait.Seconds(gulpTime);
        GulpSound.Play();
        SlideSound.Play(volume: 0.6f);
        Mouth.Active = false;
        TarselTween.Scala(Head.Owner, 1, gulpTime).SetCancellaTweenSimili();

        var bulge = Bulges[side];
        bulge.Active = true;
        for (var time = 0f; time < slideTime; time += Clock.Delta)
        {
            bulge.Transform.Position = Item.Path.PointAlong(1 - time / slideTime);
            yield return null;
        }

        bulge.Active = false;
        BurpSound.Play();
        var tail = Item.Path.PointAlong(0);
        Effects.Dust(tail, Palette.Leaf.Light, 2);
        Effects.Announce(tail + new Vector3(-MathF.Sign(tail.X) * BurpPlace.X, BurpPlace.Y, 0), BurpWord, Palette.Leaf, BurpSize);
        Head.Eyes.Mood = Mood.Asleep;
    }
}
