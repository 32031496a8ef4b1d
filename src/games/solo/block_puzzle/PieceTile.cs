namespace Corvane.Lumira.BlockPuzzle;

/// <summary>One of the cells that a piece is made of, with its shadow.</summary>
public sealed class PieceTile : Component
{
    public Piece piece { get; set; } = null!;

    /// <summary>Its place in the piece, counted from the one with the eyes.</summary>
    public Vector2Int pivotOffset { get; set; }

    public SpriteRenderer spriteRenderer { get; set; } = null!;
    public Sprite originalPicture { get; set; } = null!;
    public Sprite highlightPicture { get; set; } = null!;
    public Sprite unavailablePicture { get; set; } = null!;

    public SpriteRenderer shadow { get; set; } = null!;

    /// <summary>The shadow's place and colour in the tray.</summary>
    public Vector2 offsetSmall { get; set; }
    public Color colorSmall { get; set; }

    /// <summary>The shadow's place and colour while the piece is carried.</summary>
    public Vector2 offsetBig { get; set; }
    public Color colorBig { get; set; }

    /// <summary>It lies in a line that the piece would complete.</summary>
    public void SetHighlight(bool state) => spriteRenderer.Sprite = state ? highlightPicture : originalPicture;

    public void SetAvailable(bool state) => spriteRenderer.Sprite = state ? originalPicture : unavailablePicture;

    /// <summary>The higher the piece is lifted, the farther its shadow falls.</summary>
    protected override void OnFrame()
    {
        var small = piece.scaleReduction;
        var lift = Math.Clamp((piece.Transform.LocalScale.X - small) / (1 - small), 0, 1);
        shadow.Transform.LocalPosition = new Vector3(Vector2.Lerp(offsetSmall, offsetBig, lift), 0);
        shadow.Color = Color.Lerp(colorSmall, colorBig, lift);
    }
}
