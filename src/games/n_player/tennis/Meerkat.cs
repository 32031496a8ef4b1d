namespace Corvane.NPlayers.Tennis;

/// <summary>Watches from behind the hedge and turns its head with the ball.</summary>
public sealed class Meerkat : Component
{
    private const float FaceWay = 0.08f;
    private const float NoseWay = 0.24f;
    private const float Lean = 7;
    private const float HopHeight = 0.3f;

    /// <summary>Where it looks: 1 to red's end, 0 to blue's.</summary>
    public float Time { get; set; } = 0.5f;

    public Transform Head { get; set; } = null!;

    /// <summary>The eyes in their mask.</summary>
    public Transform Face { get; set; } = null!;

    public Transform Nose { get; set; } = null!;

    /// <summary>Wide open.</summary>
    public SceneObject Mouth { get; set; } = null!;

    public void Gasp(float seconds)
    {
        Mouth.Active = true;
        TarselTween.DelayedCall(Owner, () => Mouth.Active = false, seconds);
    }

    public void Cheer()
    {
        Gasp(0.8f);
        TarselTween.Salta(Owner, new Vector3(0, HopHeight, 0), 0.35f).SetDelay(Randomness.Range(0, 0.25f));
    }

    protected override void OnLateFrame()
    {
        var way = Math.Clamp(1 - 2 * Time, -1, 1);
        Face.LocalPosition = Face.LocalPosition with { X = FaceWay * way };
        Nose.LocalPosition = Nose.LocalPosition with { X = NoseWay * way };
        Head.LocalAngle = -Lean * way;
    }
}
