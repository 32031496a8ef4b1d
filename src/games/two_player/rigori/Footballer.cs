namespace Corvane.Lumira.Rigori;

/// <summary>Somebody who kicks in one turn and keeps the goal in the next. Its place is where it stands.</summary>
public sealed class Footballer : Component
{
    /// <summary>In a stretched body: from the knees to the tips of the gloves.</summary>
    private const float Knees = 0.35f;
    private const float Fingertips = 1.45f;
    private const float Thickness = 0.5f;

    private const float LeapHeight = 0.55f;
    private const float FallTime = 0.22f;
    private const float StepBackTime = 0.35f;
    private const float StepBack = 0.6f;
    private const float Lean = 35;
    private const float Fallen = 75;
    private const float StrideLength = 0.34f;
    private const float StrideHeight = 0.13f;

    // Degrees from straight up.
    private const float ArmsRaised = 14;
    private const float ArmsReady = 72;
    private const float ArmsLowered = 128;

    private Vector3 last;
    private float stride;
    private bool isInAir;

    public Figure Figure { get; set; } = null!;

    /// <summary>All that is seen of it, which bobs up and down as it runs.</summary>
    public SceneObject Look { get; set; } = null!;

    public SpriteRenderer braccioSx { get; set; } = null!;

    public SpriteRenderer braccioDx { get; set; } = null!;

    public Sprite Hand { get; set; } = null!;

    public Sprite Glove { get; set; } = null!;

    public Transform[] Boots { get; set; } = [];

    public Transform Shadow { get; set; } = null!;

    /// <summary>What it leaves in the snow, with its own eyes in it.</summary>
    public SceneObject Hole { get; set; } = null!;

    /// <summary>Where it kicks, and where it keeps the goal.</summary>
    public Transform Ball { get; set; } = null!;

    public Transform Goal { get; set; } = null!;

    public (int Near, int Far) Orders { get; set; }

    public (float Near, float Far) Sizes { get; set; }

    public AudioClip KickSound { get; set; } = null!;

    public AudioClip DiveSound { get; set; } = null!;

    public AudioClip SnowSound { get; set; } = null!;

    public AudioClip SaveSound { get; set; } = null!;

    public void BecomeKicker(float seconds)
    {
        GoTo(Ball.Position, Sizes.Near, seconds);
        Wear(Hand, ArmsLowered);
    }

    public void BecomeKeeper(float seconds)
    {
        GoTo(Goal.Position, Sizes.Far, seconds);
        Wear(Glove, ArmsReady);
    }

    /// <summary>Steps back at once, so that everybody sees where the ball goes.</summary>
    public void Kick()
    {
        var side = MathF.Sign(Ball.Position.X);
        TarselTween.Muovi(Owner, Ball.Position + new Vector3(side * StepBack, 0, 0), StepBackTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        KickSound.Play(randomPitch: 0.05f);
        Figure.Squash();
        var boot = Boots[side < 0 ? 1 : 0].Owner;
        TarselTween.RuotaZ(boot, -70 * side, 0.3f).SetCurvaAnimazione(Curve.Smooth((0, 0), (0.3f, 1), (1, 0)));
    }

    public void Tuffo(Transform spot, float seconds, Action done)
    {
        isInAir = true;
        DiveSound.Play(randomPitch: 0.05f);
        var (from, arc) = (Transform.Position, new Vector3(0, LeapHeight, 0));
        TarselTween.Muovi(Owner, new CurvaBezier(from, from + arc, spot.Position + arc, spot.Position), seconds)
            .SetCurvaAnimazione(Curve.Through((0, 0), (0.5f, 0.75f), (1, 1)))
            .SetOnComplete(() =>
            {
                isInAir = false;
                MoveArms(ArmsReady);
                done();
            });
        TarselTween.RuotaZ(Owner, -Lean * MathF.Sign(spot.Position.X - from.X), seconds).SetCurvaAnimazione(TipoCurvaAnimazione.Pulse);
        AlzaBraccia();
    }

    /// <summary>Its body or its gloves touch a ball there.</summary>
    public bool Reaches(Vector2 ball, float radius)
    {
        var from = Transform.ToWorld(new Vector3(0, Knees, 0)).ToVector2();
        var way = Transform.ToWorld(new Vector3(0, Fingertips, 0)).ToVector2() - from;
        var share = Math.Clamp(Vector2.Dot(ball - from, way) / way.LengthSquared(), 0, 1);
        return Vector2.Distance(ball, from + share * way) < Thickness * Transform.Scale.X + radius;
    }

    public void Rejoice()
    {
        AlzaBraccia();
        Figure.Rejoice(0.35f);
    }

    /// <summary>After the shot it stands when it has saved it, and falls face down into the snow where it leapt in vain.</summary>
    public void Land(bool isSaved)
    {
        TarselTween.Cancella(Owner);
        var hasLeapt = Transform.Position != Goal.Position;
        if (isSaved) SaveSound.Play(randomPitch: 0.04f);
        if (!hasLeapt)
        {
            if (isSaved) Rejoice();
            else Figure.Grieve();
            return;
        }

        TarselTween.MuoviY(Owner, Goal.Position.Y, FallTime).SetCurvaAnimazione(Curve.Smooth((0, 0), (1, 1)));
        if (isSaved) TarselTween.RuotaZ(Owner, 0, FallTime).SetOnComplete(StandUp);
        else TarselTween.RuotaZ(Owner, -Fallen * MathF.Sign(Transform.Position.X), FallTime).SetOnComplete(Sink);
    }

    protected override void OnCreated() => last = Transform.Position;

    protected override void OnLateFrame()
    {
        var way = Vector3.Distance(Transform.Position, last);
        last = Transform.Position;
        if (isInAir) way = 0;
        stride = way > 0.001f ? stride + way / StrideLength : MathF.Round(stride);
        var lift = MathF.Abs(MathF.Sin(stride * MathF.PI));
        Look.Transform.LocalPosition = new Vector3(0, StrideHeight * lift, 0);
        for (var i = 0; i < Boots.Length; i++)
        {
            var isForward = (int)stride % 2 == i;
            Boots[i].LocalPosition = Boots[i].LocalPosition with { Y = (isForward ? 0.5f : -0.5f) * StrideHeight * lift };
        }

        Shadow.Position = new Vector3(Transform.Position.X, isInAir ? Goal.Position.Y : Transform.Position.Y, 0);
        Shadow.LocalScale = Transform.LocalScale;
        Get<SortingGroup>()!.SortingOrder = Transform.Position.Y < (Ball.Position.Y + Goal.Position.Y) / 2 ? Orders.Near : Orders.Far;
    }

    private void GoTo(Vector3 place, float size, float seconds)
    {
        if (Hole.Active) ClimbOut();
        isInAir = false;
        Figure.Eyes.Mood = Mood.Awake;
        Figure.Eyes.Lids = null;
        if (seconds == 0)
        {
            Transform.Position = place;
            Transform.LocalScale = new Vector3(size);
            return;
        }

        TarselTween.Muovi(Owner, place, 0.8f * seconds).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.Scala(Owner, size, 0.8f * seconds);
    }

    private void Wear(Sprite hand, float angle)
    {
        braccioSx.Sprite = braccioDx.Sprite = hand;
        MoveArms(angle);
    }

    private void AlzaBraccia() => MoveArms(ArmsRaised);

    private void MoveArms(float angle)
    {
        TarselTween.RuotaZ(braccioSx.Owner, angle, 0.12f).SetCancellaTweenSimili();
        TarselTween.RuotaZ(braccioDx.Owner, -angle, 0.12f).SetCancellaTweenSimili();
    }

    private void StandUp()
    {
        isInAir = false;
        Rejoice();
        Effects.Dust(Transform.Position, Color.White, 1.2f, Orders.Far + 1);
    }

    private void Sink()
    {
        isInAir = false;
        SnowSound.Play();
        Look.Active = Shadow.Owner.Active = false;
        Hole.Active = true;
        TarselTween.Punch(Hole, new Vector3(1.15f, 0.8f, 1), 0.25f);
        Hole.Transform.Position = Transform.Position;
        Hole.Get<SpriteRenderer>()!.FlipX = Transform.Position.X < 0;
        Effects.Dust(Transform.Position, Color.White, 2, Orders.Far + 1);
        Transform.Angle = 0;
    }

    private void ClimbOut()
    {
        Hole.Active = false;
        Look.Active = Shadow.Owner.Active = true;
        Figure.Squash();
        Effects.Dust(Transform.Position, Color.White, 1.4f, Orders.Far + 1);
    }
}
