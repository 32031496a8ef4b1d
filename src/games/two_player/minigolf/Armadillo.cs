namespace Corvane.Lumira.Minigolf;

/// <summary>The ball: an armadillo who sleeps rolled up, grunts at every wall, and walks off when he has had enough.</summary>
public sealed class Armadillo : Component
{
    public const float FallTime = 0.2f;

    private const float LoudestHit = 25;

    /// <summary>What a wall leaves of his speed.</summary>
    private const float Springiness = 0.85f;

    /// <summary>How far his face looks over a finger that takes hold of him, in degrees.</summary>
    private const float FaceTilt = 28;

    private const float StretchingTime = 0.4f;
    private const float WalkingTime = 1.6f;
    private const float WayHome = 3.5f;
    private const float AwakeSize = 1.4f;
    private const float WinnerSize = 3;

    public ControllerMinigolf Game { get; set; } = null!;

    public Body2D Body { get; set; } = null!;

    /// <summary>What is seen while he is rolled up.</summary>
    public SceneObject Look { get; set; } = null!;

    public MeshRenderer Skin { get; set; } = null!;

    /// <summary>The armadillo with the side's scarf.</summary>
    public PerSide<Mesh> Skins { get; set; } = null!;

    /// <summary>Awake, with either scarf. They have no part in the game.</summary>
    public PerSide<SceneObject> Awake { get; set; } = null!;

    public AudioSource Snoring { get; set; } = null!;

    public AudioClip[] Grunts { get; set; } = [];

    public AudioClip Knock { get; set; } = null!;

    public AudioClip Sigh { get; set; } = null!;

    public PerSide<AudioClip> Cheers { get; set; } = null!;

    /// <summary>Lies there, with his face up.</summary>
    public void RollUp(Side side)
    {
        Skin.Mesh = Skins[side];
        ShowFace(Screen.IsLying);
        Look.Active = true;
    }

    public void ShowFace(bool fieldIsLying) =>
        Skin.Get<Rolling>()!.PutDown(Rotations.AroundZ(fieldIsLying ? 90 : 0) * Rotations.FromAngles(FaceTilt, 0, 0));

    public void Leave() => Snoring.Volume = 0.3f;

    public void GoToBed(Vector3 bed)
    {
        Snoring.Volume = 0;
        TarselTween.Muovi(Owner, bed, FallTime);
        TarselTween.Scala(Owner, 0, FallTime);
    }

    /// <summary>Unrolls, and walks off, offended.</summary>
    public void WakeUp(Side side)
    {
        Snoring.Volume = 0;
        Look.Active = false;
        Sigh.Play(randomPitch: 0.05f);
        var walker = Unroll(side, Transform.Position, AwakeSize);
        TarselTween.MuoviY(walker, Transform.Position.Y - side.Forward * WayHome, WalkingTime).SetDelay(StretchingTime);
        TarselTween.Alpha(walker, 0, 0.3f).SetFrom(1).SetDelay(StretchingTime + WalkingTime - 0.3f).SetOnComplete(() => walker.Active = false);
    }

    /// <summary>The winner's armadillo is wide awake.</summary>
    public void Cheer(Side winner)
    {
        Unroll(winner, Vector3.Zero, WinnerSize);
        Effects.Confetti(Vector3.Zero, 3.5f);
        Cheers[winner].Play();
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        // Whatever he touched as he was swallowed or fell into bed moves him no more.
        if (Body.Kind != BodyKind.Dynamic) return;
        var speed = contact.RelativeVelocity.Length();
        Body.Velocity *= Springiness;
        Knock.PlayHit(speed, LoudestHit);
        Grunts[Math.Min(Game.rimbalzi, Grunts.Length - 1)].PlayHit(speed, LoudestHit);
        Effects.Dust(contact.Point.ToVector3(), Palette.Floors.Mint.Lip, 2, order: 30);
        Game.Collisione();
    }

    private SceneObject Unroll(Side side, Vector3 place, float size)
    {
        var awake = Awake[side];
        TarselTween.Cancella(awake);
        awake.Transform.Position = place;
        awake.Active = true;
        TarselTween.Alpha(awake, 1, 0);
        TarselTween.Scala(awake, size, StretchingTime).SetFrom(size / 2).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        return awake;
    }
}
