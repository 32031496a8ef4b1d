/// <summary>Shows and hides any object: with its <see cref="Transizione"/>, or at once when it has none.</summary>
public static class TransizioneExtensionMethod
{
    public static void Appari(this SceneObject proprietario, Action? callbackAppari = null)
    {
        if (proprietario.Get<Transizione>() is { } transizione)
        {
            transizione.Appari(callbackAppari);
            return;
        }

        proprietario.Active = true;
        callbackAppari?.Invoke();
    }

    public static void Scompari(this SceneObject proprietario, bool disattiva = true, Action? callbackScompari = null)
    {
        if (proprietario.Get<Transizione>() is { } transizione)
        {
            transizione.Scompari(disattiva, callbackScompari);
            return;
        }

        proprietario.Active = false;
        callbackScompari?.Invoke();
    }
}
