/*
 * Makes the things beside the board: the bar and slider of each side, the area for pulling, the
 * queen's indicators, the foul banners and a hammock. AddBar ties a striker to its bar and its
 * input, and sends touches near the slider to that input, which moves the striker and tells the
 * bar. AddPullArea uses the same touch helper, but sends its touches to the controller, which
 * handles the shot. The other methods return components for the controller to keep, or add
 * decoration only.
 */
namespace Corvane.Lumira.Carrom;

/// <summary>What lies around the board: the sliders, the queen's icons, the pictures that explain a foul.</summary>
internal static partial class CarromTemplate
{
    /// <summary>
    /// The striker must exist before this runs, because the input keeps a reference to it.
    /// </summary>
    private static CarromStrikerInput AddBar(SceneObject root, CarromStriker striker, Giocatore side)
    {
        // The direction from the centre to this side: down for red, up for blue. It sets the place
        // of the bar, the knob's colour and the way the slider hides.
        var end = side == Giocatore.ROSSO ? -1 : 1;
        var height = side == Giocatore.ROSSO ? Board.RedSlider : Board.BlueSlider;
        // AddComputer names the blue layer again in its mask, so a new name must be given in both
        // places.
        var item = new SceneObject("Bar", root) { Layer = Layers.Get(side == Giocatore.ROSSO ? "Red bar" : "Blue bar") };
        item.Transform.Position2D = new Vector2(0, end * Board.Bar);
        item.Add<BoxCollider2D>(line =>
        {
            line.IsTrigger = true;
            // The striker's centre goes as far as BarLimit either way, so adding its radius makes
            // the line cover the whole disc at both ends.
            line.Size = new Vector2(2 * (Board.BarLimit + Board.StrikerRadius), 2 * Board.StrikerRadius);
        });

        var slider = new SceneObject("Slider", root);
        slider.AddPicture("carrom/slider", order: 1);
        var knob = new SceneObject("Knob", slider);
        knob.AddPicture(end < 0 ? "carrom/knob-red" : "carrom/knob-blue", order: 2);
        var bar = item.Add<CarromStrikerBar>(bar =>
        {
            bar.giocatore = side;
            bar._inputBar = slider.Transform;
            bar._inputBarStriker = knob.Transform;
            bar._strikerBarLimit = Board.BarLimit;
            bar._strikerRadius = Board.StrikerRadius;
            bar._puckRadius = Board.PuckRadius;
            bar._showAnimationPosition = height;
            // One unit further along the side's direction than the shown place: height - 1 for
            // red, height + 1 for blue.
            bar._hideAnimationPosition = height + end;
            bar._colorFeedback = new SceneObject("Place", root).AddPicture("carrom/place", order: 1);
            bar._colorFeedbackValid = Palette.Leaf.Base;
            bar._colorFeedbackInvalid = Palette.Ink.WithAlpha(0.5f);
        });
        var input = item.Add<CarromStrikerInput>(input =>
        {
            input._striker = striker;
            input._strikerBar = bar;
        });

        // The area hangs from root and not from the slider, so it stays where it is while the
        // slider moves in and out. Touches that come while the input is inactive are turned away
        // by OnDragBegin.
        var area = root.AddItem(0, height);
        AddTouchArea(area, new Vector2(2 * Board.Half, 3), input.OnDragBegin, input.OnDrag, input.OnDragRelease);
        return input;
    }

    private static SceneObject AddPullArea(SceneObject root, CarromController carrom)
    {
        var area = new SceneObject("Pull", root) { Tag = StageTags.ThingToCarry };
        // This is the touch area for the shot itself; sliding along the bar has its own area in
        // AddBar.
        AddTouchArea(area, new Vector2(3.8f), carrom.OnBeginDrag, carrom.OnDrag, carrom.OnReleaseDrag).ExpectsPull();
        return area;
    }

    /// <summary>
    /// Shared by the sliders and the pull area. One touch at a time is allowed, so a second finger
    /// cannot fight over the same striker. The keep handler matters even before a drag is accepted:
    /// the striker input uses it to let an early finger take hold later.
    /// </summary>
    private static Touchable AddTouchArea(SceneObject area, Vector2 size, Action<Tocco> begin, Action<Tocco> keep, Action<Tocco> release)
    {
        area.Add<BoxCollider2D>(box =>
        {
            box.IsTrigger = true;
            box.Size = size;
        });
        return area.Add<Touchable>(touchable =>
        {
            touchable.tocchiMassimiConsentiti = 1;
            touchable.eventiTocco.onPress += begin;
            touchable.eventiTocco.onKeep += keep;
            touchable.eventiTocco.onRelease += release;
        });
    }

    /// <summary>Somebody naps in it, and two feet keep time.</summary>
    private static void AddHammock(SceneObject root)
    {
        var hammock = root.AddItem(-7.4f, -17.5f);
        hammock.AddPicture("carrom/hammock", order: 3);
        // The second value shifts the swing, so the feet do not move as one.
        foreach (var (x, phase) in new[] { (-0.6f, 0f), (1.3f, 0.3f) })
        {
            // The height falls as x grows, so the feet lie on a slant: x = -0.6 gives 0.2, and x =
            // 1.3 gives -0.75.
            var foot = hammock.AddItem(x, -0.1f - 0.5f * x);
            foot.AddPicture("carrom/foot", order: 2, new Vector2(0.5f, 0.1f));
            foot.Add<Pendolo>(swing =>
            {
                swing.angolo = 9;
                swing.velocita = 0.8f;
                swing.offsetAnimazione = phase;
            });
        }
    }

    private static CarromQueenIndicator AddQueenIndicator(SceneObject root, float y)
    {
        var place = root.AddItem(-9.9f, y);
        var glow = new SceneObject("Glow", place);
        glow.AddPicture("carrom/glow", order: 3);
        // Glow and icon start at scale zero, so nothing of the indicator is seen until they are
        // scaled up.
        glow.Transform.LocalScale = Vector3.Zero;
        var icon = new SceneObject("Queen", place);
        icon.Transform.LocalScale = Vector3.Zero;
        icon.AddPicture("carrom/shadow", order: 4);
        // Both hang from the icon, so scaling the icon scales body, crown and shadow together.
        var (fill, crown) = (new SceneObject("Body", icon), new SceneObject("Crown", icon));
        fill.AddPicture("carrom/queen-icon", order: 5);
        crown.AddPicture("carrom/crown", order: 6);
        return place.Add<CarromQueenIndicator>(indicator =>
        {
            indicator._queenPuck = icon;
            indicator._queenPuckFill = fill;
            indicator._queenPuckCrown = crown;
            indicator._queenPuckGlow = glow;
            indicator.Fanfare = Signals.RoundWon();
        });
    }

    private static CarromWarning AddWarning(SceneObject root) => new SceneObject("Warning", root).Add<CarromWarning>(warning =>
    {
        warning._foulStrikerWarning = AddBanner(warning.Owner, "carrom/foul-striker");
        warning._queenBeforeFirstPuckWarning = AddBanner(warning.Owner, "carrom/foul-queen-first");
        warning._lastPuckBeforeQueenWarning = AddBanner(warning.Owner, "carrom/foul-last-puck");
        // In seconds. The two fouls about the order of pucks stay half a second longer than the
        // striker's.
        warning._foulStrikerDuration = 2;
        warning._queenBeforeFirstPuckDuration = 2.5f;
        warning._lastPuckBeforeQueenDuration = 2.5f;
    });

    private static Transizione AddBanner(SceneObject warning, string picture)
    {
        var banner = new SceneObject("Banner", warning);
        banner.AddPicture(picture, order: 100);
        // Starts inactive, so that no foul is shown when the game opens; CarromWarning brings the
        // banner in with Appari.
        banner.Active = false;
        return banner.Add<Transizione>();
    }
}
