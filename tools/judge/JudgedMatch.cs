using Corvane.Shared.NPlayers;

/// <summary>A match between people of a kind, or one of them and the computer.</summary>
internal sealed class JudgedMatch
{
    /// <summary>Play time after which nobody waits for an end any more.</summary>
    private const float Patience = 900;

    private readonly ShellCatalogue catalogue = new();
    private readonly StageGame game;
    private readonly Cell cell;
    private readonly JudgeOptions options;
    private readonly Random random;
    private readonly List<Person> people = [];
    private readonly List<Action> moves = [];
    private int framesInPlay;
    private int framesToAct;

    public JudgedMatch(StageGame game, Cell cell, JudgeOptions options, int seed)
    {
        (this.game, this.cell, this.options) = (game, cell, options);
        random = new Random(seed);
        Seed = seed;
    }

    private int Seed { get; }

    private static bool HasBegun =>
        Controller.Instance.gameScene is { } scene && (scene.Get<ControllerLivello>()?.inizializzato ?? scene.Get<LevelController>()!.inited);

    /// <summary>Plays it to its end.</summary>
    public MatchResult Play(int number)
    {
        var beginner = (Side)(Seed % 2);
        var stage = StageOptions.Parse([game.Id, "--mode", $"{cell.Mode}", "--difficulty", $"{cell.Difficulty ?? StageDifficulty.Medium}", "--seed", $"{Seed}"]);
        using var match = new StagedMatch(catalogue, game, stage, MovePeople);
        LetBegin(beginner);
        match.PlayUntil(Patience);
        return new MatchResult(
            number,
            beginner,
            match.Ending is { } ending ? ending.StartsWith("RED") ? Side.Red : ending.StartsWith("BLUE") ? Side.Blue : null : null,
            match.Ending is not null,
            framesInPlay * Clock.FrameLength,
            (float)framesToAct / Math.Max(1, framesInPlay * people.Count),
            int.TryParse(Controller.Instance.scrittaPuntiSingle.Text, out var points) ? points : 0,
            match.Errors);
    }

    /// <summary>The sides begin in turns, so the other one is told to have begun the match before.</summary>
    private static void LetBegin(Side side)
    {
        var before = side == Side.Red ? Player.BLUE : Player.RED;
        while (GameView.instance.GetNextStartingPlayer() != before)
        {
        }
    }

    private void MovePeople()
    {
        if (people.Count == 0)
        {
            if (!HasBegun) return;
            SitDown(Side.Red, options.RedHand);
            if (cell.Mode == StageMode.Two) SitDown(Side.Blue, options.BlueHand);
        }

        if (GameView.instance.finished) return;
        framesInPlay++;
        framesToAct += people.Count(person => person.CanAct);
        foreach (var move in moves) move();
    }

    private void SitDown(Side side, HandKind kind)
    {
        var skill = Skill.Of(cell.Kind);
        Hand hand = kind == HandKind.Keys ? new KeyHand(side, skill, random) : new FingerHand(side, skill, random);
        var person = (Person)Activator.CreateInstance(PlaysAttribute.FindPlayer(game.Id)!, new Seat(side, skill, hand, random))!;
        people.Add(person);
        moves.Add(cell.Kind == Kind.Blind ? new BlindPresser(side, random, catalogue.IsExit).Play : person.Play);
    }
}
