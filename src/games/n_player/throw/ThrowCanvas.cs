using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Throw;

/// <summary>What lies over the picture: health bars, and hints for whoever does not know yet how to throw.</summary>
public sealed class ThrowCanvas : Component
{
    private int numberOfTouchFeedbackCalls;

    public ThrowHealthBar redHealthBar { get; set; } = null!;

    public ThrowHealthBar blueHealthBar { get; set; } = null!;

    public ThrowHint touchPlayerFeedback { get; set; } = null!;

    public SceneObject touchWrongFeedback { get; set; } = null!;

    /// <summary>Red's keys, and those of blue or of the other hand of one person. They are shown until play begins.</summary>
    public SceneObject[] Keys { get; set; } = [];

    public void UpdateHealthBar(Player player, float newValue) =>
        (player == Player.RED ? redHealthBar : blueHealthBar).UpdateHealthBarValue(newValue);

    /// <summary>The hint comes unasked in the first two matches only.</summary>
    public void ConfigureTouchFeedbackCalls(int numberOfMatchesPlayed, bool vsCPU) => numberOfTouchFeedbackCalls = numberOfMatchesPlayed switch
    {
        1 => vsCPU ? 2 : 4,
        2 => vsCPU ? 1 : 2,
        _ => 0,
    };

    public void ShowTouchPlayerFeedback(ThrowPlayer player)
    {
        if (numberOfTouchFeedbackCalls <= 0) return;
        numberOfTouchFeedbackCalls--;
        ForceShowTouchPlayerFeedback(player);
    }

    public void ForceShowTouchPlayerFeedback(ThrowPlayer player) => touchPlayerFeedback.Show(player);

    public void HideTouchPlayerFeedback() => touchPlayerFeedback.Owner.Active = false;

    /// <summary>Snow sticks where a finger has no business.</summary>
    public void ShowTouchWrongFeedback(Vector2 place, float duration)
    {
        TarselTween.Cancella(Owner);
        touchWrongFeedback.Transform.Position2D = place;
        touchWrongFeedback.Active = false;
        touchWrongFeedback.Appari();
        TarselTween.DelayedCall(Owner, HideTouchWrongFeedback, duration);
    }

    public void HideKeys()
    {
        foreach (var keys in Keys) keys.Scompari();
    }

    public void HideTouchWrongFeedback() => touchWrongFeedback.Scompari();
}
