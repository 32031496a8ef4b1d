using System.Collections;

namespace Corvane.Lumira.BlockPuzzle;

/// <summary>A cell of the board: free, taken by a part of a piece, or blocked for the whole match.</summary>
public sealed class Slot : Component
{
    private const float LandingDuration = 0.14f;

    private float fadeInRate;

    public Vector2Int position { get; private set; }

    /// <summary>No piece lies here. A blocked cell is neither free nor taken.</summary>
    public bool isFree { get; private set; } = true;

    public bool isBlocked { get; private set; }

    /// <summary>The carried piece would cover it.</summary>
    public bool isHighlighted { get; private set; }

    /// <summary>It belongs to a completed line.</summary>
    public bool isScoreHighlighted { get; private set; }

    /// <summary>The carried piece's part above it.</summary>
    public PieceTile? tile { get; set; }

    /// <summary>The empty cell.</summary>
    public SpriteRenderer spriteRenderer { get; set; } = null!;

    /// <summary>What lies on it.</summary>
    public SpriteRenderer block { get; set; } = null!;

    public Color originalColor { get; private set; }
    public Color highlightColor { get; set; }
    public Sprite occupiedPicture { get; set; } = null!;
    public Sprite scoreHighlightPicture { get; set; } = null!;
    public Sprite blockedPicture { get; set; } = null!;
    public float blockedScaleMultiplier { get; set; } = 1;
    public float fadeInDuration { get; set; } = 0.1f;
    public float scaleDownDuration { get; set; } = 0.2f;
    public Curve scaleDownCurve { get; set; } = CurvaAnimazione.Smooth();

    public void Setup(Color color, Vector2Int position)
    {
        originalColor = spriteRenderer.Color = color;
        this.position = position;
        ShowBlock();
    }

    public bool IsFree() => isFree && !isBlocked;

    /// <summary>It counts as filled for a line.</summary>
    public bool CanCombo() => isHighlighted || !IsFree();

    public void Highlight(bool state)
    {
        if (IsFree()) isHighlighted = state;
    }

    public void ScoreHighlight(bool state)
    {
        if (isBlocked) return;
        isScoreHighlighted = state;
        tile?.SetHighlight(state);
        ShowBlock();
    }

    public void SetOccupied(bool state)
    {
        if (isBlocked) return;
        isFree = !state;
        isHighlighted = false;
        ShowBlock();
    }

    public void SetBlocked()
    {
        isBlocked = true;
        Transform.LocalScale *= blockedScaleMultiplier;
        ShowBlock();
    }

    /// <summary>Takes over the part of the piece above it, and lets it fall into place.</summary>
    public void Land()
    {
        SetOccupied(true);
        var fallen = block.Owner;
        fallen.Transform.Position = tile!.Transform.Position;
        tile = null;
        TarselTween.Muovi(fallen, Vector3.Zero, LandingDuration).SetLocalCoordinate().SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
        TarselTween.Scala(fallen, 1, 2 * LandingDuration).SetFrom(new Vector3(1.1f, 0.88f, 1)).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    /// <summary>Frees the cell; what lay on it bursts and shrinks away.</summary>
    public IEnumerator PopRoutine(Particles solveParticle)
    {
        var copy = new SceneObject("Pop", Owner);
        copy.Add<SpriteRenderer>(picture =>
        {
            picture.Sprite = block.Sprite;
            picture.SortingOrder = block.SortingOrder + 1;
        });
        yield return null;

        SetOccupied(false);
        solveParticle.Transform.Position = Transform.Position;
        solveParticle.Emit(solveParticle.Burst);
        yield return Progress.Over(scaleDownDuration, t => copy.Transform.LocalScale = new Vector3(1 - scaleDownCurve.Evaluate(t)));
        copy.Destroy();
    }

    protected override void OnFrame()
    {
        if (!IsFree()) return;
        fadeInRate = Math.Clamp(fadeInRate + (isHighlighted ? 1 : -1) * Clock.Delta / fadeInDuration, 0, 1);
        spriteRenderer.Color = Color.Lerp(originalColor, highlightColor, fadeInRate);
    }

    private void ShowBlock()
    {
        block.Enabled = !IsFree();
        block.Sprite = isBlocked ? blockedPicture : isScoreHighlighted ? scoreHighlightPicture : occupiedPicture;
    }
}
