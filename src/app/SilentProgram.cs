/// <summary>Asks about the program when it is open already and does not answer.</summary>
internal static class SilentProgram
{
    public static bool MayEnd() => MessageWindow.Ask(Texts.Name, Texts.Asleep, Texts.WakeUp, Texts.LetSleep);
}
