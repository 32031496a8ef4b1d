namespace Corvane.Lumira.Pool;

/// <summary>Whoever waits for their turn can let their balls whistle at the other one.</summary>
public sealed class Whistlers : Component
{
    private const float Breath = 0.6f;
    private const float FingerWidth = 1.6f;
    private const float HopTime = 0.3f;

    private float nextWhistle;

    public ControllerPool Pool { get; set; } = null!;

    public AudioClip Whistle { get; set; } = null!;

    /// <summary>A finger on one of them does it, too.</summary>
    public void OnPress(Tocco touch)
    {
        var place = touch.posizioneWorld.ToVector2();
        if (GetWaiting().Find(ball => Vector2.Distance(ball.Place, place) < FingerWidth) is { } ball) Play(ball);
    }

    public void PlayAny()
    {
        if (TarselFramework.RandomElemento(GetWaiting()) is { } ball) Play(ball);
    }

    /// <summary>The balls of a person who isn't in turn.</summary>
    private List<TagPallaBiliardo> GetWaiting()
    {
        var side = Pool.turno.Side.Other;
        return side.IsComputer || Pool.vinto || !Pool.inizializzato ? [] : [.. Pool.Balls.Where(ball => ball.IsOnTable && ball.Figure.Side == side)];
    }

    private void Play(TagPallaBiliardo ball)
    {
        if (Clock.Now < nextWhistle) return;
        nextWhistle = Clock.Now + Breath;
        Whistle.Play(randomPitch: 0.15f, volume: 0.6f);
        ball.Figure.Eyes.Show(Mood.Awake, 1);
        TarselTween.Salta(ball.Figure.Owner, new Vector3(0, Table.BallRadius, 0), HopTime).SetLocalCoordinate().SetOnComplete(ball.Figure.Squash);
    }
}
