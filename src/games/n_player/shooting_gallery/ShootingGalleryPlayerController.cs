using System.Collections;

namespace Corvane.NPlayers.ShootingGallery;

/// <summary>Aims one side's sight with three taps: up, across, shoot.</summary>
public sealed class ShootingGalleryPlayerController : Component
{
    public Side player { get; set; }

    public ControllerShootingGallery controller { get; set; } = null!;

    public ShootingGalleryCrosshair crosshair { get; set; } = null!;

    /// <summary>Where the sight waits.</summary>
    public Vector2 crosshairStartPosition { get; set; }

    /// <summary>Seconds until it slides there at first, to the side and then down.</summary>
    public float delayToShowCrosshair { get; set; }
    public float verticalMoveTime { get; set; }
    public float horizontalMoveTime { get; set; }

    /// <summary>For each axis, which way it flies, and at which share of its speed.</summary>
    public Vector2 directionMultiplier { get; set; }

    public PlayerStep currentStep { get; private set; }

    /// <summary>The sight has come to its place.</summary>
    public bool ready { get; private set; }

    public void OnTapButton()
    {
        if (!ready || controller.gameWon || currentStep == PlayerStep.Shoot) return;
        currentStep++;
        if (currentStep == PlayerStep.Shoot) Run(ShootRoutine());
        else Sweep(currentStep == PlayerStep.Horizontal ? Vector2.UnitY : Vector2.UnitX);
    }

    protected override void OnFirstFrame() => Run(InitCrosshair());

    protected override void OnLateFrame()
    {
        if (!crosshair.IsMoving || controller.Field.Contains(crosshair.Transform.Position2D)) return;
        ResetCrosshair();
        if (player.IsComputer) controller.bot.Play();
    }

    private IEnumerator InitCrosshair()
    {
        crosshair.Owner.Active = false;
        yield return Wait.Seconds(delayToShowCrosshair);
        crosshair.Show(crosshair.Transform.Position2D);
        yield return Wait.Seconds(ShootingGalleryCrosshair.AppearingTime);
        TarselTween.MuoviX(crosshair.Owner, crosshairStartPosition.X, verticalMoveTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        yield return Wait.Seconds(verticalMoveTime);
        TarselTween.MuoviY(crosshair.Owner, crosshairStartPosition.Y, horizontalMoveTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        yield return Wait.Seconds(horizontalMoveTime);
        ready = true;
    }

    private void Sweep(Vector2 axis)
    {
        crosshair.StartMoving(axis * directionMultiplier * controller.CrosshairSpeed);
        controller.tapSound.Play(volume: 0.5f);
        if (!player.IsComputer) Haptic.TrulyLightFeedback();
    }

    private IEnumerator ShootRoutine()
    {
        controller.CheckTargetsHit(this);
        crosshair.Hide();
        yield return Wait.Seconds(controller.delayToRespawnCrosshair);
        if (!controller.gameWon) ResetCrosshair();
    }

    private void ResetCrosshair()
    {
        currentStep = PlayerStep.Idle;
        crosshair.Show(crosshairStartPosition);
    }
}
