using Corvane.FerrowShared.Cards;

namespace Corvane.Lumira.Solitaire;

/// <summary>One of the seven columns: hidden cards, and on them open ones that descend in alternating colours.</summary>
public sealed class GamePile : Pile
{
    /// <summary>How many cards, from the lowest, lie face down.</summary>
    public int HiddenCount { get; set; }

    /// <summary>From one hidden card to the next: at least, and where there is room.</summary>
    public Vector2 HiddenSteps { get; set; }

    /// <summary>How far down its cards may reach. They lie closer together when there are too many.</summary>
    public float Room
    {
        set => Layout.maxColumnHeight = value;
    }

    protected override Vector2 NextPlace
    {
        get
        {
            var hidden = Math.Min(HiddenCount, SceneCards.Count);
            return new Vector2(0, -hidden * Layout.faceDownCardOffset - (SceneCards.Count - hidden) * Layout.maxTopSequenceCardOffset);
        }
    }

    public override bool CanPlaceHere(CardInfo info) => info.FitsColumn(GetPileEnd()?.Card);

    public override void UpdateAfterRemoval() => TryRevealPileEnd();

    /// <summary>Hidden cards take the room that open ones leave.</summary>
    protected override List<CardTransition<CardInfo>> LayOut()
    {
        var open = Math.Max(1, SceneCards.Count - HiddenCount);
        var free = Layout.maxColumnHeight - CardTemplate.Size.Y - (open - 1) * Layout.maxTopSequenceCardOffset;
        Layout.faceDownCardOffset = Math.Clamp(free / Math.Max(1, HiddenCount), HiddenSteps.X, HiddenSteps.Y);
        return base.LayOut();
    }

    protected override int PointsFor(Pile source) => source switch
    {
        BigPile => Game.reachGamePile,
        TargetPile => -Game.reachTargetPile,
        _ => 0,
    };

    protected override void Prepare(CardTransition<CardInfo> transition) =>
        transition.isRevealed = transition.canInteract = SceneCards.IndexOf(transition.sceneCard) >= HiddenCount;

    private void TryRevealPileEnd()
    {
        if (HiddenCount == 0 || HiddenCount < SceneCards.Count) return;
        HiddenCount--;
        Game.flipCardSound.Play(randomPitch: 0.04f);
        Settle();
    }
}
