namespace Corvane.NPlayers.Battleship;

/// <summary>The signs on a toy that is being hidden: it can be moved and, once it is in the bath, turned.</summary>
public sealed class BattleshipShipEditElements : Component
{
    private const float ArrowRadius = 0.3f;

    private static readonly Color OverlappingShipElementColor = Color.White.WithAlpha(0.25f);

    public SceneObject _rotateElement { get; set; } = null!;

    /// <summary>At both sides of the cell around which it turns: the left one first, seen by the toy.</summary>
    public SpriteRenderer[] RotateArrows { get; set; } = [];

    /// <summary>A point of the world is on an arrow.</summary>
    public bool Covers(Vector3 place) =>
        _rotateElement.ActiveInHierarchy && Array.Exists(RotateArrows, arrow => Vector3.Distance(arrow.Transform.Position, place) < ArrowRadius);

    /// <summary>An arrow is faint where no part of the toy could lie.</summary>
    public void Show(BattleshipPlacementShip toy)
    {
        Owner.Active = true;
        _rotateElement.Active = toy.IsInsideBoard;
        _rotateElement.Transform.LocalAngle = toy.Rotation;
        for (var i = 0; i < RotateArrows.Length; i++)
        {
            var cell = toy.HeldCell + BattleshipShip.DirectionOf((toy.Rotation + 90 + 180 * i) % 360);
            var isFree = toy.Tub.Board[cell] is null || toy.Tub.Board.ValidatePosition(cell, toy.PlacedShip);
            RotateArrows[i].Color = isFree ? Color.White : OverlappingShipElementColor;
        }
    }
}
