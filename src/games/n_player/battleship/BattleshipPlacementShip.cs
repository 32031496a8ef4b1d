using System.Collections;

namespace Corvane.NPlayers.Battleship;

/// <summary>
/// A bath toy. It waits beside the bath until it is dragged in, and may lie there where it can't stay; then it is laid as
/// soon as there is room.
/// </summary>
public sealed class BattleshipPlacementShip : Component
{
    private const float StandbySize = 0.9f;
    private const float AutoPlacementAnimationTime = 0.2f;
    private const float WhirlTime = 1.5f;
    private const float WhirlWidth = 0.5f;
    private const float Turns = 2.5f;
    private const float Translucent = 0.5f;

    private Vector3 _startPosition;

    /// <summary>Its place in the fleet.</summary>
    public int ID { get; set; }

    /// <summary>In cells.</summary>
    public int Size { get; set; }

    public Tub Tub { get; set; } = null!;

    /// <summary>Seen from above, a quarter turn from one to the next.</summary>
    public Sprite[] Pictures { get; set; } = [];

    /// <summary>How far from its middle it has its face, in cells.</summary>
    public float FaceWay { get; set; }

    public Figure Figure { get; set; } = null!;

    public BattleshipShipEditElements EditElements { get; set; } = null!;

    /// <summary>It rocks as long as it waits to be laid.</summary>
    public Rotazione Rocking { get; set; } = null!;

    /// <summary>The water that takes it away.</summary>
    public SceneObject Whirl { get; set; } = null!;

    public int Rotation { get; private set; }

    /// <summary>Its place on the board, once it lies where it can stay.</summary>
    public BattleshipShip? PlacedShip { get; private set; }

    public bool IsInsideBoard { get; private set; }

    public bool IsPlaced => PlacedShip is not null;

    /// <summary>Among the toys of its bath.</summary>
    public int SortingOrder { get => Get<SortingGroup>()!.SortingOrder; set => Get<SortingGroup>()!.SortingOrder = value; }

    /// <summary>The cell by which it is held, and around which it turns.</summary>
    public Vector2Int HeldCell => PlacedShip?.Cells[(Size - 1) / 2].Position ?? Tub.Round(Tub.ToCells(Transform.Position));

    /// <summary>The cells below it, wherever it is now.</summary>
    public IEnumerable<BattleshipCell> CellsBelow =>
        Enumerable.Range(0, Size).Select(i => Tub.Board[HeldCell + Tail + Direction * i]).OfType<BattleshipCell>();

    private Vector2Int Direction => BattleshipShip.DirectionOf(Rotation);

    /// <summary>Its tail, seen from the cell by which it is held.</summary>
    private Vector2Int Tail => -Direction * ((Size - 1) / 2);

    /// <summary>It waits with its middle at this place.</summary>
    public void Show(Vector3 place)
    {
        Owner.Active = true;
        SetRotation(0);
        _startPosition = place - Figure.Transform.LocalPosition * StandbySize;
        ResetPlacement();
        TarselTween.Punch(Figure.Owner, 1.2f);
    }

    /// <summary>A point of the world is on it.</summary>
    public bool Covers(Vector3 place)
    {
        var way = (place - Transform.Position).ToVector2() / (Tub.CellSize * Transform.Scale.X);
        var (first, last) = ((Vector2)Tail, (Vector2)(Tail + Direction * (Size - 1)));
        return Vector2.Distance(way, Vector2.Clamp(way, Vector2.Min(first, last), Vector2.Max(first, last))) < 0.6f;
    }

    /// <summary>Once it is over the board, all of it stays there.</summary>
    public void Drag(Vector3 place)
    {
        RemoveShip();
        IsInsideBoard |= Tub.CellAt(place) is not null;
        Transform.LocalScale = Vector3.One;
        Transform.Position = IsInsideBoard ? Tub.PlaceOf(KeepInside(Tub.ToCells(place))) : place;
        ShowLegality(HeldCell);
    }

    /// <summary>It is let go. Where a part of it is over the bath, all of it goes in; else it waits again.</summary>
    public void Drop()
    {
        IsInsideBoard |= CellsBelow.Any();
        if (IsInsideBoard) PlaceShip();
        else ResetPlacement();
    }

    /// <summary>A finger is on it: it is as large as in the bath, and above the others.</summary>
    public void TakeUp()
    {
        Tub.PutOnTop(this);
        Transform.LocalScale = Vector3.One;
        Figure.Squash();
    }

    /// <summary>Lays it where it is. If it can't stay there, it is seen through.</summary>
    public void PlaceShip()
    {
        if (IsPlaced) return;
        var held = Tub.Round(KeepInside(Tub.ToCells(Transform.Position)));
        Transform.Position = Tub.PlaceOf(held);
        if (!ShowLegality(held))
        {
            Figure.Eyes.Show(Mood.Ouch);
            return;
        }

        PlacedShip = Tub.Board.PlaceShip(ID, Size, Rotation, held + Tail);
        LieStill();
    }

    /// <summary>A quarter turn, inside the board.</summary>
    public void Rotate()
    {
        RemoveShip();
        SetRotation((Rotation + 90) % 360);
        Figure.Squash();
        PlaceShip();
    }

    /// <summary>Goes there by itself, or to where there is room beside.</summary>
    public void PlaceInCell(BattleshipCell cell)
    {
        var held = Tub.Round(KeepInside(FindRoomNear(cell.Position)));
        IsInsideBoard = true;
        if (Validate(held))
        {
            SetPlacedShip(Tub.Board.PlaceShip(ID, Size, Rotation, held + Tail), isAnimated: true);
            return;
        }

        TakeUp();
        Transform.Position = Tub.PlaceOf(held);
        PlaceShip();
    }

    /// <summary>It lies there now, without a finger.</summary>
    /// <param name="landed">Called once it is seen there.</param>
    public void SetPlacedShip(BattleshipShip ship, bool isAnimated, Action? landed = null)
    {
        PlacedShip = ship;
        LieStill();
        IsInsideBoard = true;
        SetRotation(ship.Rotation);
        SetOpacity(1);
        Transform.LocalScale = Vector3.One;
        TarselTween.Muovi(Owner, Tub.PlaceOf(HeldCell), isAnimated ? AutoPlacementAnimationTime : 0).SetCancellaTweenSimili().SetOnComplete(landed);
    }

    /// <summary>Takes it up, also while it is on its way.</summary>
    public void RemoveShip()
    {
        TarselTween.Cancella(Owner);
        if (PlacedShip is not null) Tub.Board.RemoveShip(PlacedShip);
        PlacedShip = null;
    }

    /// <summary>Back to where it waited.</summary>
    public void ResetPlacement()
    {
        RemoveShip();
        IsInsideBoard = false;
        Rocking.isPlaying = true;
        SetRotation(0);
        SetOpacity(1);
        Transform.LocalScale = new Vector3(StandbySize);
        Transform.Position = _startPosition;
    }

    public void SetOpacity(float opacity) => Figure.Get<SpriteGroup>()!.SetAlfa(opacity);

    /// <summary>It is seen through the foam, unless it is gone.</summary>
    public void Reveal(float opacity)
    {
        if (PlacedShip is { IsDestroyed: true }) return;
        Owner.Active = true;
        TarselTween.Valore(Owner, 0, opacity, 0.5f).SetOnUpdate((float value) => SetOpacity(value));
    }

    /// <summary>It circles the plug hole and is gone; its shadow tells where it lay.</summary>
    public IEnumerator Sink()
    {
        Owner.Active = true;
        SetOpacity(1);
        Figure.Eyes.Mood = Mood.Ouch;
        SortingOrder += 10;
        Whirl.Active = true;
        var place = Transform.Position;
        var hole = Tub.PlaceOf(Vector2.Clamp(Tub.ToCells(Figure.Transform.Position), Vector2.One, new Vector2(Tub.Board.Columns - 2, Tub.Board.Rows - 2)));
        Whirl.Transform.Position = hole;
        yield return Progress.Over(WhirlTime, t =>
        {
            var angle = Turns * 360 * t * t;
            Transform.Position = Vector3.Lerp(place, hole, t) + (Rotations.Direction(angle) * MathF.Sin(t * MathF.PI) * WhirlWidth).ToVector3();
            Transform.Angle = angle;
            Transform.LocalScale = new Vector3(1 - t * t);
            Whirl.Transform.Angle = Turns * 360 * t;
            Whirl.Transform.LocalScale = new Vector3(MathF.Min(1, 5 * MathF.Min(t, 1 - t)));
        });
        Whirl.Active = false;
        Transform.Position = place;
        Transform.Angle = 0;
        Transform.LocalScale = Vector3.One;
        SortingOrder -= 10;
        Figure.Eyes.Mood = Mood.Asleep;
        SetOpacity(0.35f);
    }

    private void LieStill()
    {
        Rocking.isPlaying = false;
        Figure.Transform.LocalAngle = 0;
    }

    private Vector2 KeepInside(Vector2 held)
    {
        var (first, last) = ((Vector2)Tail, (Vector2)(Tail + Direction * (Size - 1)));
        var corner = new Vector2(Tub.Board.Columns - 1, Tub.Board.Rows - 1);
        return Vector2.Clamp(held, -Vector2.Min(first, last), corner - Vector2.Max(first, last));
    }

    /// <summary>One cell aside, and up to half its length along itself, unless it faces left or down.</summary>
    private Vector2Int FindRoomNear(Vector2Int held)
    {
        var ways = new[] { Vector2Int.Right, Vector2Int.Left, Vector2Int.Up, Vector2Int.Down };
        var stepsAlong = Rotation < 180 ? (Size + 1) / 2 : 0;
        var places = ways.SelectMany(way => Enumerable.Range(1, IsAlong(way) ? stepsAlong : 1), (way, steps) => held + way * steps);
        return places.Prepend(held).FirstOrDefault(Validate, held);

        bool IsAlong(Vector2Int way) => way.X == 0 == (Direction.X == 0);
    }

    /// <summary>It may lie there, held by that cell.</summary>
    private bool Validate(Vector2Int held) => Tub.Board.ValidateShip(Size, Rotation, held + Tail);

    private bool ShowLegality(Vector2Int held)
    {
        var isLegal = !IsInsideBoard || Validate(held);
        SetOpacity(isLegal ? 1 : Translucent);
        return isLegal;
    }

    private void SetRotation(int rotation)
    {
        Rotation = rotation;
        Figure.Body.Sprite = Pictures[rotation / 90];
        var way = ((Vector2)Direction).ToVector3() * Tub.CellSize;
        Figure.Transform.LocalPosition = way * ((Size - 1) / 2f - (Size - 1) / 2);
        Figure.Eyes.Transform.LocalPosition = way * FaceWay + new Vector3(0, 0.03f, 0);
    }
}
