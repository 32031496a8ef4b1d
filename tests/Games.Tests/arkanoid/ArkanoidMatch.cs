using Corvane.NPlayers.Arkanoid;

/// <summary>A running match without the program around it.</summary>
internal sealed class ArkanoidMatch : IDisposable
{
    public ArkanoidMatch(bool againstComputer = false)
    {
        EngineLoop.Reset();
        Screen.IsLandscape = true;
        Randomness.Seed(1);
        var program = new SceneObject("Program");
        program.Add<AudioManager>();
        program.Add<VFXManager>();
        program.Add<OpenView>(view => view.playingAgainstBot = againstComputer);
        Game = new Template("Arkanoid", ArkanoidTemplate.Build).Instantiate().Get<ControllerArkanoid>()!;
    }

    public ControllerArkanoid Game { get; }

    public List<BallArkanoid> Balls => Game.activeBallObjects.GetAllInChildren<BallArkanoid>();

    public void Play(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds * 60); frames > 0; frames--) EngineLoop.PlayFrame();
    }

    /// <summary>Plays until the first balls fly, and takes everything out of their way.</summary>
    public void Clear()
    {
        Play(2.1f);
        Game.layOutRandomizer.Owner.Active = false;
        foreach (var block in Game.players.SelectMany(player => player.hpBlocks)) block.Owner.Active = false;
    }

    public static void Throw(BallArkanoid ball, float x, float y, float speedX, float speedY = 0)
    {
        var body = ball.Get<Body2D>()!;
        body.Position = new Vector2(x, y);
        var velocity = new Vector2(speedX, speedY);
        ball.currentVelocity = velocity.Length();
        ball.Fly(velocity);
    }

    public void Dispose() => EngineLoop.Reset();
}
