using System.Collections;

namespace Corvane.Norvik.SoccerStars;

/// <summary>The fluff that lives in a pocket. It waits for the sweet, eats it and spits it out again.</summary>
public sealed class PocketFluff : Component
{
    private const float Quickness = 0.08f;

    /// <summary>A full mouth makes it so much larger, and it comes forward to have room.</summary>
    private const float Fullness = 2.8f;
    private const float Forward = 1.6f;
    private const int Bites = 5;

    /// <summary>How near a sweet has to be to make its mouth water.</summary>
    private const float Near = 4;

    private Vector2 goal;
    private bool isEating;

    public SoccerGoal Pocket { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public Mouth Mouth { get; set; } = null!;

    public Sprite Maw { get; set; } = null!;

    public Transform Sweet { get; set; } = null!;

    /// <summary>How far it gets to either side of its pocket.</summary>
    public float Reach { get; set; }

    public Particles Crumbs { get; set; } = null!;

    public AudioClip MunchSound { get; set; } = null!;

    public AudioClip BurpSound { get; set; } = null!;

    /// <param name="seconds">Until it burps.</param>
    public void Eat(float seconds) => Run(EatRoutine(seconds));

    protected override void OnFirstFrame() => goal = Transform.Position2D;

    protected override void OnFrame()
    {
        var room = new Vector2(0, isEating ? -MathF.Sign(goal.Y) * Forward : 0);
        Transform.Position2D = Vector2.Lerp(Transform.Position2D, goal + room, Quickness);
        if (isEating) return;
        goal.X = Math.Clamp(Sweet.Position.X, -Reach, Reach);
        var distance = Vector2.Distance(Transform.Position2D, Sweet.Position2D);
        Mouth.Usual = distance < Near ? Maw : Mouth.Smile;
    }

    private IEnumerator EatRoutine(float seconds)
    {
        isEating = true;
        MunchSound.Play();
        Mouth.Usual = Mouth.Smile;
        Figure.Eyes.Show(Mood.Asleep, seconds);
        TarselTween.Scala(Owner, Fullness, seconds);
        for (var bite = 0; bite < Bites; bite++)
        {
            Figure.Squash();
            Crumbs.Play();
            yield return Wait.Seconds(seconds / Bites);
        }

        BurpSound.Play();
        Figure.Eyes.Show(Mood.Hooray, 0.9f);
        TarselTween.Scala(Owner, 1, 0.4f).SetDelay(0.3f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        Effects.Dust(Transform.Position, Palette.Leaf.Light, 4, order: 43);
        Pocket.soccerController.mainCamera.Shake();
        isEating = false;
    }
}
