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
    private Vector2 look;
    private float untilBlink;

    /// <summary>What they look at.</summary>
    public Transform? Target { get; set; }

    public int SortingOrder { get; set; }

    public Mood Mood
    {
        get;
        set
        {
            field = value;
            if (closed is not null) Show();
        }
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

        untilBlink = TarselFramework.Random(Pauses);
        Show();
    }

    protected override void OnLateFrame()
    {
        if (Mood != Mood.Awake) return;
        Blink();
        var way = Target is { Owner.Destroyed: false } ? Transform.ToLocal(Target.Position).ToVector2() : Vector2.Zero;
        look = Vector2.Lerp(look, Reach * way / MathF.Max(way.Length(), 1), Quickness);

        // The head may turn; the eyes stay upright and on their target.
        var turned = Rotations.Turn(look, -Transform.Angle);
        for (var i = 0; i < pupils.Length; i++)
        {
            pupils[i].LocalPosition = new Vector3(turned.X + (2 * i - 1) * Distance, turned.Y, 0);
            pupils[i].Angle = 0;
        }
    }

    private void Blink()
    {
        untilBlink -= Clock.Delta;
        if (untilBlink < -BlinkLength) untilBlink = TarselFramework.Random(Pauses);
        Open(untilBlink > 0);
    }

    private void Show()
    {
        closed!.Sprite = Load(Mood switch { Mood.Ouch => "ouch", Mood.Hooray => "hooray", _ => "asleep" });
        Open(Mood == Mood.Awake);
    }

    private void Open(bool value) => (open.Active, closed!.Owner.Active) = (value, !value);

    private SpriteRenderer AddPicture(SceneObject item, string name, int order) => item.Add<SpriteRenderer>(picture =>
        (picture.Sprite, picture.SortingOrder) = (Load(name), SortingOrder + order));

    private static Sprite Load(string name) => Sprite.Load($"eyes/{name}", PixelsPerUnit);
}
