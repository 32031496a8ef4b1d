/// <summary>A burst with a word on it, which pops up, stays for a moment and leaves.</summary>
public sealed class Announcement : Component
{
    private const float PixelsPerUnit = 36;
    private const float LipHeight = 0.12f;
    private const float TextSize = 0.9f;

    /// <summary>From the middle of the burst, as it is drawn, to the corners of its words, and how much wider it may grow for them.</summary>
    private const float Reach = 1.27f;
    private const float MostStretch = 1.4f;

    private const float Leaving = 1.4f;

    /// <summary>The word's size, by seconds.</summary>
    private static readonly Curve Scale = Curve.Smooth((0, 0.3f), (0.16f, 1.12f), (0.24f, 1), (Leaving, 1), (1.56f, 0));

    private SpriteRenderer lip = null!;
    private SpriteRenderer burst = null!;
    private TextRenderer text = null!;
    private float size;
    private float elapsed;
    private Transform? carrier;
    private Vector3 distance;

    public void Play(Vector3 position, string words, ColorRamp colors, float size, int order, Transform? on)
    {
        Transform.Position = position;
        carrier = on;
        distance = position - (on?.Position ?? default);
        burst.Color = colors.Base;
        lip.Color = colors.Lip;
        text.LipColor = colors.Lip;
        Write(words);
        lip.SortingOrder = order;
        burst.SortingOrder = order + 1;
        text.SortingOrder = order + 2;
        this.size = size;
        elapsed = 0;
        Grow();
        Owner.Active = true;
    }

    public void Leave() => elapsed = MathF.Max(elapsed, Leaving);

    protected override void OnCreated()
    {
        Owner.Add<StaysUpright>();
        lip = AddBurst(-LipHeight);
        burst = AddBurst(0);
        text = new SceneObject("Text", Owner).Add<TextRenderer>(words => words.Size = TextSize);
        Owner.Active = false;
    }

    protected override void OnFrame()
    {
        elapsed += Clock.Delta;
        if (elapsed < Scale.Length) Grow();
        else Owner.Active = false;
        if (carrier is { Owner.Destroyed: false }) Transform.Position = carrier.Position + distance;
    }

    private void Write(string words)
    {
        Transform.LocalScale = Vector3.One;
        text.Text = words;
        text.Size = TextSize;
        var corner = text.Bounds.Size / 2;
        var room = MathF.Sqrt(MathF.Max(0, Reach * Reach - corner.Y * corner.Y));
        var stretch = Math.Clamp(corner.X / room, 1, MostStretch);
        burst.Transform.LocalScale = lip.Transform.LocalScale = new Vector3(stretch, 1, 1);
        text.Size *= MathF.Min(1, Reach / (corner / new Vector2(stretch, 1)).Length());
    }

    private void Grow() => Transform.LocalScale = new Vector3(size * Scale.Evaluate(elapsed));

    private SpriteRenderer AddBurst(float height) =>
        Owner.AddPoint(0, height).Owner.AddSprite(Sprite.Load("effects/burst", PixelsPerUnit), 0);
}
