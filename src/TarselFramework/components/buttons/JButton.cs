/// <summary><see cref="Bottone"/> by its other names.</summary>
public sealed class JButton : Bottone
{
    public void SetActive(bool active, bool instant = false)
    {
        if (active) Activate(instant);
        else Deactivate(instant);
    }

    public void Activate(bool instant = false)
    {
        Attiva();
        if (instant) Settle();
    }

    public void Deactivate(bool instant = false)
    {
        Disattiva();
        if (instant) Settle();
    }

    public void ActivateInteraction() => AttivaInterazione();

    public void DeactivateInteraction() => DisattivaInterazione();
}
