using System.Collections;

namespace Corvane.NPlayers.Tennis;

/// <content>The computer's player: it flaps for as long as it is below the place where the ball will come.</content>
public sealed partial class PlayerTennis
{
    private const float LeastAccuracy = 0.4f;

    private static readonly Vector2 Hesitation = new(0.1f, 0.5f);

    private int botCounterInterval;
    private bool shouldBotJump;

    public float botJumpForce { get; set; } = 5;

    /// <summary>Physics steps between two decisions.</summary>
    public int botFrameDelay { get; set; }

    /// <summary>How far below its goal it begins to flap.</summary>
    public float botStartPlayingDistance { get; set; }

    /// <summary>How far below its goal it stops.</summary>
    public float botStopPlayingDistance { get; set; }

    /// <summary>From the height of the ball to where it wants to be.</summary>
    public Vector2 botPlayerToBallOffset { get; set; }

    /// <summary>How well it aims and how soon it reacts: 1 is perfect.</summary>
    public float accuracy { get; private set; } = 1;

    public void PlayBot()
    {
        if (botCounterInterval < botFrameDelay)
        {
            botCounterInterval++;
            return;
        }

        botCounterInterval = 0;
        var interval = game.GetDifficultyInterval();
        var strength = Math.Clamp(float.Lerp(interval.X, interval.Y, game.difficultyCalculated), 0, 1);
        accuracy = float.Lerp(LeastAccuracy, 1, strength);
        var error = Randomness.Range(-0.5f, 0.5f) * (1 - accuracy);
        var goal = game.ball.targetPosBlueSide.Y + botPlayerToBallOffset.Y + error;
        var height = rb.Position.Y;
        if (height + botStartPlayingDistance < goal && Randomness.Value < accuracy) shouldBotJump = true;
        if (height + botStopPlayingDistance > goal) shouldBotJump = false;
        else if (shouldBotJump) Run(JumpBotWithDelay(Randomness.Range(Hesitation) * (1 - accuracy)));
    }

    public IEnumerator JumpBotWithDelay(float delay)
    {
        yield return Wait.Seconds(delay);
        JumpBot();
    }

    public void JumpBot() => Rise(botJumpForce);
}
