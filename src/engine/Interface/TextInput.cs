namespace Engine;

/// <summary>What is typed on a keyboard, passed on by the window.</summary>
public static class TextInput
{
    /// <summary>A text is being written: keys mean letters now.</summary>
    public static bool Wanted => Focus.Current is InputField;

    public static void Type(string text) => Tell(field => field.Type(text));

    /// <summary>Takes back the last letter.</summary>
    public static void Erase() => Tell(static field => field.Erase());

    private static void Tell(Action<InputField> change)
    {
        if (Focus.Current is InputField field) Hooks.Call(field, _ => change(field));
    }
}
