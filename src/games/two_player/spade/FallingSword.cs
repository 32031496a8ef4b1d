namespace Corvane.Lumira.Spade;

/// <summary>Falls from the top of the tent and stays in the sawdust.</summary>
public sealed class FallingSword : Component
{
    private const float Height = 30;
    private const float FallingTime = 0.3f;
    private const float LargestTilt = 12;
    private const float DustSize = 2;

    /// <summary>What falls. Its tip is its middle.</summary>
    public SceneObject Look { get; set; } = null!;

    /// <summary>The sawdust around its tip.</summary>
    public SceneObject Heap { get; set; } = null!;

    public AudioClip Landing { get; set; } = null!;

    protected override void OnFirstFrame()
    {
        Look.Transform.LocalAngle = Randomness.Range(-LargestTilt, LargestTilt);
        Look.Transform.LocalPosition = new Vector3(0, Height, 0);
        TarselTween.MuoviY(Look, 0, FallingTime).SetLocalCoordinate().SetOnComplete(Land);
    }

    private void Land()
    {
        Heap.Active = true;
        Landing.Play(randomPitch: 0.2f, volume: 0.3f);
        Effects.Dust(Transform.Position, Palette.Shell.Base, DustSize, order: 1);
    }
}
