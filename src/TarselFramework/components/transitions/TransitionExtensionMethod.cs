/// <summary><see cref="TransizioneExtensionMethod"/> by its other names.</summary>
public static class TransitionExtensionMethod
{
    public static void Appear(this SceneObject owner, Action? callback = null) => owner.Appari(callback);

    public static void Disappear(this SceneObject owner, bool deactivate = true, Action? callback = null) => owner.Scompari(deactivate, callback);
}
