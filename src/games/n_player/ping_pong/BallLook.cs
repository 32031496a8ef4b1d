namespace Corvane.NPlayers.PingPong;

/// <summary>What is seen and heard of the ball.</summary>
public sealed class BallLook : Component
{
    private const int AboveOrder = 80;
    private const int BelowOrder = -14;

    /// <summary>A burst at the bat hides nothing of its face.</summary>
    private const int BurstOrder = 15;
    private const float BurstSize = 1.6f;

    /// <summary>How high and how fast it bobs before the server.</summary>
    private const float Bob = 0.35f;
    private const float BobPace = 6;

    /// <summary>Degrees for each unit of its way, and for each step with a full spin.</summary>
    private const float Tumble = 5;
    private const float Twist = 20;

    public Pallina Ball { get; set; } = null!;

    /// <summary>Is seen as high as the ball is.</summary>
    public SortingGroup Raised { get; set; } = null!;

    public SceneObject Picture { get; set; } = null!;

    public Transform Star { get; set; } = null!;

    public TrailRenderer Trail { get; set; } = null!;

    public SpriteRenderer Ring { get; set; } = null!;

    public AudioClip[] suoniPallina { get; set; } = [];

    public AudioClip BounceSound { get; set; } = null!;

    /// <summary>A rally is heard getting faster.</summary>
    private float Pitch => 1 + 0.012f * MathF.Min(Ball.Strokes, 40);

    public void ShowServe()
    {
        TarselTween.Scala(Picture, 1, 0.24f).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        Follow();
    }

    public void ShowStroke(Racchetta racchetta)
    {
        // Back to where the ball came from. A served one lay still.
        var way = -Ball.velocita with { Z = 0 };
        if (way == Vector3.Zero) way.Y = racchetta.giocatore.Side.Forward;
        VFXManager.Instance!.Esplosione(
            TipoImpatto.Direzione, StaysUpright.PlaceOf(Raised.Transform).ToVector3(), Vector3.UnitZ, way, Color.Black, BurstSize, BurstOrder);
        racchetta.Figure.Squash();
        suoniPallina.Play(Pitch, randomPitch: 0.04f, volume: 0.7f + 0.3f * MathF.Max(0, racchetta.parametri.potenza));
    }

    public void ShowBounce()
    {
        BounceSound.Play(Pitch, randomPitch: 0.04f, volume: 0.8f);
        Follow();
        Ring.Transform.Position2D = StaysUpright.PlaceOf(Raised.Transform);
        TarselTween.Scala(Ring.Owner, 1, 0.3f).SetFrom(0.4f).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
        TarselTween.Alpha(Ring, 0, 0.45f).SetFrom(1);
    }

    /// <summary>It lies on the floor.</summary>
    public void ShowFall() => BounceSound.Play(pitch: 0.75f, volume: 0.4f);

    protected override void OnLateFrame() => Follow();

    private void Follow()
    {
        var height = Ball.Transform.Position.Z + (Ball.isServing ? Bob * MathF.Sin(Clock.Now * BobPace) : 0);
        Raised.SortingOrder = height < 0 ? BelowOrder : AboveOrder;
        Raised.Transform.LocalPosition = new Vector3(0, Table.RiseOf(height), 0);
        Raised.Transform.LocalScale = new Vector3(Table.GrowthOf(height));
        Star.Rotate(new Vector3(0, 0, -Ball.velocita.Length() * Tumble - Ball.Spin * Twist));
        Trail.Emitting = Ball.IsFlying;
        Trail.Transform.Position2D = StaysUpright.PlaceOf(Raised.Transform);
    }
}
