using Corvane.Lumira.Sottacqua;

/// <summary>Swims to the height of the next way through, a little behind the middle of the view.</summary>
[Plays("12_SOTTACQUA")]
internal sealed class SottacquaPerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;

    /// <summary>From the middle of the view to where they like to swim.</summary>
    private const float FavouritePlace = -1.5f;

    /// <summary>From the middle of a way through, so that both fit in.</summary>
    private const float Aside = 0.5f;

    /// <summary>Nearer to its goal than this, they push the stick less.</summary>
    private const float Near = 1.5f;

    /// <summary>From a way through to where a fish has passed it.</summary>
    private const float Passed = 1;

    private float height;
    private Vector2 way;

    private static ControllerSottacqua Canyon => Game.Get<ControllerSottacqua>()!;

    private PesceSottacqua Fish => Side == Side.Red ? Canyon.pesceRosso : Canyon.pesceBlu;

    protected override void Choose()
    {
        var place = See(Fish).In(Skill.Choice / 2);
        var next = Canyon.Checkpoints.Where(checkpoint => checkpoint.Position.X > place.X - Passed).MinBy(checkpoint => checkpoint.Position.X);
        if (next is not null && Notices()) height = next.Position.Y + Up * Aside;
        way = new Vector2(Canyon.containerCamera.Position.X + FavouritePlace, height) - place;
    }

    protected override void Watch()
    {
        var stick = Fish.Stick.Owner;
        Hand.Steer(stick, Pixel(stick) + StickReach * Rotations.Turn(way / MathF.Max(Near, way.Length()), 90));
    }
}
