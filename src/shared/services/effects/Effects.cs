/// <summary>
/// Small effects for every game, in the collection's look. At size 1 they suit a view ten units high. They
/// are made once and used in turn: when all of a kind are busy, the oldest starts anew.
/// </summary>
public sealed class Effects : SingletonIstanziabile<Effects>
{
    private const int Sparks = 8;
    private const int WordOrder = 110;

    /// <summary>An answer pops up larger than it stays, and has a rim.</summary>
    private const float AnswerRoom = 1.25f;

    private static readonly Color[] PaperColors =
    [
        Palette.Sun.Base, Palette.Sun.Glint, Palette.Grape.Light, Palette.Lagoon.Base, Palette.Tangerine.Base, Color.White,
    ];

    private EffectRing<Particles> dust = null!;
    private EffectRing<Particles> confetti = null!;
    private EffectRing<Particles> sparkles = null!;
    private EffectRing<TextRenderer> texts = null!;
    private PerSide<EffectRing<TextRenderer>> answers = null!;
    private Announcement announcement = null!;

    /// <summary>Puffs where something lands, skids or breaks; take the floor's pattern colour.</summary>
    public static void Dust(Vector3 position, Color color, float size = 1, int order = 0)
    {
        var puffs = Instance.dust.Next(position, size, order);
        puffs.Color = color;
        puffs.Play();
    }

    /// <summary>A burst of paper for small triumphs.</summary>
    public static void Confetti(Vector3 position, float size = 1, int order = 100, Color[]? colors = null)
    {
        var paper = Instance.confetti.Next(position, size, order);
        paper.Colors = colors ?? PaperColors;
        paper.Play();
    }

    /// <summary>A ring of sparks around something that was won or collected.</summary>
    public static void Sparkles(Vector3 position, Color color, float size = 1, int order = 100)
    {
        var ring = Instance.sparkles.Next(position, size, order);
        ring.Color = color;
        for (var i = 0; i < Sparks; i++)
        {
            var isLarge = i % 2 == 0;
            ring.Size = isLarge ? (0.42f, 0.42f) : (0.26f, 0.26f);
            ring.Speed = isLarge ? (6, 6) : (4.6f, 4.6f);
            ring.Direction = 90 + i * 360f / Sparks;
            ring.Emit(1);
        }
    }

    /// <summary>A short text such as "+1" that pops up and floats away.</summary>
    public static void FloatingText(Vector3 position, string text, ColorRamp colors, float size = 1, int order = WordOrder) =>
        Write(Instance.texts, position, text, colors, size, order).Get<FloatingText>()!.Play();

    /// <summary>
    /// A word that only one side is told, seen whole and in that side's view, if it has one. It takes the place of the last one
    /// that the side was told.
    /// </summary>
    public static void Answer(Side side, Vector3 position, string text, ColorRamp colors, float size = 1)
    {
        var word = Write(Instance.answers[side], position, text, colors, size, WordOrder);
        if (Camera.Showing(position, word.Owner.Layer) is { } camera)
        {
            var view = Scenes.FindAll<SplitScreen>().FirstOrDefault()?[side];
            word.Transform.Position = camera.KeepInView(position, AnswerRoom * word.Bounds.Size, view);
        }

        word.Get<FloatingText>()!.Play();
    }

    /// <summary>The word for a big moment, such as "Goal!", on a burst. A new one takes the place of the last.</summary>
    /// <param name="on">What it goes along with, such as a camera that moves.</param>
    public static void Announce(Vector3 position, string text, ColorRamp colors, float size = 1, int order = 120, Transform? on = null) =>
        Instance.announcement.Play(position, text, colors, size, order, on);

    /// <summary>What was announced leaves early: something new begins.</summary>
    public static void EndAnnouncement() => Instance.announcement.Leave();

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Destroyed) return;
        dust = new EffectRing<Particles>(Owner, 12, ConfigureDust);
        confetti = new EffectRing<Particles>(Owner, 4, ConfigureConfetti);
        sparkles = new EffectRing<Particles>(Owner, 6, ConfigureSparkles);
        texts = new EffectRing<TextRenderer>(Owner, 6, ConfigureText);
        answers = new(_ => new EffectRing<TextRenderer>(Owner, 1, ConfigureAnswer));
        announcement = new SceneObject("Announcement", Owner).Add<Announcement>();
    }

    private static TextRenderer Write(
        EffectRing<TextRenderer> texts, Vector3 position, string text, ColorRamp colors, float size, int order)
    {
        var words = texts.Next(position, size, order);
        words.Text = text;
        words.Color = colors.Base;
        words.LipColor = colors.Lip;
        return words;
    }

    private static void ConfigureDust(Particles puffs)
    {
        puffs.PlaysOnEnable = false;
        puffs.Rate = 0;
        puffs.Burst = 5;
        puffs.Size = (0.16f, 0.4f);
        puffs.Lifetime = (0.4f, 0.4f);
        puffs.Speed = (2, 4.5f);
        puffs.Drag = 6;
        puffs.Area = new Vector2(0.35f, 0.1f);
    }

    private static void ConfigureConfetti(Particles paper)
    {
        paper.PlaysOnEnable = false;
        paper.Rate = 0;
        paper.Burst = 28;
        paper.Shape = ParticleShape.Confetti;
        paper.Size = (0.16f, 0.24f);
        paper.Lifetime = (0.9f, 1.5f);
        paper.Speed = (4, 13);
        paper.Drag = 2.5f;
        paper.Spread = 70;
        paper.Spin = (60, 360);
        paper.Tumble = (180, 540);
        paper.Gravity = new Vector2(0, -12);
        paper.SizeOverLife = Curve.Through((0, 1), (0.8f, 1), (1, 0));
    }

    private static void ConfigureSparkles(Particles ring)
    {
        ring.PlaysOnEnable = false;
        ring.Rate = 0;
        ring.Shape = ParticleShape.Star;
        ring.Lifetime = (0.5f, 0.5f);
        ring.Drag = 5;
        ring.Spread = 0;
        ring.Spin = (120, 120);
        ring.SizeOverLife = Curve.Through((0, 0.4f), (0.25f, 1), (0.5f, 1), (1, 0));
    }

    private static void ConfigureText(TextRenderer text)
    {
        text.Size = 0.75f;
        text.Owner.Add<FloatingText>();
    }

    private static void ConfigureAnswer(TextRenderer text)
    {
        ConfigureText(text);
        text.HasRim = true;
    }
}
