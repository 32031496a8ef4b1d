using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Tris;

/// <summary>The grid and its lines, without a scene: who has won, and what the computer sees.</summary>
public sealed class Grid
{
    /// <summary>The cells of each line, from end to end.</summary>
    public static readonly int[][] Lines = [[0, 1, 2], [3, 4, 5], [6, 7, 8], [0, 3, 6], [1, 4, 7], [2, 5, 8], [0, 4, 8], [2, 4, 6]];

    private const int Centre = 4;

    private readonly Cella[] cells = [.. Enumerable.Range(0, 9).Select(number => new Cella(number))];
    private readonly Tripletta[] tripletteDaControllare;

    public Grid() =>
        tripletteDaControllare = [.. Lines.Select((line, number) => new Tripletta(number, [.. line.Select(cell => cells[cell])]))];

    public TipoTris this[int cell]
    {
        get => cells[cell].contenuto;
        set => cells[cell].contenuto = value;
    }

    public bool IsGrigliaPiena() => cells.All(cell => cell.contenuto != TipoTris.VUOTO);

    /// <summary>The number of the first line that the player has completed, or -1.</summary>
    public int ControllaSeVinto(Player player) =>
        tripletteDaControllare.FirstOrDefault(line => line.IsVinto(player))?.indice ?? -1;

    public bool BotCanPlayOnCenterAtTheStart() =>
        cells.Count(cell => cell.contenuto != TipoTris.VUOTO) <= 1 && this[Centre] == TipoTris.VUOTO;

    /// <summary>The cell that completes a line for the computer, or -1.</summary>
    public int ControllaSePuoiVincereCPU() => First(line => line.PuoVincere(Player.BLUE));

    /// <summary>The cell that stops a line of the other player, or -1.</summary>
    public int ControllaSePuoiBloccare() => First(line => line.PuoBloccare(Player.BLUE));

    /// <summary>The computer's move: the centre at first; then, as often as it is careful, a win or a block; else anywhere.</summary>
    public int Choose(float care)
    {
        if (BotCanPlayOnCenterAtTheStart()) return Centre;
        var isCareful = Randomness.Value < care;
        if (isCareful && ControllaSePuoiVincereCPU() is >= 0 and var win) return win;
        if (isCareful && ControllaSePuoiBloccare() is >= 0 and var block) return block;
        return MettilaDoveVuoi();
    }

    /// <summary>Any free cell, or -1 when there is none.</summary>
    public int MettilaDoveVuoi()
    {
        var free = cells.Where(cell => cell.contenuto == TipoTris.VUOTO).ToList();
        return free.Count == 0 ? -1 : TarselFramework.RandomElemento(free)!.indiceCella;
    }

    public void Clear()
    {
        foreach (var cell in cells) cell.contenuto = TipoTris.VUOTO;
    }

    private int First(Func<Tripletta, int> findCell) =>
        tripletteDaControllare.Select(findCell).FirstOrDefault(cell => cell >= 0, -1);
}
