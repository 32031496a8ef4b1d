namespace Corvane.Lumira.HotPotato;

/// <summary>How a character looks and sounds. It can't run from the fire, for it is on a stick.</summary>
public sealed class Marshmallow : Component
{
    private const float FaceReach = 0.11f;
    private const float RoastingTime = 0.6f;
    private const float MashTime = 0.2f;
    private const float HopHeight = 0.4f;
    private const float HopDelay = 0.25f;

    /// <summary>Seconds between two cries when it doesn't spin, and degrees between them when it does.</summary>
    private const float CalmPause = 0.9f;
    private const float DegreesPerOuch = 100;

    private float untilOuch;
    private Vector3 face;

    public Character character { get; set; } = null!;

    public Figure figure { get; set; } = null!;

    public Mouth mouth { get; set; } = null!;

    /// <summary>How brown it is.</summary>
    public SpriteRenderer toast { get; set; } = null!;

    /// <summary>What is left of the potato, on its head.</summary>
    public SceneObject mash { get; set; } = null!;

    public AudioClip ouch { get; set; } = null!;

    private static HotPotatoController Game => HotPotatoController.instance;

    /// <param name="share">0 for a white one, 1 for one that is done.</param>
    public void Roast(float share) => TarselTween.Alpha(toast.Owner, share, RoastingTime);

    public void Splatter(bool isGuilty)
    {
        figure.Eyes.Mood = isGuilty ? Mood.Ouch : Mood.Hooray;
        if (isGuilty) figure.Squash();
        else TarselTween.Salta(figure.Owner, new Vector3(0, HopHeight, 0)).SetLocalCoordinate().SetDelay(Randomness.Range(0, HopDelay));
        mash.Active = true;
        TarselTween.Scala(mash, 1, MashTime).SetFrom(0.3f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    public void Clean()
    {
        figure.Eyes.Mood = Mood.Awake;
        mash.Active = false;
    }

    protected override void OnCreated() => face = figure.Eyes.Transform.LocalPosition;

    protected override void OnFrame()
    {
        figure.Eyes.Transform.LocalPosition = face + new Vector3(Rotations.Turn(character.front, -StaysUpright.AngleOf(Transform)) * FaceReach, 0);
        figure.Eyes.Target = character.hasBall ? Game.GetNextCharacter(character)!.Transform : Game.ball.Transform;
        mouth.Usual = character.hasBall ? mouth.Hurt : Mouth.Smile;
        if (character.hasBall) Suffer();
        else untilOuch = 0;
    }

    private void Suffer()
    {
        untilOuch -= Clock.Delta;
        if (untilOuch > 0) return;
        untilOuch = character.isFirst ? CalmPause : DegreesPerOuch / character.rotationSpeed;
        figure.Squash();
        ouch.Play(randomPitch: 0.04f, volume: 0.6f);
    }
}
