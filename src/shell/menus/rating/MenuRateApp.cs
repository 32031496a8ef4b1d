/// <summary>Asks with plain buttons.</summary>
public sealed class MenuRateApp : MenuRateAppBase;
