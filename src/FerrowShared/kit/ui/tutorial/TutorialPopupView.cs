namespace Corvane.FerrowShared;

/// <summary>
/// Shows how a game is played, page by page. The pages come from the template that is named like the game with "_TUTORIAL"
/// behind; games without one get the standard page.
/// </summary>
public sealed class TutorialPopupView : DarkModeSupportingPopupView
{
    private const long RestAfterTurningMs = 500;
    private const long LongestRestMs = 15000;

    private readonly Bulger nextBulger = new();
    private readonly Bulger okBulger = new();
    private readonly TimerExcludingAppPauses timeSinceChangedStep = new();
    private ITutorialInfo gameInfo = null!;
    private Action? onCloseCallback;
    private bool isFirstTimeShowing;
    private int tutorialNumPages;
    private int[] tutorialPagesMarkerIndexes = [];
    private SwipeDetector swipeDetector = null!;
    private SmartToast tapNextToast = null!;

    /// <summary>Turns the pages. Without one there is nothing to do but to look and to close.</summary>
    private TutorialCourse? course;
    private int step;

    /// <summary>Makes the page of a game that has no tutorial of its own.</summary>
    public Func<ITutorialInfo, TutorialPage>? standardPage { get; set; }

    /// <summary>Holds the tutorial.</summary>
    public SceneObject content { get; set; } = null!;

    public JButton prevStep { get; set; } = null!;

    public JButton nextStep { get; set; } = null!;

    public JButton okButton { get; set; } = null!;

    public PageDots progressDots { get; set; } = null!;

    public ToastHint toastHint { get; set; } = null!;

    private bool IsOnLastPage => step >= tutorialNumPages - 1;

    /// <param name="isFirstTimeShowing">The person has not seen this tutorial before.</param>
    public static void Open(
        ITutorialInfo gameInfo, Action? onCloseCallback, bool isFirstTimeShowing,
        int[]? tutorialPagesMarkerIndexesOverride = null, int? tutorialNumPagesOverride = null) =>
        PopupManager.instance!.OpenPopup<TutorialPopupView>(view =>
        {
            view.gameInfo = gameInfo;
            view.onCloseCallback = onCloseCallback;
            view.isFirstTimeShowing = isFirstTimeShowing;
            view.tutorialPagesMarkerIndexes = tutorialPagesMarkerIndexesOverride ?? gameInfo.tutorialPagesMarkerIndexes;
            view.tutorialNumPages = tutorialNumPagesOverride ?? gameInfo.tutorialNumPages;
        });

    public override void Open()
    {
        var log = new PrefixedLog("TutorialPopupView.Open");
        log.Info($"gameInfo:{gameInfo.id}");
        base.Open();
        MakeActive("not activeInHierarchy - enabling manually");
        step = 0;
        timeSinceChangedStep.Reset();
        LoadTutorial();
        prevStep.Owner.Active = nextStep.Owner.Active = gameInfo.tutorialIsPaged;
        progressDots.SetCount(tutorialNumPages);
        UpdateButtons(instant: true);

        var toastModel = new ToastModel(
            "tutorialPopupView", (_, message, autoHideAfter, options) => toastHint.ShowToast(message, autoHideAfter, options));
        tapNextToast = new SmartToast(
            this, toastModel, "tapNext", "Tap here to continue to the **next step** of the tutorial!", duration: 7, yOffset: -90);
        tapNextToast.PointAt(nextStep, PointDir.DownRight);
        MakeActive("STILL not activeInHierarchy - enabling manually AGAIN");

        void MakeActive(string fault)
        {
            if (Owner.ActiveInHierarchy) return;
            log.Error($"{fault} as potential workaround.  activeSelf: {Owner.Active}");
            Owner.Active = true;
        }
    }

    public void OkPressed() => ClosePressed();

    public override void ClosePressed()
    {
        course = null;
        swipeDetector.EndAnyDrag();
        var callback = onCloseCallback;
        onCloseCallback = null;
        callback?.Invoke();
        base.ClosePressed();
    }

    public void OnNextStepPressed()
    {
        if (course is null) return;
        if (IsOnLastPage)
        {
            OnNextPressedEvenWhenDisabled();
            return;
        }

        TurnTo(step + 1);
        tapNextToast.OnCorrectEvent();
    }

    public void OnPrevStepPressed()
    {
        if (course is not null && step > 0) TurnTo(step - 1);
    }

    /// <summary>Who has not seen all pages is shown the way to the next one.</summary>
    public void OnOkPressedEvenWhenDisabled()
    {
        if (course is not null && isFirstTimeShowing && !IsOnLastPage) BulgeNext(0.175f, 1);
    }

    public void OnNextPressedEvenWhenDisabled()
    {
        if (course is not null && IsOnLastPage) BulgeOk(0.175f, 1);
    }

    public void BulgeNext(float delay, float timeMultiplier) =>
        nextBulger.QuickBulge(nextStep, delay, timeMultiplier * 1.3f, 1.17f, minTimeBetweenBulges: 1);

    public void BulgeOk(float delay, float timeMultiplier) =>
        okBulger.QuickBulge(okButton, delay, timeMultiplier * 1.3f, 1.125f, minTimeBetweenBulges: 1);

    protected override void OnCreated()
    {
        base.OnCreated();
        swipeDetector = Get<SwipeDetector>()!;
        nextBulger.InitInitialObjScale(nextStep);
        okBulger.InitInitialObjScale(okButton);
    }

    protected override void OnFrame()
    {
        if (course is null) return;
        var swipe = swipeDetector.GetSwipe(SwipeDetector.AllowedPlanes.Horizontal);
        var startedOver = course.HasStartedOver();
        if (swipe == Vector2Int.Left) OnNextStepPressed();
        else if (swipe == Vector2Int.Right) OnPrevStepPressed();
        else if (timeSinceChangedStep.Ms > RestAfterTurningMs && (startedOver || timeSinceChangedStep.Ms > LongestRestMs)) ShowWayOn();
    }

    protected override void OnDisabled() => GameObjectUtil.DeleteAllChildren(content);

    private void LoadTutorial()
    {
        using var log = new PrefixedLogWithTimer($"LoadTutorial({gameInfo.id})", limitForError: 1000);
        log.Info($"Loading tutorial from '{gameInfo.id}_TUTORIAL'....");
        course = null;
        if (FindTutorial() is not { } template)
        {
            log.Error($"Failed to load tutorial for {gameInfo.id}");
            return;
        }

        try
        {
            var tutorial = template.Instantiate(content);
            if (!gameInfo.tutorialIsPaged) return;
            course = TutorialCourse.Of(tutorial, tutorialPagesMarkerIndexes, tutorialNumPages);
            course?.Show(0);
        }
        catch (Exception exception)
        {
            log.Error($"Failed to instantiate tutorial for {gameInfo.id}");
            Log.Exception(exception);
        }
    }

    private Template? FindTutorial()
    {
        var name = $"{gameInfo.id}_TUTORIAL";
        if (Templates.TryFind(name, out var template)) return template;
        if (standardPage is null) return null;
        tutorialNumPages = 1;
        return new Template(name, tutorial => tutorial.AddTutorialPages(standardPage(gameInfo)));
    }

    private void TurnTo(int page)
    {
        step = page;
        course!.Show(step);
        UpdateButtons(instant: false);
        timeSinceChangedStep.Reset();
    }

    private void UpdateButtons(bool instant)
    {
        SetActive(prevStep, step > 0);
        SetActive(nextStep, !IsOnLastPage);
        okButton.Activate(instant);
        progressDots.Select(step);

        void SetActive(JButton button, bool active)
        {
            button.SetActive(active, instant);
            button.GetInChildren<Label>(includeInactive: true)!.Color = Palette.Ink.WithAlpha(active ? 1 : 0.25f);
        }
    }

    private void ShowWayOn()
    {
        timeSinceChangedStep.Reset();
        if (IsOnLastPage) BulgeOk(0, 1.2f);
        else BulgeNext(0, 1.2f);
    }
}
