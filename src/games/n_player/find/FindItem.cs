namespace Corvane.NPlayers.Find;

/// <summary>A garment in a washing machine.</summary>
public sealed class FindItem : Component
{
    private const float LipHeight = 0.06f;
    private const float Faint = 0.35f;
    private const float WashedLip = 0.2f;

    private static readonly Color LipTint = new(0.6f, 0.48f, 0.68f);

    /// <summary>The colour of what has been washed out.</summary>
    private static readonly Color Washed = new(0.9f, 0.86f, 1, 0.55f);

    private SpriteRenderer[] layers = [];

    /// <summary>Its picture. Its twin in the other machine has the same.</summary>
    public Sprite SourcePrefab { get; set; } = null!;

    public int SortingOrder { get; set; }

    public float WorldRadius => RadiusOf(SourcePrefab) * Transform.LocalScale.X;

    public static float RadiusOf(Sprite picture) => picture.Size.X / 2;

    public void ToggleGreyScale(bool isGrey)
    {
        foreach (var layer in layers) layer.Greyed = isGrey;
        layers[0].Color = isGrey ? LipTint.WithAlpha(WashedLip) : LipTint;
        layers[1].Color = isGrey ? Washed : Color.White;
    }

    /// <summary>Only a trace of it stays.</summary>
    public void Fade()
    {
        layers[0].Color = LipTint.WithAlpha(Faint);
        layers[1].Enabled = false;
    }

    protected override void OnCreated()
    {
        var lip = Owner.AddSprite(SourcePrefab, SortingOrder);
        (lip.Color, lip.Hang) = (LipTint, LipHeight);
        layers = [lip, Owner.AddSprite(SourcePrefab, SortingOrder + 1)];
    }
}
