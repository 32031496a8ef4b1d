using Corvane.Shared.NPlayers;

/// <summary>
/// What is heard of every match alike, whatever is played: a point that counts, the last ones missing, a turn after a long
/// one, and the end.
/// </summary>
internal sealed class MatchSounds
{
    /// <summary>Real seconds. Whoever waits longer may look elsewhere.</summary>
    private const float LongTurn = 3;

    private const float PointVolume = 0.6f;
    private const float TurnVolume = 0.4f;

    /// <summary>Seconds from the fanfare's start to its last note, over which the winner cheers.</summary>
    private const float LastNote = 1.26f;

    private static readonly AudioClip TurnSound = Signals.YourTurn();
    private static readonly PerSide<AudioClip> VictorySounds = new(side => VictoryOf(side));
    private static readonly AudioClip LossSound = Signals.Loss();
    private static readonly AudioClip TieSound = Signals.Tie();

    private PerSide<WayToGoal> ways = null!;
    private (AudioSource Source, AudioClip Clip)? lastPoint;
    private Giocatore? inTurn;
    private float turnBegan;

    private static Controller Controller => Controller.Instance;

    public void Begin()
    {
        inTurn = null;
        lastPoint = null;
        ways = new(new WayToGoal(), new WayToGoal());
    }

    /// <summary>
    /// A side's score is about to change. Of many points only the last missing ones are heard, and the winning one leaves the
    /// moment to the game.
    /// </summary>
    public void Score(Giocatore giocatore, long score)
    {
        var goal = Controller.hud.Goal;
        if (goal.Number == 0 || Controller.vinto) return;
        var losesLife = goal.Kind == GoalKind.Keep;
        var scorer = losesLife ? giocatore.Side.Other : giocatore.Side;
        var missing = Missing(score);
        var gained = Missing(Controller.hud.ScoreOf(giocatore)) - missing;
        var comesNear = ways[scorer].ComesNear(gained, missing, goal.Number);
        if (missing <= 0) EndLastPoint();
        else if (gained > 0 && comesNear) PlayLastPoint(scorer);
        else if (gained > 0 && goal.Number <= Plank.MostLamps) scorer.PointSound.Play(volume: PointVolume);

        long Missing(long score) => losesLife ? score : goal.Number - goal.Reached(score);
    }

    /// <summary>It is a side's turn, perhaps still.</summary>
    public void Turn(Giocatore side)
    {
        if (side == inTurn) return;
        if (inTurn is not null && Clock.PlayNow - turnBegan > LongTurn && !side.Side.IsComputer) TurnSound.Play(volume: TurnVolume);
        (inTurn, turnBegan) = (side, Clock.PlayNow);
    }

    /// <param name="winner">None after a tie.</param>
    public static AudioClip EndingOf(GameFinishedState state, Giocatore? winner) => state switch
    {
        GameFinishedState.BOT_WIN => LossSound,
        _ => winner is { } side ? VictorySounds[side.Side] : TieSound,
    };

    private static Recipe VictoryOf(Side side) => Signals.Fanfare(side).And(Voices.Hooray(side.Head), after: LastNote);

    private void PlayLastPoint(Side side)
    {
        var clip = side.LastPointSound;
        lastPoint = clip.Play(volume: PointVolume) is { } source ? (source, clip) : null;
    }

    /// <summary>The match is won before the sign has ended.</summary>
    private void EndLastPoint()
    {
        if (lastPoint is { } sign && sign.Source.Clip == sign.Clip) sign.Source.Stop();
    }
}
