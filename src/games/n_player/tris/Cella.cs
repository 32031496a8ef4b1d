namespace Corvane.NPlayers.Tris;

/// <summary>A cell of the grid, numbered row by row from 0 to 8.</summary>
public sealed class Cella(int indiceCella)
{
    public int indiceCella { get; } = indiceCella;

    public TipoTris contenuto { get; set; }
}
