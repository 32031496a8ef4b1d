using System.Collections;

namespace Corvane.NPlayers.PingPong;

/// <summary>The net. It cannot take its eyes off the ball, and fetches it when it is lost.</summary>
public sealed class Dachshund : Component
{
    private const float RunTime = 0.45f;

    /// <summary>In degrees, and times a second.</summary>
    private const float Waddle = 4;
    private const float Waddles = 5;

    /// <summary>How far it leaves the middle of the table.</summary>
    private static readonly Vector2 Farthest = new(6, 20);

    private Transform? carried;
    private bool isRunning;

    public Transform Mouth { get; set; } = null!;

    public AudioClip Bark { get; set; } = null!;

    public void Fetch(Transform ball) => Run(Fetching(ball));

    /// <summary>Lets go of the ball.</summary>
    public void Give() => carried = null;

    protected override void OnFrame() =>
        Transform.LocalAngle = isRunning ? Waddle * MathF.Sin(Clock.Now * Waddles * MathF.Tau) : 0;

    protected override void OnLateFrame()
    {
        if (carried is not null) carried.Position = new Vector3(StaysUpright.PlaceOf(Mouth), 1);
    }

    private IEnumerator Fetching(Transform ball)
    {
        Bark.Play();
        isRunning = true;
        var way = Vector2.Clamp(ball.Position2D - StaysUpright.PlaceOf(Mouth), -Farthest, Farthest);
        yield return RunTo(way);
        carried = ball;
        yield return RunTo(Vector2.Zero);
        isRunning = false;
    }

    private Wait RunTo(Vector2 place)
    {
        TarselTween.Muovi(Owner, place.ToVector3(), RunTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        return Wait.Seconds(RunTime);
    }
}
