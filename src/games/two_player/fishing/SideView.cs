namespace Corvane.Lumira.Fishing;

/// <summary>
/// A picture from the side of something that swims any way, its nose where its parent's is. It turns over so that its belly
/// stays below.
/// </summary>
public sealed class SideView : Component
{
    private const float TurnTime = 0.16f;

    /// <summary>Whoever swims steeper than this, as a sine, stays as it is.</summary>
    private const float Steep = 0.25f;

    /// <summary>While it turns over, nobody sees it from its edge.</summary>
    private const float Thinnest = 0.6f;

    private float side = 1;
    private float shown = 1;
    private float speed;

    /// <summary>Stays upright in its place on the picture: a face, or a bobber.</summary>
    public Transform Upright { get; set; } = null!;

    public Vector2 Place { get; set; }

    protected override void OnLateFrame()
    {
        var up = Screen.Up;
        var right = Vector2.Dot(Transform.Parent!.Up.ToVector2(), new Vector2(up.Y, -up.X));
        if (MathF.Abs(right) > Steep) side = MathF.Sign(right);
        shown = Approach.Step(shown, side, ref speed, TurnTime, Clock.Delta);
        Transform.LocalScale = new Vector3(1, MathF.CopySign(MathF.Max(Thinnest, MathF.Abs(shown)), shown), 1);
        Upright.Position = Transform.ToWorld(new Vector3(Place, 0));
        Upright.Angle = 0;
    }
}
