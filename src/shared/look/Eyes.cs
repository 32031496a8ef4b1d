/// <summary>
/// The eyes of everything alive, centred on their object: they follow the action and blink. One of them is a unit
/// high at a scale of 2. Below a <see cref="SortingGroup"/> they lie over the body when they are added after it.
/// </summary>
public sealed class Eyes : Component
{
    private const float PixelsPerUnit = 100;
    private const float Distance = 0.21f;
    private const float Reach = 0.07f;
    private const float Quickness = 0.35f;
    private const float BlinkLength = 0.1f;

    private static readonly Vector2 Pauses = new(3, 5);

    private readonly Transform[] pupils = new Transform[2];
    private SpriteRenderer? closed;
    private SceneObject open = null!;
    private SpriteRenderer? lids;
    private Vector2 look;
    private float untilBlink;
    private float momentEnd;

    /// <summary>What they look at.</summary>
    public Transform? Target { get; set; }

    public int SortingOrder { get; set; }

    /// <summary>Whose voice tells how they feel. Without one, their owner has a voice of its own.</summary>
    public Head? Head { get; set; }

    /// <summary>Lids of that colour hang over open eyes that glare.</summary>
    public Color? Lids
    {
        get;
        set
        {
            field = value;
            if (closed is not null) HangLids();
        }
    }

    /// <summary>What they show when nothing happens.</summary>
    public Mood Mood
    {
        get;
        set
        {
            field = value;
            if (Clock.Now >= momentEnd) Change(value, lasts: true);
        }
    }

    /// <summary>What they show now.</summary>
    public Mood Shown { get; private set; }

    /// <summary>Shows for a moment how their owner feels about what happened.</summary>
    public void Show(Mood mood, float seconds = 0.7f)
    {
        momentEnd = Clock.Now + seconds;
        Change(mood, lasts: false);
    }

    protected override void OnCreated()
    {
        closed = AddPicture(new SceneObject("Closed", Owner), "asleep", 0);
        open = new SceneObject("Open", Owner);
        AddPicture(open, "whites", 0);
        for (var i = 0; i < pupils.Length; i++)
        {
            var pupil = new SceneObject("Pupil", open);
            AddPicture(pupil, "pupil", 1);
            pupils[i] = pupil.Transform;
        }

        untilBlink = Randomness.Range(Pauses);
        if (Lids is not null) HangLids();
        Draw();
        Look();
    }

    protected override void OnLateFrame()
    {
        if (Clock.Now >= momentEnd) Change(Mood, lasts: true);
        if (Shown != Mood.Awake) return;
        Blink();
        Look();
    }

    private void HangLids()
    {
        lids ??= AddPicture(new SceneObject("Lids", open), "lids", 2);
        lids.Owner.Active = Lids is not null;
        lids.Color = Lids ?? default;
    }

    private void Look()
    {
        var way = Target is { Owner.Destroyed: false } ? Transform.ToLocal(Target.Position).ToVector2() : Vector2.Zero;
        look = Vector2.Lerp(look, Reach * way / MathF.Max(way.Length(), 1), Quickness);

        // The head may turn; the eyes stay upright and on their target.
        var turned = Rotations.Turn(look, -Transform.Angle - StaysUpright.AngleOf(Transform));
        for (var i = 0; i < pupils.Length; i++)
        {
            pupils[i].LocalPosition = new Vector3(turned.X + (2 * i - 1) * Distance, turned.Y, 0);
            pupils[i].Angle = 0;
        }
    }

    private void Blink()
    {
        untilBlink -= Clock.Delta;
        if (untilBlink < -BlinkLength) untilBlink = Randomness.Range(Pauses);
        Open(untilBlink > 0);
    }

    private void Change(Mood mood, bool lasts)
    {
        if (mood == Shown) return;
        var before = Shown;
        Shown = mood;
        if (closed is null) return;
        Draw();
        if (Head is { } head) MoodVoices.Tell(before, mood, head, lasts);
    }

    private void Draw()
    {
        closed!.Sprite = Load(Shown switch { Mood.Ouch => "ouch", Mood.Hooray => "hooray", _ => "asleep" });
        Open(Shown == Mood.Awake);
    }

    private void Open(bool value)
    {
        open.Active = value;
        closed!.Owner.Active = !value;
    }

    private SpriteRenderer AddPicture(SceneObject item, string name, int order) => item.Add<SpriteRenderer>(picture =>
    {
        picture.Sprite = Load(name);
        picture.SortingOrder = SortingOrder + order;
    });

    private static Sprite Load(string name) => Sprite.Load($"eyes/{name}", PixelsPerUnit);
}
