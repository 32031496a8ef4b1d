/*
 * Shows two signs in turn: a hint on how to move the animal, once per match, and the caption of an
 * animal that has one. Spawning an animal starts them, a timer or the drop hides them, and a
 * restart clears both. Delayed calls and fades belong to the sign's own object, so cancelling
 * there stops whatever is pending for that sign alone.
 */
namespace Corvane.NPlayers.AnimalTower;

/// <summary>Tells the first person who holds an animal what to do with it, and later what strange ones are called.</summary>
public sealed class AnimalTowerTutorial : Component
{
    /// <summary>The signal to begin covers the hint's place.</summary>
    private const float TimeOfGo = 0.7f;

    /// <summary>
    /// Set as soon as the hint is scheduled, not when it has gone, so that it comes only once.
    /// </summary>
    private bool isTutorialFinished;

    public static event Action? onTutorialFinished;

    public bool isShowingTutorial { get; private set; }

    public AnimalTowerController controller { get; set; } = null!;

    public AnimalTowerSettings settings { get; set; } = null!;

    public CanvasGroup canvasGroupTutorial { get; set; } = null!;

    public CanvasGroup canvasGroupBrainrot { get; set; } = null!;

    public Label brainrotText { get; set; } = null!;

    protected override void OnCreated() => AnimalTowerController.onGameStateChanged += OnStateChanged;

    protected override void OnDestroyed()
    {
        AnimalTowerController.onGameStateChanged -= OnStateChanged;
        // The event is static and would keep its listeners beyond this match.
        onTutorialFinished = null;
    }

    private void OnStateChanged(AnimalTowerGameState state)
    {
        if (state == AnimalTowerGameState.Restart) Clear();
        if (state == AnimalTowerGameState.SpawningAnimal)
        {
            // Goes first, as it sets the flag that holds back the name while the hint is there.
            ShowTutorial();
            ShowBrainrotName();
        }

        if (state != AnimalTowerGameState.WaitingForStabilization) return;
        if (isShowingTutorial) ForceHideTutorial();
        ForceHideBrainrotText();
    }

    private void Clear()
    {
        TarselTween.Cancella(canvasGroupTutorial.Owner);
        TarselTween.Cancella(canvasGroupBrainrot.Owner);
        isShowingTutorial = isTutorialFinished = false;
        canvasGroupTutorial.Alpha = canvasGroupBrainrot.Alpha = 0;
    }

    private void ShowTutorial()
    {
        // A computer's turn doesn't use up the hint; it waits for the first person.
        if (isTutorialFinished || controller.IsComputersTurn) return;
        isShowingTutorial = isTutorialFinished = true;
        TarselTween.DelayedCall(canvasGroupTutorial.Owner, () => Fade(canvasGroupTutorial, 1), TimeOfGo);
        // With a fade of 0.3 s and a duration of 3 s, the hint starts to go after 0.7 + 0.3 + 3 =
        // 4 s.
        TarselTween.DelayedCall(canvasGroupTutorial.Owner, ForceHideTutorial, TimeOfGo + settings.tutorialFadeDuration + settings.tutorialDuration);
    }

    private void ForceHideTutorial()
    {
        // After a quick drop, the delayed call would otherwise still bring up the hint.
        TarselTween.Cancella(canvasGroupTutorial.Owner);
        Fade(canvasGroupTutorial, 0).SetOnComplete(() =>
        {
            // Only now, so an animal that spawns during the fade shows no name yet.
            isShowingTutorial = false;
            onTutorialFinished?.Invoke();
        });
    }

    private void ShowBrainrotName()
    {
        if (isShowingTutorial || controller.currentAnimal!.Kind.Caption is not { } caption) return;
        brainrotText.Text = caption;
        Fade(canvasGroupBrainrot, 1);
        TarselTween.DelayedCall(canvasGroupBrainrot.Owner, ForceHideBrainrotText, settings.tutorialFadeDuration + settings.tutorialDuration);
    }

    private void ForceHideBrainrotText()
    {
        // Drops the timer as well, which could otherwise hide the next animal's name too early.
        TarselTween.Cancella(canvasGroupBrainrot.Owner);
        Fade(canvasGroupBrainrot, 0);
    }

    private Tween Fade(CanvasGroup panel, float alpha) => TarselTween.Valore(panel.Owner, panel.Alpha, alpha, settings.tutorialFadeDuration)
        .SetOnUpdate((float value) => panel.Alpha = value);
}
