namespace Corvane.NPlayers.BrokenTiles;

/// <summary>Ice in a jug ticks, creaks and groans before it breaks. And a straw has the last word.</summary>
internal static class JugSounds
{
    public static Recipe Tick() => Elements.IceCrack().Pitched(1.4f);

    public static Recipe Creak() => Elements.IceCrack();

    public static Recipe Groan() => Elements.IceCrack().Pitched(0.8f).With(Elements.IceCrack().Varied(2).Pitched(0.9f), 0.2f);

    public static Recipe Break() => Things.Shatter().Pitched(0.8f).With(Elements.IceCrack().Pitched(0.7f)).With(Elements.Plunge().WithVolume(0.2f), 0.3f);

    public static Recipe Slurp() =>
        Elements.Bubbles().Pitched(1.3f).With(
            new Noise(1.2f, 2).Band(0.6f, (0, 900), (0.6f, 1800), (1, 3000)).Flutter(40, 0.7f, 3).WithVolume(0.4f).Shape((0, 0), (0.1f, 1), (0.85f, 1), (1, 0)));
}
