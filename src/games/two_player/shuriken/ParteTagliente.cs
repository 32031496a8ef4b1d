namespace Corvane.Lumira.Shuriken;

/// <summary>The blade. It finds the cane on its way, however fast it flies: each of them closes its part of the row.</summary>
public sealed class ParteTagliente : Component
{
    private Vector2 last;

    public Shuriken scriptShuriken { get; set; } = null!;

    /// <summary>From the middle of the garden to where the blade meets the canes.</summary>
    public float Reach { get; set; }

    protected override void OnPhysicsStep()
    {
        var (from, to) = (last, Transform.Position2D);
        last = to;
        var side = to.Y < 0 ? Side.Red : Side.Blue;
        var (before, now) = (from.Y * -side.Forward, to.Y * -side.Forward);
        if (before >= Reach || now < Reach) return;
        var x = float.Lerp(from.X, to.X, (Reach - before) / (now - before));
        scriptShuriken.Meet(scriptShuriken.controller.Row(side).MinBy(cane => MathF.Abs(cane.Transform.Position.X - x))!);
    }
}
