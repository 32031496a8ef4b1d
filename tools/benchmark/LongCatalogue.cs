using System.Diagnostics;
using SkiaSharp;

/// <summary>A catalogue of a hundred games and one, none of them real, scrolled from end to end in a large window.</summary>
internal static class LongCatalogue
{
    private const int Games = 101;
    private const float FrameTime = 1000 * Clock.FrameLength;

    private static readonly SKSizeI Window = new(1920, 1080);

    public static void Measure()
    {
        var real = Catalogue.All;
        Catalogue.All = [.. FindPictures().Take(Games).Select(Invent)];
        (Display.WindowSize, Display.WaitsForImages) = (new Vector2(Window.Width, Window.Height), false);
        StagedScreens.Open("catalogue", Catalogue.All[0]);

        using var surface = SKSurface.Create(new SKImageInfo(Window.Width, Window.Height));
        Display.Draw(surface.Canvas, Display.WindowSize);
        var frames = new List<double>();
        var list = Scenes.Find<GamesListScroll>()!.scrollRect;
        var drawing = new FrameCosts();
        foreach (var end in new[] { 0, 1 })
        {
            while (MathF.Abs(list.NormalizedPosition.Y - end) > 0.001f)
            {
                // As fast as a wheel can be turned.
                if (frames.Count % 4 == 0) UserInterface.TurnWheel(Screen.Size / 2, new Vector2(0, end == 0 ? 120 : -120));
                var start = Stopwatch.GetTimestamp();
                EngineLoop.PlayFrame();
                if (Display.Changed) drawing.Run(() => Display.Draw(surface.Canvas, Display.WindowSize), counts: true);
                frames.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
        }

        Console.WriteLine(FormattableString.Invariant(
            $"Scrolling through {Games} games: {frames.Count(time => time > FrameTime)} of {frames.Count} frames come too late, the longest after {frames.Max():0.0} ms, half of them within {frames.Order().ElementAt(frames.Count / 2):0.0} ms; all cores together draw for {drawing.ProcessorTime:0.0} ms."));
        (Catalogue.All, Display.WindowSize, Display.WaitsForImages) = (real, Screen.Size, true);
    }

    /// <summary>Drawings of the collection that are not the tiles' own.</summary>
    private static IEnumerable<string> FindPictures() =>
        from assembly in new[] { typeof(LongCatalogue).Assembly, typeof(Catalogue).Assembly }
        from file in assembly.GetManifestResourceNames()
        where file.EndsWith(".svg", StringComparison.Ordinal)
        select string.Join('/', Path.ChangeExtension(file, null).Split('/').TakeLast(2));

    private static Gioco Invent(string picture, int number) => new()
    {
        id = $"{number}_INVENTED",
        nome = new StringaTradotta($"Invented game {number}"),
        descrizione = new StringaTradotta("Nobody can play it."),
        immagineHeader = Sprite.Load(picture),
        instructionPicture = Sprite.Load(picture),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
        isSingle = number > 80,
    };
}
