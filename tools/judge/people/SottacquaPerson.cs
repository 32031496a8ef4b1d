using Corvane.Lumira.Sottacqua;

/// <summary>Swims to the height of the next way through, a little behind the middle of the view.</summary>
[Plays("81_SOTTACQUA")]
internal sealed class SottacquaPerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;

    /// <summary>From the middle of the view to where they like to swim.</summary>
    private const float FavouritePlace = -1.5f;

    /// <summary>From the middle of a way through, on the side where they go on.</summary>
    private const float Leaning = 0.6f;

    /// <summary>Nearer to its goal than this, they push the stick less.</summary>
    private const float Near = 3.5f;

    /// <summary>How far they push it to keep up with the view.</summary>
    private const float Cruising = 0.5f;

    /// <summary>From a way through to where a fish has passed it.</summary>
    private const float Passed = 1;

    /// <summary>Seconds for which a fish glides on when they let go.</summary>
    private const float Gliding = 0.2f;

    private float height;

    private static ControllerSottacqua Canyon => Game.Get<ControllerSottacqua>()!;

    private PesceSottacqua Fish => Side == Side.Red ? Canyon.pesceRosso : Canyon.pesceBlu;

    protected override void Choose()
    {
        var place = See(Fish).In(0).X - Passed;
        var ways = Canyon.Checkpoints.Where(way => way.Position.X > place).OrderBy(way => way.Position.X).Take(2).ToArray();
        if (ways.Length < 2 || !Notices()) return;
        var (next, later) = (ways[0].Position.Y, ways[1].Position.Y);
        height = next + Math.Clamp(later - next, -Leaning, Leaning);
    }

    protected override void Watch()
    {
        var way = new Vector2(Canyon.containerCamera.Position.X + FavouritePlace, height) - See(Fish).In(Gliding);
        var push = way / Near + new Vector2(Cruising, 0);
        var stick = Fish.Stick.Owner;
        Hand.Steer(stick, Pixel(stick) + StickReach * Rotations.Turn(push / MathF.Max(1, push.Length()), 90));
    }
}
