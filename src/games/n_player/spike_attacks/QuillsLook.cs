namespace Corvane.NPlayers.SpikeAttacks;

/// <summary>What is seen of a hedgehog's quills on the table.</summary>
public sealed class QuillsLook : Component
{
    /// <summary>Where they begin, from the edge of the table: under the hedgehog, also at its head and at its tail.</summary>
    public const float Root = -0.9f;

    private const float PointLength = 1.1f;

    public PolygonRenderer Shadow { get; set; } = null!;

    public PolygonRenderer Body { get; set; } = null!;

    public PolygonRenderer Shine { get; set; } = null!;

    /// <param name="distance">What shows of those that nothing stops.</param>
    public void Show(Quill[] quills, float distance)
    {
        Shadow.Outlines = Body.Outlines = Outline(quills, distance, Quill.Width);
        Shine.Outlines = Outline(quills, distance, Quill.Width / 3);
    }

    private static Vector2[][] Outline(Quill[] quills, float distance, float width) => Array.ConvertAll(quills, quill =>
    {
        var (left, right, tip) = (quill.Lane - width / 2, quill.Lane + width / 2, MathF.Min(distance, quill.Reach));
        var shoulder = MathF.Max(Root, tip - PointLength);
        return new Vector2[] { new(left, Root), new(left, shoulder), new(quill.Lane, tip), new(right, shoulder), new(right, Root) };
    });
}
