namespace Corvane.Lumira.HammerHit;

/// <summary>A sign beside the scale: how high a side's best strike went. Whoever climbs higher pushes it up.</summary>
public sealed class BestMark : Component
{
    public TextRenderer Number { get; set; } = null!;

    public void PushTo(float height, float score)
    {
        if (Owner.Active && height <= Transform.Position.Y) return;
        Owner.Active = true;
        Transform.Position = Transform.Position with { Y = height };
        Number.Text = $"{MathF.Round(score)}";
    }
}
