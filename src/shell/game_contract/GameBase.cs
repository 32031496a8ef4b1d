using Corvane.Shared.NPlayers;

/// <summary>
/// What games of both bases have in common, told by sides: their turns and rounds, their clock, how strong the computer is, and
/// the party at the end.
/// </summary>
public abstract partial class GameBase : Component
{
    private bool hasTurns;

    protected GameBase() => Current = this;

    /// <summary>The game that is played, or was last.</summary>
    public static GameBase? Current { get; private set; }

    public static GameView gameView => GameView.instance;

    /// <summary>Players may act.</summary>
    public virtual bool canTap { get; set; }

    /// <summary>Whose turn it is, in a game of turns. Until the first one begins, it's red's.</summary>
    public Side Turn { get; private set; }

    /// <summary>Chance says who begins at first. Then it's the other side at every call, from match to match.</summary>
    /// <param name="computerToo">Else a person always begins against the computer.</param>
    public Side ChooseWhoBegins(bool computerToo = false) =>
        Side.Blue.IsComputer && !computerToo ? Side.Red : gameView.GetNextStartingPlayer().Side;

    /// <summary>Only that side may act now. The floor, the banner and the keys say so.</summary>
    /// <param name="seconds">What the floor takes to change its colour.</param>
    public void BeginTurn(Side side, float seconds = 0.3f)
    {
        Turn = side;
        hasTurns = true;
        gameView.ChangeTurn(side.Player);
        Camera.Main?.ShowTurn(side.Player, seconds);
    }

    /// <summary>Each side sees a part of the world of its own: red's is below blue's in an upright window.</summary>
    public virtual bool HasTwoViews => Scenes.FindAll<SplitScreen>().Count > 0;

    /// <summary>Adds to a score that doesn't end the match by itself, and nothing once it is decided. True when the score is enough.</summary>
    public abstract bool AddPoints(Side side, int points = 1);

    /// <summary>Takes from a score in the same way. True when nothing is left.</summary>
    public abstract bool LoseLife(Side side, int lives = 1);

    public abstract int GetPoints(Side side);

    /// <summary>Counts down again. Then play begins as it did at first; until then nobody acts.</summary>
    public void NextRound()
    {
        canTap = false;
        CountDown();
    }

    /// <summary>The winner's figures rejoice, those of the other side grieve; without a winner, both do.</summary>
    /// <param name="height">How high they hop, as a share of the usual.</param>
    public void Celebrate(Side? winner, float height = 1)
    {
        foreach (var figure in Owner.GetAllInChildren<Figure>().Where(figure => figure.Side is not null))
        {
            if (figure.Side == winner) figure.Rejoice(height);
            else figure.Grieve();
        }
    }

    /// <summary>From now on, the match has that much time.</summary>
    /// <param name="levelScoresPlayOn">While they are level, the time isn't up.</param>
    public MatchClock StartClock(float seconds, Action timeUp, bool levelScoresPlayOn = false) =>
        Owner.Add<MatchClock>(clock =>
        {
            clock.Game = this;
            clock.Left = seconds;
            clock.TimeUp = timeUp;
            clock.LevelScoresPlayOn = levelScoresPlayOn;
        });

    /// <summary>Something is left to do for the side as soon as players may act.</summary>
    protected internal virtual bool IsInTurn(Side side) => !hasTurns || Turn == side;

    /// <summary>What wins, as everybody sees it beside the scores. Most games mean that a number of points does.</summary>
    protected abstract Goal goal { get; }

    /// <summary>How far red leads: from -1, when blue does by as much as counts, to 1.</summary>
    protected static float ShareOfLead(long lead, int farthest) => Math.Clamp((float)lead, -farthest, farthest) / farthest;

    /// <summary>The computer plays better against whoever leads.</summary>
    protected static float StrengthAgainst(float lead, Vector2 interval) => interval.X + (interval.Y - interval.X) * (lead + 1) / 2;

    /// <summary>Says what wins, and hands out what is to be kept or got rid of.</summary>
    protected void BeginMatch()
    {
        sameFrame = Owner.Add<SameFrame>();
        lastMoment = Owner.Add<LastMoment>();
        gameView.goal = goal;
        if (goal is not { Kind: GoalKind.Keep or GoalKind.GetRid, Number: > 0 and var points }) return;
        foreach (var side in Enum.GetValues<Side>()) SetPoints(side, points);
    }

    /// <summary>Sets a score, also once the match is decided; it ends no match.</summary>
    protected abstract void SetPoints(Side side, int points);

    protected void BeginPlay()
    {
        canTap = true;
        gameView.ShowCloseButton(true);
    }

    /// <summary>Counts down, and then lets play begin.</summary>
    protected abstract void CountDown();

    /// <summary>Whoever leaves during a stretched moment takes none of it along.</summary>
    protected override void OnDisabled() => SlowMotion.End();
}
