using System.Collections;

namespace Corvane.Lumira.TapMatch;

/// <summary>Holds the tutorials, of which one can run at a time.</summary>
public sealed class TutorialsView : SingletonBaseView<TutorialsView>
{
    private List<EnterLevelTutorialView> tutorialViews = [];
    private TutorialView? currentTutorialView;

    /// <summary>A glove shows what to do.</summary>
    public bool IsPointing => currentTutorialView is EnterLevelTutorialView { step.Active: true };

    /// <summary>Lies over everything while a tap is waited for.</summary>
    public Button clickCover { get; set; } = null!;

    public void RequestActivation(TutorialView tutorial)
    {
        if (currentTutorialView is not null)
        {
            Log.Warning($"{currentTutorialView} already active - cannot activate {tutorial}");
            return;
        }

        currentTutorialView = tutorial;
        tutorial.Owner.Active = true;
        tutorial.Activate();
    }

    public void Deactivate(TutorialView tutorial)
    {
        if (tutorial != currentTutorialView) throw new InvalidOperationException($"Cannot deactivate - not active: {tutorial}");
        currentTutorialView = null;
        tutorial.Owner.Active = false;
    }

    /// <summary>Waits for a tap anywhere, while nothing else can be pressed.</summary>
    public IEnumerator TapToContinueCo()
    {
        var cover = clickCover.Owner;
        if (cover.Active) throw new InvalidOperationException("Already active");
        var clicked = false;
        clickCover.Clicked = () => clicked = true;
        cover.Active = true;
        ButtonExtension.WhitelistButtons(cover);
        try
        {
            yield return Wait.Until(() => clicked);
        }
        finally
        {
            cover.Active = false;
            ButtonExtension.RestoreButtons();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        tutorialViews = Owner.GetAllInChildren<EnterLevelTutorialView>(includeInactive: true);
        TapMatchController.OnBeforePlay += RequestActivationFor;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        TapMatchController.OnBeforePlay -= RequestActivationFor;
    }

    private void RequestActivationFor(Level level)
    {
        foreach (var tutorial in tutorialViews.Where(tutorial => (int)tutorial.level == level.number)) RequestActivation(tutorial);
    }
}
