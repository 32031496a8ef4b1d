/*
 * Four public methods each pick a strength and a timer name, and all end in one private method
 * that checks whether to vibrate, turns the strength into a number and passes it to the desktop
 * service.
 */
namespace Corvane.FerrowShared;

/// <summary>Lets the hand feel something, unless the person has switched that off. It never fails.</summary>
public static class Haptic
{
    public enum Strength
    {
        TrulyLight = 0,
        Light = 1,
        Medium = 2,
        Heavy = 3,
    }

    /// <summary>Off, <see cref="LightFeedback"/> is as weak as <see cref="TrulyLightFeedback"/>.</summary>
    public static bool useKeyboardTapForLightFeedback { get; set; } = true;

    /// <summary>
    /// Read afresh at each call; an exception here reaches outside callers, but is caught within
    /// Vibrate.
    /// </summary>
    public static bool HasHapticFeedbackEnabled => User.instance.hapticFeedbackEnabled;

    public static void TrulyLightFeedback() => Vibrate(Strength.TrulyLight, "Haptic.ExtraLightFeedback");

    public static void LightFeedback() => Vibrate(useKeyboardTapForLightFeedback ? Strength.Light : Strength.TrulyLight, "Haptic.LightFeedback");

    public static void MediumFeedback() => Vibrate(Strength.Medium, "Haptic.MediumFeedback");

    public static void HeavyFeedback() => Vibrate(Strength.Heavy, "Haptic.HeavyFeedback");

    private static void Vibrate(Strength strength, string name)
    {
        // The checks stand inside too, so a failure while reading the setting is logged, not
        // thrown at the caller.
        try
        {
            if (!Services.Desktop.CanVibrate || !HasHapticFeedbackEnabled) return;
            using var timer = new DisposableTimer(name, logTimeTakenAlways: false);
            // Heavy takes the last arm, as would any strength added without its own: full 1.
            Services.Desktop.Vibrate(strength switch
            {
                Strength.TrulyLight => 0.15f,
                Strength.Light => 0.3f,
                Strength.Medium => 0.6f,
                _ => 1,
            });
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }
}
