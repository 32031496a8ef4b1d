using System.Globalization;
using System.Text.RegularExpressions;

namespace Corvane.Lumira.TapMatch;

/// <summary>The button of a power. It is named after the power, and shows how often it can be used.</summary>
public abstract partial class PowerView : Component
{
    private static readonly Dictionary<string, PowerView> powerViewsByShortType = [];

    private SceneObject availableChild = null!;
    private SceneObject lockedChild = null!;
    private SceneObject availableFreeChild = null!;
    private SceneObject availableValueChild = null!;
    private Label availableValueText = null!;
    private SceneObject availableAddChild = null!;
    private Animator animator = null!;

    public Power power { get; private set; } = null!;

    public Button button { get; private set; } = null!;

    /// <summary>Its tutorial presents it just now.</summary>
    public bool tutorialRunning { get; set; }

    /// <summary>It works in every level, and is never free.</summary>
    public bool forceAvailable { get; set; }

    private static LevelView levelView => LevelView.instance;

    public bool isTutorialLevel => levelView.level?.number == power.unlockLevelNumber;

    public bool isFree => isTutorialLevel && !forceAvailable;

    private bool available
    {
        get
        {
            var level = TapMatchUser.instance.currentLevelNumberUncapped;
            return forceAvailable || level > power.unlockLevelNumber || (level == power.unlockLevelNumber && (power.usedCount > 0 || tutorialRunning));
        }
    }

    public static PowerView FindByShortType(string shortType) => powerViewsByShortType[shortType];

    public static IEnumerable<PowerView> FindAll() => powerViewsByShortType.Values;

    /// <summary>Does what the power does. False when there was nothing to do.</summary>
    public abstract bool PerformAction();

    public void UpdateState()
    {
        availableChild.Active = available;
        lockedChild.Active = !available;
        if (!available) return;
        availableFreeChild.Active = isFree;
        availableValueChild.Active = !isFree && power.amount > 0;
        availableValueText.Text = power.amount.ToString(CultureInfo.InvariantCulture);
    }

    protected override void OnCreated()
    {
        var match = ButtonName().Match(Owner.Name);
        if (!match.Success) throw new InvalidOperationException($"Wrong name: {Owner.Name}");
        power = Power.FindByShortType(match.Groups[1].Value.ToLowerInvariant());
        powerViewsByShortType[power.shortType] = this;

        var plate = Owner.Find("PowerButton")!;
        (button, animator) = (plate.Get<Button>()!, plate.Get<Animator>()!);
        button.Clicked += ButtonPressed;
        (availableChild, lockedChild) = (plate.Find("Available")!, plate.Find("Locked")!);
        availableFreeChild = availableChild.Find("Free")!;
        availableValueChild = availableChild.Find("Value")!;
        availableAddChild = availableChild.Find("Add")!;
        availableValueText = availableValueChild.GetInChildren<Label>(includeInactive: true)!;
    }

    protected override void OnFirstFrame() => UpdateState();

    protected override void OnFrame()
    {
        button.Interactable = GetButtonIsInteractable();
        availableAddChild.Active = button.Interactable && !isFree && power.amount == 0;
    }

    protected virtual bool GetButtonIsInteractable() => levelView.level?.state == Level.State.Running;

    private void ButtonPressed()
    {
        if (levelView.inputBlocked) return;
        if (available) levelView.UsePower(this);
        else AnimatorUtil.Play(animator, "Base Layer", "PowerButton_Tooltip");
    }

    [GeneratedRegex("^(.*)Power$")]
    private static partial Regex ButtonName();
}
