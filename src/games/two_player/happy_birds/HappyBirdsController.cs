using System.Collections;

namespace Corvane.Lumira.HappyBirds;

/// <summary>
/// Two birds fly to and fro in mirror image, each seen by its own side, red falling down and blue falling up. At each wall
/// other spikes come out; whoever touches one loses the round.
/// </summary>
public sealed class HappyBirdsController : ControllerLivello
{
    private static readonly StringaTradotta Both = new("Both plucked!");

    private bool roundOver = true;
    private float currX;

    public Bird redBird { get; set; } = null!;

    public Bird blueBird { get; set; } = null!;

    /// <summary>What each side sees.</summary>
    public SplitScreen views { get; set; } = null!;

    public SpikeController spikeController { get; set; } = null!;

    /// <summary>Where the birds turn back.</summary>
    public Transform leftCollideWall { get; set; } = null!;

    public Transform rightCollideWall { get; set; } = null!;

    /// <summary>Where a bald red bird bounces.</summary>
    public Transform collideFloor { get; set; } = null!;

    /// <summary>Where a bald blue bird bounces.</summary>
    public Transform collideCeiling { get; set; } = null!;

    /// <summary>Red's share of the world's gravity; blue's is the opposite.</summary>
    public float gravity { get; set; }

    public float gravityAfterDead { get; set; }

    /// <summary>Speed of both birds, from wall to wall.</summary>
    public float xSpeed { get; set; }

    /// <summary>Red's speed to the right.</summary>
    public float currSpeed { get; private set; }

    /// <summary>Upwards speed after a flap.</summary>
    public float jumpForce { get; set; }

    /// <summary>The share of its speed that a bald bird keeps when it bounces.</summary>
    public float bounceRatio { get; set; } = 0.75f;

    /// <summary>How fast a bald bird spins, in degrees a second.</summary>
    public Vector2 rotationOnDeath { get; set; }

    public float delayBeforeNextSpike { get; set; }

    public float delayBeforeNextRound { get; set; }

    public AudioClip jumpSound { get; set; } = null!;

    public AudioClip hitWallSound { get; set; } = null!;

    public AudioClip dieSound { get; set; } = null!;

    /// <summary>How many spikes come out when two people play; the next three are for the computer's difficulties.</summary>
    public (int Min, int Max) PVPSpikeInterval { get; set; }

    public (int Min, int Max) easySpikeInterval { get; set; }

    public (int Min, int Max) mediumSpikeInterval { get; set; }

    public (int Min, int Max) hardSpikeInterval { get; set; }

    /// <summary>The feathers of a bird that loses them in the left half; <see cref="rightHit"/> likewise.</summary>
    public Particles leftHit { get; set; } = null!;

    public Particles rightHit { get; set; } = null!;

    /// <summary>The eyes of the two that the spikes belong to.</summary>
    public Eyes[] cacti { get; set; } = [];

    private Bird[] Birds => [redBird, blueBird];

    public (int Min, int Max) GetSpikes() => !Side.Blue.IsComputer ? PVPSpikeInterval : impostazioneDifficolta.Pick(
        easySpikeInterval, mediumSpikeInterval, hardSpikeInterval);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        spikeController.Setup();
        ResetPositions();
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        blueBird.bot = Side.Blue.IsComputer;
        currSpeed = xSpeed;
        foreach (var bird in Birds) bird.Init();
        roundOver = false;
    }

    protected override void OnPhysicsStep()
    {
        if (currSpeed == 0) return;
        currX += currSpeed * Clock.Delta;
        var (left, right) = (leftCollideWall.Position.X, rightCollideWall.Position.X);
        if (currX < left || currX > right)
        {
            currX = Math.Clamp(currX, left, right);
            TurnBack();
        }

        redBird.MoveTo(currX);
        blueBird.MoveTo(-currX);
    }

    /// <summary>Birds that are pricked at the same moment both lose, or chance would choose the winner.</summary>
    protected override void OnFrame()
    {
        if (roundOver || !Array.Exists(Birds, bird => bird.isPricked)) return;
        if (redBird.isPricked && blueBird.isPricked) FinishRound(null);
        else FinishRound(redBird.isPricked ? Giocatore.BLU : Giocatore.ROSSO);
    }

    private void TurnBack()
    {
        foreach (var bird in Birds)
        {
            if (!roundOver || bird.isDead) bird.look.Flip();
        }

        currSpeed *= -1;
        hitWallSound.Play(randomPitch: 0.04f);
        if (!roundOver) spikeController.TurnOn();
    }

    private void FinishRound(Giocatore? winner)
    {
        roundOver = true;
        canTap = false;
        dieSound.Play();
        foreach (var bird in Birds)
        {
            if (bird.isPricked) bird.Die();
            else bird.Win();
        }

        foreach (var eyes in cacti) eyes.Show(Mood.Hooray, 1.5f);
        if (winner is null) Effects.Announce(Vector3.Zero, Both, Palette.Tangerine, 0.6f);
        Run(FinishRoundRoutine(winner));
    }

    private IEnumerator FinishRoundRoutine(Giocatore? winner)
    {
        yield return Wait.Seconds(winner is null ? 2 * delayBeforeNextRound : delayBeforeNextRound);
        if (winner is { } giocatore && AddPoints(giocatore.Side))
        {
            EndMatch();
            yield break;
        }

        ResetPositions();
        NextRound();
    }

    private void ResetPositions()
    {
        currSpeed = 0;
        foreach (var bird in Birds) bird.ResetSettings();
        currX = redBird.Transform.Position.X;
        spikeController.ResetSpikes();
    }
}
