/*
 * Rolls one side's trolley sideways in its aisle and takes its lives when it hits something. Each
 * physics step turns direction into a velocity for the body and only then lets the computer steer;
 * a player's kick comes in through MoveCar. Collisions lead to TakeHit, which lowers currentHp and
 * starts a spell of immunity, and to Die once no life is left. Speeds, times and sounds come from
 * game, which must be set before OnCreated runs.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.RudeRace;

/// <summary>A trolley with a bad wheel: it rolls to one side until it is kicked, or until a shelf throws it back.</summary>
public sealed partial class CarRudeRace : Component
{
    private const int MostLives = 99;

    /// <summary>A trolley on a slower road keeps its angle.</summary>
    private const float SlowestTurn = 0.2f;

    private Body2D rigidBody = null!;
    private Scala[] wheelScaleAnimations = [];
    private float movementSpeed;
    /// <summary>
    /// Until this time MoveCar does nothing, and direction keeps the strength that a shelf gave it.
    /// </summary>
    private float lockDirectionTime;

    public ContollerRudeRace game { get; set; } = null!;

    public Player team { get; set; }

    public Transform leftWall { get; set; } = null!;

    public Transform rightWall { get; set; } = null!;

    /// <summary>-1 to the left, 1 to the right, 0 until the first kick; more after a shelf has been hit.</summary>
    public float direction { get; private set; }

    /// <summary>Lives left, which are the side's score.</summary>
    public int currentHp { get; private set; } = 3;

    public bool isImmune { get; private set; }

    /// <summary>Plays while the trolley is immune.</summary>
    public Scala immuneAnimation { get; set; } = null!;

    public LineTrailRudeRace[] lines { get; set; } = [];

    public Muovi[] wheelAnimations { get; set; } = [];

    public Eyes Face { get; set; } = null!;

    public AudioClip KickSound { get; set; } = null!;

    /// <summary>Units a second, in the direction it rolls.</summary>
    private float SideSpeed => movementSpeed + game.currentMovementSpeed * game.carSideMovementRatioToCarSpeed;

    /// <summary>Its driver kicks it.</summary>
    public void MoveCar()
    {
        if (Clock.Now < lockDirectionTime) return;
        KickSound.Play(randomPitch: 0.08f, volume: 0.5f);
        KickDust.Play();
        Reverse();
    }

    /// <summary>
    /// Keeps the lives within 0 and MostLives and passes them on as the score. A score of 0 is
    /// followed up by Die, through LoseTrolley, which leaves the other trolley a moment to crash,
    /// too.
    /// </summary>
    public void SetLives(int lives)
    {
        currentHp = Math.Clamp(lives, 0, MostLives);
        game.UpdatePlayerScore(team, currentHp, callVictoryCallbackAutomatically: false);
    }

    protected override void OnCreated()
    {
        rigidBody = Get<Body2D>()!;
        lockDirectionTime = Clock.Now;
        movementSpeed = game.carSideMovementSpeed;
        Transform.LocalScale = new Vector3(game.carSize);
        wheelScaleAnimations = Array.ConvertAll(wheelAnimations, wheel => wheel.Get<Scala>()!);
    }

    protected override void OnPhysicsStep()
    {
        // Once the lock has run out, a throw becomes plain rolling again: 2.5 turns into 1, -2.5
        // into -1, and 0 stays 0.
        if (Clock.Now >= lockDirectionTime) direction = MathF.Sign(direction);
        foreach (var line in lines) line.DrawTrail(direction * SideSpeed, game.isGameStarted ? game.currentMovementSpeed : 0);
        TurnWheels();
        // Outside the race direction is cleared in each step, so an early kick is heard but moves
        // nothing.
        var isRacing = game.isGameStarted && !game.inResetAnimation;
        if (!isRacing) direction = 0;
        UpdatePosition();
        if (!isRacing) return;
        UpdateRotation();
        // Comes last, so what the computer decides moves the trolley in the next step.
        if (team.Side.IsComputer) PlayBot();
    }

    /// <summary>
    /// Whatever carries no ObstacleRudeRace counts as a shelf.
    /// </summary>
    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (game.inResetAnimation) return;
        if (contact.Object.TryGet<ObstacleRudeRace>(out var obstacle)) Hit(obstacle);
        else HitWall(contact.Object.Transform);
        if (currentHp < 1) Die();
    }

    private void Hit(ObstacleRudeRace obstacle)
    {
        if (!obstacle.TakeHit()) return;
        if (isImmune)
        {
            obstacle.LetPass();
        }
        else
        {
            obstacle.Break(game);
            Crash(obstacle.Debris, obstacle.Transform.Position);
            TakeHit((Transform.Position + obstacle.Transform.Position) / 2);
        }

        // Must follow the hit, as the span depends on the lives Blue has left: of 3 lives, all 3
        // left give a factor of 1/3, and 2 left give 4/3.
        if (Side.Blue.IsComputer) game.UpdateNextHitTime();
    }

    private void HitWall(Transform wall)
    {
        if (!isImmune) Crash(Goods, new Vector3(wall.Position.X, Transform.Position.Y, 0));
        TakeHit(Transform.Position);
        // Away from the shelf: at x = -2 beside one at -2.5 the sign is 1. The size of
        // repelFromWallSpeed multiplies SideSpeed until the lock ends.
        direction = game.repelFromWallSpeed * (Transform.Position.X >= wall.Position.X ? 1 : -1);
        lockDirectionTime = Clock.Now + game.lockDirectionAfterHittingWallDuration;
    }

    /// <summary>Costs a life, and none for a while.</summary>
    private void TakeHit(Vector3 place)
    {
        game.gettingHitSound.Play(randomPitch: 0.05f);
        Show(gettingHitEffect, place);
        // An immune trolley still gets the sound and the effect, but loses no life and doesn't
        // prolong its immunity.
        if (isImmune) return;
        SetLives(currentHp - 1);
        Face.Show(Mood.Ouch);
        // Reads the lives after the loss: 2 left give 1/3, 1 left gives 1/2, none gives 1.
        Smoke.Damage = 1f / (currentHp + 1);
        isImmune = immuneAnimation.isPlaying = true;
        TarselTween.DelayedCall(Owner, EndImmunity, game.immuneTimeAfterGettingHit);
    }

    private void EndImmunity()
    {
        isImmune = immuneAnimation.isPlaying = false;
        // The pulse works on this same scale, so the proper size has to be put back.
        Transform.LocalScale = new Vector3(game.carSize);
    }

    /// <summary>
    /// FallApart reads the trolley's place and starts the wreck before the trolley is switched off.
    /// </summary>
    private void Die()
    {
        game.explosionSound.Play();
        game.carCrashSound.Play(channel: 1);
        FallApart();
        Owner.Active = false;
        game.LoseTrolley();
    }

    private void TurnWheels()
    {
        // Rises quickly and then levels off below wheenAnimationSpeed: a road speed of 1 gives 63%
        // of it, 3 gives 95%.
        var speed = game.isGameStarted ? game.wheenAnimationSpeed * (1 - MathF.Exp(-game.currentMovementSpeed)) : 0;
        foreach (var wheel in wheelAnimations) wheel.velocita = speed;
        foreach (var wheel in wheelScaleAnimations) wheel.velocita = speed;
    }

    private void UpdatePosition()
    {
        var target = new Vector2(direction * SideSpeed, 0);
        var share = game.shouldCarEase ? Math.Clamp(game.carEaseRatio, 0, 1) : 1;
        // With a share of 0.25, a turn from -4 to 4 goes through -2 and -0.5; without easing it is
        // done in one step.
        rigidBody.Velocity = Vector2.Lerp(rigidBody.Velocity, target, share);
    }

    /// <summary>It turns where it rolls.</summary>
    private void UpdateRotation()
    {
        if (!game.shouldCarRotate || game.currentMovementSpeed < SlowestTurn) return;
        // Less 90, so that straight up the aisle is 0; equal speeds to the right and ahead give
        // -45. Each step covers half of what is left: -22.5, then -33.75.
        var target = Rotations.Of(new Vector2(rigidBody.Velocity.X, game.currentMovementSpeed)) - 90;
        rigidBody.Angle += Rotations.Difference(rigidBody.Angle, target) / 2;
    }

    /// <summary>
    /// The first kick sends it to the right. Later ones change the sign and keep the strength.
    /// </summary>
    private void Reverse() => direction = direction == 0 ? 1 : -direction;
}
