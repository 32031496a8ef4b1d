namespace Corvane.NPlayers.Arkanoid;

/// <summary>
/// Two keys whose finger stays ahead of a paddle and so drags it up and down: a little way at a tap, and ever faster
/// while one is held, as a hand would.
/// </summary>
public sealed class PaddleKeys : HandBinding
{
    private const float ShortestReach = 40;
    private const float LongestReach = 130;
    private const float GrowthPerSecond = 900;

    private float reach;

    public override IEnumerable<HandKey> Keys => [HandKey.Up, HandKey.Down];

    public override HandGesture Gesture { get; set; } = HandGesture.Steer;

    protected override void MoveFinger()
    {
        var way = (IsDown(HandKey.Up) ? 1 : 0) - (IsDown(HandKey.Down) ? 1 : 0);
        if (way == 0)
        {
            reach = ShortestReach;
            Lift();
            return;
        }

        // The playfield lies on its side: up is where it has its left.
        Touch(Place - new Vector2(way * reach, 0));
        reach = MathF.Min(reach + GrowthPerSecond * Clock.Delta, LongestReach);
    }
}
