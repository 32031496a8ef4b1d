using Corvane.Shared.NPlayers;

/// <summary>A match without the program around it. It begins at once.</summary>
internal abstract class BareMatch
{
    protected static OpenView View => (OpenView)GameView.instance;

    public void Play(float seconds) => Match.Play(seconds);

    /// <summary>Gives the game's controller. Its first frame has yet to come.</summary>
    protected static T Open<T>(
        Action<SceneObject> build, bool againstComputer, Difficulty difficulty = Difficulty.Medium, Action<T>? configure = null, int seed = 1) where T : Component
    {
        EngineLoop.Reset();
        Randomness.Seed(seed);
        var program = new SceneObject("Program");
        program.Add<AudioManager>();
        program.Add<VFXManager>();
        program.Add<Effects>();
        program.Add<OpenView>(view =>
        {
            view.playingAgainstBot = againstComputer;
            view.difficulty = difficulty;
        });
        return new Template("Game", build).Instantiate(configure: root => configure?.Invoke(root.Get<T>()!)).Get<T>()!;
    }
}
