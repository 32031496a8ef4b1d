using Corvane.NPlayers.Tris;

/// <summary>Completes a line, stops one, or begins one.</summary>
[Plays("11_TRIS")]
internal sealed class TrisPerson(Seat seat) : Person(seat)
{
    protected override float Thinking => 0.6f;

    protected override void Choose()
    {
        List<SceneObject> cells = [.. Enumerable.Range(0, 9).Select(cell => Game.Find($"Cell {cell}")!)];
        var marks = cells.ConvertAll(MarkOn);
        var mine = Side == Side.Red ? "Cross" : "Nought";
        var free = Enumerable.Range(0, 9).Where(cell => marks[cell] is null);
        Tap(Pixel(cells[Best(free, cell => Grid.Lines.Where(line => line.Contains(cell)).Sum(ValueOf))]));

        float ValueOf(int[] line)
        {
            var own = line.Count(cell => marks[cell] == mine);
            return (own, Other: line.Count(cell => marks[cell] is not null) - own) switch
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

    private static string? MarkOn(SceneObject cell) => Game.Find("Marks")!.Transform.Children
        .FirstOrDefault(mark => Vector2.Distance(mark.Position2D, cell.Transform.Position2D) < 0.1f)?.Owner.Name;
}
