/*
 * Turns the options into one job and its outcome into an exit code. Run looks up the games, sets
 * the window and hands over to the method for the job. Most jobs play matches one after another
 * through StagedMatch, take pictures with Photo or sound with SoundRecorder, and then ask the
 * shared error counter whether all went well. The window size has to be set before a match starts,
 * because StagedMatch remembers it and puts it back.
 */
using SkiaSharp;

/// <summary>Does what the command line asks for. The results are exit codes.</summary>
internal sealed class Stage(StageOptions options, ShellCatalogue catalogue, LoggedErrors errors)
{
    private const int Good = 0;
    private const int Faulty = 1;
    private const int Misused = 2;
    /// <summary>
    /// For a match without errors that had not ended when its seconds were over.
    /// </summary>
    private const int CutOff = 3;

    /// <summary>By then the countdown is over.</summary>
    private const float InPlay = 8;

    private const int SheetWidth = 2880;
    private const int FilmWidth = 312;

    /// <summary>
    /// The first request that fits wins, so the order of the tests matters: --menu comes before
    /// --sheet, which is why both together give a sheet of screens and not of games.
    /// </summary>
    public int Run()
    {
        if (options.List) return List();
        if (options.Texts) return LanguageFiles.PrintGaps() ? Faulty : Good;
        var games = new List<StageGame>();
        foreach (var id in options.Games)
        {
            // An unknown id ends the run before any match is started.
            if (catalogue.Games.FirstOrDefault(game => game.Id == id) is not { } found) return Misuse($"There is no game {id}.");
            games.Add(found);
        }

        // A card has a window of its own, whatever --size says.
        Display.WindowSize = options.Card ? Photo.CardWindow : options.Size;
        if (options.Menu is not null) return ShowScreens(options.Menu, games.FirstOrDefault() ?? catalogue.Games[0]);
        if (options.Sheet is not null) return TakeSheet(games.Count > 0 ? games : catalogue.Games, options.Sheet);
        if (options.Films is not null) return ShowFilms(games.Count > 0 ? games : catalogue.Games, options.Films);
        // The list goes on even when it is empty, because WriteSounds then adds the library's
        // sounds.
        if (options.Sounds is not null) return WriteSounds(games, options.Sounds);
        // StageOptions.Check lets a command come this far only with exactly one game, so games[0]
        // exists. The mode is tested before the match is built.
        if (options.Mode is { } mode && !games[0].Modes.Contains(mode)) return Misuse($"{games[0].Id} has no mode {Name(mode)}.");
        return options.Card ? TakeCard(games[0]) : Play(games[0]);
    }

    /// <summary>
    /// Gives enum values as they are typed on the command line: Two becomes "two".
    /// </summary>
    private static string Name(Enum value) => value.ToString().ToLowerInvariant();

    private static int Misuse(string problem)
    {
        Console.Error.WriteLine(problem);
        return Misused;
    }

    private int List()
    {
        foreach (var game in catalogue.Games)
        {
            // Measured from the parent of the source folder, so that the path begins with that
            // folder's own name.
            var folder = Path.GetRelativePath(Path.GetDirectoryName(Sources.Folder)!, game.Folder);
            Console.WriteLine($"{game.Id,-24} {game.Name,-22} {folder,-42} {string.Join(' ', game.Modes.Select(mode => Name(mode)))}");
        }

        return Good;
    }

    private int ShowScreens(string name, StageGame game)
    {
        // An empty name stands for all screens and passes.
        if (name != "" && !catalogue.Screens.Contains(name)) return Misuse($"There is no screen {name}.");
        // With nothing to write, the names are the answer.
        if (options.Sheet is null && options.Picture is null && options.Wave is null)
        {
            Console.WriteLine(string.Join('\n', catalogue.Screens));
            return Good;
        }

        if (options.Sheet is not null)
        {
            // The query is lazy: screens are opened one by one when the pictures are spread into
            // the list below. Each has to be photographed before the next one resets the engine.
            var pictures = catalogue.Screens.Select(screen =>
            {
                catalogue.OpenScreen(screen, game);
                return Photo.TakeSmall();
            });
            Photo.Save(Photo.Arrange([.. pictures], SheetWidth, catalogue.Screens), options.Sheet);
        }
        else
        {
            ShowScreen(name, game);
        }

        // Counted only after saving, when the lazy query has run and its errors are in.
        return errors.Number == 0 ? Good : Faulty;
    }

    private void ShowScreen(string name, StageGame game)
    {
        using var recorder = options.Wave is null ? null : new SoundRecorder(options.Wave);
        catalogue.OpenScreen(name, game);
        if (options.Picture is not null) Photo.Save(Photo.Take(), options.Picture);
        // Plays on only for a recorder: each round plays a frame, then takes its sound. Without
        // --wave the method is done after the picture.
        for (var end = Clock.RealNowExact + options.Seconds; recorder is not null && Clock.RealNowExact < end; recorder.TakeFrame())
        {
            EngineLoop.PlayFrame();
        }
    }

    private int TakeCard(StageGame game)
    {
        using var match = new StagedMatch(catalogue, game, options);
        // Stops earlier if the match ends before that second.
        match.PlayUntil(options.At ?? InPlay);
        // Only the last part of the card's name counts, as the folder comes from the game:
        // "tris/card" would become card.webp in that folder.
        var path = Path.Combine(game.Folder, Path.GetFileName(game.Card) + ".webp");
        Photo.SaveCard(path);
        Console.WriteLine(path);
        return errors.Number == 0 ? Good : Faulty;
    }

    private int TakeSheet(IReadOnlyList<StageGame> games, string path)
    {
        var pictures = new List<SKImage>();
        foreach (var game in games)
        {
            // Disposed at the end of each round, so a match is closed and the window restored
            // before the next one starts.
            using var match = new StagedMatch(catalogue, game, options);
            match.PlayUntil(options.At ?? InPlay);
            pictures.Add(Photo.TakeSmall());
        }

        Photo.Save(Photo.Arrange(pictures, SheetWidth, [.. games.Select(game => game.Id)]), path);
        Console.WriteLine($"{games.Count} games, {errors.Number} errors");
        return errors.Number == 0 ? Good : Faulty;
    }

    private int ShowFilms(IEnumerable<StageGame> games, string path)
    {
        var (pictures, captions) = (new List<SKImage>(), new List<string>());
        foreach (var game in games)
        {
            using var film = FilmFile.Find(game.Card);
            if (film is null)
            {
                // A game without a film is reported and left out; that alone does not change the
                // exit code.
                Console.Error.WriteLine($"{game.Id} has no film.");
                continue;
            }

            // One frame is read before Length is asked, so the list is never empty and index 0
            // below exists.
            List<SKPicture> frames = [film.Read()];
            while (frames.Count < film.Length) frames.Add(film.Read());
            foreach (var share in new[] { 0.1f, 0.5f, 0.9f })
            {
                // Of 100 frames these are numbers 10, 50 and 90. Every share is below 1, which
                // keeps the index inside the list.
                pictures.Add(Photo.Paint(frames[(int)(share * film.Length)], FilmWidth));
                captions.Add(game.Name);
            }
        }

        Photo.Save(Photo.Arrange(pictures, SheetWidth, captions), path);
        return errors.Number == 0 ? Good : Faulty;
    }

    /// <summary>Without a game those of the library and the shell, too.</summary>
    private int WriteSounds(List<StageGame> games, string folder)
    {
        // Clips are gathered while the matches run and recorded only afterwards, when no match
        // sounds along.
        var sounds = new List<(string Name, AudioClip Clip)>();
        if (games.Count == 0)
        {
            sounds.AddRange(ReadySounds.All.Select(sound => (sound.Name, (AudioClip)sound.Recipe)));
            sounds.AddRange(Music.Names.Select(name => (name, Music.TryFind(name, out var clip) ? clip : null!)));
        }

        foreach (var game in games.Count > 0 ? games : catalogue.Games)
        {
            using var match = new StagedMatch(catalogue, game, options);
            match.PlayUntil(InPlay);
            if (sounds.Count > 0 && game == catalogue.Games[0]) Take("Shell", ofGame: false);
            Take(game.Id, ofGame: true);
        }

        // Nobody of the last match may talk into the recordings.
        EngineLoop.Reset();
        // Names carry their family or game, as in "Things/Knock", so each becomes a subfolder,
        // which SoundRecorder creates.
        foreach (var (name, clip) in sounds) Record(clip, Path.Combine(folder, name + ".wav"));
        Console.WriteLine($"{sounds.Count} sounds");
        return Good;

        void Take(string place, bool ofGame)
        {
            // A clip found in several places is taken once. Different clips of one name get
            // numbers, so that no file overwrites another: Hit, Hit2, Hit3.
            foreach (var sameName in catalogue.FindSounds(ofGame).DistinctBy(sound => sound.Clip).GroupBy(sound => sound.Name))
            {
                sounds.AddRange(sameName.Select((sound, i) => ($"{place}/{sound.Name}{(i == 0 ? "" : i + 1)}", sound.Clip)));
            }
        }
    }

    private static void Record(AudioClip clip, string path)
    {
        // Opened before the source plays, so that the sound goes to memory from its first sample.
        using var recorder = new SoundRecorder(path);
        var source = new SceneObject("recorded").Add<AudioSource>(item => item.Clip = clip);
        source.Play();
        // The recording does not run in real time, so it has to wait here for a clip that is still
        // being made.
        SpinWait.SpinUntil(() => clip.Ready);
        // Rounded up to keep the clip's tail: a length of 2.5 frames takes 3.
        for (var frames = MathF.Ceiling(clip.Length / Clock.FrameLength); frames > 0; frames--) recorder.TakeFrame();
        source.Owner.Destroy();
    }

    private int Play(StageGame game)
    {
        // Declared before the match and therefore disposed after it, since the match draws into
        // it.
        using var costs = options.Cost ? new SceneCosts() : null;
        using var match = new StagedMatch(catalogue, game, options) { Costs = costs };
        if (options.Strip is not null)
        {
            // The strip itself plays about two seconds further, so a picture taken below shows the
            // match after the strip.
            match.PlayUntil(options.At ?? InPlay);
            Photo.Save(match.TakeStrip(), options.Strip);
        }

        // With --at the picture shows that second and the match then plays on; without it the
        // picture shows the end, and the next PlayUntil has nothing left to do.
        match.PlayUntil(options.At ?? options.Seconds);
        if (options.Picture is not null) Photo.Save(Photo.Take(), options.Picture);
        match.PlayUntil(options.Seconds);

        var ending = match.Ending ?? "cut off";
        var line = FormattableString.Invariant(
            $"{game.Id} {Name(match.Mode)} {Name(options.Difficulty)} seed {options.Seed}: {ending} after {match.Now:0.0} s, {errors.Number} errors");
        Console.WriteLine(line);
        if (costs is not null) Console.WriteLine($"{SceneCosts.Header}\n{costs}");
        // An error outranks being cut off: a match with both returns 1, not 3.
        if (errors.Number > 0) return Faulty;
        return match.Ending is null ? CutOff : Good;
    }
}
