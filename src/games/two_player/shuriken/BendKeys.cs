namespace Corvane.Lumira.Shuriken;

/// <summary>Direction keys: they push the star that lies in their half, and pull at the one in flight.</summary>
public sealed class BendKeys : HandBinding
{
    /// <summary>In the garden: to its right, and towards blue's end. Length 1 at most.</summary>
    public Vector2 Way { get; private set; }

    public override IEnumerable<HandKey> Keys => [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right];

    /// <summary>Towards the rival the star flies off; to the sides it bends.</summary>
    public override IEnumerable<HandMove> MovesIn(FieldView view)
    {
        var away = -view.WayHome(Side);
        return
        [
            new(HandGesture.Swipe, HandKeys.Towards(away)),
            .. Keys.Where(key => Vector2.Dot(key.Way, away) == 0).Select(key => new HandMove(HandGesture.Steer, key)),
        ];
    }

    protected override void MoveFinger() => Way = Direction(HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right);

    protected override void Rest()
    {
        base.Rest();
        Way = Vector2.Zero;
    }
}
