using SkiaSharp;

/// <summary>One match, played frame by frame.</summary>
internal sealed class StagedMatch : IDisposable
{
    /// <summary>Loading, and the first calls of every method, are no part of a running match.</summary>
    private const float WarmUp = 5;

    private const int StripWidth = 1940;

    /// <summary>Seconds for which everybody sees how a match ended, before the program covers it.</summary>
    private const float VictoryTime = 1.1f;

    private readonly ShellCatalogue catalogue;
    private readonly Action movePeople;
    private readonly LoggedErrors errors = new();
    private readonly SoundRecorder? recorder;
    private readonly double start;
    private readonly Vector2 window = Display.WindowSize;

    /// <param name="movePeople">What people do before each frame; without it they touch at random.</param>
    public StagedMatch(ShellCatalogue catalogue, StageGame game, StageOptions options, Action? movePeople = null)
    {
        this.catalogue = catalogue;
        Mode = options.Mode ?? game.Modes[0];
        if (options.Wave is not null) recorder = new SoundRecorder(options.Wave);
        catalogue.StartMatch(game, Mode, options.Difficulty, options.Seed);
        start = Clock.RealNowExact;

        // The program's own window lies down with the playfield, too.
        if (Screen.Turned && window.X < window.Y) Display.WindowSize = new Vector2(window.Y, window.X);
        this.movePeople = movePeople ?? new RandomPeople(Mode, options.Seed, catalogue.IsExit).Move;
    }

    public PlayMode Mode { get; }

    public string? Ending => catalogue.Ending;

    public int Errors => errors.Number;

    /// <summary>Seconds of play so far.</summary>
    public float Now => (float)(Clock.RealNowExact - start);

    /// <summary>Takes up what the match costs, once it runs.</summary>
    public SceneCosts? Costs { get; init; }

    /// <summary>Plays up to that second, or to the match's end.</summary>
    public void PlayUntil(float second)
    {
        while (Ending is null && Now < second)
        {
            if (Costs is null) PlayFrame();
            else Costs.Run(PlayFrame, counts: Now > WarmUp);
        }
    }

    public void PlayFrame()
    {
        movePeople();
        EngineLoop.PlayFrame();
        recorder?.TakeFrame();
    }

    /// <summary>Twelve moments of two seconds, to judge movement, the victory included.</summary>
    public SKImage TakeStrip()
    {
        var moments = new List<SKImage>();
        for (var (first, last) = (Now, float.PositiveInfinity); moments.Count < 12;)
        {
            moments.Add(Photo.TakeSmall());
            while (Now < MathF.Min(last, first + moments.Count / 6f))
            {
                PlayFrame();
                if (Ending is not null) last = MathF.Min(last, Now + VictoryTime);
            }
        }

        return Photo.Arrange(moments, StripWidth);
    }

    public void Dispose()
    {
        errors.Dispose();
        recorder?.Dispose();
        Display.WindowSize = window;
    }
}
