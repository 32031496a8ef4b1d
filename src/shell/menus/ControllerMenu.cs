/// <summary>Knows the open screens, switches the menu's input, and answers the back key.</summary>
public sealed class ControllerMenu : Singleton<ControllerMenu>
{
    /// <summary>Hands are still busy with a match when a screen follows it. What they do first belongs to the match.</summary>
    private const float RestAfterMatch = 0.7f;

    /// <summary>Whoever clicks twice to close a popup doesn't mean what lies beneath it.</summary>
    private const float RestAfterPopup = 0.4f;

    private readonly List<MenuInterfaccia> openMenus = [];
    private bool showingTutorial;
    private bool isSwitchedOn;
    private float restsUntil;

    /// <summary>The screen on top; none when only the catalogue is to be seen.</summary>
    public MenuInterfaccia? menuAperto => openMenus.LastOrDefault();

    public TipoMenu tipoMenuAperto => menuAperto?.tipoMenu ?? TipoMenu.ScrollView;

    public bool interazioneAttiva => isSwitchedOn && Clock.RealNow >= restsUntil;

    /// <summary>A match is open; the screens that led to it are done.</summary>
    public bool isInGioco
    {
        get;
        set
        {
            field = value;
            HideExitToast();
            if (!value) return;
            openMenus.Clear();
            restsUntil = 0;
        }
    }

    // What the main scene sets.
    public MenuGiocoSelezionato menuGiocoSelezionato { get; set; } = null!;
    public MenuGiocoSelezionato menuGiocoSingle { get; set; } = null!;
    public MenuSelettoreDifficolta menuSelettoreDifficolta { get; set; } = null!;
    public MenuSingleGameNextLevel menuSingleGameNextLevel { get; set; } = null!;
    public MenuTutorialVideo menuTutorialVideo { get; set; } = null!;
    public MenuHouseAd menuHouseAd { get; set; } = null!;
    public MenuUpdateRequired menuUpdateRequired { get; set; } = null!;
    public MenuPremiumGame menuPremiumGame { get; set; } = null!;
    public MenuOpzioni menuOpzioni { get; set; } = null!;
    public MenuLastShownAds menuLastShownAds { get; set; } = null!;
    public MenuToast menuToast { get; set; } = null!;
    public MenuCountrySelection menuCountrySelection { get; set; } = null!;
    public SceneObject canvasPopups { get; set; } = null!;

    // Most people never see these: each is built when it is first wanted.
    public MenuRateAppV5 menuRateAppV5 => field ??= RatingTemplate.AddStars(canvasPopups);
    public MenuRateAppV4 menuRateAppV4 => field ??= RatingTemplate.AddFiveStars(canvasPopups);
    public MenuRateApp menuRateApp => field ??= RatingTemplate.AddPlainQuestion<MenuRateApp>(canvasPopups, Texts.RateUs);
    public MenuRateValutaApp menuRateValutaApp => field ??= RatingTemplate.AddPlainQuestion<MenuRateValutaApp>(canvasPopups, Texts.MinuteToRate);
    public MenuEnjoyApp menuEnjoyApp => field ??= RatingTemplate.AddEnjoyApp(canvasPopups);
    public MenuDislikeFeedback menuDislikeFeedback => field ??= RatingTemplate.AddDislikeFeedback(canvasPopups);
    public MenuSuggestion menuSuggerimenti => field ??= InformationTemplate.AddMenuSuggestion(canvasPopups);

    /// <summary>What the sleepers under the catalogue say.</summary>
    public AudioClip suonoAbbaio { get; set; } = null!;

    /// <summary>The catalogue.</summary>
    public Canvas canvasScrollView { get; set; } = null!;

    /// <summary>Lies over everything and takes all touches while the menu's input is off.</summary>
    public SceneObject intercettatore { get; set; } = null!;

    /// <summary>Says that one more press of the back key leaves.</summary>
    public SceneObject toastUscita { get; set; } = null!;

    /// <summary>Puts a screen on top of the open ones. Without one, all of them are done.</summary>
    public void ImpostaMenuAperto(MenuInterfaccia? menu)
    {
        if (menu is null)
        {
            openMenus.Clear();
            return;
        }

        openMenus.Remove(menu);
        openMenus.Add(menu);
    }

    public void SetInterazioneAttiva(bool valore)
    {
        isSwitchedOn = valore;
        intercettatore.Active = !interazioneAttiva;
    }

    /// <summary>A screen follows a match or the title: nothing is taken for a moment.</summary>
    public void Rest(float seconds = RestAfterMatch)
    {
        restsUntil = Clock.RealNow + seconds;
        intercettatore.Active = true;
    }

    /// <summary>Shows or hides the catalogue.</summary>
    public void SetSfondoAttivo(bool valore)
    {
        canvasScrollView.Enabled = valore;
        if (!valore) HideExitToast();
    }

    public bool IsToastUscitaAttivo() => toastUscita.Active;

    /// <summary>Warns the first time; leaves the match or the program when it comes again before the warning is gone.</summary>
    public void CompariToastUscita()
    {
        if (isInGioco && !Controller.Instance.CanBeLeft) return;
        if (!IsToastUscitaAttivo())
        {
            toastUscita.GetInChildren<Label>(includeInactive: true)!.Text = isInGioco ? Texts.LeaveGame : Texts.LeaveProgram;
            toastUscita.Appari();
            return;
        }

        HideExitToast();
        if (isInGioco) Controller.Instance.ChiudiScena();
        else Controller.Instance.Esci();
    }

    public void HideExitToast() => toastUscita.Active = false;

    public void ApriMenuOpzioni() => menuOpzioni.Entra();

    public void ApriMenuCountrySelection() => menuCountrySelection.Entra();

    /// <summary>Begins a letter to us.</summary>
    public void ApriMenuSuggerimenti() => ApplicationUtil.OpenURL(
        $"mailto:{ServiceAddresses.Letters}?subject={Uri.EscapeDataString("Lumira Games suggestion")}");

    public void PulsanteVelmoraTiRingrazia() => AudioManager.Instance!.PlayWithRandomPitch(suonoAbbaio);

    /// <summary>Tells how the chosen game is played.</summary>
    public void OpenMenuTutorialVideo()
    {
        var gioco = Controller.Instance.giocoSelezionato;
        if (!gioco.tutorialIsPaged)
        {
            menuTutorialVideo.Initialize(gioco);
            menuTutorialVideo.Entra();
        }
        else if (!showingTutorial)
        {
            showingTutorial = true;
            TutorialPopupView.Open(gioco, TutorialClosed, isFirstTimeShowing: true);
        }
    }

    /// <summary>Looks for somebody anew.</summary>
    public void ConnectAndPlayOnline() => menuGiocoSelezionato.PremiPulsanteVSOnline();

    public void OpenMenuToast(StringaTradotta message) => menuToast.Open(message, 5);

    /// <summary>Shows the open screens, and the catalogue, down to the first that covers all beneath it.</summary>
    internal void ShowOpenMenus()
    {
        var covered = false;
        foreach (var menu in Enumerable.Reverse(openMenus))
        {
            menu.Owner.Active = !covered;
            covered |= menu.coversAll;
        }

        if (!isInGioco) SetSfondoAttivo(!covered);
    }

    /// <summary>The screen closes: what lay beneath it is back.</summary>
    internal void Forget(MenuInterfaccia menu)
    {
        if (openMenus.Remove(menu)) ShowOpenMenus();
    }

    protected override void OnFrame()
    {
        intercettatore.Active = !interazioneAttiva;
        if (!interazioneAttiva || !Fingers.BackPressed) return;
        if (PopupManager.instance?.topmostPopupView is { } popup)
        {
            popup.ClosePressed();
        }
        else if (Question.Newest?.Owner.GetInParents<MenuInterfaccia>() is { } question && question != menuAperto)
        {
            // It came without being announced, and lies over whatever is open.
            if (question.canUseBackButton) question.Chiudi();
        }
        else if (menuAperto is { } menu)
        {
            if (menu.canUseBackButton) menu.Chiudi();
        }
        else if (!MoreGames.IsAttivo())
        {
            CompariToastUscita();
        }
    }

    private void TutorialClosed()
    {
        showingTutorial = false;
        Rest(RestAfterPopup);
    }
}
