using Corvane.Lumira;
using Corvane.Lumira.Screens;

/// <summary>
/// The one match controller: it knows the chosen game and the mode, owns the running match, and takes every match from
/// the catalogue to its end and back. This file holds its state; the others tell the launch, the services for the
/// running game, the end, the close and the ads.
/// </summary>
public sealed partial class Controller : Singleton<Controller>
{
    public enum TipoMenuUI
    {
        Completo = 0,
        SoloUscita = 1,
    }

    private const string Launches = "accensioni";
    private const string MenuMusic = "Musiche/MainMenu";

    private readonly MatchSounds sounds = new();
    private int computerWins;
    private double playStartedAt;
    private float enteredMenuAt;
    private bool isLoadingGameScene;

    /// <summary>The last moment of the match is over, too, which began when it was <see cref="vinto"/>: its end is celebrated.</summary>
    private bool victoryAchieved;

    private bool updateWinsForPlayerRed;
    private bool updateWinsForPlayerBlue;
    private bool showPlayNextLevelButton;
    private Scene? matchScene;
    private Giocatore? nextStartingPlayer;

    /// <summary>Blue is played by the computer.</summary>
    public bool CPU { get; set; }

    public bool isSoloMode { get; set; }

    /// <summary>The simulated online match.</summary>
    public bool playingOnlineMode => impostazioneDifficolta == Difficolta.Online;

    public Difficolta impostazioneDifficolta { get; private set; }

    public Gioco giocoSelezionato { get; private set; } = null!;

    /// <summary>The running match; none between matches.</summary>
    public SceneObject? gameScene { get; private set; }

    /// <summary>The running match is decided, even if its game still shows how.</summary>
    public bool vinto { get; set; }

    /// <summary>Who has won the running match; nobody before it is decided, and after a tie.</summary>
    public Giocatore? Winner { get; private set; }

    /// <summary>A match runs, and nobody has won it yet.</summary>
    internal bool IsUndecided => gameScene is not null && !isLoadingGameScene && !vinto && !closingGameScene;

    /// <summary>Somebody wants to play now: nothing lies over the match, and it isn't decided.</summary>
    internal bool IsBeingPlayed => IsUndecided && Question.Newest is null;

    /// <summary>A match is being closed, or none has been opened since.</summary>
    public bool closingGameScene { get; private set; }

    public int redWinsCount { get; private set; }

    public int blueWinsCount { get; private set; }

    // What the main scene sets.
    public float volumeMusica { get; set; } = 0.4f;
    public Color coloreRosso { get; set; } = Palette.Red.Base;
    public Color coloreBlu { get; set; } = Palette.Blue.Base;
    public ControllerMenu controllerMenu { get; set; } = null!;
    public SceneObject menu { get; set; } = null!;
    public BottoneGiocoContainer gameButtonsContainer { get; set; } = null!;
    public BottoneGiocoContainer singleGameButtonsContainer { get; set; } = null!;
    public FasciaPunteggi fasciaPunteggi { get; set; } = null!;
    public MenuOffline menuOffline { get; set; } = null!;
    public CrossPromotion? crossPromotion { get; set; }
    public Action? callbackScenaChiusa { get; set; }

    public SceneObject UI { get; set; } = null!;
    public SceneObject UI_gruppoPunteggio { get; set; } = null!;
    public SceneObject UI_gruppoPunteggioSingle { get; set; } = null!;
    public SceneObject UI_gruppoPunteggioTwo { get; set; } = null!;
    public SceneObject UI_gruppoUscita { get; set; } = null!;
    public Label scrittaPuntiROSSO { get; set; } = null!;
    public Label scrittaPuntiBLU { get; set; } = null!;
    public Label scrittaPuntiSingle { get; set; } = null!;
    public VictoryScreen victoryScreen { get; set; } = null!;
    public AudioSource suonoVittoria { get; set; } = null!;
    public Cooldown cooldown { get; set; } = null!;
    public MatchHud hud { get; set; } = null!;
    public TurnAnimations turnAnimations { get; set; } = null!;
    public TurnTimer turnTimer { get; set; } = null!;
    public SceneObject timerWarning { get; set; } = null!;

    public static new Controller Instance => Singleton<Controller>.Instance!;

    private static double ActiveSeconds => SessionTracking.instance?.activeSecondsSinceStartup ?? Clock.RealNowExact;

    /// <summary>Asks for a watched ad before it opens, and no ad follows it.</summary>
    private bool IsPremium(Gioco gioco) =>
        gioco.isPremium && !Tournament.instance.isPlayingTournament && !RemoteConfigModel.instance.premiumForFree;

    public bool IsMenuView() => !controllerMenu.isInGioco;

    /// <summary>The program ends.</summary>
    public void Esci() => ApplicationUtil.SafeQuit();
}
