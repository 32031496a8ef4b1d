namespace Corvane.Lumira.BlockPuzzle;

/// <content>The board, and what a piece over it would do.</content>
public sealed partial class BlockPuzzleController
{
    private const int BoardSize = 9;
    private const int BoxSize = 3;

    /// <summary>By column from the left and row from the bottom.</summary>
    private readonly Slot[,] slots = new Slot[BoardSize, BoardSize];

    /// <summary>The cells that the carried piece would cover.</summary>
    private readonly List<Slot> highlight = [];

    /// <summary>The cells of the lines that it would complete.</summary>
    private readonly HashSet<Slot> scoreHighlight = [];

    private float scale;

    /// <summary>The cell under a point; one at the edge also when the point lies a little beside the board.</summary>
    public Slot? GetClosestSlot(Vector2 position)
    {
        var pitch = scale + gridDistance;
        var cell = (position - slots[0, 0].Transform.Position2D) / pitch;
        var slot = slots[Nearest(cell.X), Nearest(cell.Y)];
        var way = Vector2.Abs(slot.Transform.Position2D - position);
        return way.X > scale || way.Y > scale ? null : slot;

        static int Nearest(float place) => Math.Clamp((int)MathF.Round(place), 0, BoardSize - 1);
    }

    /// <summary>By column from the left and row from the bottom.</summary>
    public Slot[,] GetSlots() => slots;

    public bool HasRoomFor(List<Vector2Int> positions)
    {
        foreach (var slot in slots)
        {
            if (Fits(slot.position, positions)) return true;
        }

        return false;
    }

    /// <summary>Shows where the piece would lie and what it would complete. False, with nothing shown, when it does not fit.</summary>
    public bool CheckPiece(Slot slot, Piece piece)
    {
        TotalClear();
        if (!Fits(slot.position, piece.positions)) return false;
        foreach (var part in piece.tiles)
        {
            var covered = At(slot.position + part.pivotOffset);
            covered.tile = part;
            covered.Highlight(true);
            highlight.Add(covered);
        }

        CheckScore();
        return true;
    }

    /// <summary>Takes away what <see cref="CheckPiece"/> shows.</summary>
    public void TotalClear()
    {
        foreach (var slot in scoreHighlight) slot.ScoreHighlight(false);
        scoreHighlight.Clear();
        foreach (var slot in highlight)
        {
            slot.Highlight(false);
            slot.tile = null;
        }

        highlight.Clear();
    }

    private void CreateGrid()
    {
        scale = MathF.Min(maxScale, (myCamera.View.Width - 2 * margin - (BoardSize - 1) * gridDistance) / BoardSize);
        var pitch = scale + gridDistance;
        for (var x = 0; x < BoardSize; x++)
        {
            for (var y = 0; y < BoardSize; y++)
            {
                var slot = tile.Instantiate(gridParent.Owner).Get<Slot>()!;
                slot.Transform.LocalPosition = new Vector3(x - BoardSize / 2, y - BoardSize / 2, 0) * pitch;
                slot.Transform.LocalScale = new Vector3(scale);
                slot.Setup((x / BoxSize + y / BoxSize) % 2 == 0 ? color1 : color2, new Vector2Int(x, y));
                slots[x, y] = slot;
            }
        }

        if (difficultySetting != Difficulty.Hard) return;
        foreach (var cell in TarselFramework.RandomElemento(grids)!.configuration) At(cell).SetBlocked();
    }

    /// <summary>Fits the frame around the board.</summary>
    private void AdjustBackground()
    {
        frame.Position = gridParent.Position;
        frame.LocalScale = new Vector3((BoardSize * scale + (BoardSize - 1) * gridDistance) / frameOpening);
    }

    private Slot At(Vector2Int cell) => slots[cell.X, cell.Y];

    private bool Fits(Vector2Int place, List<Vector2Int> positions)
    {
        foreach (var position in positions)
        {
            var cell = place + position;
            if (cell.X is < 0 or >= BoardSize || cell.Y is < 0 or >= BoardSize || !At(cell).IsFree()) return false;
        }

        return true;
    }

    private void CheckScore()
    {
        foreach (var slot in highlight)
        {
            var (x, y) = (slot.position.X, slot.position.Y);
            CheckCombo(x, 0, 1, BoardSize);
            CheckCombo(0, y, BoardSize, 1);
            CheckCombo(x / BoxSize * BoxSize, y / BoxSize * BoxSize, BoxSize, BoxSize);
        }

        foreach (var slot in scoreHighlight) slot.ScoreHighlight(true);
    }

    /// <summary>Notes the cells of a column, row or box if it is full.</summary>
    private void CheckCombo(int left, int bottom, int width, int height)
    {
        for (var x = left; x < left + width; x++)
        {
            for (var y = bottom; y < bottom + height; y++)
            {
                if (!slots[x, y].CanCombo()) return;
            }
        }

        for (var x = left; x < left + width; x++)
        {
            for (var y = bottom; y < bottom + height; y++) scoreHighlight.Add(slots[x, y]);
        }
    }
}
