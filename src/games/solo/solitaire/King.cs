namespace Corvane.Lumira.Solitaire;

/// <summary>Too grand for anything but a column of his own: he sulks until one is free.</summary>
public sealed class King : Component
{
    private static readonly Color SulkingLids = Palette.Sun.Shade;

    public Card Card { get; set; } = null!;
    public Mouth Mouth { get; set; } = null!;

    private bool HasHope =>
        Card.currentPile is TargetPile
        || Array.Exists(SolitaireController.instance.gamePiles, pile => pile.SceneCards.Count == 0 || pile.SceneCards[0] == Card);

    protected override void OnFrame()
    {
        var hopes = HasHope;
        Mouth.Usual = hopes ? Mouth.Smile : Mouth.Worry;
        Card.Eyes!.Lids = hopes ? null : SulkingLids;
    }
}
