using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DriveAhead;

/// <summary>Who sits in a car: an enormous egg below a hard hat that is far too small.</summary>
public sealed class Driver : Component
{
    private const float PopSpeed = 9;
    private const float PauseBeforeTap = 0.35f;
    private const float TapTime = 0.28f;
    private const float PointTime = 0.35f;

    public Player player { get; set; }

    public Eyes Eyes { get; set; } = null!;

    public Hat Hat { get; set; } = null!;

    /// <summary>The crack that this round left.</summary>
    public SceneObject Crack { get; set; } = null!;

    /// <summary>One for each round that was lost.</summary>
    public SceneObject[] Plasters { get; set; } = [];

    public SceneObject Glove { get; set; } = null!;

    /// <summary>The way it faces.</summary>
    public int Way { get; set; }

    /// <summary>Its head was hit.</summary>
    /// <param name="loses">Not when the other one's was hit, too.</param>
    public void Suffer(bool loses)
    {
        Eyes.Mood = Mood.Ouch;
        Crack.Active = loses;
        Hat.Pop(PopSpeed);
    }

    public void Rejoice() => Eyes.Mood = Mood.Hooray;

    protected override void OnEnabled() => DriveAheadController.OnGameInited += PointAtRival;

    protected override void OnDisabled() => DriveAheadController.OnGameInited -= PointAtRival;

    protected override void OnFirstFrame()
    {
        var bonks = LevelController.scores.Get(PlayerMethods.Invert(player));
        for (var i = 0; i < Plasters.Length; i++) Plasters[i].Active = i < bonks;
        Run(TapHat());
    }

    private void PointAtRival() => Run(PointRoutine());

    /// <summary>Shows during the countdown what a head is.</summary>
    private IEnumerator TapHat()
    {
        yield return Wait.Seconds(PauseBeforeTap);
        Glove.Active = true;
        for (var tap = 0; tap < 2; tap++)
        {
            TarselTween.Salta(Glove, new Vector3(0, 0.3f, 0), TapTime).SetLocalCoordinate();
            yield return Wait.Seconds(TapTime);
            TarselTween.Punch(Hat.Owner, 0.8f, tempo: 0.15f);
            Hat.Ring.Play(volume: 0.15f);
        }

        Glove.Active = false;
    }

    /// <summary>Shows which one to hit, until well after the countdown has left the picture.</summary>
    private IEnumerator PointRoutine()
    {
        Glove.Active = true;
        TarselTween.Muovi(Glove, new Vector3(0.85f * Way, 0.1f, 0), PointTime).SetLocalCoordinate();
        yield return Wait.Seconds(PointTime);
        for (var jab = 0; jab < 3; jab++)
        {
            TarselTween.Salta(Glove, new Vector3(0.3f * Way, 0, 0), PointTime).SetLocalCoordinate();
            yield return Wait.Seconds(PointTime);
        }

        Glove.Active = false;
    }
}
