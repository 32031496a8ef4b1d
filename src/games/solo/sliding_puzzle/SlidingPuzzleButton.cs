using System.Collections;

namespace Corvane.Lumira.SlidingPuzzle;

/// <summary>A piece of the portrait, or the gap.</summary>
public sealed class SlidingPuzzleButton : Component, IPointerHandler
{
    private const float ShakeTime = 0.3f;
    private const float ShakeMagnitude = 0.03f;

    private bool gliding;

    /// <summary>Some piece is on its way.</summary>
    public static bool isMoving => Array.Exists(Board.pieces, piece => piece.gliding);

    /// <summary>Its number, which is also that of its home.</summary>
    public int index { get; set; }

    /// <summary>The column, and the row counted downwards in negative numbers.</summary>
    public Vector2Int PositionInGrid { get; set; }

    /// <summary>Its picture; the gap has none.</summary>
    public SpriteRenderer? spriteRender { get; set; }

    public bool vibrating { get; private set; }

    public bool IsAtHome => Transform.LocalPosition == Board.Allpositions[index];

    /// <summary>The way to the gap, in cells.</summary>
    public Vector2Int WayToGap => GhostPiece.PositionInGrid - PositionInGrid;

    private static SlidingPuzzleGameController Game => SlidingPuzzleGameController.Instance;

    private static SlidingPuzzleLayoutOrganizer Board => SlidingPuzzleLayoutOrganizer.Instance;

    private static SlidingPuzzleButton GhostPiece => Board.pieces[^1];

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!Game.canTap || Fingers.Touches.Count > 1 || isMoving) return;
        if (WayToGap.X != 0 && WayToGap.Y != 0)
        {
            Game.InvalidMove.Play();
            if (!vibrating) Run(ShakeGameObject(spriteRender!.Transform, ShakeTime, ShakeMagnitude));
            return;
        }

        MoveMultiplePieces();
        Game.Slide.Play(randomPitch: 0.04f);
        Game.AddPunto();
    }

    /// <summary>Changes places with the gap at once.</summary>
    public void InstantMove()
    {
        (Transform.LocalPosition, GhostPiece.Transform.LocalPosition) = (GhostPiece.Transform.LocalPosition, Transform.LocalPosition);
        (PositionInGrid, GhostPiece.PositionInGrid) = (GhostPiece.PositionInGrid, PositionInGrid);
    }

    /// <summary>Every piece from here to the gap glides on by one place, and the gap comes here.</summary>
    private void MoveMultiplePieces()
    {
        var way = GhostPiece.Transform.Position2D - Transform.Position2D;
        var line = Physics2D.RaycastAll(Transform.Position2D, Vector2.Normalize(way), way.Length()).ConvertAll(hit => hit.Object.Get<SlidingPuzzleButton>()!);
        line.Add(GhostPiece);
        var places = line.ConvertAll(piece => (piece.Transform.LocalPosition, piece.PositionInGrid));
        for (var i = 0; i < line.Count - 1; i++)
        {
            line[i].PositionInGrid = places[i + 1].PositionInGrid;
            line[i].Run(line[i].MoveToPosition(places[i + 1].LocalPosition));
        }

        (GhostPiece.Transform.LocalPosition, GhostPiece.PositionInGrid) = places[0];
    }

    private IEnumerator MoveToPosition(Vector3 target)
    {
        gliding = true;
        while (Transform.LocalPosition != target)
        {
            yield return null;
            var way = target - Transform.LocalPosition;
            var step = Game.moveSpeed * Clock.Delta;
            Transform.LocalPosition = way.Length() <= step ? target : Transform.LocalPosition + Vector3.Normalize(way) * step;
        }

        gliding = false;
        Game.Welcome(this);
        Board.PositionCheck();
    }

    /// <summary>It cannot go anywhere. Only its picture shakes, for the piece may be wanted before it is still again.</summary>
    private IEnumerator ShakeGameObject(Transform picture, float duration, float magnitude)
    {
        vibrating = true;
        for (var elapsed = 0f; elapsed < duration; elapsed += Clock.Delta)
        {
            picture.LocalPosition = new Vector3(Randomness.Range(-magnitude, magnitude), Randomness.Range(-magnitude, magnitude), 0);
            yield return null;
        }

        picture.LocalPosition = Vector3.Zero;
        vibrating = false;
    }
}
