namespace Corvane.NPlayers.SlingPuck;

/// <summary>Rocks from foot to foot, as long as the match lasts, and shakes when it rings.</summary>
public sealed class AlarmClock : Component
{
    private const float RingLength = 0.9f;
    private const float Shake = 13;
    private const float ShakesASecond = 14;
    private const float Lean = 8;
    private const float LeanTime = 0.15f;

    private float untilStep;
    private float ringing;
    private float lean;
    private float leanSpeed;

    public SlingPuckPiece Piece { get; set; } = null!;

    /// <summary>What is seen of it.</summary>
    public Transform Picture { get; set; } = null!;

    public AudioClip Bell { get; set; } = null!;

    public void Ring(float volume = 0.5f)
    {
        ringing = RingLength;
        Bell.Play(randomPitch: 0.04f, volume: volume);
    }

    protected override void OnFirstFrame() => untilStep = Randomness.Value;

    protected override void OnFrame()
    {
        ringing = MathF.Max(0, ringing - Clock.Delta);
        untilStep -= Clock.Delta;
        if (untilStep <= 0) untilStep++;
        lean = Approach.Step(lean, Piece.stopPiece ? 0 : untilStep > 0.5f ? Lean : -Lean, ref leanSpeed, LeanTime, Clock.Delta);
        Picture.LocalAngle = lean + Shake * MathF.Min(1, 3 * ringing) * MathF.Sin(ringing * ShakesASecond * MathF.Tau);
    }
}
