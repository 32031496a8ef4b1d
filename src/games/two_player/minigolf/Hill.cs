namespace Corvane.Lumira.Minigolf;

/// <summary>A round hill: slow balls roll back, and those that cross it beside its top are led away.</summary>
public sealed class Hill : Component
{
    public ControllerMinigolf Game { get; set; } = null!;

    public float Radius { get; set; }

    /// <summary>A ball needs this speed to get over the top.</summary>
    public float Climb { get; set; }

    /// <summary>It rises and falls like a wave; this is its slope.</summary>
    protected override void OnPhysicsStep()
    {
        var way = Game.pallinaRigid.Position - Transform.Position2D;
        var distance = way.Length();
        if (!Game.IsRolling || distance > Radius || distance == 0) return;
        var push = Climb * Climb * MathF.PI / (4 * Radius) * MathF.Sin(MathF.PI * distance / Radius);
        Game.pallinaRigid.AddForce(push * Game.pallinaRigid.Mass * way / distance);
    }
}
