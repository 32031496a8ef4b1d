namespace Corvane.Lumira.Rigori;

/// <summary>Shows the keys beside those who may use them.</summary>
public sealed class KeyHints : Component
{
    /// <summary>Beside the ball.</summary>
    public PerSide<SceneObject> OfKicker { get; set; } = null!;

    /// <summary>Around the keeper.</summary>
    public PerSide<SceneObject> OfKeeper { get; set; } = null!;

    public void Show(Side kicker)
    {
        Hide();
        OfKicker[kicker].Active = !kicker.IsComputer;
        OfKeeper[kicker.Other].Active = !kicker.Other.IsComputer;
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
