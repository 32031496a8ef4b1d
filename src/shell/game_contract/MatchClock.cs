using Corvane.Shared.NPlayers;

/// <summary>The time of a match: it warns, ticks through the last seconds and says when it is up.</summary>
public sealed class MatchClock : Component
{
    private const float Warning = 10;
    private const float Ticks = 3;

    private readonly AudioClip warningSound = Signals.TimeShort();
    private readonly AudioClip tickSound = Signals.Tick();
    private float endsAt;

    /// <summary>Seconds; 0 from the end on.</summary>
    public float Left { get; internal set; }

    internal GameBase Game { get; set; } = null!;

    internal bool LevelScoresPlayOn { get; set; }

    internal Action TimeUp { get; set; } = null!;

    protected override void OnCreated() => endsAt = Clock.Now + Left;

    protected override void OnFrame()
    {
        if (GameView.instance.finished) return;
        var before = Left;
        Left = MathF.Max(0, endsAt - Clock.Now);
        if (before > Warning && Left <= Warning) warningSound.Play();
        if (Left > 0 && Left <= Ticks && MathF.Ceiling(Left) < MathF.Ceiling(before)) tickSound.Play();
        if (Left > 0 || (LevelScoresPlayOn && Game.GetPoints(Side.Red) == Game.GetPoints(Side.Blue))) return;
        Enabled = false;
        TimeUp();
    }
}
