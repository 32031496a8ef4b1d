using SkiaSharp;

/// <summary>Films people who play a game: a few seconds that end soon after a point.</summary>
internal sealed class FilmedMatch(StageGame game, JudgeOptions options)
{
    /// <summary>Seconds of play before the point that is shown. The first one may fall before anybody has seen what is there.</summary>
    private const float Start = 6;

    /// <summary>Seconds from a point to the end.</summary>
    private const float Joy = 1.2f;

    /// <summary>Seconds after which nobody waits for a point any more.</summary>
    private const float Patience = 60;

    private const int FramesBetween = 60 / FilmFile.FramesPerSecond;

    /// <summary>Films that would be larger as drawings are kept in pixels.</summary>
    private const int LargestDrawing = 140_000;

    private const int PhotoWidth = 640;
    private const int PhotoQuality = 50;

    private readonly PlaysAttribute moment = PlaysAttribute.Of(PlaysAttribute.FindPlayer(game.Id)!, game.Id)!;
    private readonly Reel drawings = new();
    private readonly Reel photos = new();

    private static string Score =>
        Controller.Instance.scrittaPuntiROSSO.Text + Controller.Instance.scrittaPuntiBLU.Text + Controller.Instance.scrittaPuntiSingle.Text;

    /// <summary>Writes the film beside the game's other pictures, and says where.</summary>
    public string Make()
    {
        var cell = new Cell(Kind.Average, game.Modes.Contains(StageMode.Two) ? StageMode.Two : game.Modes[0], Difficulty: null);
        using var match = new JudgedMatch(game, cell, options, moment.FilmedSeed).Open();
        while (!JudgedMatch.HasBegun) match.PlayFrame();

        foreach (var canvas in Scenes.FindAll<Canvas>().Where(canvas => canvas.BelongsToWindow)) canvas.Owner.Active = false;
        Screen.HasInterface = false;
        var hands = new FilmedHands(Controller.Instance.gameScene!);
        var (begin, end, score) = (match.Now, moment.FilmEnd > 0 ? moment.FilmEnd : Patience, "");
        for (var frame = 0; match.Now - begin < end && match.Ending is null; frame++)
        {
            match.PlayFrame();
            hands.Follow();
            var now = match.Now - begin;
            if (frame % FramesBetween == 0) Take(now, hands.AreBusy);
            if (now < Start) score = Score;
            else if (moment.FilmEnd == 0 && end == Patience && Score != score) end = now + Joy;
        }

        return Write(end - Joy);
    }

    private void Take(float now, bool isTouched)
    {
        using var hidden = new HiddenWords();
        using var drawing = FilmCamera.Take(Photo.CardWindow);
        drawings.Add(now, drawing.Serialize(), isTouched);
        using var photo = Photo.Take(PhotoWidth / Photo.CardWindow.X);
        photos.Add(now, photo.Encode(SKEncodedImageFormat.Webp, PhotoQuality), isTouched);
    }

    private string Write(float pointAt)
    {
        var film = FilmFile.Pack(drawings.Cut(pointAt));
        if (film.Length > LargestDrawing && FilmFile.Pack(photos.Cut(pointAt)) is var inPixels && inPixels.Length < film.Length) film = inPixels;
        var path = Path.Combine(game.Folder, Path.GetFileName(game.Card) + FilmFile.Ending);
        File.WriteAllBytes(path, film);
        return $"{path} {film.Length / 1000} kB";
    }
}
