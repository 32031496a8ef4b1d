namespace Corvane.NPlayers.Wheelie;

/// <content>Two buttons for each side. A finger may press them from anywhere in its part of the window.</content>
internal static partial class WheelieTemplate
{
    /// <summary>Painted on the ground: whoever rides there hides them.</summary>
    private const int ButtonOrder = -8;

    /// <summary>From the middle of the window to the middle of a pair, and half of the way from one button to the other.</summary>
    private const float PairX = 6.85f;
    private const float WidePair = 0.7f;
    private const float SoloPair = 3.9f;
    private const float UprightPair = 2.95f;

    /// <summary>Beyond the edge of every window.</summary>
    private const float Far = 30;

    private static void AddButtons(WheelieController game, SceneObject buttons, WheelieEntity bike)
    {
        var brake = AddButton(game, buttons, bike, "brake", HandKey.Left, HandKey.Down, bike.SetBrakeInput);
        var gas = AddButton(game, buttons, bike, "gas", HandKey.Right, HandKey.Up, bike.SetAccelerationInput);
        if (bike is WheeliePlayer player) player.Buttons = [brake, gas];
        var (brakeArea, gasArea) = (AddArea(buttons, brake), AddArea(buttons, gas));
        var side = bike.myPlayer.Side;
        var isForTwo = !game.isSoloMode && !side.Other.IsComputer;
        buttons.LayOut(isWide =>
        {
            var middle = isWide && !game.isSoloMode ? -side.Forward * PairX : 0;
            var half = !isWide ? UprightPair : game.isSoloMode ? SoloPair : WidePair;
            buttons.Transform.LocalPosition = new Vector3(middle, 0, 0);
            brake.Transform.LocalPosition = new Vector3(-half, 0, 0);
            gas.Transform.LocalPosition = new Vector3(half, 0, 0);

            // For two, it ends between them.
            var (left, right, bottom, top) = (-Far, Far, -Far, Far);
            if (isForTwo && isWide) (left, right) = side == Side.Red ? (-Far, -middle) : (-middle, Far);
            else if (isForTwo) (bottom, top) = side == Side.Red ? (-Far, TrackDistance - Kerb) : (-Kerb, Far);
            Fit(brakeArea, Rect.Between(new Vector2(left, bottom), new Vector2(0, top)));
            Fit(gasArea, Rect.Between(new Vector2(0, bottom), new Vector2(right, top)));
        });
    }

    /// <param name="key">Lies as the button does.</param>
    /// <param name="sign">Has the button's sign on it.</param>
    private static WheelieMovementButtons AddButton(
        WheelieController game, SceneObject buttons, WheelieEntity bike, string name, HandKey key, HandKey sign, Action<bool> pressed)
    {
        var side = bike.myPlayer.Side;
        var item = buttons.AddItem(0, 0);
        foreach (var each in new[] { key, sign })
        {
            buttons.Add<TapKey>(hand =>
            {
                hand.Side = side;
                hand.Key = each;
                hand.IsExtra = each == sign;
                hand.Target = item;
                hand.Gesture = HandGesture.Hold;
            });
        }

        return item.Add<WheelieMovementButtons>(button =>
        {
            button.settings = game.settings;
            button.Look = item.AddPicture($"{Folder}/{name}-{side.Name}", ButtonOrder);
            button.Pressed = pressed;
        });
    }

    private static BoxCollider2D AddArea(SceneObject buttons, WheelieMovementButtons button)
    {
        var area = buttons.AddItem(0, 0);
        area.Add<Touchable>(touch =>
        {
            // A finger may slide from one button to the other.
            touch.onEnterCountsAsPressed = true;
            touch.eventiTocco.onEnter += Press;
            touch.eventiTocco.onExit += Press;
            touch.eventiTocco.onRelease += Press;

            void Press(Tocco _) => button.OnClick(touch.activeTouches.Any(finger => finger.isOnGameObject));
        });
        return area.Add<BoxCollider2D>(box => box.IsTrigger = true);
    }

    private static void Fit(BoxCollider2D area, Rect part) => (area.Offset, area.Size) = (part.Center, part.Size);
}
