namespace Corvane.Lumira.Minigolf;

/// <summary>A giant asleep under the grass. Slow balls roll back from its belly, and those that miss its top are led away.</summary>
public sealed class Hill : Component
{
    public ControllerMinigolf Game { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public float Radius { get; set; }

    /// <summary>A ball needs this speed to get over the top.</summary>
    public float Climb { get; set; }

    protected override void OnPhysicsStep()
    {
        var way = Game.pallinaRigid.Position - Transform.Position2D;
        var distance = way.Length();
        if (!Game.IsRolling || distance > Radius || distance == 0) return;
        if (Figure.Eyes.Shown != Mood.Ouch) Figure.Eyes.Show(Mood.Ouch);
        Game.pallinaRigid.AddForce(Game.pallinaRigid.Mass * SlopeAt(distance) * way / distance);
    }

    /// <summary>It rises and falls like a wave.</summary>
    private float SlopeAt(float distance) => Climb * Climb * MathF.PI / (4 * Radius) * MathF.Sin(MathF.PI * distance / Radius);
}
