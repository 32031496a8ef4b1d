using Corvane.Shared.NPlayers;

/// <summary>
/// The time of a match. It warns, ticks through the last seconds and ends the match. While the scores are level, play goes on,
/// and the next point wins.
/// </summary>
public sealed class MatchClock : Component
{
    /// <summary>Of the word for level scores: play goes on around it.</summary>
    private const float WordSize = 0.5f;

    private static readonly StringaTradotta NextPointWins = new("Next point\nwins!");

    private readonly AudioClip warningSound = Signals.TimeShort();
    private readonly AudioClip tickSound = Signals.Tick();
    private float endsAt;
    private bool hasWarned;
    private bool isOvertime;

    /// <summary>Seconds; 0 from the end on.</summary>
    public float Left { get; internal set; }

    /// <summary>Seconds before the end at which it warns.</summary>
    public float Warning { get; set; } = 10;

    /// <summary>The last seconds, each of which is heard.</summary>
    public int Ticks { get; set; } = 3;

    /// <summary>It is seen beside the field, unless the game shows it in a way of its own.</summary>
    public bool HasFace { get; set; } = true;

    /// <summary>Said when level scores play on, unless the game shows it in a way of its own.</summary>
    public StringaTradotta? OvertimeWord { get; set; } = NextPointWins;

    internal GameBase Game { get; set; } = null!;

    internal float Overtime { get; set; }

    internal Action? Warned { get; set; }

    internal Action TimeUp { get; set; } = null!;

    private bool IsLevel => Game.GetPoints(Side.Red) == Game.GetPoints(Side.Blue);

    /// <summary>What still ends the match: its time, or then that of equals. Nothing but the next point may.</summary>
    private float UntilEnd => Left > 0 || !IsLevel || float.IsInfinity(Overtime) ? Left : MathF.Max(0, endsAt + Overtime - Clock.Now);

    protected override void OnCreated() => endsAt = Clock.Now + Left;

    protected override void OnFrame()
    {
        if (GameView.instance.finished) return;
        var before = Left;
        Left = MathF.Max(0, endsAt - Clock.Now);
        if (HasFace) Game.SecondsLeft = (int)MathF.Ceiling(UntilEnd);
        if (!hasWarned && Left <= Warning) Warn();
        if (Left > 0) Tick(before);
        else if (IsLevel && Clock.Now < endsAt + Overtime) PlayOn();
        else End();
    }

    private void Warn()
    {
        hasWarned = true;
        warningSound.Play();
        Warned?.Invoke();
    }

    private void Tick(float before)
    {
        if (Left <= Ticks && MathF.Ceiling(Left) < MathF.Ceiling(before)) tickSound.Play();
    }

    private void PlayOn()
    {
        if (isOvertime) return;
        isOvertime = true;
        if (OvertimeWord is null) return;
        var view = Camera.Main!.Transform;
        Effects.Announce(view.Position2D.ToVector3(), OvertimeWord, Palette.Sun, WordSize, on: view);
    }

    private void End()
    {
        Enabled = false;
        TimeUp();
    }
}
