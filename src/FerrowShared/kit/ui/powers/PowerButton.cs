namespace Corvane.FerrowShared;

/// <summary>
/// A power that a person can use, such as a hint or an undo. It shows how many uses are free and, once those are paid with
/// them, how many tokens there are.
/// </summary>
public sealed class PowerButton : Component
{
    private const int Free = -9999;
    private const float TimeBetweenIncreases = 2;
    private const float TimeBetweenSounds = 1.5f;
    private const float IncreaseTime = 5;
    private const float RestAfterPopups = 0.25f;

    private static TimerExAppPauses timeSinceIncreaseAnimationSoundPlay;

    private TimerExAppPauses updateTokenWaitTimer;
    private TimerExAppPauses timeSinceIncreaseAnimationPlay;
    private bool canDoThingsForFree = true;
    private bool isInactive;
    private bool? isInGame;
    private Color origLabelColor;

    /// <summary>Shows the free uses beside the tokens, not before them.</summary>
    public static bool ShowTokensAndFreeTogether { get; set; } = true;

    public JButton button { get; set; } = null!;

    public Label? label { get; set; }

    public Color inactiveLabelColor { get; set; } = Palette.Steel.Shade;

    public Color darkModeInactiveLabelColor { get; set; } = Palette.Steel.Lip;

    /// <summary>The free uses.</summary>
    public Label valueText { get; set; } = null!;

    public Label valueTokenText { get; set; } = null!;

    /// <summary>The free uses beside the tokens.</summary>
    public Label valueTokenFreeText { get; set; } = null!;

    /// <summary>Seen while it shows the free uses.</summary>
    public SceneObject value { get; set; } = null!;

    public SceneObject valueToken { get; set; } = null!;

    public SceneObject valueTokenFree { get; set; } = null!;

    /// <summary>Offers to get more.</summary>
    public SceneObject add { get; set; } = null!;

    public SceneObject inactive { get; set; } = null!;

    public SceneObject free { get; set; } = null!;

    public SceneObject locked { get; set; } = null!;

    public SceneObject available { get; set; } = null!;

    /// <summary>Plays whenever it is switched on.</summary>
    public SceneObject powerIncreaseAnimation { get; set; } = null!;

    public JTransition processing { get; set; } = null!;

    public AudioClipWithVolume? powerIncreaseSound { get; set; }

    /// <summary>Does not follow the tokens by itself.</summary>
    public bool forceTreatAsNonInGameToken { get; set; }

    public int NumberOfFreeHintsAvailable { get; private set; } = -1;

    public int LastNumTokens { get; private set; } = -1;

    public bool ShowingTokensPopup => true;

    public void SetNumber(int number, bool doIncreaseAnimation = false, bool updateEvenIfNoChangeInNumber = false)
    {
        var changes = canDoThingsForFree || number != NumberOfFreeHintsAvailable || LastNumTokens != TokenManager.Instance.TokenCount;
        canDoThingsForFree = false;
        if (!changes && !updateEvenIfNoChangeInNumber) return;
        NumberOfFreeHintsAvailable = number;
        UpdateNumberOrToken(doIncreaseAnimation);
    }

    /// <param name="numFree">-1 for the number known.</param>
    /// <param name="numTokens">-1 for the person's own.</param>
    public void UpdateNumberOrToken(bool doIncreaseAnimation, int numFree = -1, int numTokens = -1, int increaseAnimationDelayMs = 0)
    {
        if (numFree == -1) numFree = NumberOfFreeHintsAvailable;
        if (numTokens == -1) numTokens = TokenManager.Instance.TokenCount;
        if (!Enforce.GreaterThanOrEqual(numFree, 0, "UpdateNumberOrToken() - number (free) is below 0!?")) numFree = 0;
        if (!Enforce.GreaterThanOrEqual(numTokens, 0, "UpdateNumberOrToken() - tokens is below 0!?")) numTokens = 0;
        var increased = LastNumTokens >= 0 && LastNumTokens < numTokens;
        LastNumTokens = numTokens;

        var showsTokens = numTokens > 0 && (ShowTokensAndFreeTogether || numFree == 0);
        free.Active = false;
        valueToken.Active = showsTokens;
        valueTokenFree.Active = showsTokens && numFree > 0;
        value.Active = !showsTokens && numFree > 0;
        UpdateAddButton(!showsTokens && numFree == 0);
        valueText.Text = $"{numFree}";
        valueTokenText.Text = $"{numTokens}";
        valueTokenFreeText.Text = $"+{numFree}";
        if (increased || doIncreaseAnimation) ShowIncrease(increaseAnimationDelayMs / 1000f);
    }

    public void UpdateAddButton(bool show) => add.Active = show && !isInactive;

    public void SetProcessing(bool isProcessing)
    {
        if (!Enforce.NotNullEngine(processing)) return;
        if (isProcessing) processing.Appear();
        else processing.Disappear();
    }

    public void SetInactive(bool isInactive)
    {
        if (this.isInactive == isInactive) return;
        this.isInactive = isInactive;
        button.pressAnimationAndSoundDisabled = isInactive;
        if (Enforce.NotNullEngine(inactive)) inactive.Active = isInactive;
        if (label is not null)
        {
            if (isInactive) origLabelColor = label.Color;
            var dark = FerrowSharedUserSettings.Instance.DarkModeEnabled;
            label.Color = !isInactive ? origLabelColor : dark ? darkModeInactiveLabelColor : inactiveLabelColor;
        }

        if (!canDoThingsForFree) UpdateNumberOrToken(doIncreaseAnimation: false);
    }

    /// <summary>It can be used as often as one likes, and says nothing of it.</summary>
    public void SetNoNumberAsAlwaysCanDoForFree()
    {
        add.Active = value.Active = valueToken.Active = valueTokenFree.Active = false;
        NumberOfFreeHintsAvailable = Free;
        canDoThingsForFree = true;
    }

    /// <summary>It can be used as often as one likes, and says so.</summary>
    public void SetCanRedoForFree()
    {
        SetNoNumberAsAlwaysCanDoForFree();
        free.Active = true;
    }

    public void SetLocked(bool isLocked)
    {
        locked.Active = isLocked;
        available.Active = !isLocked;
    }

    /// <summary>In a game it follows the tokens by itself.</summary>
    protected override void OnFrame()
    {
        if (canDoThingsForFree || forceTreatAsNonInGameToken || LastNumTokens == TokenManager.Instance.TokenCount) return;
        isInGame ??= Owner.GetInParents<ILevelController>() is not null;
        if (isInGame == false) return;

        // The person should see it happen.
        if (PopupManager.instance.OrNone()?.hasOpenPopups == true) updateTokenWaitTimer.Reset();
        if (updateTokenWaitTimer.IsNotStartedOrTimeSince(RestAfterPopups)) UpdateNumberOrToken(doIncreaseAnimation: false);
    }

    private void ShowIncrease(float delay)
    {
        if (!Owner.ActiveInHierarchy || !timeSinceIncreaseAnimationPlay.IsNotStartedOrTimeSince(TimeBetweenIncreases)) return;
        timeSinceIncreaseAnimationPlay.Reset();
        if (delay > 0) this.DoAfterDelay(delay, PlayIncrease);
        else PlayIncrease();
    }

    private void PlayIncrease()
    {
        if (powerIncreaseSound is not null && timeSinceIncreaseAnimationSoundPlay.IsNotStartedOrTimeSince(TimeBetweenSounds))
        {
            timeSinceIncreaseAnimationSoundPlay.Reset();
            this.PlayAudio(powerIncreaseSound);
        }

        powerIncreaseAnimation.Active = true;
        this.DoAfterDelay(IncreaseTime, () => powerIncreaseAnimation.Active = false);
    }
}
