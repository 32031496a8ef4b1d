namespace Corvane.FerrowShared;

/// <summary>
/// A game's progress: one for each difficulty and, in word games, for each language. Only one is at hand at a time;
/// changes that were not saved are lost when another one takes its place.
/// </summary>
/// <typeparam name="T">Kept as JSON. If it throws because what was stored doesn't fit, the player begins anew.</typeparam>
public sealed class GameState<T>
{
    private readonly Model model;
    private readonly Func<Difficulty, Language?, T> createDefault;
    private Difficulty difficulty;
    private Language? lang;

    public GameState(string gameName, Difficulty difficulty, Func<Difficulty, T> createDefault)
        : this(gameName, difficulty, null, (newDifficulty, _) => createDefault(newDifficulty))
    {
    }

    public GameState(string gameName, Difficulty difficulty, Language lang, Func<Difficulty, Language, T> createDefault)
        : this(gameName, difficulty, lang, (newDifficulty, newLang) => createDefault(newDifficulty, newLang!.Value))
    {
    }

    private GameState(string gameName, Difficulty difficulty, Language? lang, Func<Difficulty, Language?, T> createDefault)
    {
        model = new Model(gameName);
        this.createDefault = createDefault;
        this.difficulty = difficulty;
        this.lang = lang;
        CurState = Load();
    }

    public T CurState { get; set; }

    private string Key => (lang is null ? $"{difficulty}" : $"{difficulty}_{lang}").ToLowerSafe();

    /// <summary>In the language of before.</summary>
    public void UpdateDifficulty(Difficulty newDifficulty) => Switch(newDifficulty, lang);

    public void UpdateDifficultyAndLang(Difficulty newDifficulty, Language newLang) => Switch(newDifficulty, newLang);

    /// <summary>Begins anew, as that difficulty begins. What is stored stays until the next save.</summary>
    public void ResetProgressForCurrentDiff(Difficulty diff) => CurState = createDefault(diff, lang);

    public void ResetProgressForCurrentDiffAndLang(Difficulty diff, Language lang) => CurState = createDefault(diff, lang);

    public void SaveState()
    {
        using var timer = new DisposableTimer("SaveState()");
        model.Set(Key, CurState);
        model.Save();
    }

    private void Switch(Difficulty newDifficulty, Language? newLang)
    {
        if ((newDifficulty, newLang) == (difficulty, lang)) return;
        difficulty = newDifficulty;
        lang = newLang;
        CurState = Load();
    }

    private T Load()
    {
        using var timer = new DisposableTimer("LoadState(#LOAD)");
        try
        {
            if (model.TryGet(Key, out T? state) && Enforce.True(state is not null, "state null after deserializing?")) return state!;
        }
        catch (Exception exception)
        {
            Log.Error("error loading state file");
            Log.Exception(exception);
        }

        return createDefault(difficulty, lang);
    }
}
