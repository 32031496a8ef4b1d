/// <summary>Keeps its object inside a box.</summary>
public sealed class LimitaPosizione : Component
{
    public Box? bounds { get; set; }

    protected override void OnLateFrame()
    {
        if (bounds is not null) Transform.Position = TarselFramework.ClampBox(Transform.Position, bounds);
    }
}
