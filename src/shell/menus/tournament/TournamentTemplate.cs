/// <summary>The tournament's screens.</summary>
internal static class TournamentTemplate
{
    private static readonly Vector2 ButtonSize = new(660, 100);

    /// <summary>
    /// The screens read numberOfGames while they are built, so their rows of bars keep that length
    /// afterwards. All of them share one canvas, except the abort prompt, which brings its own.
    /// </summary>
    public static void Build(SceneObject root, Controller controller)
    {
        var canvas = controller.menu.AddCanvas("Tournament", CanvasOrder.Menus);
        root.Add<Tournament>(tournament =>
        {
            tournament.startScreen = BuildStart(canvas, tournament);
            // The chosen value is ignored here; the tournament is only told that there was a
            // choice.
            tournament.difficultyScreen = canvas.AddDifficultyScreen("Tournament difficulty", _ => tournament.UpdateDifficulty());
            tournament.interScreen = BuildInterval(canvas, tournament);
            tournament.resultScreen = BuildResult(canvas, tournament);
            // Handed over as a recipe and not as a finished screen, because the prompt destroys
            // its whole root when it closes and has to be made anew for the next time.
            tournament.abortScreenPrefab = new Template("Tournament abort", prompt => BuildAbort(prompt, tournament));
        });
    }

    private static TournamentStart BuildStart(SceneObject canvas, Tournament tournament)
    {
        var start = canvas.AddArena<TournamentStart>("Tournament", stage: -20);
        var screen = start.Owner;
        start.AddWayBack("icon-close");
        screen.AddTitle(Texts.Tournament, 430, 84).WhenWide(TournamentLook.ButtonsX, 250, new Vector2(700, 140), 110);
        var subtitle = screen.AddTitle(Texts.GamesOneTrophy.Fill(tournament.numberOfGames), 352, 32);
        // Takes away the lip that AddTitle gives each title.
        subtitle.WhenWide(TournamentLook.ButtonsX, 150, new Vector2(700, 60), 38).LipColor = null;
        // A part without size that carries podium, trophy and heroes, so one WhenWide moves them
        // all together.
        var stage = screen.AddPart("Stage", 0, 0, 0, 0).WhenWide(TournamentLook.StageX, 0);
        stage.AddPart("Podium", 0, -122, 320, 195).AddPicture(Sprite.Load("pictures/podium"));
        stage.AddPart("Trophy", 0, 70, 276, 267).AddPicture(Sprite.Load("pictures/trophy"));
        // Both heroes look inwards and up, towards the trophy between them.
        stage.AddHero(Giocatore.ROSSO, -240, -200, new Vector2(0.75f, 0.75f));
        stage.AddHero(Giocatore.BLU, 240, -200, new Vector2(-0.75f, 0.75f));
        // The pills are 100 high and 130 apart, upright as well as wide, which leaves a gap of 30.
        screen.AddPill(Texts.TwoFriends, 0, -390, ButtonSize, tournament.SetPlayerVsPlayer, main: true, picture: "mode-friend")
            .Owner.WhenWide(TournamentLook.ButtonsX, -30);
        screen.AddPill(Texts.AgainstComputer, 0, -520, ButtonSize, tournament.SetPlayerVsCPU, picture: "mode-computer")
            .Owner.WhenWide(TournamentLook.ButtonsX, -160);
        return start;
    }

    private static TournamentInterval BuildInterval(SceneObject canvas, Tournament tournament)
    {
        var lobby = canvas.AddArena<TournamentInterval>("Tournament lobby", stage: 0);
        var screen = lobby.Owner;
        lobby.AddWayBack();
        // Title and news start empty; TournamentInterval.UpdateDescription writes them before it
        // shows the lobby.
        lobby.title = screen.AddTitle("", 560, 50).WhenWide(TournamentLook.StageX, 480, new Vector2(640, 80), 58);
        lobby.bars = screen.AddBars(tournament.numberOfGames, 440, 640);
        lobby.bars.Owner.WhenWide(TournamentLook.StageX, 370);
        lobby.news = screen.AddTitle("", 356, 40).WhenWide(TournamentLook.StageX, 284, new Vector2(640, 60), 40);
        lobby.news.Color = Palette.Sun.Base;
        var stage = screen.AddPart("Stage", 0, 0, 0, 0).WhenWide(TournamentLook.StageX, -60);
        (lobby.redBody, lobby.redCrown) = AddContestant(stage, Giocatore.ROSSO, -170, new Vector2(0.6f, -0.8f));
        (lobby.blueBody, lobby.blueCrown) = AddContestant(stage, Giocatore.BLU, 170, new Vector2(-0.6f, -0.8f));
        // The discs hang on the stage and not on the contestants, so they keep their size while
        // the bodies grow.
        lobby.redScoreText = stage.AddScore(Giocatore.ROSSO, -170, -120);
        lobby.blueScoreText = stage.AddScore(Giocatore.BLU, 170, -120);
        BuildNextGame(screen.AddPart("Next game", 0, -325, 660, 220).WhenWide(TournamentLook.ButtonsX, 70, new Vector2(660, 620)), lobby);
        // The late button is given the whole pill, so that UpdateDescription can hold it back
        // while the last result is animated.
        lobby.playButton = screen.Add<LateButton>(late =>
            late.Button = screen.AddPill(Texts.Play, 0, -530, ButtonSize, tournament.PlayNextGame, main: true).Owner.WhenWide(TournamentLook.ButtonsX, -340));
        return lobby;
    }

    /// <summary>
    /// Two levels are needed, because TournamentInterval scales both: the place around the body
    /// holds the growth from earlier wins, and the body itself animates the latest. After two
    /// earlier wins the place is at 1.09 * 1.09, about 1.19, and a win that extends the lead takes
    /// the body from 1 to 1.09 within it.
    /// </summary>
    private static (Transform Body, Transform Crown) AddContestant(SceneObject screen, Giocatore side, float x, Vector2 look)
    {
        var place = screen.AddPart("Contestant", x, -40, 0, 0);
        var body = place.AddHero(side, 0, 0, look);
        if (side.IsBlu()) body.AddHeroAntenna();
        // As a child of the body the crown grows with it. Its pivot at the lower edge lets it rise
        // from the head when it is scaled up from zero.
        var crown = body.AddPart("Crown", 0, 36, 84, 59);
        crown.Rect().Pivot = new Vector2(0.5f, 0);
        crown.AddPicture(Sprite.Load("pictures/crown"));
        return (body.Transform, crown.Transform);
    }

    /// <summary>
    /// Upright, the card is 220 high with the tile on the left and the text beside it; in a wide
    /// window it is 620 high with the tile above the text. Each part therefore has two sets of
    /// places and sizes, which have to be changed together.
    /// </summary>
    private static void BuildNextGame(SceneObject card, TournamentInterval lobby)
    {
        card.AddPlate(Palette.Shell.Base, 48, Palette.Shell.Lip, 10);
        var tile = card.AddPart("Tile", -220, 0, 180, 180).WhenWide(0, 105, new Vector2(620, 370));
        // White only until UpdateDescription puts in the next game's colour; the picture and both
        // texts are filled there, too.
        lobby.nextGameBackground = tile.AddPlate(Color.White, 36);
        lobby.nextGameImage = tile.AddPart("Picture", 0, 0, 164, 164).WhenWide(0, 0, new Vector2(560, 340)).AddPicture();
        lobby.nextGameTitle = card.AddText("", 94, 66, new Vector2(400, 50), 38, FontWeight.Bold)
            .WhenWide(0, -132, new Vector2(580, 70), 50);
        lobby.nextGameDescription = card.AddText("", 94, -28, new Vector2(400, 124), 24).WhenWide(0, -236, new Vector2(580, 120), 30);
        lobby.nextGameTitle.Alignment = TextAlignment.Left;
        lobby.nextGameTitle.Wraps = false;
        lobby.nextGameDescription.Alignment = TextAlignment.Left;
        lobby.nextGameDescription.VerticalAlignment = 1;
    }

    private static TournamentResult BuildResult(SceneObject canvas, Tournament tournament)
    {
        // With wideX 0 the stage stays in the middle, and nothing built below moves in a wide
        // window either.
        var result = canvas.AddArena<TournamentResult>("Tournament result", stage: -170, wideX: 0);
        var screen = result.Owner;
        result.ripples = screen.AddPart("Ripples", 0, 20, 0, 0).Add<Ripples>(rings => rings.IsTouchTarget = false);
        result.confettiParticle = AddConfettiRain(screen);
        result.title = screen.AddTitle("", 530, 110);
        // The label lies in a box of its own, and it is this box that is widened, from the 540
        // that AddTitle gives to 640.
        result.title.Rect().Parent!.Owner.Rect().SizeDelta = new Vector2(640, 150);
        result.bars = screen.AddBars(tournament.numberOfGames, -407, 640);

        var podium = screen.AddPart("Podium", 0, -226, 400, 244);
        podium.AddPicture(Sprite.Load("pictures/podium"));
        result.redScoreText = podium.AddScore(Giocatore.ROSSO, -62, -42);
        result.blueScoreText = podium.AddScore(Giocatore.BLU, 62, -42);

        // Each side has its own burst, of which TournamentResult.Celebrate plays the winner's.
        result.redWinParticle = AddConfettiBurst(screen, Palette.Red);
        result.blueWinParticle = AddConfettiBurst(screen, Palette.Blue);
        (result.redParent, result.redBody, result.redWinner) = AddFinalist(screen, Giocatore.ROSSO, -270, new Vector2(0.9f, 0.3f));
        (result.blueParent, result.blueBody, result.blueWinner) = AddFinalist(screen, Giocatore.BLU, 270, new Vector2(-0.9f, 0.3f));
        // Only a mark for where the figures meet. It has to share its parent with the finalists,
        // since their local positions are blended with its own.
        result.finalBodyPosition = screen.AddPart("Middle", 0, -160, 0, 0).Rect();
        AddCrown(screen, result);
        var trophy = screen.AddPart("Trophy", 0, 178, 212, 205);
        // Grows upwards from its foot when it is scaled from zero.
        trophy.Rect().Pivot = new Vector2(0.5f, 0);
        trophy.AddPicture(Sprite.Load("pictures/trophy"));
        result.trophy = trophy.Transform;

        // One part holds both pills, so a single late button keeps them back together. They reach
        // from -320 to -116 and from -96 to 320: 640 in all, with a gap of 20.
        var buttons = screen.AddPart("Buttons", 0, -532, 0, 0);
        buttons.AddPill(Texts.Games, -218, 0, new Vector2(204, 100), result.ReturnToMainMenu);
        buttons.AddPill(Texts.NewTournament, 112, 0, new Vector2(416, 100), result.StartNewTournament, main: true);
        result.buttons = screen.Add<LateButton>(late => late.Button = buttons);
        return result;
    }

    /// <summary>
    /// Waiting figure and winner stand on the same spot under one parent. That parent is moved and
    /// scaled, so Celebrate can swap the figures without a jump. ResetResult sets which of them is
    /// to be seen at first.
    /// </summary>
    private static (RectTransform Parent, SceneObject Body, SceneObject Winner) AddFinalist(
        SceneObject screen, Giocatore side, float x, Vector2 look)
    {
        var parent = screen.AddPart("Finalist", x, -300, 0, 0);
        var body = parent.AddHero(side, 0, 0, look);
        var winner = parent.AddFigure($"winner-{side.Side.Name}", x: 0, y: 0);
        if (side.IsBlu())
        {
            body.AddHeroAntenna();
            // The winner's picture needs other values than the waiting hero's, so the antenna is
            // placed separately for each.
            winner.AddAntenna(40, 38, 0.9f, -18);
        }

        return (parent.Rect(), body, winner);
    }

    private static void AddCrown(SceneObject screen, TournamentResult result)
    {
        // The extra parent makes zero the crown's waiting place, which ResetResult relies on.
        // Falling by 610 from 720, the crown lands at a height of 110.
        var place = screen.AddPart("Above", 0, 720, 0, 0);
        result.crown = place.AddPart("Crown", 0, 0, 140, 98).Rect();
        // The crown tilts about the middle of its lower edge, so it stays seated on the head.
        result.crown.Pivot = new Vector2(0.5f, 0);
        result.crown.Owner.AddPicture(Sprite.Load("pictures/crown"));
        result.crownPosition = new Vector2(-92, -610);
    }

    /// <summary>
    /// Rains on once it is played, in contrast to the bursts. At 45 pieces a second that live 8
    /// seconds on average, about 360 are in the air, just below the limit of 400.
    /// </summary>
    private static Particles AddConfettiRain(SceneObject screen) => AddConfetti(screen.AddPart("Confetti", 0, 680, 0, 0), rain =>
    {
        rain.Looping = true;
        rain.Rate = 45;
        rain.MaxCount = 400;
        rain.Lifetime = (7, 9);
        rain.Speed = (40, 130);
        rain.Gravity = new Vector2(0, -30);
        rain.Direction = -90;
        rain.Spread = 30;
        rain.Area = new Vector2(1100, 20);
        rain.Colors = [Palette.Sun.Base, Palette.Grape.Light, Palette.Lagoon.Base, Palette.Tangerine.Base];
    });

    /// <summary>
    /// Throws all 60 pieces at once; the strong pull downwards and the drag soon turn them back.
    /// </summary>
    private static Particles AddConfettiBurst(SceneObject screen, ColorRamp colors) => AddConfetti(screen.AddPart("Burst", 0, -140, 0, 0), burst =>
    {
        burst.Rate = 0;
        burst.Burst = 60;
        burst.Lifetime = (1.2f, 2.2f);
        burst.Speed = (500, 1500);
        burst.Gravity = new Vector2(0, -1100);
        burst.Spread = 75;
        burst.Drag = 1.2f;
        burst.Colors = [colors.Light, colors.Glint, Palette.Sun.Base, Color.White];
    });

    private static Particles AddConfetti(SceneObject place, Action<Particles> configure) => place.Add<Particles>(confetti =>
    {
        confetti.Shape = ParticleShape.Confetti;
        // Nothing flies when the screen is merely shown; Celebrate starts the confetti, and not
        // after a defeat by the computer.
        confetti.PlaysOnEnable = false;
        confetti.Size = (14, 24);
        confetti.Spin = (40, 200);
        confetti.Tumble = (120, 420);
        // The pieces keep their full size for 85 percent of their life and then shrink away
        // instead of vanishing suddenly.
        confetti.SizeOverLife = Curve.Through((0, 1), (0.85f, 1), (1, 0));
        // Runs last, so a caller can override any of the values above.
        configure(confetti);
    });

    private static void BuildAbort(SceneObject root, Tournament tournament)
    {
        var prompt = root.AddCanvas("Prompt", CanvasOrder.Popups).AddPopup<TournamentAbort>("Abort", new Vector2(620, 520), out var panel);
        // The prompt gets the outermost object, so that closing it removes the canvas along with
        // the panel.
        prompt.canvas = root;
        panel.AddText(Texts.LeaveTournament, 0, 180, new Vector2(540, 60), 42, FontWeight.Bold).Wraps = false;
        // Built empty; the prompt fills in the score when it is created.
        prompt.bars = panel.AddBars(tournament.numberOfGames, 82, 540);
        panel.AddPill(Texts.KeepPlaying, 0, -50, new Vector2(540, 100), prompt.Resume, main: true);
        panel.AddPill(Texts.Leave, 0, -176, new Vector2(540, 100), prompt.Abort);
    }
}
