namespace Corvane.NPlayers.AnimalTower;

/// <summary>Tells the first person who holds an animal what to do with it.</summary>
public sealed class AnimalTowerTutorial : Component
{
    /// <summary>The signal to begin covers the hint's place.</summary>
    private const float TimeOfGo = 0.7f;

    private bool isTutorialFinished;

    public static event Action? onTutorialFinished;

    public bool isShowingTutorial { get; private set; }

    public AnimalTowerController controller { get; set; } = null!;

    public AnimalTowerSettings settings { get; set; } = null!;

    public CanvasGroup canvasGroupTutorial { get; set; } = null!;

    protected override void OnCreated() => AnimalTowerController.onGameStateChanged += OnStateChanged;

    protected override void OnDestroyed()
    {
        AnimalTowerController.onGameStateChanged -= OnStateChanged;
        onTutorialFinished = null;
    }

    private void OnStateChanged(AnimalTowerGameState state)
    {
        if (state == AnimalTowerGameState.Restart) Clear();
        if (state == AnimalTowerGameState.SpawningAnimal) ShowTutorial();
        if (state == AnimalTowerGameState.WaitingForStabilization && isShowingTutorial) ForceHideTutorial();
    }

    private void Clear()
    {
        TarselTween.Cancella(Owner);
        isShowingTutorial = isTutorialFinished = false;
        canvasGroupTutorial.Alpha = 0;
    }

    private void ShowTutorial()
    {
        if (isTutorialFinished || controller.IsComputersTurn) return;
        isShowingTutorial = isTutorialFinished = true;
        TarselTween.DelayedCall(Owner, () => Fade(1), TimeOfGo);
        TarselTween.DelayedCall(Owner, ForceHideTutorial, TimeOfGo + settings.tutorialFadeDuration + settings.tutorialDuration);
    }

    private void ForceHideTutorial()
    {
        TarselTween.Cancella(Owner);
        Fade(0).SetOnComplete(() =>
        {
            isShowingTutorial = false;
            onTutorialFinished?.Invoke();
        });
    }

    private Tween Fade(float alpha) => TarselTween.Valore(Owner, canvasGroupTutorial.Alpha, alpha, settings.tutorialFadeDuration)
        .SetOnUpdate((float value) => canvasGroupTutorial.Alpha = value);
}
