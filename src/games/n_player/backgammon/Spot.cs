namespace Corvane.NPlayers.Backgammon;

/// <summary>Somewhere campers lie, in the order of their arrival: a tent, the camel or a pond.</summary>
public abstract class Spot : Component
{
    private readonly List<BackgammonPiece> pieces = [];

    public IReadOnlyList<BackgammonPiece> Pieces => pieces;

    /// <summary>Seen while somebody may go there.</summary>
    public SceneObject Shine { get; set; } = null!;

    /// <summary>Half the width and height that a finger finds.</summary>
    public Vector2 Reach { get; set; }

    /// <summary>Where whoever arrives next will lie.</summary>
    public Vector3 NextPlace => PlaceOf(pieces.Count, pieces.Count + 1);

    /// <summary>How those look who are here.</summary>
    protected abstract Mood Mood { get; }

    protected virtual float PieceSize => 1;

    public BackgammonPiece? GetTop(Side side) => pieces.LastOrDefault(piece => piece.Side == side);

    public int Count(Side side) => pieces.Count(piece => piece.Side == side);

    public bool Covers(Vector3 place)
    {
        var way = place - Transform.Position;
        return MathF.Abs(way.X) < Reach.X && MathF.Abs(way.Y) < Reach.Y;
    }

    /// <summary>It belongs here now, and will still have to come.</summary>
    public void Receive(BackgammonPiece piece)
    {
        piece.Spot?.pieces.Remove(piece);
        piece.Spot = this;
        pieces.Add(piece);
    }

    /// <summary>Everybody lies down in their place.</summary>
    public void Arrange()
    {
        for (var i = 0; i < pieces.Count; i++) pieces[i].LieDown(PlaceOf(i, pieces.Count), PieceSize, Mood);
    }

    /// <summary>The angle at which a side goes on from here. From the camel, everybody goes towards the ponds' end.</summary>
    public virtual float GetDirection(Side side) => 90;

    /// <param name="index">0 for the first of so many.</param>
    public abstract Vector3 PlaceOf(int index, int count);
}
