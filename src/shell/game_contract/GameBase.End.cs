using System.Collections;
using Corvane.Shared.NPlayers;

/// <content>The end of a match. A game says once who has won, or that it is over; everything else follows from here.</content>
public abstract partial class GameBase
{
    private SameFrame sameFrame = null!;
    private LastMoment lastMoment = null!;

    /// <summary>The side with the better score; none while they are level.</summary>
    public Side? Leader => goal.Compare(GetPoints(Side.Red), GetPoints(Side.Blue)) switch { > 0 => Side.Red, < 0 => Side.Blue, _ => null };

    /// <summary>Ends the match as the scores stand.</summary>
    /// <param name="lastMoment">Seconds of the match until the winner is celebrated.</param>
    public void EndMatch(float lastMoment = 0) => EndMatch(Leader, lastMoment);

    /// <summary>Ends the match for a winner; without one it is a tie.</summary>
    /// <inheritdoc cref="EndMatch(float)"/>
    public void EndMatch(Side? winner, float lastMoment = 0) => EndMatch(winner, Pass(lastMoment));

    /// <summary>Ends the match for a winner, who is celebrated once these steps have shown how it was decided.</summary>
    public void EndMatch(Side? winner, IEnumerator lastMoment) => End(winner, lastMoment, gameView.ShowVictoryScreen);

    /// <summary>Ends the match as the scores stand when this frame is over: both sides may reach the end in it.</summary>
    /// <inheritdoc cref="EndMatch(float)"/>
    public void EndMatchAfterFrame(float lastMoment = 0) => EndMatchAfterFrame(Pass(lastMoment));

    /// <summary>The same with steps that show how it was decided.</summary>
    public void EndMatchAfterFrame(IEnumerator lastMoment) => sameFrame.OnEnd = () => EndMatch(Leader, lastMoment);

    /// <summary>
    /// Takes a step at the end of this frame. Where several are to be taken, of which only one can be first, chance says which
    /// one that is, not the order of play.
    /// </summary>
    public void TakeInRandomOrder(Action step) => sameFrame.Add(step);

    /// <summary>The match has just been decided, and its last moment begins. Without a winner it is a tie.</summary>
    protected virtual void OnMatchEnded(Side? winner)
    {
    }

    /// <summary>A match ends once. From now on nobody acts or leaves: it closes by itself.</summary>
    protected void End(Side? winner, IEnumerator steps, Action celebrate)
    {
        if (gameView.finished)
        {
            Log.Info("Game already finished");
            return;
        }

        canTap = false;
        gameView.Decide(winner);
        lastMoment.Begin(Show(), celebrate);

        IEnumerator Show()
        {
            OnMatchEnded(winner);
            yield return steps;
        }
    }

    protected static IEnumerator Pass(float seconds)
    {
        yield return Wait.Seconds(seconds);
    }
}
