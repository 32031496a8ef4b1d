namespace Corvane.Lumira.Minigolf;

internal static class MinigolfSounds
{
    /// <summary>A wooden door slams, and its sign creaks.</summary>
    public static Recipe Door() => Things.ThudNow().With(Things.Knock().Pitched(0.7f)).With(Things.Creak().WithVolume(0.5f), after: 0.25f);
}
