/// <summary>What waits for the end of a frame, when everybody has had their turn in it.</summary>
internal sealed class SameFrame : Component
{
    private readonly List<Action> steps = [];

    /// <summary>Comes after all steps.</summary>
    public Action? OnEnd { get; set; }

    public void Add(Action step) => steps.Add(step);

    protected override void OnLateFrame()
    {
        if (steps.Count > 0)
        {
            TarselFramework.Mischia(steps);
            Action[] taken = [.. steps];
            steps.Clear();
            foreach (var step in taken) step();
        }

        var end = OnEnd;
        OnEnd = null;
        end?.Invoke();
    }
}
