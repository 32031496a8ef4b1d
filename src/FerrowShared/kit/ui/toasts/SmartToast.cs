namespace Corvane.FerrowShared;

/// <summary>
/// A hint that comes only to those who need it: a game tells what the person did right and what seems confused, and the
/// toast decides.
/// </summary>
/// <param name="parent">Its object's end ends what is still to come.</param>
/// <param name="trackNumCorrectEver">Remembers over all runs how often the person did it right.</param>
public sealed partial class SmartToast(
    Component parent, ToastModel toastModel, string key, string message, float duration, float extendHeight = 0, float yOffset = 0,
    bool landscape = false, float opacity = 1, bool trackNumCorrectEver = false, bool limitYOffsetToNotBeTooHigh = false)
{
    private const int NoLimit = 9999;

    private readonly EventCounter correctEvents = new();
    private readonly EventCounter confusedEvents = new();
    private int nConfusedSinceCorrect;
    private int nTimesSinceCorrect;
    private SceneObject? pointAt;
    private PointDir pointAtDir;

    public Toast Toast { get; } =
        new(toastModel, key, message, duration, extendHeight, yOffset, landscape, opacity, limitYOffsetToNotBeTooHigh);

    public int NumShows => Toast.GetNumShows();

    public string Text => Toast.Text;

    public int NumCorrectThisSession => correctEvents.Count;

    public int NumConfusedThisSession => confusedEvents.Count;

    public int NumCorrectEver => Enforce.True(trackNumCorrectEver) ? toastModel.GetCount(NumCorrectKey) : 0;

    public string NumCorrectKey => $"{key}_numCorrect";

    public void PointAt(SceneObject? item, PointDir dir)
    {
        if (Enforce.NotNullEngine(item))
        {
            pointAt = item;
            pointAtDir = dir;
        }
    }

    public void PointAt(Component? component, PointDir dir) => PointAt(component?.Owner, dir);

    public void DontPointAtAnything() => pointAt = null;

    public void AddToShowCount() => Toast.AddToShowCount();

    /// <summary>The person did what the toast teaches.</summary>
    public void OnCorrectEvent()
    {
        correctEvents.AddEvent();
        nConfusedSinceCorrect = 0;
        nTimesSinceCorrect = 0;
        if (trackNumCorrectEver) toastModel.SetCount(NumCorrectKey, NumCorrectEver + 1);
    }

    /// <summary>The person did something that does not help. A moment later the toast decides whether to come.</summary>
    /// <param name="allowFinalCaseAfterCorrectEvents">It may still come to those who have done it right before.</param>
    /// <param name="limitForSecondCase">How often, over all runs, it may come again.</param>
    /// <param name="waitExtraNEventsBeforeConsider">So many confused events pass first.</param>
    public void OnConfusedInputEvent(
        string textOverride = "", bool allowFinalCaseAfterCorrectEvents = true, int limitForSecondCase = 4, int limitForSecondCasePerGame = 2,
        Action? onChoseToShow = null, Action? onChoseNotToShow = null, Action? onHide = null, int maxShowsPerGame = NoLimit,
        int waitExtraNEventsBeforeConsider = 0, bool preventAutoTranslate = false, bool resetNConfusedOnShow = false)
    {
        // A correct event of the same tap may still be on its way.
        parent.DoAfterDelay(0.1f, () =>
        {
            if (Consider()) onChoseToShow?.Invoke();
            else onChoseNotToShow?.Invoke();
        });

        bool Consider()
        {
            if (correctEvents.LastTimeMsOrMax < 200) return false;
            var shown = IsNeeded(
                allowFinalCaseAfterCorrectEvents, limitForSecondCase, limitForSecondCasePerGame, maxShowsPerGame, waitExtraNEventsBeforeConsider)
                && Toast.Show("confused", textOverride, pointAt, pointAtDir, onHide, preventAutoTranslate: preventAutoTranslate);
            confusedEvents.AddEvent();
            nConfusedSinceCorrect = shown && resetNConfusedOnShow ? 0 : nConfusedSinceCorrect + 1;
            return shown;
        }
    }

    /// <summary>Notes that somebody is confused, more patiently in higher levels.</summary>
    public void OnConfusedInputEventConsideringLevel(
        int level, bool considerLevel = true, int minN = 0, int minNBetweenShows = 0, string textOverride = "",
        bool allowFinalCaseAfterCorrectEvents = true, int limitForSecondCase = 4, int limitForSecondCasePerGame = 2,
        Action? onChoseToShow = null, Action? onChoseNotToShow = null)
    {
        Enforce.GreaterThan(level, -1);
        if (considerLevel) minN = Math.Max(minN, level > 4 ? 2 : level >= 2 ? 1 : 0);
        if (minN > 0)
        {
            CallOnConfusedAfter(
                minN, minNBetweenShows, textOverride, allowFinalCaseAfterCorrectEvents, limitForSecondCase, limitForSecondCasePerGame,
                onChoseToShow, onChoseNotToShow);
        }
        else
        {
            OnConfusedInputEvent(
                textOverride, allowFinalCaseAfterCorrectEvents, limitForSecondCase, limitForSecondCasePerGame, onChoseToShow, onChoseNotToShow);
        }
    }

    /// <summary>Notes that somebody is confused, but lets the first events since the last correct one pass.</summary>
    public void CallOnConfusedAfter(
        int n, int minNBetweenShows = 0, string textOverride = "", bool allowFinalCaseAfterCorrectEvents = true,
        int limitForSecondCase = 4, int limitForSecondCasePerGame = 2, Action? onChoseToShow = null, Action? onChoseNotToShow = null)
    {
        nTimesSinceCorrect++;
        if (n >= nTimesSinceCorrect) return;
        OnConfusedInputEvent(
            textOverride, allowFinalCaseAfterCorrectEvents, limitForSecondCase, limitForSecondCasePerGame,
            () =>
            {
                nTimesSinceCorrect = Math.Max(0, nTimesSinceCorrect - minNBetweenShows);
                onChoseToShow?.Invoke();
            },
            onChoseNotToShow);
    }

    /// <summary>Comes now, whatever the person did.</summary>
    /// <param name="shouldIgnoreTouch">Changes nothing: <paramref name="userHidingDisabled"/> keeps it up at a tap.</param>
    public bool JustShowToast(
        string textOverride = "", Action? onHide = null, float? yOffsetOverride = null, bool shouldIgnoreTouch = false,
        bool userHidingDisabled = false) =>
        Toast.Show("justShow", textOverride, pointAt, pointAtDir, onHide, userHidingDisabled, yOffsetOverride);

    private bool IsNeeded(bool afterCorrectEvents, int limitForSecondCase, int limitForSecondCasePerGame, int maxShowsPerGame, int extraEvents)
    {
        if (Toast.ShowsThisGame >= maxShowsPerGame) return false;
        var confused = nConfusedSinceCorrect - extraEvents;
        var neverCorrect = correctEvents.Count == 0;
        if (NumShows == 0 && confused >= 0 && neverCorrect) return true;
        if (confusedEvents.Count == 0) return false;

        // Who has just done it right five times may err once more.
        var patience = correctEvents.TimeMsOrMaxForNBack(4) < 14000 ? 1 : 0;
        if (NumShows < limitForSecondCase && Toast.ShowsThisGame < limitForSecondCasePerGame && confused > patience
            && confusedEvents.LastTimeMsOrMax < correctEvents.LastTimeMsOrMax) return true;

        return confusedEvents.Count > extraEvents + 1 && Toast.GetLastShow() is null
            && (neverCorrect || (afterCorrectEvents && confused >= 2));
    }
}
