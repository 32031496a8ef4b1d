namespace Corvane.Lumira.Sumo;

/// <summary>The rope around the ring, and those in the bath who hold it.</summary>
public sealed class Rope : Component
{
    private static readonly Vector3 RopeCorner = new(1.35f, 2.75f, 0);

    /// <summary>The rope's ends, which a wrestler must not cross.</summary>
    public Transform north { get; set; } = null!;

    public Transform south { get; set; } = null!;

    public Figure[] pullers { get; set; } = [];

    /// <summary>From each of them to the rope.</summary>
    public LineRenderer[] cords { get; set; } = [];

    /// <summary>On their heads, unless there is something to cheer.</summary>
    public SceneObject[] towels { get; set; } = [];

    public void Cheer()
    {
        foreach (var puller in pullers) puller.Eyes.Show(Mood.Hooray, 1.2f);
        foreach (var towel in towels) TarselTween.Salta(towel, new Vector3(0, 1.3f, 0), 0.9f).SetLocalCoordinate();
    }

    protected override void OnLateFrame()
    {
        for (var i = 0; i < cords.Length; i++)
        {
            var hands = pullers[i].Transform.Position;
            cords[i].SetPoints(hands, RopeCorner * new Vector3(MathF.Sign(hands.X), MathF.Sign(hands.Y), 0));
        }
    }
}
