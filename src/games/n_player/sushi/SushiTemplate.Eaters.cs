namespace Corvane.NPlayers.Sushi;

/// <content>Who eats, and with what.</content>
internal static partial class SushiTemplate
{
    /// <summary>From the middle of the plate to whoever eats there.</summary>
    private const float Seat = 3.98f;

    /// <summary>Length of a chopstick, from its tip to where the hand holds it.</summary>
    private const float StickLength = 1.5f;

    /// <summary>Where the hand holds a chopstick, in its picture.</summary>
    private static readonly Vector2 Grip = new(0.5f, 0.16f);

    private static BacchetteSushi AddChopsticks(SceneObject table, ControllerSushi game, Side side)
    {
        var place = table.AddItem(0, -side.Forward * Seat);
        place.AddThickPicture($"{Folder}/mat", TableOrder, thickness: 0.08f);
        var eater = new SceneObject("Eater", place);
        eater.Add<StaysUpright>();
        var figure = eater.AddFigure($"{Folder}/diner", EaterOrder, side, face: new Vector2(0, 0.45f), faceSize: 1.15f);

        var ring = table.AddItem(0, -side.Forward * Track);
        var sticks = new SceneObject("Chopsticks", ring);
        sticks.Transform.LocalAngle = side == Side.Red ? 48 : 228;
        var hand = sticks.AddItem(0, -StickLength);
        var glove = new SceneObject("Hand", hand);
        glove.Transform.Angle = 0;
        glove.Add<StaysUpright>();
        glove.AddPicture($"{Folder}/hand-{side.Name}", StickOrder + 3);
        return place.Add<BacchetteSushi>(chopsticks =>
        {
            chopsticks.Side = side;
            chopsticks.controller = game;
            chopsticks.velocitaRitorno = 0.3f;
            chopsticks.posizioneSushi = ring.Transform;
            chopsticks.raggioCerchioSushi = 0.54f;
            chopsticks.visualizzazioneDanno = ring.AddPicture($"{Folder}/ring-{side.Name}", RingOrder);
            chopsticks.Hand = sticks;
            chopsticks.bacchettaDestra = AddStick(hand, side);
            chopsticks.bacchettaSinistra = AddStick(hand, side);
            chopsticks.Eater = figure;
            chopsticks.Hungry = Sprite.Load($"{Folder}/hungry");
            chopsticks.Chewing = Sprite.Load($"{Folder}/chewing");
            chopsticks.Mouth = figure.Eyes.AddMouth(chopsticks.Hungry);
            chopsticks.bocca = chopsticks.Mouth.Transform;
            chopsticks.suonoPreso = Elements.Squelch();
            chopsticks.suonoPresoOnigiri = Things.Gong();
        });
    }

    private static Transform AddStick(SceneObject hand, Side side)
    {
        var stick = new SceneObject("Stick", hand);
        stick.AddPicture($"{Folder}/stick-lip", StickOrder, Grip).Hang = 0.05f;
        stick.AddPicture($"{Folder}/stick-{side.Name}", StickOrder + 1, Grip);
        return stick.Transform;
    }
}
