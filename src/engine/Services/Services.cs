namespace Engine;

/// <summary>
/// What the game asks of the world outside. Without further ado nobody is there, and every question is answered at
/// once; the program puts the real ones in place.
/// </summary>
public static class Services
{
    public static IWeb Web { get; set; } = new NoWeb();

    public static IDesktop Desktop { get; set; } = new NoDesktop();

    public static void Connect()
    {
        Web = new Web();
        Desktop = new Desktop();
    }
}
