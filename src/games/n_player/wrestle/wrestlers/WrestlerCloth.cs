namespace Corvane.NPlayers.Wrestle;

/// <summary>Something that a wrestler wears, in some arenas or in all.</summary>
public sealed class WrestlerCloth : Component
{
    private List<SpriteRenderer> mySpriteRenderers = [];

    public bool usesPlayerColor { get; set; }

    /// <summary>Where it is worn; everywhere when there are none.</summary>
    public List<WrestleClothTag> clothTag { get; set; } = [];

    public void ShowFor(WrestleClothTag? arena)
    {
        var isWorn = clothTag.Count == 0 || clothTag.Exists(tag => tag.tagID == arena?.tagID);
        foreach (var sprite in mySpriteRenderers) sprite.Enabled = isWorn;
    }

    public void TryToPaintCloth(Color color)
    {
        if (!usesPlayerColor) return;
        foreach (var sprite in mySpriteRenderers) sprite.Color = color;
    }

    protected override void OnCreated() => mySpriteRenderers = Owner.GetAllInChildren<SpriteRenderer>();
}
