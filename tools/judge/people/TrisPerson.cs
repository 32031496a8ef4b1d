using Corvane.NPlayers.Tris;
using Corvane.Shared.NPlayers;

/// <summary>Completes a line, stops one, or takes the middle, a corner or any field.</summary>
[Plays("11_TRIS")]
internal sealed class TrisPerson(Seat seat) : Person(seat)
{
    private static readonly int[] Preferred = [4, 0, 2, 6, 8];

    public override bool CanAct => base.CanAct && Rules<ControllerTris>()!.turno == (Side == Side.Red ? Player.RED : Player.BLUE);

    protected override float Thinking => 0.6f;

    protected override void Choose()
    {
        var cells = Enumerable.Range(0, 9).Select(cell => Game.Find($"Cell {cell}")!).ToList();
        var marks = cells.ConvertAll(MarkOn);
        var mine = Side == Side.Red ? "Cross" : "Nought";
        var free = Enumerable.Range(0, 9).Where(cell => marks[cell] is null).ToList();
        var rest = free.Intersect(Preferred).ToList();
        var choice = Notices() && LastOf(mine) is { } win ? win
            : Notices() && LastOf(mine == "Cross" ? "Nought" : "Cross") is { } block ? block
            : free.Contains(4) && Notices() ? 4
            : Random.Pick(rest.Count > 0 && Notices() ? rest : free);
        Tap(cells[choice]);

        int? LastOf(string mark) => Griglia.Lines
            .Where(line => line.Count(cell => marks[cell] == mark) == 2)
            .Select(line => line.Cast<int?>().FirstOrDefault(cell => marks[cell!.Value] is null))
            .FirstOrDefault(cell => cell is not null);
    }

    private static string? MarkOn(SceneObject cell) => Game.Find("Marks")!.Transform.Children
        .FirstOrDefault(mark => Vector2.Distance(mark.Position2D, cell.Transform.Position2D) < 0.1f)?.Owner.Name;
}
