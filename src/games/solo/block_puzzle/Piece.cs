using System.Collections;

namespace Corvane.Lumira.BlockPuzzle;

/// <summary>
/// A group of cells that waits, small, in the tray. A finger lifts it, it grows to the board's size and is laid where it
/// fits, or flies back.
/// </summary>
public sealed class Piece : Component
{
    private const int TrayOrder = 20;
    private const int CarriedOrder = 30;

    private BlockPuzzleController blockController = null!;
    private PieceTile pivot = null!;
    private Transform place = null!;
    private Vector2 size;
    private Vector2 aboveFinger;
    private Vector2 offset;
    private Slot? closestSlot;
    private int fingerId;
    private bool locked = true;
    private bool isDragging;

    /// <summary>It fits somewhere on the board.</summary>
    public bool isAvailable { get; private set; }

    /// <summary>How near to its middle a finger must go down.</summary>
    public float touchRadius { get; set; }

    /// <summary>Its size in the tray at most; on the board it is 1.</summary>
    public float scaleReduction { get; set; }

    /// <summary>How far above the finger its lowest cell is carried.</summary>
    public float touchOffset { get; set; }

    public float increaseDuration { get; set; }
    public Curve increaseCurve { get; set; } = CurvaAnimazione.Logaritmica();
    public Template tilePrefab { get; set; } = null!;
    public SortingGroup sorting { get; set; } = null!;
    public Eyes eyes { get; set; } = null!;

    public List<PieceTile> tiles { get; } = [];

    /// <summary>Its cells on the board, counted from the one with the eyes.</summary>
    public List<Vector2Int> positions { get; } = [];

    private Vector2 origin => place.Position2D;

    /// <summary>Nobody let it go where it is.</summary>
    private bool WasTakenAway => InputUtil.touches.Any(touch => touch.FingerId == fingerId && touch.Phase == TouchPhase.Canceled);

    /// <summary>Less for one that is wide or high.</summary>
    private float TraySize
    {
        get
        {
            var room = blockController.PieceRoom / size;
            return MathF.Min(scaleReduction, MathF.Min(room.X, room.Y));
        }
    }

    /// <summary>Builds it from a shape, mirrored at random, and lets it grow in its place of the tray.</summary>
    public void Setup(Transform place, IReadOnlyList<Vector2Int> shape, float scale)
    {
        blockController = BlockPuzzleController.instance;
        this.place = place;
        var rotation = new Vector2Int(RandomSide(), RandomSide());
        foreach (var cell in shape) positions.Add(new Vector2Int(rotation.X * cell.X, rotation.Y * cell.Y));

        var pitch = scale + blockController.gridDistance;
        var min = new Vector2(positions.Min(cell => cell.X), positions.Min(cell => cell.Y));
        var max = new Vector2(positions.Max(cell => cell.X), positions.Max(cell => cell.Y));
        foreach (var cell in positions) tiles.Add(AddTile(cell, (cell - (min + max) / 2) * pitch, scale));
        pivot = tiles[positions.IndexOf(Vector2Int.Zero)];
        eyes.Transform.SetParent(pivot.Transform, keepWorldPose: false);
        size = (max - min + Vector2.One) * pitch;
        aboveFinger = new Vector2(0, touchOffset + (max.Y - min.Y) / 2 * pitch);

        FitTray();
        UpdateAvailability();
        Run(Increase());
    }

    /// <summary>Lies in its place of the tray, unless a finger has it.</summary>
    public void FitTray()
    {
        if (blockController.carriedPiece != this) Move(origin, TraySize);
    }

    public void UpdateAvailability()
    {
        isAvailable = blockController.HasRoomFor(positions);
        foreach (var tile in tiles) tile.SetAvailable(isAvailable);
        eyes.Mood = isAvailable ? Mood.Awake : Mood.Asleep;
    }

    /// <summary>Lifts it to the finger that is down there.</summary>
    public void Drag(Vector2 mousePosition) =>
        PickUp(InputUtil.touches.Select(static touch => touch.FingerId).LastOrDefault(Fingers.Mouse), aboveFinger, mousePosition);

    protected override void OnFrame()
    {
        var carried = blockController.carriedPiece;
        eyes.Target = carried is null || carried == this ? blockController.gridParent : carried.Transform;
        if (isDragging) Follow();
        else if (!locked && isAvailable && blockController.canTap && blockController.carriedPiece is null) TryPickUp();
    }

    private static int RandomSide() => Randomness.Value < 0.5f ? 1 : -1;

    private PieceTile AddTile(Vector2Int cell, Vector2 place, float scale)
    {
        var tile = tilePrefab.Instantiate(Owner).Get<PieceTile>()!;
        tile.piece = this;
        tile.pivotOffset = cell;
        tile.Transform.LocalPosition = new Vector3(place, 0);
        tile.Transform.LocalScale = new Vector3(scale);
        return tile;
    }

    private void Move(Vector2 position, float scale)
    {
        Transform.Position = new Vector3(position, 0);
        Transform.LocalScale = new Vector3(scale);
    }

    private void TryPickUp()
    {
        for (var i = 0; i < InputUtil.touches.Count; i++)
        {
            var touch = InputUtil.touches[i];
            var place = blockController.ToWorld(touch.Position);
            if (touch.Phase != TouchPhase.Began || Vector2.Distance(place, Transform.Position2D) >= touchRadius) continue;

            // A mouse hides nothing: what it took stays under it.
            PickUp(touch.FingerId, touch.FingerId == Fingers.Mouse ? (Transform.Position2D - place) / TraySize : aboveFinger, place);
            return;
        }
    }

    private void PickUp(int finger, Vector2 fromFinger, Vector2 place)
    {
        (fingerId, offset) = (finger, fromFinger);
        blockController.carriedPiece = this;
        Run(DragRoutine(place));
    }

    /// <summary>Tells where the finger is that carries it; false once it was lifted.</summary>
    private bool TryFindFinger(ref Vector2 place)
    {
        for (var i = 0; i < InputUtil.touches.Count; i++)
        {
            var touch = InputUtil.touches[i];
            if (touch.FingerId != fingerId || touch.Phase is TouchPhase.Ended or TouchPhase.Canceled) continue;
            place = blockController.ToWorld(touch.Position);
            return true;
        }

        return false;
    }

    private void Follow()
    {
        var finger = Vector2.Zero;
        if (!TryFindFinger(ref finger))
        {
            if (WasTakenAway)
            {
                blockController.TotalClear();
                closestSlot = null;
            }

            EndDrag();
            return;
        }

        Move(finger + offset, 1);
        closestSlot = blockController.GetClosestSlot(pivot.Transform.Position2D);
        if (closestSlot is null) blockController.TotalClear();
        else blockController.CheckPiece(closestSlot, this);
    }

    private void EndDrag()
    {
        isDragging = false;
        blockController.carriedPiece = null;
        if (closestSlot is null || !blockController.Place(closestSlot, this))
        {
            Run(ReturnRoutine());
            return;
        }

        FallAsleep(closestSlot);
        if (blockController.difficultySetting == Difficulty.Easy) blockController.CreatePiece(place);
        Owner.Destroy();
    }

    /// <summary>The eyes close on the board, where the piece was laid.</summary>
    private void FallAsleep(Slot slot)
    {
        eyes.Mood = Mood.Asleep;
        eyes.Transform.SetParent(slot.block.Transform, keepWorldPose: false);
        TarselTween.Scala(eyes.Owner, 0, 0.3f).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale).SetOnComplete(eyes.Owner.Destroy);
    }

    private IEnumerator Increase()
    {
        yield return Progress.Over(blockController.spawnDuration, t => Move(origin, TraySize * blockController.spawnCurve.Evaluate(t)));
        locked = false;
    }

    private IEnumerator DragRoutine(Vector2 finger)
    {
        locked = true;
        sorting.SortingOrder = CarriedOrder;
        blockController.pickPieceSound.Play(randomPitch: 0.05f);
        closestSlot = null;
        var isHeld = true;
        yield return Progress.Over(increaseDuration, t =>
        {
            isHeld = isHeld && TryFindFinger(ref finger);
            Glide(origin, finger + offset, TraySize, 1, t);
        });
        if (isHeld)
        {
            isDragging = true;
            yield break;
        }

        Side.Red.AskToHold(origin);
        EndDrag();
    }

    private IEnumerator ReturnRoutine()
    {
        blockController.returnPieceSound.Play(randomPitch: 0.05f);
        var start = Transform.Position2D;
        yield return Progress.Over(increaseDuration, t => Glide(start, origin, 1, TraySize, t));
        sorting.SortingOrder = TrayOrder;
        locked = false;
    }

    private void Glide(Vector2 from, Vector2 to, float fromScale, float toScale, float t)
    {
        var share = increaseCurve.Evaluate(t);
        Move(Vector2.Lerp(from, to, share), float.Lerp(fromScale, toScale, share));
    }
}
