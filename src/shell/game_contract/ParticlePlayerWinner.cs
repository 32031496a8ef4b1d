namespace Corvane.Shared.NPlayers;

/// <summary>Plays its object's particles in the winner's colour.</summary>
public sealed class ParticlePlayerWinner : Component
{
    private Particles? particle;

    protected override void OnCreated() => particle = Get<Particles>();

    public void PlayWithPlayerColor(Player player) => particle?.PlayWithPlayerColor(player);
}
