namespace Corvane.Lumira.Sottacqua;

/// <summary>What is seen of a fish. When it turns back it rolls over, so that it never swims on its back.</summary>
public sealed class FishLook : Component
{
    /// <summary>How far to a side it looks before it rolls over to that one, as a share of all the way.</summary>
    private const float Hesitation = 0.15f;

    /// <summary>What is seen of it from above or below, as a share of its height.</summary>
    private const float Thickness = 0.45f;

    private const float RollingTime = 0.12f;
    private const float SpinTime = 0.7f;

    private float side = 1;
    private float roll = 1;
    private float rolling;

    public Figure Figure { get; set; } = null!;

    public Goggles Goggles { get; set; } = null!;

    /// <summary>Head over tail.</summary>
    public void Spin() => TarselTween.Valore(Owner, 360f, 0f, SpinTime)
        .SetCurvaAnimazione(CurvaAnimazione.Logaritmica())
        .SetOnUpdate((float angle) => Figure.Transform.Parent!.LocalAngle = angle);

    protected override void OnFrame()
    {
        var ahead = Transform.Right.X;
        if (MathF.Abs(ahead) > Hesitation) side = MathF.Sign(ahead);
        roll = Approach.Step(roll, side, ref rolling, RollingTime, Clock.Delta);
        Transform.LocalScale = new Vector3(1, MathF.CopySign(MathF.Max(MathF.Abs(roll), Thickness), roll), 1);
    }
}
