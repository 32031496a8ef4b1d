using SkiaSharp;

/// <summary>Films people who play a game: a few seconds that end soon after a point, without pauses.</summary>
internal sealed class FilmedMatch(StageGame game, JudgeOptions options)
{
    /// <summary>Seconds.</summary>
    private const float Length = 4;

    /// <summary>Seconds of play before the point that is shown. An earlier one falls before anybody has seen what is there.</summary>
    private const float Start = 6;

    /// <summary>Seconds from a point to the end.</summary>
    private const float Joy = 1.2f;

    /// <summary>Seconds after which nobody waits for a point any more.</summary>
    private const float Patience = 60;

    // Seconds: what leads to a touch, and what comes of it.
    private const float BeforeTouch = 0.4f;
    private const float AfterTouch = 0.9f;

    private const int StepsBetween = 60 / FilmFile.FramesPerSecond;

    /// <summary>Bytes. A film that would be larger as drawings is kept in pixels.</summary>
    private const int LargestDrawing = 140_000;

    private const float PhotoScale = 0.4f;
    private const int PhotoQuality = 45;

    private readonly PlaysAttribute mark = PlaysAttribute.Of(PlaysAttribute.FindPlayer(game.Id)!, game.Id)!;

    private static string Score =>
        Controller.Instance.scrittaPuntiROSSO.Text + Controller.Instance.scrittaPuntiBLU.Text + Controller.Instance.scrittaPuntiSingle.Text;

    /// <summary>Writes the film beside the game's other pictures, and says where.</summary>
    public string Make()
    {
        var shown = Rehearse();
        var film = FilmFile.Pack(Shoot(shown, Draw));
        if (film.Length > LargestDrawing && FilmFile.Pack(Shoot(shown, TakePhoto)) is var photos && photos.Length < film.Length) film = photos;
        var path = Path.Combine(game.Folder, Path.GetFileName(game.Card) + FilmFile.Ending);
        File.WriteAllBytes(path, film);
        return $"{path} {film.Length / 1000} kB";
    }

    private static SKData Draw()
    {
        using var drawing = FilmCamera.Take(Photo.CardWindow);
        return drawing.Serialize();
    }

    private static SKData TakePhoto()
    {
        using var photo = Photo.Take(PhotoScale);
        return photo.Encode(SKEncodedImageFormat.Webp, PhotoQuality);
    }

    /// <summary>Plays the match once to see which steps are worth showing.</summary>
    private SortedSet<int> Rehearse()
    {
        var touched = new List<int>();
        var (step, end, score) = (0, StepAt(mark.FilmEnd > 0 ? mark.FilmEnd : Patience), "");
        Play(_ =>
        {
            if (Fingers.Touches.Count > 0) touched.Add(step);
            if (step < StepAt(Start)) score = Score;
            else if (mark.FilmEnd == 0 && end == StepAt(Patience) && Score != score) end = step + StepAt(Joy);
            return ++step < end;
        });
        return [.. Enumerable.Range(0, step / StepsBetween).Select(frame => frame * StepsBetween)
            .Where(frame => frame > end - StepAt(Joy) || touched.Exists(touch => frame > touch - StepAt(BeforeTouch) && frame < touch + StepAt(AfterTouch)))
            .TakeLast((int)(Length * FilmFile.FramesPerSecond))];
    }

    private List<SKData> Shoot(SortedSet<int> shown, Func<SKData> take)
    {
        var frames = new List<SKData>();
        var step = 0;
        Play(hands =>
        {
            hands.Follow();
            if (shown.Contains(step))
            {
                using var alone = new GameAlone();
                frames.Add(take());
            }

            return ++step <= shown.Max;
        });
        return frames;
    }

    /// <summary>Plays the same match each time, from GO until its end or until nobody wants to go on.</summary>
    private void Play(Func<FilmedHands, bool> follow)
    {
        var cell = new Cell(Kind.Average, game.Modes.Contains(PlayMode.Two) ? PlayMode.Two : game.Modes[0], Difficulty: null);
        using var match = new JudgedMatch(game, cell, options, mark.FilmedSeed).Open();
        while (!JudgedMatch.HasBegun) match.PlayFrame();

        Screen.HasInterface = false;
        var hands = new FilmedHands(Controller.Instance.gameScene!);
        do match.PlayFrame();
        while (match.Ending is null && follow(hands));
    }

    private static int StepAt(float second) => (int)(60 * second);
}
