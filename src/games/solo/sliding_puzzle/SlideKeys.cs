/*
 * Turns a fresh press of an arrow key into a touch on the piece from which the gap lies one cell
 * that way.
 */
namespace Corvane.Lumira.SlidingPuzzle;

/// <summary>A direction key pushes the piece beside the gap that way.</summary>
public sealed class SlideKeys : HandBinding
{
    private static readonly (HandKey Key, Vector2Int Way)[] Ways =
    [
        (HandKey.Up, Vector2Int.Up), (HandKey.Left, Vector2Int.Left), (HandKey.Down, Vector2Int.Down), (HandKey.Right, Vector2Int.Right),
    ];

    private readonly HashSet<HandKey> held = [];

    public override HandGesture Gesture { get; set; } = HandGesture.Swipe;

    public override IEnumerable<HandKey> Keys => Ways.Select(way => way.Key);

    protected override void MoveFinger()
    {
        Lift();
        foreach (var (key, way) in Ways)
        {
            // A key stays in held until released, so holding it pushes once.
            if (!IsDown(key)) held.Remove(key);
            else if (held.Add(key)) Push(way);
        }
    }

    private void Push(Vector2Int way)
    {
        // With the gap in the bottom row, Up finds no piece below it, and nothing is touched.
        Target = Array.Find(SlidingPuzzleLayoutOrganizer.Instance.pieces, piece => piece.WayToGap == way)?.Owner;
        if (Target is not null) Touch(Place);
    }
}
