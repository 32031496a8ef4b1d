/*
 * Fades the clouds at the lower edge in or out by the tower's height and by whose turn it is. The
 * check runs once the camera is prepared, and FadeIn then reports that state as finished to the
 * controller.
 */
namespace Corvane.NPlayers.AnimalTower;

/// <summary>Clouds behind the button, as soon as the tower has grown so high that it would stand there.</summary>
public sealed class AnimalTowerOverlay : Component
{
    public AnimalTowerController controller { get; set; } = null!;

    public AnimalTowerSettings settings { get; set; } = null!;

    public Transform platformTop { get; set; } = null!;

    public CanvasGroup canvasGroupBottom { get; set; } = null!;

    /// <summary>Nothing hides who falls.</summary>
    public void FadeOut() => Fade(0);

    protected override void OnCreated() => AnimalTowerController.onGameStateChanged += OnStateChanged;

    protected override void OnDestroyed() => AnimalTowerController.onGameStateChanged -= OnStateChanged;

    private void OnStateChanged(AnimalTowerGameState state)
    {
        if (state == AnimalTowerGameState.Restart) canvasGroupBottom.Alpha = 0;
        // Alone, the clouds stay while the animal settles; against others they make way for the
        // view of a fall.
        if (state == AnimalTowerGameState.WaitingForStabilization && !controller.isSoloMode) FadeOut();
        if (state == AnimalTowerGameState.AfterCameraPrepared) FadeIn();
    }

    private void FadeIn()
    {
        var isHigh = AnimalTowerUtils.GetTopOfStack() - platformTop.Position.Y > settings.towerHeightToShowOverlay;
        // The clouds back the button, which isn't shown in the computer's turn.
        Fade(isHigh && !controller.IsComputersTurn ? 1 : 0);
        // Reported at once, also when nothing fades; the game doesn't wait for the clouds.
        controller.FinishStateAndNotify(AnimalTowerGameState.AfterCameraPrepared);
    }

    private void Fade(float alpha)
    {
        if (canvasGroupBottom.Alpha == alpha) return;
        TarselTween.Valore(Owner, canvasGroupBottom.Alpha, alpha, settings.dropButtonFadeDuration)
            .SetCancellaTweenSimili()
            .SetOnUpdate((float value) => canvasGroupBottom.Alpha = value);
    }
}
