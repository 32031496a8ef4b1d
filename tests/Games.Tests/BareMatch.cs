/// <summary>A match without the program around it. It begins at once.</summary>
internal abstract class BareMatch : IDisposable
{
    public void Play(float seconds) => Match.Play(seconds);

    public void Dispose() => EngineLoop.Reset();

    /// <summary>Gives the game's controller. Its first frame has yet to come.</summary>
    protected static T Open<T>(Action<SceneObject> build, bool againstComputer, Difficulty difficulty, Action<T>? configure = null) where T : Component
    {
        EngineLoop.Reset();
        Randomness.Seed(1);
        var program = new SceneObject("Program");
        program.Add<AudioManager>();
        program.Add<VFXManager>();
        program.Add<OpenView>(view =>
        {
            view.playingAgainstBot = againstComputer;
            view.difficulty = difficulty;
        });
        return new Template("Game", build).Instantiate(configure: root => configure?.Invoke(root.Get<T>()!)).Get<T>()!;
    }
}
