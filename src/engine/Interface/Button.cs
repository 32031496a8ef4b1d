namespace Engine;

/// <summary>Sinks into its lip while pressed and answers when the finger lifts on it.</summary>
public sealed class Button : Selectable
{
    /// <summary>May be replaced as a whole.</summary>
    public Action? Clicked { get; set; }

    /// <summary>Does what a click does.</summary>
    public void Click() => throw new NotImplementedException();
}
