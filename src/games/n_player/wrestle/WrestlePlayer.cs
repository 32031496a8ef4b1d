using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wrestle;

/// <summary>A wrestler whose button a person holds.</summary>
public sealed class WrestlePlayer : WrestlerEntity
{
    private CooldownHandler cooldownHandler;

    protected override void OnCreated()
    {
        base.OnCreated();
        cooldownHandler = new CooldownHandler(Settings.legSoundOnButtonPress.soundCooldown);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        WrestleController.OnButtonPress += OnButtonPress;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        WrestleController.OnButtonPress -= OnButtonPress;
    }

    private void OnButtonPress(Player player)
    {
        if (player != myPlayer || !WrestleController.instance.isPlayersReleased || !myLeg.isGrounded) return;
        myLeg.tryJumping = true;
        if (cooldownHandler.IsOffCooldown()) Settings.legSoundOnButtonPress.Play();
    }
}
