using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SlingPuck;

/// <summary>Rocks from foot to foot as it ticks, as long as the match lasts, and shakes when it rings.</summary>
public sealed class AlarmClock : Component
{
    private const float RingLength = 0.9f;
    private const float Shake = 13;
    private const float ShakesASecond = 14;
    private const float BluePitch = 1.3f;
    private const float Lean = 8;
    private const float LeanTime = 0.15f;

    private float untilTick;
    private float ringing;
    private float lean;
    private float leanSpeed;

    public SlingPuckPiece Piece { get; set; } = null!;

    /// <summary>What is seen of it.</summary>
    public Transform Picture { get; set; } = null!;

    public AudioClip Tick { get; set; } = null!;

    public AudioClip Bell { get; set; } = null!;

    public void Ring(float volume = 0.5f)
    {
        ringing = RingLength;
        Bell.Play(randomPitch: 0.04f, volume: volume);
    }

    protected override void OnFirstFrame() => untilTick = Randomness.Value;

    protected override void OnFrame()
    {
        ringing = MathF.Max(0, ringing - Clock.Delta);
        untilTick -= Clock.Delta;
        lean = Approach.Step(lean, Piece.stopPiece ? 0 : untilTick > 0.5f ? Lean : -Lean, ref leanSpeed, LeanTime, Clock.Delta);
        Picture.LocalAngle = lean + Shake * MathF.Min(1, 3 * ringing) * MathF.Sin(ringing * ShakesASecond * MathF.Tau);
        if (untilTick > 0 || Piece.stopPiece) return;
        untilTick += 1;
        Tick.Play(pitch: Piece.currentBoardSide == Player.BLUE ? BluePitch : 1, volume: 0.15f);
    }
}
