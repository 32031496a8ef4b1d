namespace Corvane.FerrowShared;

/// <summary>Lets the hand feel something, unless the person has switched that off. It never fails.</summary>
public static class Haptic
{
    public static bool HasHapticFeedbackEnabled => User.instance.hapticFeedbackEnabled;

    public static void TrulyLightFeedback() => Vibrate(0.15f, "Haptic.ExtraLightFeedback");

    public static void LightFeedback() => Vibrate(0.3f, "Haptic.LightFeedback");

    public static void MediumFeedback() => Vibrate(0.6f, "Haptic.MediumFeedback");

    public static void HeavyFeedback() => Vibrate(1, "Haptic.HeavyFeedback");

    private static void Vibrate(float strength, string name)
    {
        try
        {
            if (!HasHapticFeedbackEnabled) return;
            using var timer = new DisposableTimer(name, logTimeTakenAlways: false);
            Services.Desktop.Vibrate(strength);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }
}
