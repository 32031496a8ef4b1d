using Corvane.NPlayers.ShootingGallery;

/// <summary>Picks a cable car, stops the sight at its height, and shoots when the two should meet.</summary>
[Plays("100_SHOOTINGGALLERY")]
internal sealed class ShootingGalleryPerson(Seat seat) : Person(seat)
{
    private const float FrameOfTheTouch = 0.02f;

    /// <summary>Seconds that a shot takes.</summary>
    private const float ShotTime = 1.2f;

    /// <summary>Half of the valley between the peaks.</summary>
    private const float Valley = 3;

    private readonly Vector2 place = Screen.MiddleOf(seat.Side);
    private ShootingGalleryTarget? wanted;

    private static ControllerShootingGallery Gallery => Game.Get<ControllerShootingGallery>()!;

    private ShootingGalleryPlayerController Me => Gallery.playerControllers.First(player => player.player == Side);

    protected override void Look()
    {
        foreach (var target in Gallery.Targets) See(target.Cabin.Owner);
    }

    protected override void Watch()
    {
        if (wanted is not { IsMoving: true }) wanted = Gallery.Targets.Find(WillBeThere);
        if (wanted is null) return;
        var way = WayTo(wanted);
        if (Me.currentStep == PlayerStep.Horizontal && way.Y <= 0 || Me.currentStep == PlayerStep.Vertical && way.X * Side.Forward <= 0) Tap(place);
    }

    protected override void Choose()
    {
        if (Me.currentStep != PlayerStep.Idle || !Gallery.Targets.Exists(WillBeThere)) return;
        wanted = Best(Gallery.Targets.Where(WillBeThere), _ => 0);
        Tap(place);
    }

    private bool WillBeThere(ShootingGalleryTarget target) => MathF.Abs(See(target.Cabin.Owner).In(ShotTime).X) < Valley;

    /// <summary>From the sight, which they know to fly evenly, to the car when they tap now.</summary>
    private Vector2 WayTo(ShootingGalleryTarget target)
    {
        var sight = Me.crosshair;
        return See(target.Cabin.Owner).In(FrameOfTheTouch) - sight.Transform.Position2D - sight.Direction * (FrameOfTheTouch + Slip);
    }
}
