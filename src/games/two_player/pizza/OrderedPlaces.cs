namespace Corvane.Lumira.Pizza;

/// <summary>On the upright order, the places lie like those of the pizzas, whichever way these are seen.</summary>
public sealed class OrderedPlaces : Component
{
    protected override void OnFrame() => Transform.LocalAngle = -StaysUpright.AngleOf(Transform);
}
