using Corvane.Shared.NPlayers;

/// <summary>A match between people of a kind, or one of them and the computer.</summary>
internal sealed class JudgedMatch(StageGame game, Cell cell, JudgeOptions options, int seed)
{
    /// <summary>Seconds after which nobody waits for an end any more.</summary>
    private const float Patience = 900;

    /// <summary>Seconds after which a dull thing has not won.</summary>
    private const float PatienceWithTricks = 300;

    private readonly ShellCatalogue catalogue = new();
    private readonly Random random = new(seed);
    private readonly List<Person> people = [];
    private readonly List<Action> moves = [];
    private int framesInPlay;
    private int framesToAct;

    public static bool HasBegun => Controller.Instance.gameScene is { } scene
        && (scene.Get<ControllerLivello>()?.inizializzato ?? scene.Get<LevelController>()!.inited);

    /// <summary>The side whose win the shell has counted.</summary>
    private static Side? Winner =>
        Controller.Instance.redWinsCount > 0 ? Side.Red : Controller.Instance.blueWinsCount > 0 ? Side.Blue : null;

    /// <summary>Whoever plays alone has the mouse to themselves.</summary>
    private HandKind UsualHand => cell.Mode == PlayMode.Solo ? HandKind.Finger : HandKind.Keys;

    /// <summary>The side that begins, in a game of turns.</summary>
    private Side Beginner => (Side)(seed % 2);

    /// <summary>Lets people sit down to it.</summary>
    public StagedMatch Open()
    {
        Display.WindowSize = options.Window;
        var stage = StageOptions.Parse(
            [game.Id, "--mode", $"{cell.Mode}", "--difficulty", $"{cell.Difficulty ?? StageDifficulty.Medium}", "--seed", $"{seed}"]);
        var match = new StagedMatch(catalogue, game, stage, MovePeople);
        Controller.Instance.LetBegin(Beginner);
        return match;
    }

    /// <summary>Plays it to its end.</summary>
    public MatchResult Play()
    {
        using var match = Open();
        try
        {
            match.PlayUntil(cell.Trick is null ? Patience : PatienceWithTricks);
        }
        catch (Exception fault)
        {
            // It ends only this match.
            EngineLog.Exception(fault);
        }

        return new MatchResult(
            cell,
            Beginner,
            Winner,
            match.Ending is not null,
            framesInPlay * Clock.FrameLength,
            (float)framesToAct / Math.Max(1, framesInPlay * people.Count),
            int.Parse(Controller.Instance.scrittaPuntiSingle.Text),
            match.Errors);
    }

    private void MovePeople()
    {
        if (people.Count == 0)
        {
            if (!HasBegun) return;
            SitDown(Side.Red, options.RedHand);
            if (cell.Mode == PlayMode.Two) SitDown(Side.Blue, options.BlueHand);
        }

        // Whoever has lost may still have to close the match.
        if (!GameView.instance.finished)
        {
            framesInPlay++;
            framesToAct += people.Count(person => person.CanAct);
        }

        foreach (var move in moves) move();

        // Where both act in the same frame, it is not always the same one who comes first.
        moves.Reverse();
    }

    private void SitDown(Side side, HandKind? kind)
    {
        var skill = Skill.Of(cell.Kind);
        Hand hand = (kind ?? UsualHand) == HandKind.Keys ? new KeyHand(side, skill, random) : new FingerHand(side, skill, random);
        var person = (Person)Activator.CreateInstance(PlaysAttribute.FindPlayer(game.Id)!, new Seat(side, skill, hand, random))!;
        people.Add(person);
        moves.Add(cell switch
        {
            { Trick: { } trick } => new TrickPlayer(side, trick, random).Play,
            { Kind: Kind.Blind } => new BlindPresser(side, random, catalogue.IsExit).Play,
            _ => person.Play,
        });
    }
}
