using SkiaSharp;

/// <summary>One match, played frame by frame.</summary>
internal sealed class StagedMatch : IDisposable
{
    /// <summary>Loading, and the first calls of every method, are no part of a running match.</summary>
    private const float WarmUp = 5;

    private const int StripWidth = 1940;

    /// <summary>Costs everything that drawing takes but the pixels.</summary>
    private static readonly SKNoDrawCanvas Blank = new((int)Screen.Width, (int)Screen.Height);

    private readonly IStageCatalogue catalogue;
    private readonly Action movePeople;
    private readonly FrameCosts? costs;
    private readonly LoggedErrors errors = new();
    private readonly SoundRecorder? recorder;
    private readonly double start;

    /// <param name="movePeople">What people do before each frame; without it they touch at random.</param>
    public StagedMatch(IStageCatalogue catalogue, StageGame game, StageOptions options, Action? movePeople = null)
    {
        this.catalogue = catalogue;
        Game = game;
        Mode = options.Mode ?? game.Modes[0];
        this.movePeople = movePeople ?? new RandomPeople(Mode, options.Seed, catalogue.IsExit).Move;
        if (options.Cost) costs = new FrameCosts();
        if (options.Wave is not null) recorder = new SoundRecorder(options.Wave);
        Randomness.Seed(options.Seed);
        catalogue.StartMatch(game, Mode, options.Difficulty);
        start = Clock.RealNowExact;
    }

    public StageGame Game { get; }

    public StageMode Mode { get; }

    public string? Ending => catalogue.Ending;

    public int Errors => errors.Number;

    /// <summary>Seconds of play so far.</summary>
    public float Now => (float)(Clock.RealNowExact - start);

    public string? Cost => costs?.ToString();

    /// <summary>Plays up to that second, or to the match's end.</summary>
    public void PlayUntil(float second)
    {
        while (Ending is null && Now < second)
        {
            if (costs is null) PlayFrame();
            else costs.Run(PlayAndDraw, counts: Now > WarmUp);
        }
    }

    public void PlayFrame()
    {
        movePeople();
        EngineLoop.PlayFrame();
        recorder?.TakeFrame();
    }

    /// <summary>Twelve moments of two seconds, to judge movement.</summary>
    public SKImage TakeStrip()
    {
        var moments = new List<SKImage>();
        for (var first = Now; moments.Count < 12;)
        {
            moments.Add(Photo.TakeSmall());
            PlayUntil(first + moments.Count / 6f);
        }

        return Photo.Arrange(moments, StripWidth);
    }

    public void Dispose()
    {
        errors.Dispose();
        recorder?.Dispose();
    }

    private void PlayAndDraw()
    {
        PlayFrame();
        if (Display.Changed) Display.Draw(Blank, Screen.Size);
    }
}
