/// <summary>Lets its object pulse.</summary>
public sealed class Scala : CyclicAnimation
{
    private Vector3 start;
    private Vector3 end;

    /// <summary>Factors of the object's own scale where the curve is 1; read when it first plays.</summary>
    public Vector3 scalaFinale { get; set; } = new(1.1f);

    protected override void TakeStart()
    {
        start = Transform.LocalScale;
        end = Transform.LocalScale * scalaFinale;
    }

    protected override void Show(float value) => Transform.LocalScale = Vector3.Lerp(start, end, Math.Clamp(value, 0, 1));
}
