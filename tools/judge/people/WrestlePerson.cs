using Corvane.NPlayers.Wrestle;

/// <summary>
/// Leaps again soon after each landing, and knows, more or less, that whoever comes near in leaps is easily hit.
/// </summary>
[Plays("14_WRESTLE")]
internal sealed class WrestlePerson(Seat seat) : Person(seat)
{
    /// <summary>Between the two bodies.</summary>
    private const float Reach = 4.8f;

    /// <summary>The height of a body that leaps.</summary>
    private const float High = 2.2f;

    /// <summary>Seconds after a landing before which no leap is worth a thought.</summary>
    private const float Balance = 0.1f;

    /// <summary>Seconds for which those who just leap size each other up.</summary>
    private const float Caution = 0.2f;

    /// <summary>Seconds after which they go and meet an opponent who doesn't come.</summary>
    private const float Patience = 2;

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
        var isFar = MathF.Abs(them.Place.X - me.Place.X) > Reach && them.Place.Y < High;
        if (stood < Balance || (letsCome && isFar && stood < Patience)) return;
        if (stood > pause) Tap(new Vector2(Screen.Width / 2, Screen.Height * (0.5f - 0.25f * Up)));
    }

    private void Land()
    {
        isStanding = true;
        landing = Clock.Now;
        pause = Random.Time(Skill.Choice + Caution);
        letsCome = Notices();
    }
}
