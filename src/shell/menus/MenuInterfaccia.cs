/// <summary>Base of every screen that opens over the catalogue.</summary>
public abstract class MenuInterfaccia : Component
{
    public virtual void Entra(Action? callback = null) => throw new NotImplementedException();

    /// <summary>What the back key does.</summary>
    public virtual void Chiudi()
    {
    }

    public void Esci(Action? callback = null) => throw new NotImplementedException();
}
