namespace Corvane.NPlayers.Backgammon;

/// <summary>A side's pond: home. Whoever has all campers in it wins.</summary>
public sealed class BackgammonBoardSlot : Spot
{
    private const int Rows = 5;

    private static readonly Vector2 Distance = new(0.33f, 0.3f);

    protected override Mood Mood => Mood.Hooray;

    protected override float PieceSize => 0.54f;

    public override Vector3 PlaceOf(int index, int count)
    {
        var (row, column) = (index % Rows - (Rows - 1) / 2f, index / Rows - 1);
        return Transform.Position + new Vector3(row * Distance.X, column * Distance.Y, 0);
    }
}
