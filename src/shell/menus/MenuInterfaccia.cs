/// <summary>Base of every screen that opens over the catalogue. Its object comes and goes with its <see cref="Transizione"/>.</summary>
public abstract class MenuInterfaccia : Component
{
    public TipoMenu tipoMenu { get; set; } = TipoMenu.Other;

    public bool canUseBackButton { get; set; } = true;

    /// <summary>Nothing beneath it is to be seen, so that is switched off meanwhile.</summary>
    public bool coversAll { get; set; }

    /// <summary>None while the program starts.</summary>
    protected static ControllerMenu? controllerMenu => ControllerMenu.IsCreato ? ControllerMenu.Instance : null;

    private Transizione transizione => Get<Transizione>()!;

    /// <summary>Opens the screen on top of the others.</summary>
    public virtual void Entra(Action? callback = null)
    {
        if (transizione.isAppearing) return;
        controllerMenu?.HideExitToast();
        controllerMenu?.ImpostaMenuAperto(this);
        SetInterazione(false);
        transizione.Appari(() =>
        {
            SetInterazione(true);
            controllerMenu?.ShowOpenMenus();
            callback?.Invoke();
        });
    }

    /// <summary>Opens the screen without a movement, as under the cover.</summary>
    public void OpenAtOnce()
    {
        controllerMenu!.ImpostaMenuAperto(this);
        controllerMenu.ShowOpenMenus();
    }

    /// <summary>What the back key does.</summary>
    public virtual void Chiudi()
    {
    }

    /// <summary>Closes the screen and returns to the one beneath. Nothing happens when it is not open.</summary>
    public void Esci(Action? callback = null)
    {
        if (!Owner.ActiveInHierarchy || transizione.isDisappearing) return;
        controllerMenu?.Forget(this);
        SetInterazione(false);
        transizione.Scompari(() =>
        {
            SetInterazione(true);
            callback?.Invoke();
        });
    }

    public void SetInterazione(bool valore)
    {
        if (Owner.TryGet<CanvasGroup>(out var group)) group.Interactable = valore;
        controllerMenu?.SetInterazioneAttiva(valore);
    }
}
