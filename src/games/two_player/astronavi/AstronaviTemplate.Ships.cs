/*
 * Builds one player's ship as a tree of objects and ties it to that player's stick. The root item
 * carries the collision disc, cabin, face and aura, while the hull below it carries the body
 * picture and the engine, because Astronave turns the hull alone. Build calls this once per side,
 * after the star and the hole are in place.
 */
namespace Corvane.Lumira.Astronavi;

/// <content>The ships and the sticks that steer them.</content>
internal static partial class AstronaviTemplate
{
    private static Astronave AddShip(SceneObject root, ControllerAstronavi game, Giocatore giocatore, ColorRamp colors)
    {
        var stick = root.AddStick(giocatore.Side);
        var name = giocatore.Side.Name;
        var up = giocatore.Side.Forward;
        var item = new SceneObject(name, root) { Layer = Layers.Get(FlyingLayer) };
        // The sign of up picks the end of the field: with up at 1 the ship starts at y -6 and its
        // hull is unturned, with -1 it starts at y 6 and the hull is turned by 180 degrees.
        item.Transform.Position2D = new Vector2(0, -up * StartDistance);
        item.AddDisc(0.7f, mass: 1, drag: 2.2f, new Material2D(friction: 0, bounce: 0.8f));

        var hull = new SceneObject("Hull", item);
        AddBody(hull, name);
        hull.Transform.Angle = up > 0 ? 0 : 180;
        item.AddPicture("astronavi/cabin-" + name, FaceOrder);
        var ship = item.Add<Astronave>(ship =>
        {
            ship.giocatore = giocatore;
            ship.controller = game;
            ship.joystick = stick;
            ship.mesh = hull.Transform;
            ship.potenzaMotori = 19;
            ship.velocitaLerpRotazione = 14;
            ship.coloreAurea = colors.Light.WithAlpha(0.35f);
            ship.coloreSfondo = colors.Light.WithAlpha(0);
            // Astronave's OnCreated sets motoreAcceso, whose setter reaches into both this sound
            // and the particles below, so both must be assigned before it runs.
            ship.rumoreMotore = item.AddMotor(Elements.Fire(), topSpeed: 20, volume: 0.3f);
            ship.particellaMotore = AddEngine(hull);
            ship.spriteAurea = new SceneObject("Aura", item).AddPicture("astronavi/aura-" + name, AuraOrder);
            ship.trailAurea = item.AddTrail(1.1f, colors.Light, TrailOrder);
            ship.suonoImpattoAsteroide = Things.WhackNow();
            ship.BumpSound = Things.Bounce();
            ship.Eyes = item.AddFace(size: FaceSize, order: FaceOrder + 1);
            ship.Eyes.Head = giocatore.Side.Head;
            ship.Eyes.Owner.Add<StaysUpright>();
        });
        stick.eventoOnPress.AddRuntimeListener(ship.OnPress);
        // The event's argument is dropped, since OnKeep reads the direction from the stick itself
        // and checks canTap first.
        stick.eventoOnKeep.AddRuntimeListener(_ => ship.OnKeep());
        stick.eventoOnRelease.AddRuntimeListener(ship.OnRelease);
        return ship;
    }

    private static Particles AddEngine(SceneObject hull)
    {
        // Hangs on the hull, so the fire swings round with it as the ship turns.
        var nozzle = new SceneObject("Engine", hull);
        nozzle.Transform.LocalPosition = new Vector3(0, -0.7f, 0);
        return nozzle.Add<Particles>(fire =>
        {
            fire.Looping = true;
            // At 110 a second and lifetimes of 0.2 to 0.4 seconds, some 22 to 44 sparks are alive
            // at once, about 33 on average.
            fire.Rate = 110;
            fire.SortingOrder = EngineOrder;
            fire.Colors = [Palette.Sun.Base, Palette.Sun.Glint, Palette.Tangerine.Base, Palette.Tangerine.Light];
            fire.Size = (0.45f, 0.8f);
            fire.Lifetime = (0.2f, 0.4f);
            fire.Speed = (3, 6);
            fire.Direction = -90;
            fire.Spread = 12;
        });
    }
}
