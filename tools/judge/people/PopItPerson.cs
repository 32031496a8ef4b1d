using Corvane.Lumira.PopIt;

/// <summary>Pops any run, until one long run is left: then it leaves an odd number of lone bubbles.</summary>
[Plays("6_POPIT")]
internal sealed class PopItPerson(Seat seat) : Person(seat)
{
    private static PopItGameController PopIt => PopItGameController.Instance;

    public override bool CanAct => base.CanAct && PopIt.canStartPopping;

    protected override float Thinking => 0.8f;

    protected override void Choose()
    {
        if (PopIt.lines.Exists(line => line.poppedButtons.Count > 0))
        {
            Tap(Pixel(PopIt.CurrentPassButton!));
            return;
        }

        var runs = PopIt.lines.SelectMany(FindRuns).ToList();
        var lone = runs.Count(run => run.Count == 1);
        var run = Random.Pick(runs);
        var count = Random.Next(1, run.Count + 1);
        if (runs.Count - lone == 1 && Notices())
        {
            run = runs.MaxBy(run => run.Count)!;
            count = lone % 2 == 1 ? run.Count : run.Count - 1;
        }

        Tap(run.Take(count).Select(Pixel));
    }

    private static List<List<PopItButton>> FindRuns(PopItLine line)
    {
        List<List<PopItButton>> runs = [];
        PopItButton? last = null;
        foreach (var bubble in line.buttons.Where(bubble => bubble.toggle.IsOn))
        {
            if (last?.index != bubble.index - 1) runs.Add([]);
            runs[^1].Add(last = bubble);
        }

        return runs;
    }
}
