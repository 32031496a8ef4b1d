/// <summary>
/// Takes all its behaviour from MenuInterfaccia and, being unsealed, can itself serve as a base.
/// </summary>
public class MenuSelettoreDifficolta : MenuInterfaccia;
