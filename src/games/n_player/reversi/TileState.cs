namespace Corvane.NPlayers.Reversi;

/// <summary>A square in the record of a position.</summary>
public readonly record struct TileState(int row, int col, ReversiPlayer player)
{
    public void SerializeState(Base64Writer writer)
    {
        writer.Add((uint)row, 4);
        writer.Add((uint)col, 4);
        writer.Add((uint)player, 2);
    }
}
