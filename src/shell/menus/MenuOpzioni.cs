/// <summary>
/// Adds nothing to MenuInterfaccia, so opening, closing and the input lock are inherited, and
/// Chiudi, the back key's method, does nothing here.
/// </summary>
public sealed class MenuOpzioni : MenuInterfaccia;
