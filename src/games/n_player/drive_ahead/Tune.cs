/*
 * Lets an environment variable that starts with DA_ replace a number from the code; text that
 * isn't a number throws.
 */
namespace Corvane.NPlayers.DriveAhead;
public static class Tune
{
    public static float F(string name, float value) => Environment.GetEnvironmentVariable("DA_" + name) is { } text ? float.Parse(text, System.Globalization.CultureInfo.InvariantCulture) : value;
}
