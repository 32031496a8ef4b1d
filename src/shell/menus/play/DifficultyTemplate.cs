/// <summary>The difficulty menu: a robot that sleeps, plays or means it.</summary>
internal static class DifficultyTemplate
{
    /// <summary>
    /// The parts of the robot are placed in an unscaled space of 200 by 160, and the whole is then
    /// enlarged, here to 520 by 416. Positions and sizes in AddRobot are therefore in the small
    /// units.
    /// </summary>
    private const float RobotScale = 2.6f;
    private const float EyeY = 11;

    /// <param name="play">What the play button does; it starts the chosen game when there is none.</param>
    public static MenuSelettoreDifficolta AddDifficultyScreen(this SceneObject canvas, string name, Action<MenuSelettoreDifficolta>? play = null)
    {
        var menu = canvas.AddScreen<MenuSelettoreDifficolta>(name, Palette.Floors.Butter.Base, isPlain: true);
        var screen = menu.Owner;
        menu.tipoMenu = TipoMenu.SelettoreDifficolta;
        // The search runs before the hill and the other parts are added, so it can only find an
        // image that AddScreen made. The menu recolours that image as the slider moves.
        menu.immaginiDaColorare = [screen.GetInChildren<Image>(includeInactive: true)!];
        screen.AddPart("Hill", 0, -60, 0, 0).Add<Hill>(hill =>
        {
            hill.Color = Color.White.WithAlpha(0.34f);
            hill.IsTouchTarget = false;
        });
        menu.AddWayBack();
        menu.scritta_Easy = AddTitle(Texts.Easy);
        menu.scritta_Normale = AddTitle(Texts.Medium);
        menu.scritta_Hard = AddTitle(Texts.Hard);
        // The note and the soloist belong to the one chosen game, so they are made only when no
        // other play action is given. Otherwise both stay null, and the menu checks for that.
        if (play is null)
        {
            menu.Note = screen.AddText("", 0, 312, new Vector2(640, 80), 28).WhenWide(410, 92, new Vector2(640, 50), 28);
            menu.Soloist = screen.AddPart("Soloist", 0, 44, 440, 440).WhenWide(-390, 34);
            menu.Soloist.AddPicture(Sprite.Load("pictures/hero-dot"));
        }

        AddRobot(screen, menu);

        var panel = screen.AddPanel(new Vector2(660, 330)).Owner;
        panel.Rect().AnchoredPosition = new Vector2(0, -435);
        panel.WhenWide(410, -110);
        AddSlider(panel, menu);
        // Without a play action the button calls OnPressedPlay on this menu, which picks solo mode
        // or a match against the computer.
        var start = panel.AddPill(Texts.Play, 0, -66, new Vector2(560, 100), () => (play ?? (chosen => chosen.OnPressedPlay()))(menu), main: true, picture: "icon-play");
        menu.slider.IsMain = true;
        // The confirming key goes through the button's own click, so key and tap start the game by
        // the same path.
        menu.slider.Confirmed = start.Click;
        return menu;

        Label AddTitle(string text) => screen.AddText(text, 0, 400, new Vector2(660, 130), 104, FontWeight.Bold).WhenWide(410, 180, new Vector2(660, 130), 104);
    }

    private static void AddSlider(SceneObject panel, MenuSelettoreDifficolta menu)
    {
        var slider = panel.AddPart("Slider", 0, 82, 600, 110);
        slider.AddPlate(Color.Clear, 40);
        var track = slider.AddPart("Track", 0, 0, 480, 24);
        // The places sit at the ends and the middle of the 480 wide track, where the knob stands
        // for 0, 0.5 and 1: -240 + 480 * 0.5 = 0. A change of the track's width must move them
        // too. The menu tints all four plates a shade darker than the screen.
        menu.immaginiDaColorareScure = [track.AddPlate(Color.White, 12), AddPlace(-240), AddPlace(0), AddPlace(240)];
        var knob = track.AddPart("Knob", 0, 0, 84, 84);
        knob.AddPlate(Palette.Sun.Base, 42, Palette.Sun.Lip, lipHeight: 9).IsTouchTarget = false;
        menu.scriptScalaCursore = knob.Add<Scala>(pulse => pulse.scalaFinale = new Vector3(1.08f));
        // The slider measures the finger against the knob's parent, so the knob has to stay a
        // direct child of the track.
        menu.slider = slider.Add<DifficultySlider>(s => s.Knob = knob.Rect());

        Image AddPlace(float x) => track.AddPart("Place", x, 0, 44, 44).AddPlate(Color.White, 22);
    }

    private static void AddRobot(SceneObject screen, MenuSelettoreDifficolta menu)
    {
        var robot = screen.AddPart("Robot", 0, 30, 200, 160).WhenWide(-390, 20);
        robot.Transform.LocalScale = new Vector3(RobotScale);

        var antenna = robot.AddPart("Antenna", 0, 69, 32, 54);
        // The antenna turns about a point 4 units above its lower edge, so it tips over from its
        // foot and not about its middle.
        antenna.Rect().Pivot = new Vector2(0.5f, 4 / 54f);
        antenna.AddPicture(Sprite.Load("pictures/robot-antenna"));
        menu.rotazioneRullo = antenna.Transform;
        robot.AddPart("Body", 0, 0, 200, 160).AddPicture(Sprite.Load("pictures/robot"));

        // The clip lasts 1, so its key times are slider values: 0 is easy, 0.5 medium and 1 hard.
        // The menu keeps its speed at 0 and sets the time itself, which makes the face follow the
        // knob in both directions.
        var clip = new AnimationClip("Viso", 1);
        AddSnore(70, 88, 26);
        AddSnore(90, 108, 36);
        AddEye(-1);
        AddEye(1);
        AddLid(-1);
        AddLid(1);
        for (var i = -1; i <= 1; i++)
        {
            var light = robot.AddPart("Light", -2 + 22 * i, -40, 12, 12).AddPlate(Palette.Lagoon.Base, 6);
            clip.Color(light, (0, Palette.Steel.Shade), (0.5f, Palette.Lagoon.Base), (1, Palette.Tangerine.Shade));
        }

        menu.animazioneViso = robot.Add<ClipPlayer>(player => player.Add(clip));

        void AddSnore(float x, float y, float size)
        {
            var snore = robot.AddText("z", x, y, new Vector2(40, 44), size, FontWeight.Bold);
            snore.Color = Color.White;
            clip.Alpha(snore, Curve.Smooth((0, 1), (0.3f, 0), (1, 0)));
        }

        // The face's middle lies at -2, so the eyes stand at -23 and 19.
        static float EyeX(int side) => -2 + 21 * side;

        void AddEye(int side)
        {
            var eye = robot.AddPart("Eye", EyeX(side), EyeY, 44, 48);
            eye.AddPicture(Sprite.Load("pictures/eye"));
            var pupil = eye.AddPart("Pupil", 0, 0, 28, 30);
            pupil.AddPicture(Sprite.Load("pictures/pupil"));
            // At hard the left pupil goes to 2 and the right one to -2, so both look inwards. At
            // medium both go to 4 and look the same way.
            clip.Position(pupil.Transform, (0, new Vector2(0, -7)), (0.5f, new Vector2(4, 0)), (1, new Vector2(-2 * side, -6)));
        }

        // It has the colour of the screen in which the eyes are, so nobody sees where it comes from.
        // Tilted, the two meet between the eyes.
        void AddLid(int side)
        {
            var lid = robot.AddPart("Lid", EyeX(side), EyeY + 28, 54, 50);
            // The pivot is on the upper edge, so scaling pulls the lid up from below: of its 50
            // units 42 are left at easy, 7 at medium and 18 at hard. Sideways it lies 2 units
            // outside the lid's middle, mirrored for the two eyes.
            lid.Rect().Pivot = new Vector2(0.5f + side * 2 / 54f, 1);
            lid.AddPlate(Palette.Ink, 0);
            clip.ScaleY(lid.Transform, Curve.Smooth((0, 0.84f), (0.5f, 0.14f), (1, 0.36f)))
                .Angle(lid.Transform, Curve.Smooth((0, 0), (0.5f, 0), (1, 20 * side)));
        }
    }
}
