/// <summary>Keeps its object inside a box.</summary>
public sealed class LimitaPosizione : Component
{
    public Box? limiti { get; set; }

    protected override void OnLateFrame()
    {
        if (limiti is not null) Transform.Position = TarselFramework.ClampBox(Transform.Position, limiti);
    }
}
