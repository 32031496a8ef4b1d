namespace Corvane.NPlayers.Archery2;

/// <summary>
/// A cloud that blows at the target from where the wind comes. Its cheeks, its breath and a number say how hard. In a calm it
/// holds its breath.
/// </summary>
public sealed class Archery2WindDisplay : Component
{
    private const float Breeze = 0.05f;
    private const float MediumWind = 0.34f;
    private const float StrongWind = 0.67f;
    private const float CornerShare = 0.35f;
    private const float MovingTime = 0.5f;
    private const float CheekDistance = 0.36f;

    /// <summary>Blowing no steeper than this it shows one cheek only.</summary>
    private const float Profile = 0.6f;

    private const float SteepestLook = 0.25f;

    /// <summary>Above the target: higher up, it would slip behind the scores when the camera goes nearer.</summary>
    private const float Highest = 1.6f;

    /// <summary>From the middle of the cloud to its rim.</summary>
    private static readonly Vector2 Rim = new(0.72f, 0.46f);

    private bool isCalm;

    /// <summary>From the middle of the target.</summary>
    public Vector2 _offsetFromTarget { get; set; }

    public Transform Target { get; set; } = null!;

    public Figure Cloud { get; set; } = null!;

    public Transform Lips { get; set; } = null!;

    public Transform[] Cheeks { get; set; } = [];

    /// <summary>Begins at the lips.</summary>
    public Transform _arrow { get; set; } = null!;

    /// <summary>One for a breeze, three for a storm.</summary>
    public Scala[] _arrowGraphics { get; set; } = [];

    /// <summary>From weak to strong.</summary>
    public Color[] _strengthColors { get; set; } = [];

    public Vector2 _arrowAnimationSpeedMinMax { get; set; }

    public Particles Breath { get; set; } = null!;

    public TextRenderer _text { get; set; } = null!;

    /// <summary>Behind the text, in a light tone of the wind's strength.</summary>
    public LineRenderer _circleGraphic { get; set; } = null!;

    /// <summary>What the text says of no wind and of the strongest.</summary>
    public Vector2 _speedMinMax { get; set; } = new(0, 1);

    /// <summary>What hangs on the line.</summary>
    public Pendolo[] Laundry { get; set; } = [];

    public AudioClip BreathIn { get; set; } = null!;

    public AudioSource Blowing { get; set; } = null!;

    /// <summary>The cloud goes where that wind comes from, and breathes in.</summary>
    /// <param name="drift">How far it carries an arrow.</param>
    /// <param name="speed">From 0 to 1.</param>
    public void SetWind(Vector2 drift, float speed)
    {
        var way = drift == Vector2.Zero ? -Vector2.UnitY : Vector2.Normalize(drift);
        var offset = -way * _offsetFromTarget * (1 + CornerShare * MathF.Abs(way.X * way.Y));
        var place = Target.Position2D + offset with { Y = MathF.Min(offset.Y, Highest) };
        TarselTween.Muovi(Owner, place.ToVector3(), MovingTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        isCalm = speed < Breeze;
        if (isCalm) HoldBreath();
        Face(way);
        Inflate(speed);
        _text.Text = $"{MathF.Round(TarselFramework.Lerpa(_speedMinMax, speed))}";
        SetArrow(speed);
        BreathIn.Play(pitch: 1.15f - 0.3f * speed, volume: 0.4f + 0.6f * speed);
        Blowing.Volume = 0.12f + 0.3f * speed;
        Blowing.Pitch = 0.8f + 0.5f * speed;
        foreach (var item in Laundry) item.velocita = 0.3f + speed;
    }

    public void Blow()
    {
        if (isCalm) return;
        _arrow.Owner.Active = true;
        Breath.Play();
        Blowing.Play();
    }

    /// <summary>Blows all its air at the arrow that is on its way.</summary>
    public void Puff()
    {
        HoldBreath();
        Inflate(0);
        Cloud.Squash();
    }

    private void HoldBreath()
    {
        _arrow.Owner.Active = false;
        Breath.Stop();
        Blowing.Stop();
    }

    /// <summary>
    /// Its lips are on the rim where the wind leaves, between the cheeks, and its eyes are always above them: upwards it
    /// blows out of the corner of its mouth.
    /// </summary>
    private void Face(Vector2 way)
    {
        var look = way.Y < SteepestLook ? way : new Vector2(MathF.CopySign(MathF.Sqrt(1 - SteepestLook * SteepestLook), way.X), SteepestLook);
        var isInProfile = MathF.Abs(look.Y) < Profile;
        var cheek = new Vector2(0.3f * look.X, 0.25f * look.Y - (isInProfile ? 0.1f : 0));
        var apart = new Vector2(isInProfile ? 0 : CheekDistance, 0);
        Lips.LocalPosition = (look * Rim).ToVector3();
        Cheeks[0].LocalPosition = (cheek - apart).ToVector3();
        Cheeks[1].LocalPosition = (cheek + apart).ToVector3();
        Cheeks[1].Owner.Active = !isInProfile;
        Cloud.Eyes.Transform.LocalPosition = new Vector3(0.1f * look.X, 0.26f, 0);
        _arrow.LocalPosition = Lips.LocalPosition;
        _arrow.LocalAngle = Rotations.Of(way);
    }

    private void Inflate(float speed)
    {
        var size = 0.75f + 0.75f * speed;
        foreach (var cheek in Cheeks) TarselTween.Scala(cheek.Owner, size, MovingTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    private void SetArrow(float speed)
    {
        var marks = speed > StrongWind ? 3 : speed > MediumWind ? 2 : 1;
        var tone = isCalm ? Color.White : Color.Lerp(Color.White, _strengthColors[marks - 1], 0.5f);
        TarselTween.Colore(_circleGraphic, tone, MovingTime);
        Breath.Speed = (1 + 2 * speed, 2 + 4 * speed);
        for (var i = 0; i < _arrowGraphics.Length; i++)
        {
            _arrowGraphics[i].Owner.Active = i < marks;
            _arrowGraphics[i].velocita = float.Lerp(_arrowAnimationSpeedMinMax.X, _arrowAnimationSpeedMinMax.Y, speed);
            _arrowGraphics[i].Owner.Get<SpriteRenderer>()!.Color = _strengthColors[marks - 1];
        }
    }
}
