namespace Corvane.Lumira.HappyBirds;

/// <summary>Makes visible what line a bird of the computer follows.</summary>
public sealed class GuideLine : Component
{
    private const float End = 3;

    private LineRenderer line = null!;

    public Bird bird { get; set; } = null!;

    protected override void OnCreated() => line = Owner.Add<LineRenderer>(line => line.SortingOrder = 100);

    protected override void OnFrame() =>
        line.SetPoints(new Vector3(-End, bird.GetGuideHeight(-End), 0), new Vector3(End, bird.GetGuideHeight(End), 0));
}
