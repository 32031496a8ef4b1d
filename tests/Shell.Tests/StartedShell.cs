using Corvane.Lumira.Loader;

/// <summary>The whole shell, started for the first time, with <see cref="TestGames"/> in its catalogue.</summary>
internal sealed class StartedShell
{
    private readonly TestWorld world = new();

    public StartedShell()
    {
        Container.instance = new Container();

        // There is one a process. It forgets the sessions of other tests.
        SessionTracking.instance?.Load();
        Scenes.Load("Loader");
        PlayUntil(() => LumiraLoaderView.instance.menuStart.Owner.ActiveInHierarchy);
        Play(0.5f);
        LumiraLoaderView.instance.menuStart.PlayPressed();
        PlayUntil(() => Controller.IsCreato && Menus.interazioneAttiva);
        Play(1);
    }

    public static Controller Controller => Controller.Instance;

    public static ControllerMenu Menus => Controller.controllerMenu;

    public TestDesktop Desktop => world.Desktop;

    public void Play(float seconds) => world.Play(seconds);

    /// <summary>Fails when it takes more than a minute.</summary>
    public void PlayUntil(Func<bool> condition)
    {
        for (var frame = 0; !condition(); frame++)
        {
            Assert.True(frame < 3600, "It never came.");
            world.Play(Clock.FrameLength);
        }
    }

    /// <summary>Opens the first game for two people, or against the computer.</summary>
    public void OpenMatch(bool cpu = false)
    {
        Controller.SelezionaScena(Catalogue.All[0]);
        Play(0.6f);
        if (cpu) Controller.GiocoPlayerVSCPU(Difficolta.Medium);
        else Controller.GiocoPlayerVSPlayer();
        EnterMatch();
    }

    /// <summary>Waits for the match that is being opened.</summary>
    public void EnterMatch()
    {
        PlayUntil(() => Controller.gameScene is not null);
        Play(1);
    }

    /// <summary>Ends the match; without a side it is a tie.</summary>
    public void EndMatch(Giocatore? winner)
    {
        Controller.Vittoria(winner);
        LeaveMatch();
    }

    /// <summary>Waits for the menu while the match closes.</summary>
    public void LeaveMatch()
    {
        PlayUntil(() => !Menus.isInGioco);
        Play(1);
    }

    /// <summary>Puts a finger there, lifts it, and waits for what follows.</summary>
    public void Tap(SceneObject element)
    {
        Fingers.Press(Fingers.Mouse, element.Transform.Position2D);
        Play(0.05f);
        Fingers.Release(Fingers.Mouse);
        Play(0.6f);
    }

    /// <summary>Leaves the program for hours at a time, until it is that session.</summary>
    public void ReturnInSession(int number)
    {
        while (SessionTracking.instance!.sessionsCount < number) Leave(TimeSpan.FromHours(1));
    }

    /// <summary>Minimises the window for that long.</summary>
    public void Leave(TimeSpan time)
    {
        EngineLoop.PauseApp(true);
        world.Calendar.Pass(time);
        EngineLoop.PauseApp(false);
    }

    /// <summary>Presses the back key.</summary>
    public void GoBack()
    {
        Fingers.PressBack();
        Play(0.5f);
    }
}
