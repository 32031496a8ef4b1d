using Corvane.NPlayers.Wrestle;

/// <summary>Knows that whoever comes near in leaps is easily hit: lets the other one come, as long as patience lasts.</summary>
[Plays("51_WRESTLE")]
internal sealed class WrestlePerson(Seat seat) : Person(seat)
{
    /// <summary>Between the two bodies.</summary>
    private const float Reach = 3.6f;

    /// <summary>Seconds for which those who just leap size each other up.</summary>
    private const float Caution = 0.2f;

    /// <summary>Seconds after which they go and meet an opponent who doesn't come.</summary>
    private const float Patience = 3;

    private float landing;
    private float pause;
    private bool isStanding;
    private bool letsCome;

    public override bool CanAct => base.CanAct && Match.isPlayersReleased && Match.playersTransform.TrueForAll(head => !head.Owner.Get<WrestlerHead>()!.isDead);

    private static WrestleController Match => Game.Get<WrestleController>()!;

    protected override void Watch()
    {
        var wrestlers = Scenes.FindAll<WrestlerEntity>();
        var mine = wrestlers.Find(wrestler => IsMine(wrestler.myPlayer))!;
        var other = wrestlers.Find(wrestler => !IsMine(wrestler.myPlayer))!;
        var (me, them) = (See(mine.body.Owner), See(other.body.Owner));
        if (!mine.myLeg.isGrounded || mine.myLeg.isJumping)
        {
            isStanding = false;
            return;
        }

        if (!isStanding) Land();
        var stood = Clock.Now - landing;
        var isFar = MathF.Abs(them.Place.X - me.Place.X) > Reach;
        if (stood < pause || (letsCome && isFar && stood < Patience)) return;
        Tap(OwnHalf);
    }

    /// <summary>Each time they think of it, they may forget that waiting is wise.</summary>
    protected override void Choose() => letsCome = Notices();

    private void Land()
    {
        isStanding = true;
        landing = Clock.Now;
        pause = Random.Time(Skill.Choice + Caution);
        letsCome = true;
    }
}
