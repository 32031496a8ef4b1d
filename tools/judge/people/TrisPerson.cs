/*
 * Reads the board from the marks in the scene, rates each free cell by the lines through it, and
 * taps the best one.
 */
using Corvane.NPlayers.Tris;

/// <summary>Completes a line, stops one, or begins one.</summary>
[Plays("1_TRIS")]
internal sealed class TrisPerson(Seat seat) : Person(seat)
{
    protected override float Thinking => 0.6f;

    protected override void Choose()
    {
        var mine = Side == Side.Red ? TipoTris.X : TipoTris.O;
        var cells = Game.Get<ControllerTris>()!.posizioniGriglia;
        var marks = Array.ConvertAll(cells, MarkOn);
        var free = Enumerable.Range(0, cells.Length).Where(cell => marks[cell] == TipoTris.VUOTO);
        // Values add up over lines, so a cell that stops two lines gets at least 200, still far
        // below the 1000 for completing one.
        var choice = Best(free, cell => Grid.Lines.Where(line => line.Contains(cell)).Sum(ValueOf));
        Tap(Pixel(cells[choice].Owner));

        float ValueOf(int[] line)
        {
            var own = line.Count(cell => marks[cell] == mine);
            // A line that holds both kinds of mark can't be won by anybody and falls through to 0.
            return (own, Other: line.Count(cell => marks[cell] != TipoTris.VUOTO) - own) switch
            {
                (2, 0) => 1000,
                (0, 2) => 100,
                (1, 0) => 3,
                (0, 1) => 2,
                (0, 0) => 1,
                _ => 0,
            };
        }
    }

    /// <summary>
    /// A mark belongs to the cell it lies on, and a cell without one counts as VUOTO.
    /// </summary>
    private static TipoTris MarkOn(Transform cell) => Game.GetAllInChildren<Mark>()
        .Find(mark => Vector2.Distance(mark.Transform.Position2D, cell.Position2D) < 0.1f)?.Kind ?? TipoTris.VUOTO;
}
