/// <summary>Builds what the tournament's screens have in common.</summary>
internal static class TournamentLook
{
    /// <summary>
    /// Upper limit for a slot's size; the row's height is derived from it as well.
    /// </summary>
    private const float SlotSize = 74;

    /// <summary>In a wide window, the stage is on the left, and what is to be pressed on the right.</summary>
    public const float StageX = -400;
    public const float ButtonsX = 410;

    /// <summary>A hidden screen in the arena: a dark hall with a lit stage, whose edge lies at that height.</summary>
    /// <param name="wideX">Where the stage is in a wide window.</param>
    public static T AddArena<T>(this SceneObject canvas, string name, float stage, float wideX = StageX) where T : MenuInterfaccia, new()
    {
        // The screen's colour is the base of the night floor, and the hill's colour is the
        // matching pattern tone.
        var screen = canvas.AddScreen<T>(name, Palette.Floors.Night.Base, isPlain: true);
        screen.Owner.AddPart("Ground", 0, stage + 10, 0, 0).Add<Hill>(ground =>
        {
            ground.Color = Palette.Floors.Night.Pattern;
            ground.Fall = 30;
            ground.IsTouchTarget = false;
        });
        // Only the arena picture moves aside in a wide window; the ground keeps its x of 0.
        screen.Owner.AddPart("Arena", 0, stage, 2400, 1800).WhenWide(wideX, stage).AddPicture(Sprite.Load("pictures/arena"));
        return screen;
    }

    public static Label AddTitle(this SceneObject screen, string text, float y, float size)
    {
        // The box is 1.4 times as high as the letters, so size 50 gets a height of 70.
        var title = screen.AddText(text, 0, y, new Vector2(540, size * 1.4f), size, FontWeight.Bold);
        title.Color = Color.White;
        title.LipColor = Palette.Plum.Lip;
        title.Wraps = false;
        return title;
    }

    /// <summary>Dot or Box without arms, standing on that point and looking in a direction.</summary>
    public static SceneObject AddHero(this SceneObject parent, Giocatore side, float x, float y, Vector2 look)
    {
        var hero = parent.AddFigure($"hero-{side.Side.Name}", x, y);
        // The blink periods differ, so the two heroes don't keep blinking in step.
        var (height, lidColor, blinkEvery) = side.IsRosso() ? (-12, Palette.Red.Shade, 3.7f) : (-16, Palette.Blue.Shade, 4.6f);
        var blink = new AnimationClip("Blink", blinkEvery) { Loops = true };
        foreach (var place in new[] { -25, 25 })
        {
            var eye = hero.AddPart("Eye", place, height, 53, 58);
            // The pupil shifts by 8 units per unit of look: (0.75, 0.75) moves it 6 right and 6
            // up.
            eye.AddPart("Pupil", 8 * look.X, 8 * look.Y, 34, 36).AddPicture(Sprite.Load("pictures/pupil"));
            // The lid is one unit larger than the eye each way, so no rim shows when it is shut.
            var lid = eye.AddPart("Lid", 0, 0, 54, 59).AddPlate(lidColor, 30);
            lid.IsTouchTarget = false;
            lid.FillMethod = FillMethod.Vertical;
            lid.FillOrigin = 1;
            // The lid is shut at 0.06, stays so until 0.12 and is open again at 0.2; the rest of
            // the loop leaves it open.
            blink.Animate(Curve.Through((0, 0), (0.06f, 1), (0.12f, 1), (0.2f, 0)), () => lid.FillAmount, amount => lid.FillAmount = amount);
        }

        hero.Add<ClipPlayer>(player => player.PlaysOnEnable = true).Add(blink);
        return hero;
    }

    /// <summary>
    /// AddHero leaves the antenna out, so a caller that wants one has to add it.
    /// </summary>
    public static void AddHeroAntenna(this SceneObject box) => box.AddAntenna(54, 30, 1.2f, -36);

    /// <summary>A picture of a hero, which turns and grows about its feet.</summary>
    public static SceneObject AddFigure(this SceneObject parent, string picture, float x, float y)
    {
        var figure = parent.AddPart(picture, 0, 0, 224, 256);
        // The pivot lies 20 units above the lower edge of the 256 high picture, so the position
        // given is that of the feet, and scaling leaves them in place.
        figure.Rect().Pivot = new Vector2(0.5f, 20 / 256f);
        figure.Rect().AnchoredPosition = new Vector2(x, y);
        figure.AddPicture(Sprite.Load($"pictures/{picture}"));
        return figure;
    }

    /// <summary>A side's disc with the games that it has won.</summary>
    public static Label AddScore(this SceneObject parent, Giocatore side, float x, float y)
    {
        var disc = parent.AddPart("Score", x, y, 96, 103);
        disc.AddPicture(Sprite.Load($"pictures/disc-{side.Side.Name}"));
        var score = disc.AddPart("Number", 0, 4, 84, 90).AddLabel("0", 62, FontWeight.Bold);
        score.Color = Color.White;
        score.LipColor = side.Side.Colors.Lip;
        score.Wraps = false;
        return score;
    }

    /// <summary>
    /// With 5 games and a width of 640, slots are 128 apart, their centres run from -256 to 256,
    /// and the size stays at 74. Once 0.84 of the distance falls below 74, the slots shrink and so
    /// keep a gap between them.
    /// </summary>
    public static TournamentBars AddBars(this SceneObject parent, int count, float y, float width)
    {
        var row = parent.AddPart("Bars", 0, y, width + 14, SlotSize + 20);
        row.AddPlate(Palette.Plum.Shade, SlotSize).IsTouchTarget = false;
        var distance = width / count;
        var size = MathF.Min(SlotSize, distance * 0.84f);
        // The list must be made here: left lazy, each of the four passes below would run AddSlot
        // again and give bars and sparks slots of their own.
        var slots = Enumerable.Range(0, count).Select(i => AddSlot(row, (i + 0.5f) * distance - width / 2, size)).ToList();
        return row.Add<TournamentBars>(bars =>
        {
            // All four arrays follow the order of the slots, so one game index fits each of them.
            bars.redBars = [.. slots.Select(slot => AddBar(slot, "disc-red", size))];
            bars.blueBars = [.. slots.Select(slot => AddBar(slot, "disc-blue", size))];
            bars.redBarParticles = [.. slots.Select(slot => AddSparks(slot, Palette.Red))];
            bars.blueBarParticles = [.. slots.Select(slot => AddSparks(slot, Palette.Blue))];
        });
    }

    private static SceneObject AddSlot(SceneObject row, float x, float size)
    {
        var slot = row.AddPart("Slot", x, 0, size, size);
        slot.AddPlate(Palette.Plum.Lip, size / 2).IsTouchTarget = false;
        return slot;
    }

    private static Image AddBar(SceneObject slot, string picture, float size)
    {
        var bar = slot.AddPart("Bar", 0, 0, size, size).AddPicture(Sprite.Load($"pictures/{picture}"));
        bar.FillMethod = FillMethod.Vertical;
        // Both colours start empty in the same slot; TournamentBars fills the winner's.
        bar.FillAmount = 0;
        return bar;
    }

    /// <summary>
    /// With no steady rate and no start on enable, the 14 sparks come only when TournamentBars.Fill
    /// plays them.
    /// </summary>
    private static Particles AddSparks(SceneObject slot, ColorRamp colors) =>
        slot.AddPart("Sparks", 0, 0, 0, 0).Add<Particles>(sparks =>
        {
            sparks.PlaysOnEnable = false;
            sparks.Rate = 0;
            sparks.Burst = 14;
            sparks.Colors = [colors.Light, colors.Glint, Palette.Sun.Light];
            sparks.Size = (9, 20);
            sparks.Lifetime = (0.35f, 0.6f);
            sparks.Speed = (160, 420);
            sparks.Drag = 3;
        });
}
