namespace Corvane.NPlayers.SnakeLadders;

/// <summary>A carpet of numbered patches. Their way goes to and fro, from the lower left to the upper left.</summary>
public sealed class SnakeLaddersBoard : Component
{
    public const int Columns = 8;
    public const int Rows = 6;

    /// <summary>Played since the program started.</summary>
    private static readonly List<int> boardLayoutsUsed = [];

    private readonly List<Snake> snakes = [];

    static SnakeLaddersBoard() => UserData.Reloaded += boardLayoutsUsed.Clear;

    public SnakeLaddersBoardSlot[] BoardSlots { get; set; } = [];

    /// <summary>The cup on the last patch.</summary>
    public SceneObject Cup { get; set; } = null!;

    /// <summary>In the order in which matches take them.</summary>
    public SnakeLaddersBoardLayout[] boardLayouts { get; set; } = [];

    public IReadOnlyList<BoardItem> BoardItems { get; private set; } = [];

    public static Vector3 PlaceOf(int slotNumber)
    {
        var (row, column) = Math.DivRem(slotNumber - 1, Columns);
        if (row % 2 == 1) column = Columns - 1 - column;
        return new Vector3(column - (Columns - 1) / 2f, row - (Rows - 1) / 2f, 0);
    }

    /// <summary>Takes the next layout; after the last one, the first follows.</summary>
    public void ConstructBoardLayout()
    {
        if (boardLayouts.All(layout => boardLayoutsUsed.Contains(layout.layoutID))) boardLayoutsUsed.Clear();
        var chosen = boardLayouts.First(layout => !boardLayoutsUsed.Contains(layout.layoutID));
        boardLayoutsUsed.Add(chosen.layoutID);
        BoardItems = [.. chosen.Ways.Select(way => new BoardItem(way.From, way.To))];
        Owner.AddSprite(BoardPainter.Paint(BoardItems), Layers.Ways);
        snakes.AddRange(BoardItems.Where(item => item.Type == BoardItemType.Snake).Select(item => SnakeTemplate.Add(Owner, item)));
    }

    /// <summary>What starts at the patch with that number.</summary>
    public BoardItem? BoardSlotContainsItem(int slotNumber) => BoardItems.FirstOrDefault(item => item.BoardSlotFrom == slotNumber);

    public Snake GetSnake(BoardItem item) => snakes.First(snake => snake.Item == item);

    /// <summary>Nobody sleeps through the end.</summary>
    public void Rejoice()
    {
        foreach (var snake in snakes) snake.Head.Rejoice(0.3f);
    }

    /// <summary>Snakes that one throw can reach open their eyes and watch the traveller; the others sleep.</summary>
    public void WakeSnakes(SnakeLaddersPlayer traveller)
    {
        foreach (var snake in snakes)
        {
            var way = snake.Item.BoardSlotFrom - 1 - traveller.CurrentBoardSlotID;
            snake.Watch(way is >= 1 and <= 6 ? traveller.Transform : null);
        }
    }
}
