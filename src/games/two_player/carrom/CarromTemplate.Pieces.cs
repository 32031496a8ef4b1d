/*
 * Builds the carrom board and makes one puck, striker or pocket per call, each as a scene object
 * under the given root. Build runs these methods while it sets up the scene, and hands the pucks,
 * strikers and pockets they return to the controller. Each method makes the object with its body,
 * collider and pictures first, because the component added last is given references to them. Most
 * sizes and places come from Board, so the rails, pieces and pockets change together with its
 * values.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Carrom;

/// <summary>The board and what lies on it.</summary>
internal static partial class CarromTemplate
{
    /// <summary>
    /// Needs the camera to be under root already, since CarromCamera looks it up there; Build calls
    /// AddCamera first.
    /// </summary>
    private static void AddBoard(SceneObject root, Material2D rails)
    {
        const float thickness = 4;
        var board = new SceneObject("Board", root) { Layer = Layers.Get("Rails") };
        var look = board.AddItem(0, 0);
        look.Add<StaysUpright>();
        look.AddPicture("carrom/board", order: -10);
        board.AddPicture("carrom/lanes", order: -9);
        foreach (var side in new[] { Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY })
        {
            board.Add<BoxCollider2D>(rail =>
            {
                // The centre lies half a thickness beyond Board.Half, so the inner face of the
                // rail is exactly at Board.Half on each side.
                rail.Offset = side * (Board.Half + thickness / 2);
                // The side's own axis gets the thickness, the other axis the full length. For
                // UnitX that is 4 wide and 2 * Board.Half + 8 high, so the rails overlap at the
                // corners and leave no gap there.
                rail.Size = new Vector2(thickness) + 2 * (Board.Half + thickness / 2) * new Vector2(MathF.Abs(side.Y), MathF.Abs(side.X));
                // Build gives the same material to AddPhysics, which passes it to CarromPhysics
                // along with the bounciness of the board. A material made here would not be the
                // one that CarromPhysics holds.
                rail.Material = rails;
            });
        }

        // The four limit points lie beyond the playing field by the frame and the lip, so that the
        // limits take in the whole board and not just the part inside the rails.
        var edge = Board.Half + Board.Frame + Board.Lip;
        root.Add<CarromCamera>(view =>
        {
            view._camera = root.GetInChildren<Camera>()!;
            view._cameraLimitLeft = board.AddPoint(-edge, 0);
            view._cameraLimitRight = board.AddPoint(edge, 0);
            view._cameraLimitTop = board.AddPoint(0, edge);
            view._cameraLimitBottom = board.AddPoint(0, -edge);
        });
    }

    private static CarromPuck AddPuck(SceneObject root, PuckType type)
    {
        // Whatever is neither red nor blue gets the queen's picture.
        var picture = type switch
        {
            PuckType.RED_PUCK => "carrom/bee-red",
            PuckType.BLUE_PUCK => "carrom/bee-blue",
            _ => "carrom/queen",
        };
        var item = new SceneObject("Puck", root) { Layer = Layers.Get("Pucks") };
        var body = item.AddDisc(Board.PuckRadius, mass: 1, drag: 1, new Material2D());
        // StaysUpright sits on this child and not on the item with the body, so it concerns the
        // pictures and leaves the disc to physics.
        var look = new SceneObject("Look", item);
        look.Add<StaysUpright>();
        look.AddPicture("carrom/shadow", order: 2);
        var figure = look.AddFigure(picture, order: 10, face: new Vector2(0, 0.18f), faceSize: 1.25f);
        figure.Eyes.Head = Head.Small;
        var wings = new SceneObject("Wings", figure.Owner);
        wings.AddPicture("carrom/wings", order: -1);
        if (type == PuckType.QUEEN_PUCK) figure.Owner.AddPicture("carrom/crown", order: 3);
        return item.Add<CarromPuck>(puck =>
        {
            puck.Type = type;
            puck._puckRigidbody = body;
            // Relies on AddDisc above: nothing else in this method gives the item a circle
            // collider.
            puck._puckCollider = item.Get<CircleCollider2D>()!;
            puck._puckRotatingIcon = wings.Transform;
            puck._puckHitAudio = Things.Clack();
            puck.RailAudio = Things.Knock();
            puck._puckPocketAudio = BeeSounds.Nosedive();
            puck.Look = look.Transform;
            puck.Figure = figure;
        });
    }

    private static CarromStriker AddStriker(SceneObject root, Player player)
    {
        var item = new SceneObject("Striker", root) { Layer = Layers.Get("Strikers") };
        // Starts the striker in the middle of its own bar. AddBar puts the bar at the same
        // distance, below the centre for red and above it for blue, so both signs must agree.
        item.Transform.Position2D = new Vector2(0, -player.Side.Forward * Board.Bar);
        var body = item.AddDisc(Board.StrikerRadius, mass: 1, drag: 1, new Material2D());
        var look = new SceneObject("Look", item);
        look.Add<StaysUpright>();
        look.AddPicture("carrom/brim", order: 2);
        var hat = new SceneObject("Hat", look);
        hat.AddPicture("carrom/hat", order: 19);
        var figure = look.AddFigure("carrom/striker", order: 20, player.Side, face: new Vector2(0, 0.1f), faceSize: 1.2f);
        return item.Add<CarromStriker>(striker =>
        {
            striker._strikerRigidbody = body;
            striker._strikerCollider = item.Get<CircleCollider2D>()!;
            striker._strikerRotateIcon = hat.Transform;
            striker._strikerHitAudio = Things.Clack().Pitched(0.8f);
            striker.RailAudio = Things.Knock().Pitched(0.85f);
            striker._strikerLaunchAudio = Things.BowString();
            striker._strikerPocketAudio = Elements.Plunge().With(Voices.Ouch(player.Side.Head), 0.1f);
            // AddKeys reads the reach of this aim later, so the aim has to be set before the keys
            // are added.
            striker.Aim = item.AddPullAim(Board.StrikerRadius, reach: 8, order: 4, aim =>
            {
                aim.DeadZone = 1;
                aim.ShowsHold = true;
                aim.Sight = 10;
                // The layer of the strikers is left out, so the aiming line is stopped by pucks
                // and rails but not by a striker's own disc.
                aim.Line.Obstacles = Layers.Mask("Pucks", "Rails");
                aim.Figure = figure.Transform;
            });
            striker.Figure = figure;
        });
    }

    /// <summary>
    /// Takes x and y as signs, each -1 or 1, which pick the corner: (1, -1) is the lower right one.
    /// </summary>
    private static CarromPocket AddPocket(SceneObject root, int x, int y)
    {
        var item = new SceneObject("Pocket", root);
        item.Transform.Position2D = Board.Pocket * new Vector2(x, y);
        return item.Add<CarromPocket>(pocket =>
        {
            pocket.IsBottomPocket = y < 0;
            pocket._pocketCollider = item.Add<CircleCollider2D>(mouth =>
            {
                // As a trigger the mouth lets a puck slide in; a solid collider would throw it
                // back.
                mouth.IsTrigger = true;
                mouth.Radius = Board.PocketRadius;
            });
            pocket._redParticle = Palette.Red.Light;
            pocket._blueParticle = Palette.Blue.Light;
            pocket._queenParticle = Palette.Grape.Light;
            pocket._goalParticle = AddSplash(item, ParticleShape.Dot, count: 10);
            pocket._ringParticle = AddSplash(item, ParticleShape.Star, count: 6);
        });
    }

    private static Particles AddSplash(SceneObject pocket, ParticleShape shape, int count) =>
        pocket.AddBurst(shape, count, order: 60).With(size: (0.5f, 1.1f), speed: (8, 22));
}
