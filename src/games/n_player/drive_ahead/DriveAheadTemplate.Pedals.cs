/*
 * Builds two sets of pedals, one for a single player over the whole width and one that gives each
 * of two players a half. The canvas holds both sets. Each pair has its own
 * DriveAheadInputController, which finds the touched pedal by its Area, and each pedal also takes
 * a key of its side.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DriveAhead;

internal static partial class DriveAheadTemplate
{
    private const float PedalHeight = -4.15f;

    private static SceneObject AddPedals(SceneObject root)
    {
        var pedals = new SceneObject("Pedals", root);
        pedals.Add<DriveAheadCanvas>(canvas =>
        {
            canvas.singlePlayerButtons = new SceneObject("For one", pedals);
            AddPair(canvas.singlePlayerButtons, Player.RED, left: -7.9f, right: 7.9f, from: 0, to: 1);
            canvas.twoPlayersButtons = new SceneObject("For two", pedals);
            AddPair(canvas.twoPlayersButtons, Player.RED, left: -8, right: -6.2f, from: 0, to: 0.5f);
            AddPair(canvas.twoPlayersButtons, Player.BLUE, left: 6.2f, right: 8, from: 0.5f, to: 1);
        });
        return pedals;
    }

    /// <summary>Two pedals that share a part of the screen's width; the border lies in the middle between them.</summary>
    private static void AddPair(SceneObject parent, Player player, float left, float right, float from, float to)
    {
        var middle = (left + right) / 2;
        // Turns a place in the playfield, whose middle is 0, into a share from 0 to 1. The single
        // pair has its middle at 0 and so its border at 0.5; red's pair of two has it at -7.1,
        // which moves the border 7.1 / Width below 0.5. It must stay between from and to, or a
        // pedal's area gets a negative size.
        var border = 0.5f + middle / Width;
        parent.AddItem(middle, PedalHeight).Add<DriveAheadInputController>(input => input.Buttons =
        [
            AddPedal(parent, player, ButtonDirection.Left, left, from, border),
            AddPedal(parent, player, ButtonDirection.Right, right, border, to),
        ]);
    }

    private static DriveAheadMovementInputs AddPedal(SceneObject parent, Player player, ButtonDirection direction, float x, float from, float to)
    {
        var item = parent.AddItem(x, PedalHeight);
        item.Add<TapKey>(key =>
        {
            key.Side = player.Side;
            key.Key = direction == ButtonDirection.Left ? HandKey.Left : HandKey.Right;
            key.Target = item;
            // The key counts as a finger held on this pedal.
            key.Gesture = HandGesture.Hold;
        });
        return item.Add<DriveAheadMovementInputs>(pedal =>
        {
            pedal.player = player;
            pedal.buttonDirection = direction;
            pedal.clickedScale = 0.88f;
            pedal.scaleSpeed = 25;
            pedal.buttonVisual = item.AddPicture($"{Folder}/pedal-{player.Side.Name}-{(direction == ButtonDirection.Left ? "left" : "right")}", PedalOrder);

            // The playfield lies on its side, so the screen's width is its height.
            pedal.Area = new Rect(0, from, 1, to - from);
        });
    }
}
