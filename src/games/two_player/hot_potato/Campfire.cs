namespace Corvane.Lumira.HotPotato;

/// <summary>Flames that lick, each at its own pace, and leap at a potato that was lost.</summary>
public sealed class Campfire : Component
{
    private const float Pace = 5;
    private const float Liveliness = 0.06f;
    private const float LeapSize = 1.25f;
    private const float LeapTime = 0.6f;

    /// <summary>From the largest to the smallest.</summary>
    public Transform[] flames { get; set; } = [];

    public void Leap() => TarselTween.Punch(Owner, LeapSize, tempo: LeapTime);

    protected override void OnFrame()
    {
        for (var i = 0; i < flames.Length; i++)
        {
            var phase = Pace * (1 + 0.35f * i) * Clock.Now + i;
            flames[i].LocalScale = new Vector3(1 - Liveliness * MathF.Sin(phase), 1 + 1.5f * Liveliness * MathF.Sin(phase), 1);
            flames[i].LocalAngle = 3 * MathF.Sin(0.7f * phase + i);
        }
    }
}
