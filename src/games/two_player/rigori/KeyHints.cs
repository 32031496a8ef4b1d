namespace Corvane.Lumira.Rigori;

/// <summary>Shows the keys beside those who may use them.</summary>
public sealed class KeyHints : Component
{
    /// <summary>Beside the ball, by side.</summary>
    public SceneObject[] OfKicker { get; set; } = [];

    /// <summary>Around the keeper.</summary>
    public SceneObject[] OfKeeper { get; set; } = [];

    public void Show(Side kicker)
    {
        Hide();
        OfKicker[(int)kicker].Active = !kicker.IsComputer;
        OfKeeper[(int)kicker.Other].Active = !kicker.Other.IsComputer;
    }

    public void Hide()
    {
        foreach (var keys in OfKicker) keys.Active = false;
        HideKeepers();
    }

    /// <summary>Once somebody has leapt, they would lie over him.</summary>
    public void HideKeepers()
    {
        foreach (var keys in OfKeeper) keys.Active = false;
    }
}
