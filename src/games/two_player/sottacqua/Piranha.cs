/*
 * Turns the piranha's eyes in each frame to the nearer fish, by straight distance; the comparison
 * is strict, so at equal distance they look at the blue one.
 */
namespace Corvane.Lumira.Sottacqua;

/// <summary>Glares at whoever is nearest.</summary>
public sealed class Piranha : Component
{
    public Eyes Eyes { get; set; } = null!;

    public ControllerSottacqua controller { get; set; } = null!;

    protected override void OnFirstFrame() => Eyes.Lids = Palette.Leaf.Shade;

    protected override void OnFrame()
    {
        var (red, blue) = (controller.pesceRosso.Transform, controller.pesceBlu.Transform);
        Eyes.Target = Vector3.Distance(red.Position, Transform.Position) < Vector3.Distance(blue.Position, Transform.Position) ? red : blue;
    }
}
