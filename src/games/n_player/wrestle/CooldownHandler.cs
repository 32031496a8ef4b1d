namespace Corvane.NPlayers.Wrestle;

/// <summary>Lets something happen only so often.</summary>
public struct CooldownHandler(float cooldownDuration)
{
    public float cooldownDuration { get; set; } = cooldownDuration;

    /// <summary>In game time.</summary>
    public float lastTriggerTime { get; set; }

    /// <summary>True when it may happen now, which is then noted.</summary>
    public bool IsOffCooldown()
    {
        if (Clock.Now - lastTriggerTime <= cooldownDuration) return false;
        lastTriggerTime = Clock.Now;
        return true;
    }
}
