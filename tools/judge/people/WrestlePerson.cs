using Corvane.NPlayers.Wrestle;

/// <summary>
/// Lets the other one come, leaps at whoever is within reach, and away from whoever is too near. Knows, more or less, that
/// a leap goes where its wrestler leans.
/// </summary>
[Plays("14_WRESTLE")]
internal sealed class WrestlePerson(Seat seat) : Person(seat)
{
    // Between the two bodies. A leap that leans forward goes almost as far as it can reach.
    private const float Near = 2.8f;
    private const float Reach = 4.5f;

    /// <summary>Seconds after a landing before which no leap is worth a thought.</summary>
    private const float Balance = 0.1f;

    /// <summary>Seconds for which those who just leap size each other up.</summary>
    private const float Caution = 0.2f;

    /// <summary>Seconds after which they go and meet an opponent who doesn't come.</summary>
    private const float Patience = 2;

    /// <summary>By how much the lean changes in a second, at most.</summary>
    private const float Rocking = 5.7f;

    private float landing;
    private float pause;
    private bool isStanding;
    private bool feelsSway;
    private bool judgesWay;

    public override bool CanAct => base.CanAct && Match.isPlayersReleased && Match.playersTransform.TrueForAll(head => !head.Owner.Get<WrestlerHead>()!.isDead);

    private static WrestleController Match => Game.Get<WrestleController>()!;

    protected override void Watch()
    {
        var wrestlers = Scenes.FindAll<WrestlerEntity>();
        var mine = wrestlers.Find(wrestler => IsMine(wrestler.myPlayer))!;
        var other = wrestlers.Find(wrestler => !IsMine(wrestler.myPlayer))!;
        var way = MathF.Abs(See(other.body.Owner).Place.X - See(mine.body.Owner).Place.X);
        if (!mine.myLeg.isGrounded || mine.myLeg.isJumping)
        {
            isStanding = false;
            return;
        }

        if (!isStanding) Land();
        var stood = Clock.Now - landing;
        if (stood >= Balance && IsGoodMoment(stood, way, mine.myLeg.Sway + Rocking * Slip))
        {
            Tap(new Vector2(Screen.Width / 2, Screen.Height * (0.5f - 0.25f * Up)));
        }
    }

    private bool IsGoodMoment(float stood, float way, float lean)
    {
        if (!feelsSway) return stood > pause;
        if (!judgesWay) return lean > 0.6f;
        return way switch
        {
            < Near => lean < -0.4f,
            < Reach => lean > 0.6f,
            _ => stood > Patience && lean is > 0 and < 0.6f,
        };
    }

    private void Land()
    {
        isStanding = true;
        landing = Clock.Now;
        pause = Random.Time(Skill.Choice + Caution);
        feelsSway = Notices();
        judgesWay = Notices();
    }
}
