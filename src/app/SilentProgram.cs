/// <summary>Asks about the program when it is open already and does not answer.</summary>
internal static class SilentProgram
{
    private static readonly StringaTradotta Asleep = new("Asleep", ("en", "Wide Awake is already open, but it dozed off and does not answer."));
    private static readonly StringaTradotta WakeUp = new("WakeUp", ("en", "Start it anew"));
    private static readonly StringaTradotta LetSleep = new("LetSleep", ("en", "Leave it"));

    public static bool MayEnd() => MessageWindow.Ask("Wide Awake", Asleep, WakeUp, LetSleep);
}
