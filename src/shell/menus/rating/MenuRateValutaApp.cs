/// <summary>Asks with plain buttons and other words.</summary>
public sealed class MenuRateValutaApp : MenuRateAppBase;
