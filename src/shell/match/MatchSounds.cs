using Corvane.Shared.NPlayers;

/// <summary>
/// What is heard of every match alike, whatever is played: a point that counts, the last one missing, a turn after a long
/// one, and the end.
/// </summary>
internal sealed class MatchSounds
{
    /// <summary>Real seconds. Whoever waits longer may look elsewhere.</summary>
    private const float LongTurn = 3;

    private const float PointVolume = 0.6f;
    private const float TurnVolume = 0.4f;

    private static readonly AudioClip PointSound = Signals.Point();
    private static readonly AudioClip PointLostSound = Signals.PointLost();
    private static readonly AudioClip LastPointSound = Signals.LastPoint();
    private static readonly AudioClip TurnSound = Signals.YourTurn();
    private static readonly AudioClip VictorySound = Signals.Fanfare();
    private static readonly AudioClip LossSound = Signals.Loss();
    private static readonly AudioClip TieSound = Signals.Tie();

    private Giocatore? inTurn;
    private float turnBegan;

    private static Controller Controller => Controller.Instance;

    public void Begin() => inTurn = null;

    /// <summary>
    /// A side's score is about to change. Of many points only the last missing one is heard, and the winning one leaves the
    /// moment to the game.
    /// </summary>
    public void Score(Giocatore side, long score)
    {
        var goal = Controller.hud.Goal;
        var losesLife = goal.Kind == GoalKind.Keep;
        var missing = Missing(score);
        if (goal.Number == 0 || missing <= 0 || missing >= Missing(Controller.hud.ScoreOf(side))) return;
        var isComputers = IsComputer(losesLife ? side.Inverso() : side);
        var sign = missing == 1 ? LastPointSound : goal.Number > Plank.MostLamps ? null : isComputers ? PointLostSound : PointSound;
        sign?.Play(volume: PointVolume);

        long Missing(long score) => losesLife ? score : goal.Number - goal.Reached(score);
    }

    /// <summary>It is a side's turn, perhaps still.</summary>
    public void Turn(Giocatore side)
    {
        if (side == inTurn) return;
        if (inTurn is not null && Clock.RealNow - turnBegan > LongTurn && !IsComputer(side)) TurnSound.Play(volume: TurnVolume);
        (inTurn, turnBegan) = (side, Clock.RealNow);
    }

    public static AudioClip EndingOf(GameFinishedState state) => state switch
    {
        GameFinishedState.TIE => TieSound,
        GameFinishedState.BOT_WIN => LossSound,
        _ => VictorySound,
    };

    private static bool IsComputer(Giocatore side) => Controller.CPU && side.IsBlu();
}
