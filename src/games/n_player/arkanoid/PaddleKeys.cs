namespace Corvane.NPlayers.Arkanoid;

/// <summary>Two keys whose finger stays ahead of a paddle and so drags it up and down.</summary>
public sealed class PaddleKeys : HandBinding
{
    private const float Reach = 34;

    public override IEnumerable<HandKey> Keys => [HandKey.Up, HandKey.Down];

    public override HandGesture Gesture { get; set; } = HandGesture.Steer;

    protected override void MoveFinger()
    {
        var way = (IsDown(HandKey.Up) ? 1 : 0) - (IsDown(HandKey.Down) ? 1 : 0);

        // The playfield lies on its side: up is where it has its left.
        if (way == 0) Lift();
        else Touch(Place - new Vector2(way * Reach, 0));
    }
}
