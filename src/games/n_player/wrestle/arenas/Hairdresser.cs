namespace Corvane.NPlayers.Wrestle;

/// <summary>The poodle who combed them watches in the mirror. She can't look when a quiff is in danger.</summary>
public sealed class Hairdresser : Component
{
    private const float PawTime = 0.12f;

    /// <summary>A quiff that hangs this far, in degrees, is in danger.</summary>
    private const float Danger = 60;

    private float pawVelocity;
    private float lift;

    public Eyes Eyes { get; set; } = null!;

    public Transform[] Paws { get; set; } = [];

    /// <summary>How far the paws go up to cover the eyes.</summary>
    public float Reach { get; set; }

    private static List<Transform> Heads => WrestleController.instance.playersTransform;

    protected override void OnLateFrame()
    {
        var heads = Heads.Where(head => !head.Owner.Destroyed).ToList();
        if (heads.Count == 0) return;
        Eyes.Target = heads.MinBy(head => head.Position.Y);
        var isShocked = heads.Exists(head => MathF.Abs(Rotations.Difference(0, head.Angle)) > Danger || head.Owner.Get<WrestlerHead>()!.isDead);
        lift = Approach.Step(lift, isShocked ? 1 : 0, ref pawVelocity, PawTime, Clock.Delta);
        foreach (var paw in Paws)
        {
            paw.LocalPosition = paw.LocalPosition with { Y = Reach * (lift - 1) };
            paw.LocalScale = new Vector3(lift);
        }
    }
}
