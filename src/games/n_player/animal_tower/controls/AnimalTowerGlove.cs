/*
 * Shows a hand that grips the current animal while it is being controlled and flies up when it is
 * let go. Game states switch between Hold and LetGo, and the held field decides whether
 * OnLateFrame places the hand or a tween does.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.AnimalTower;

/// <summary>The hand of whoever is in turn: it brings the next animal and carries it.</summary>
public sealed class AnimalTowerGlove : Component
{
    /// <summary>How far the fingers reach into the fur.</summary>
    private const float Grip = 0.1f;

    private const float WayUp = 7;
    private const float TimeToLeave = 0.5f;

    private AnimalTowerAnimal? held;

    public AnimalTowerController controller { get; set; } = null!;

    public SpriteRenderer Hand { get; set; } = null!;

    public PerSide<Sprite> Closed { get; set; } = null!;

    public PerSide<Sprite> Open { get; set; } = null!;

    protected override void OnCreated() => AnimalTowerController.onGameStateChanged += OnStateChanged;

    protected override void OnDestroyed() => AnimalTowerController.onGameStateChanged -= OnStateChanged;

    protected override void OnLateFrame()
    {
        // The top is read anew in each frame, as it changes when the animal is turned.
        if (held is not null) Transform.Position2D = new Vector2(held.Transform.Position.X, held.Bounds.Top - Grip);
    }

    private void OnStateChanged(AnimalTowerGameState state)
    {
        if (state == AnimalTowerGameState.ControllingAnimal) Hold(controller.currentAnimal!);
        if (state == AnimalTowerGameState.WaitingForStabilization) LetGo();
        if (state == AnimalTowerGameState.Restart) LetGo();
    }

    private void Hold(AnimalTowerAnimal animal)
    {
        // Stops the flight up from the last drop, which would otherwise pull against OnLateFrame.
        TarselTween.Cancella(Owner);
        held = animal;
        Hand.Sprite = Closed[controller.Turn];
    }

    private void LetGo()
    {
        // Cleared before the tween starts, or OnLateFrame would put the hand back on the animal.
        held = null;
        Hand.Sprite = Open[controller.Turn];
        TarselTween.MuoviY(Owner, Transform.Position.Y + WayUp, TimeToLeave).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
    }
}
