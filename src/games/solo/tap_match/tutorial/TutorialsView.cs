namespace Corvane.Lumira.TapMatch;

/// <summary>Holds the tutorials, of which one can run at a time.</summary>
public sealed class TutorialsView : SingletonBaseView<TutorialsView>
{
    private List<EnterLevelTutorialView> tutorialViews = [];
    private TutorialView? currentTutorialView;

    /// <summary>A glove shows what to do.</summary>
    public bool IsPointing => currentTutorialView is EnterLevelTutorialView { step.Active: true };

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
