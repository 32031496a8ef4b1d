namespace Corvane.Shared;

/// <summary>
/// Stands on a button that others may lock. While there are whitelists, only the buttons on the last one work.
/// </summary>
public sealed class ButtonExtension : Component
{
    private static readonly Stack<HashSet<Button>> Whitelists = [];

    private Button? button;

    public static void DisableButtons() => Whitelists.Push([]);

    /// <summary>Only the buttons on and below the object go on working.</summary>
    public static void WhitelistButtons(SceneObject item) =>
        Whitelists.Push([.. item.GetAllInChildren<Button>(includeInactive: true)]);

    /// <summary>Takes back the last of the other two calls.</summary>
    public static void RestoreButtons()
    {
        if (!Whitelists.TryPop(out _)) throw new InvalidOperationException("ResetButtons without Disable...");
    }

    protected override void OnCreated() => button = Get<Button>();

    protected override void OnFrame()
    {
        if (button is not null) button.Enabled = !Whitelists.TryPeek(out var allowed) || allowed.Contains(button);
    }
}
