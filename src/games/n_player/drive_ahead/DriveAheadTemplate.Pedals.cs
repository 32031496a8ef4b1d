using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DriveAhead;

internal static partial class DriveAheadTemplate
{
    private const float PedalHeight = -4.15f;

    private static void AddPedals(SceneObject root) => root.Add<DriveAheadCanvas>(canvas =>
    {
        canvas.singlePlayerButtons = new SceneObject("Pedals for one", root);
        AddPair(canvas.singlePlayerButtons, Player.RED, from: 0, to: 1);
        canvas.twoPlayersButtons = new SceneObject("Pedals for two", root);
        AddPair(canvas.twoPlayersButtons, Player.RED, from: 0, to: 0.5f);
        AddPair(canvas.twoPlayersButtons, Player.BLUE, from: 0.5f, to: 1);
    });

    /// <summary>Two pedals in a part of the screen's width, in its outer corner or, for one person, in both.</summary>
    private static void AddPair(SceneObject parent, Player player, float from, float to)
    {
        var middle = (from + to) / 2;
        var (left, right) = (from, to) switch
        {
            (0, 1) => (-7.9f, 7.9f),
            (0, _) => (-8, -6.2f),
            _ => (6.2f, 8f),
        };
        var pair = parent.AddPoint((middle - 0.5f) * Width, PedalHeight).Owner;
        pair.Add<DriveAheadInputController>(input => input.Buttons =
        [
            AddPedal(parent, player, ButtonDirection.Left, left, from, middle),
            AddPedal(parent, player, ButtonDirection.Right, right, middle, to),
        ]);
    }

    private static DriveAheadMovementInputs AddPedal(SceneObject parent, Player player, ButtonDirection direction, float x, float from, float to)
    {
        var item = parent.AddPoint(x, PedalHeight).Owner;
        item.Add<TapKey>(key =>
        {
            key.Side = PlayerMethods.GetSide(player);
            key.Key = direction == ButtonDirection.Left ? HandKey.Left : HandKey.Right;
            key.Target = item;
        });
        return item.Add<DriveAheadMovementInputs>(pedal =>
        {
            pedal.player = player;
            pedal.buttonDirection = direction;
            pedal.clickedScale = 0.88f;
            pedal.scaleSpeed = 25;
            pedal.buttonVisual = item.AddPicture(player == Player.RED ? "sumo/button-red" : "sumo/button-blue", PedalOrder);

            // The playfield lies on its side, so the screen's width is its height.
            pedal.Area = new Rect(0, from, 1, to - from);
        });
    }
}
