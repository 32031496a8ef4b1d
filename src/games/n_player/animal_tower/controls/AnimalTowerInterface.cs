/*
 * Builds the match's controls on a rig that follows the camera: the drop button, the clouds behind
 * it, the hint and name signs, and the key bindings for both sides. Build creates the objects and
 * hands each component its references; from then on the components act by themselves on game
 * states, clicks and keys. The controller needs its settings and platformTop before Build is
 * called, since they are copied into the components here.
 */
namespace Corvane.NPlayers.AnimalTower;

/// <summary>The button, what lies behind it, the hint and the keys.</summary>
internal static class AnimalTowerInterface
{
    private const float CloudHeight = -640;
    private const float WideCloudHeight = -750;

    private static readonly StringaTradotta DropText = new("Drop");
    private static readonly StringaTradotta Hint = new("Drag to slide · Tap to turn");
    private static readonly StringaTradotta MuddleHint = new("Drag whatever it is · Tap to turn it");

    private static readonly Vector2 CloudSize = new(2560, 400);

    /// <summary>In a wide window, signs hang beside the glove.</summary>
    private static readonly Vector2 WideSigns = new(455, 180);

    /// <param name="rig">Moves with the camera.</param>
    /// <param name="platformBottom">Its height in the world.</param>
    public static SceneObject Build(SceneObject rig, AnimalTowerController game, int order, float platformBottom)
    {
        var canvas = rig.AddInterface("Interface", order);
        AddOverlay(canvas, game);
        AddHint(canvas, game);
        // Comes before the button, which calls its click method.
        var handler = rig.Add<AnimalTowerDropHandler>();
        var drop = canvas.AddButton<Bottone>(DropText, new Vector2(260, 100), handler.OnClick_Drop, main: true).Owner;
        rig.Add<AnimalTowerButtons>(buttons =>
        {
            buttons.controller = game;
            buttons.buttonBottomCanvasGroup = drop.Add<CanvasGroup>();
            buttons.Sign = drop.Add<AnimalTowerSign>();
            // Turns a world height into pixels above the lower edge, with the rig at the middle of
            // the view: at a screen height of 1920 and 80 pixels per unit, -5 becomes 960 - 400 =
            // 560.
            buttons.platformBottom = Screen.Height / 2 + platformBottom * rig.PixelsPerUnit();
        });
        foreach (var side in Enum.GetValues<Side>())
        {
            // Keys act as fingers: this one taps the button, the next taps a free point of the
            // playfield to turn the animal, and the last drags it sideways.
            rig.Add<TapKey>(hand =>
            {
                hand.Side = side;
                hand.Target = drop;
            });
            rig.Add<TapKey>(hand =>
            {
                hand.Side = side;
                hand.Key = HandKey.Up;
                hand.Point = new Vector2(Screen.Width / 2, 0.7f * Screen.Height);
            });
            rig.Add<AnimalTowerSlideKeys>(hand => hand.Side = side);
        }

        return canvas;
    }

    private static void AddOverlay(SceneObject canvas, AnimalTowerController game)
    {
        var panel = canvas.AddPart("Clouds", 0, 0, CloudSize.X, CloudSize.Y);
        panel.LayOut(isWide => panel.Rect().AnchoredPosition = new Vector2(0, isWide ? WideCloudHeight : CloudHeight));
        panel.AddPicture(Sprite.Load("animal_tower/clouds"));
        // Its fades run on the canvas, apart from those of AnimalTowerButtons, which starts and
        // cancels its own on the rig.
        canvas.Add<AnimalTowerOverlay>(overlay =>
        {
            overlay.controller = game;
            overlay.settings = game.settings;
            overlay.platformTop = game.platformTop;
            overlay.canvasGroupBottom = panel.Add<CanvasGroup>();
        });
    }

    private static void AddHint(SceneObject canvas, AnimalTowerController game)
    {
        var panel = AddSign(canvas, "Hint", new Vector2(560, 84), -1);
        // The sign lies over the playfield and must not catch the touches that drag or turn the
        // animal.
        panel.AddPlate(Color.White, 42, Palette.Floors.Shell.Lip).IsTouchTarget = false;
        panel.AddLabel(AnimalTowerController.isUsingBrainrot ? MuddleHint : Hint, 30, FontWeight.Bold);
        var caption = AddSign(canvas, "Name", new Vector2(420, 80), 1);
        caption.AddPlate(Palette.Grape.Base, 26, Palette.Grape.Lip).IsTouchTarget = false;
        canvas.Add<AnimalTowerTutorial>(tutorial =>
        {
            tutorial.controller = game;
            tutorial.settings = game.settings;
            tutorial.canvasGroupTutorial = panel.Add<CanvasGroup>();
            tutorial.canvasGroupBrainrot = caption.Add<CanvasGroup>();
            // Starts empty; the tutorial fills in the caption of each animal that has one.
            tutorial.brainrotText = caption.AddLabel("", 44, FontWeight.Bold);
            tutorial.brainrotText.Color = Color.White;
        });
    }

    /// <summary>Right below the score, or beside the glove. There is only one at a time.</summary>
    /// <param name="way">In a wide window: -1 for the left of the glove, 1 for its right.</param>
    private static SceneObject AddSign(SceneObject canvas, string name, Vector2 size, int way)
    {
        var item = canvas.AddPart(name, 0, 0, size.X, size.Y);
        // A whole screen height above the middle is out of view, so AnimalTowerSign clamps the
        // sign to the highest place that still shows it whole. In a wide window, a way of -1 gives
        // (-455, 180).
        item.Add<AnimalTowerSign>(sign => (sign.Place, sign.WidePlace) = (new Vector2(0, Screen.Height), WideSigns * new Vector2(way, 1)));
        return item;
    }
}
