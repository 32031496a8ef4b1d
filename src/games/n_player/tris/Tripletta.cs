using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Tris;

/// <summary>A line of three cells, which wins when all of them hold one player's mark.</summary>
public sealed class Tripletta(int indice, params Cella[] celle)
{
    /// <summary>The line's number, which is also that of its highlight.</summary>
    public int indice { get; } = indice;

    public bool IsVinto(Player player) => Count((TipoTris)player) == celle.Length;

    /// <summary>The cell that would complete the line for the player, or -1.</summary>
    public int PuoVincere(Player player) => LastFreeCell((TipoTris)player);

    /// <summary>The cell in which the player would stop the other one's line, or -1.</summary>
    public int PuoBloccare(Player player) => LastFreeCell((TipoTris)PlayerMethods.Invert(player));

    private int LastFreeCell(TipoTris mark) =>
        Count(mark) == 2 && celle.FirstOrDefault(cell => cell.contenuto == TipoTris.VUOTO) is { } free ? free.indiceCella : -1;

    private int Count(TipoTris mark) => celle.Count(cell => cell.contenuto == mark);
}
