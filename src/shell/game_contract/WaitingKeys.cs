using Corvane.Shared.NPlayers;

/// <summary>In a game of turns, tells when somebody presses their action key who waits for theirs.</summary>
public sealed class WaitingKeys : Component
{
    private readonly bool[] wasDown = new bool[2];

    public Action<Side> Pressed { get; set; } = null!;

    protected override void OnFrame()
    {
        foreach (var side in new[] { Side.Red, Side.Blue })
        {
            var isDown = Hands.IsDown(side, HandKey.Action);
            if (isDown && !wasDown[(int)side] && IsWaiting(side)) Pressed(side);
            wasDown[(int)side] = isDown;
        }
    }

    private static bool IsWaiting(Side side) =>
        !side.IsComputer && !GameView.instance.finished && GameBase.Current is { } game && !game.IsInTurn(side);
}
