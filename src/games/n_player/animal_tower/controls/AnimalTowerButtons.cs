using Corvane.Shared.Ads;

namespace Corvane.NPlayers.AnimalTower;

/// <summary>The button that lets the animal go. It is there when a person has one to drop.</summary>
public sealed class AnimalTowerButtons : Component
{
    private const float Delay = 0.5f;
    private const float FadeTime = 0.2f;

    /// <summary>Alone it stays in its place, and is pale while it can't be pressed.</summary>
    private const float Pale = 0.4f;

    private const string Banner = "InGame";

    /// <summary>In a wide window it lies on the ground beside the tower, at the side of whoever may press it.</summary>
    private static readonly Vector2 WidePlace = new(616, -690);

    public AnimalTowerController controller { get; set; } = null!;

    public CanvasGroup buttonBottomCanvasGroup { get; set; } = null!;

    public AnimalTowerSign Sign { get; set; } = null!;

    /// <summary>Where the platform's foot is seen at the start, in pixels above the playfield's lower edge.</summary>
    public float platformBottom { get; set; }

    protected override void OnCreated()
    {
        AnimalTowerController.onGameStateChanged += OnStateChanged;
        AnimalTowerDropHandler.onDropClicked += OnDropped;
        MoveDropButtonUpAfterBanner(0);
        if (AdsManager.instance.banner is not null) AdsManager.instance.AddBannerHeightListener(Banner, MoveDropButtonUpAfterBanner);
    }

    protected override void OnDestroyed()
    {
        AnimalTowerController.onGameStateChanged -= OnStateChanged;
        AnimalTowerDropHandler.onDropClicked -= OnDropped;
        AdsManager.instance.RemoveBannerHeightListener(Banner, MoveDropButtonUpAfterBanner);
    }

    private void OnStateChanged(AnimalTowerGameState state)
    {
        if (state == AnimalTowerGameState.Restart) Disable(alpha: 0);
        if (state == AnimalTowerGameState.ControllingAnimal && !controller.IsComputersTurn) Announce();
    }

    /// <summary>Whoever presses it before it's there doesn't mean to turn the animal.</summary>
    private void Announce()
    {
        Sign.WidePlace = WidePlace * new Vector2(-controller.Turn.Forward, 1);
        buttonBottomCanvasGroup.BlocksTouches = true;
        TarselTween.DelayedCall(Owner, Enable, Delay);
    }

    private void Enable()
    {
        Fade(1);

        // Against others it can be pressed once it is fully there.
        TarselTween.DelayedCall(Owner, () => SetInteractable(true), controller.isSoloMode ? 0 : FadeTime);
    }

    private void OnDropped() => Disable(controller.isSoloMode ? Pale : 0);

    private void Disable(float alpha)
    {
        TarselTween.Cancella(Owner);
        SetInteractable(false);
        Fade(alpha);
    }

    private void SetInteractable(bool value)
    {
        buttonBottomCanvasGroup.Interactable = buttonBottomCanvasGroup.BlocksTouches = value;
        buttonBottomCanvasGroup.Owner.Tag = value ? StageTags.MovablePiece : "";
    }

    private void Fade(float alpha) => TarselTween.Valore(Owner, buttonBottomCanvasGroup.Alpha, alpha, FadeTime)
        .SetOnUpdate((float value) => buttonBottomCanvasGroup.Alpha = value);

    /// <summary>Half-way between the platform and what covers the lower edge.</summary>
    private void MoveDropButtonUpAfterBanner(float height) => Sign.Place = new Vector2(0, (platformBottom + height - Screen.Height) / 2);
}
