using Corvane.NPlayers.Wrestle;

/// <summary>
/// Comes near in leaps, and leaps at whoever is within reach. Knows, more or less, that a wrestler must find its balance
/// first, that it goes where it sways, and that nobody should go below one who is in the air.
/// </summary>
[Plays("14_WRESTLE")]
internal sealed class WrestlePerson(Seat seat) : Person(seat)
{
    /// <summary>Between the two bodies.</summary>
    private const float Reach = 3.2f;
    private const float Danger = 3.2f;

    /// <summary>The height of a body from which its wrestler comes down on others.</summary>
    private const float High = 2.4f;

    /// <summary>Seconds after a landing in which a leap fails.</summary>
    private const float Balance = 0.5f;

    /// <summary>Seconds for which they size each other up.</summary>
    private const float Caution = 0.2f;

    /// <summary>Units a second towards the other one with which a leap becomes a good one.</summary>
    private const float Sway = 0.25f;

    /// <summary>With which it throws itself below the other one's feet.</summary>
    private const float Rush = 0.5f;

    /// <summary>Seconds after which they no longer wait for the right sway.</summary>
    private const float Patience = 4;

    private float landing;
    private float pause;
    private bool isStanding;
    private bool feelsBalance;
    private bool feelsSway;
    private bool watchesOther;

    public override bool CanAct => base.CanAct && Match.isPlayersReleased && Match.playersTransform.TrueForAll(head => !head.Owner.Get<WrestlerHead>()!.isDead);

    private static WrestleController Match => Game.Get<WrestleController>()!;

    protected override void Watch()
    {
        var wrestlers = Scenes.FindAll<WrestlerEntity>();
        var leg = wrestlers.Find(wrestler => IsMine(wrestler.myPlayer))!.myLeg;
        var me = See(wrestlers.Find(wrestler => IsMine(wrestler.myPlayer))!.body.Owner);
        var other = See(wrestlers.Find(wrestler => !IsMine(wrestler.myPlayer))!.body.Owner);
        if (!leg.isGrounded || leg.isJumping)
        {
            isStanding = false;
            return;
        }

        if (!isStanding) Land();
        var stood = Clock.Now - landing;
        if (feelsBalance && stood < Balance + Slip) return;
        var way = other.Place - me.Place;
        if (watchesOther && MathF.Abs(way.X) < Danger && other.Place.Y > High) return;
        var isNear = MathF.Abs(way.X) < Reach;
        if (!isNear && stood < pause) return;
        var sway = me.Speed.X * MathF.Sign(way.X);
        if (feelsSway && stood < Patience && (isNear ? sway > Rush : sway < Sway)) return;
        Tap(new Vector2(Screen.Width / 2, Screen.Height * (0.5f - 0.25f * Up)));
    }

    private void Land()
    {
        isStanding = true;
        landing = Clock.Now;
        pause = Random.Time(Skill.Choice + Caution);
        feelsBalance = Notices();
        feelsSway = Notices();
        watchesOther = Notices();
    }
}
