/// <summary>Plays 3-2-1-GO over a starting match.</summary>
public sealed class Cooldown : Component
{
    public void Play(bool isSinglePlayerLandscape = false, bool isMultiPlayerLandscape = false, Action? callback = null) => throw new NotImplementedException();

    public void StopCooldown() => throw new NotImplementedException();

    public void MakeCountdownClickThrough() => throw new NotImplementedException();

    public float GetDurataComplessiva() => throw new NotImplementedException();
}
