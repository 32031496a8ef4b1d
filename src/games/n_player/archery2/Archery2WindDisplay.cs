namespace Corvane.NPlayers.Archery2;

/// <summary>
/// A cloud that blows at the target from where the wind comes. Its cheeks, its breath and a ribbon on the sheet say how hard.
/// </summary>
public sealed class Archery2WindDisplay : Component
{
    private const float MediumWind = 0.34f;
    private const float StrongWind = 0.67f;
    private const float MovingTime = 0.5f;
    private const float CheekReach = 0.3f;

    /// <summary>From the middle of the cloud to its rim.</summary>
    private static readonly Vector2 Rim = new(0.74f, 0.5f);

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

    public WindRibbon Ribbon { get; set; } = null!;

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
        var place = Target.Position2D - way * _offsetFromTarget;
        TarselTween.Muovi(Owner, place.ToVector3(), MovingTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        Face(way);
        Inflate(speed);
        Ribbon.Drift = drift;
        SetArrow(way, speed);
        BreathIn.Play(pitch: 1.25f - 0.5f * speed, volume: 0.4f + 0.6f * speed);
        Blowing.Volume = 0.12f + 0.3f * speed;
        Blowing.Pitch = 0.8f + 0.5f * speed;
        foreach (var item in Laundry) item.velocita = 0.3f + speed;
    }

    /// <summary>It blows, or holds its breath.</summary>
    public void SetActive(bool active)
    {
        _arrow.Owner.Active = active;
        if (active)
        {
            Ribbon.Blow();
            Breath.Play();
            Blowing.Play();
        }
        else
        {
            Ribbon.Owner.Active = false;
            Breath.Stop();
            Blowing.Stop();
        }
    }

    /// <summary>The arrow is on its way: out with all the air.</summary>
    public void Puff()
    {
        Inflate(0);
        Cloud.Squash();
    }

    private void Face(Vector2 way)
    {
        var across = new Vector2(-way.Y, way.X);
        Lips.LocalPosition = (way * Rim).ToVector3();
        Lips.LocalAngle = Rotations.Of(way) + 90;
        Cheeks[0].LocalPosition = (way * Rim * 0.6f + across * CheekReach).ToVector3();
        Cheeks[1].LocalPosition = (way * Rim * 0.6f - across * CheekReach).ToVector3();
        Cloud.Eyes.Transform.LocalPosition = (-0.35f * way * Rim).ToVector3();
        _arrow.LocalPosition = Lips.LocalPosition;
        _arrow.LocalAngle = Rotations.Of(way);
    }

    private void Inflate(float speed)
    {
        var size = 0.75f + 0.75f * speed;
        foreach (var cheek in Cheeks) TarselTween.Scala(cheek.Owner, size, MovingTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    private void SetArrow(Vector2 way, float speed)
    {
        var marks = speed > StrongWind ? 3 : speed > MediumWind ? 2 : 1;
        Breath.Direction = Rotations.Of(way);
        Breath.Speed = (1 + 2 * speed, 2 + 4 * speed);
        for (var i = 0; i < _arrowGraphics.Length; i++)
        {
            _arrowGraphics[i].Owner.Active = i < marks;
            _arrowGraphics[i].velocita = float.Lerp(_arrowAnimationSpeedMinMax.X, _arrowAnimationSpeedMinMax.Y, speed);
            _arrowGraphics[i].Owner.Get<SpriteRenderer>()!.Color = _strengthColors[marks - 1];
        }
    }
}
