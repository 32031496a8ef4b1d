namespace Corvane.Shared.NPlayers;

public static class ParticleSystemExtension
{
    /// <summary>An alpha of 0 keeps the colour's own.</summary>
    public static void SetStartColor(this Particles particle, Color color, float alpha = 0) =>
        particle.Colors = [alpha == 0 ? color : color.WithAlpha(alpha)];

    public static void SetPlayerColor(this Particles particle, Player player, float alpha = 0) =>
        particle.SetStartColor(PlayerMethods.GetColor(player), alpha);

    public static void PlayWithPlayerColor(this Particles particle, Player player, float alpha = 0)
    {
        particle.SetPlayerColor(player, alpha);
        particle.Play();
    }
}
