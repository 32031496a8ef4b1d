using Corvane.Lumira.Diamante;

/// <summary>Grabs on seeing the case move aside, and now and then out of nerves.</summary>
[Plays("29_DIAMANTE")]
internal sealed class DiamantePerson(Seat seat) : Person(seat)
{
    /// <summary>What can be seen of a movement, in the world's units.</summary>
    private const float Visible = 0.2f;

    private const float NervesPerSecond = 0.25f;

    private float? graspAt;

    public override bool CanAct => base.CanAct && Thief.IsReady;

    private static ControllerDiamante Match => Game.Get<ControllerDiamante>()!;

    private ManoDiamante Thief => Side == Side.Red ? Match.manoRossa : Match.manoBlu;

    protected override void Watch()
    {
        if (See(Match.teca).Place.X < -Visible && !Match.diamantePreso) graspAt ??= Clock.RealNow + MathF.Abs(Slip);
        else if (graspAt is null && Random.Happens(NervesPerSecond * Clock.FrameLength) && !Notices()) graspAt = Clock.RealNow;

        if (graspAt is null || Clock.RealNow < graspAt) return;
        graspAt = null;
        Tap(Pixel(Thief.Figure));
    }
}
