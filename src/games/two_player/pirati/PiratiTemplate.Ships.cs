namespace Corvane.Lumira.Pirati;

/// <content>The ships and what they hide behind.</content>
internal static partial class PiratiTemplate
{
    private const float ShipDistance = 7.8f;

    /// <summary>From the middle to the umbrella's rim.</summary>
    private const float ShieldDistance = 5.5f;

    private static NavePirata AddShip(SceneObject sea, ControllerPirati game, Side side)
    {
        var item = sea.AddItem(0, -side.Forward * ShipDistance);
        var foam = new SceneObject("Foam", item);
        foam.AddPicture($"{Folder}/foam", SeaOrder + 1);
        var hull = new SceneObject("Hull", item);
        var planks = hull.AddThickPicture($"{Folder}/ship-{side.Name}", ShipOrder, thickness: 0.17f);
        hull.AddItem(0.55f, 0).AddPicture($"{Folder}/sail-{side.Name}", ShipOrder + 1);
        var face = hull.AddItem(-1.75f, 0);
        face.Add<StaysUpright>();
        var nest = item.AddItem(0.9f, 0);
        nest.Add<StaysUpright>();

        var shield = sea.AddItem(0, -side.Forward * ShieldDistance);
        var umbrella = new SceneObject("Umbrella", shield);
        var picture = umbrella.AddItem(0, 0);
        picture.Transform.LocalAngle = 90;
        picture.AddPicture($"{Folder}/umbrella-{side.Name}", ShieldOrder).FlipX = side == Side.Blue;
        var ship = item.Add<NavePirata>(ship =>
        {
            ship.giocatore = side.Giocatore;
            ship.controller = game;
            ship.Hull = new Vector2(3.6f, 1.65f);
            ship.scafoNave = planks;
            ship.scudo = shield.Transform;
            ship.scudoMesh = umbrella;
            ship.Dome = new Vector2(1.29f, 1.11f);
            ship.vincoliMassimoScudo = 3.8f;
            ship.velocitaLerp = 14;
            ship.Eyes = face.AddFace(size: 2.4f, order: ShipOrder + 2);
            ship.Eyes.Head = side.Head;
            ship.Parrot = nest.AddFigure($"{Folder}/parrot", ParrotOrder, side, face: new Vector2(0, 0.25f), faceSize: 0.62f);
            ship.Feathers = nest.AddBurst(sea.LoadPicture($"{Folder}/feather"), 4, EffectOrder).With(size: (0.5f, 0.8f));
            ship.Burst = item.AddCrash(size: 3, ShieldOrder + 2);
            ship.suonoScudo = Things.Drum();
        });
        AddHand(sea, ship);
        return ship;
    }

    private static void AddHand(SceneObject sea, NavePirata ship)
    {
        var half = sea.AddHalf(ship.giocatore.Side);
        half.eventiTocco.onPress += ship.OnPress;
        half.eventiTocco.onPress += ship.OnKeep;
        half.eventiTocco.onKeep += ship.OnKeep;
        half.eventiTocco.onRelease += ship.OnRelease;
        half.Owner.Add<DragKeys>(keys =>
        {
            keys.Reach = 110;
            keys.Side = ship.giocatore.Side;
            keys.Target = ship.scudo.Owner;
        });
    }
}
