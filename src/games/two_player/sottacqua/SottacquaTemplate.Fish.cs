/*
 * Puts together the two fish and the whale and wires their parts to the components that move them.
 * A fish is nested: the item carries the body and never turns, Direction turns to where it swims,
 * and Look below it rolls over and holds the figure, goggles and tail. The whale hangs on the view
 * and so travels with it. AddFish reads containerCamera from the controller, which must therefore
 * be set before.
 */
namespace Corvane.Lumira.Sottacqua;

/// <content>The fish, and the whale behind them.</content>
internal static partial class SottacquaTemplate
{
    /// <summary>
    /// Two fish side by side need 4 * 0.64 = 2.56 units, and the narrowest ways are 3.2 high. Check
    /// those when changing this.
    /// </summary>
    private const float FishRadius = 0.64f;
    /// <summary>
    /// Both the fish's speed limit and the value its swimming sound is given, so the two change
    /// together.
    /// </summary>
    private const float TopSpeed = 8.5f;

    /// <summary>How many times larger than it is drawn the whale is.</summary>
    private const float WhaleSize = 2.3f;

    private static PesceSottacqua AddFish(SceneObject root, ControllerSottacqua game, Side side)
    {
        var item = root.AddItem(-side.Forward * 2.1f, 3);
        item.Add<CircleCollider2D>(circle => circle.Radius = FishRadius);
        var body = item.Add<Body2D>(body =>
        {
            body.GravityScale = 0;
            body.Drag = 4.5f;
            // A collision can't turn the item; only PesceSottacqua turns the fish, by way of
            // Direction.
            body.FreezeRotation = true;
            body.Material = new Material2D(friction: 0, bounce: 0.4f);
        });
        var direction = new SceneObject("Direction", item);
        direction.Transform.Angle = side.Angle;
        var (look, tail) = AddLook(direction, side);
        return item.Add<PesceSottacqua>(fish =>
        {
            fish.giocatore = side.Giocatore;
            fish.controller = game;
            fish.rigidbodyPesce = body;
            fish.pesce = direction.Transform;
            fish.Look = look;
            fish.pendoloCoda = tail;
            fish.pendoloCorpo = AddWag(look.Figure.Owner, 4);
            fish.intervalloVelocitaPendolo = new Vector2(0.9f, 2.2f);
            fish.velocitaRotazione = 12;
            fish.velocitaAccelerazione = 38;
            fish.velocitaMassima = TopSpeed;
            fish.durataInvicibilitaDanno = 2;
            fish.velocitaLampeggia = 0.15f;
            fish.coloreLampeggia = Color.White.WithAlpha(0.6f);
            fish.potenzaSbalzo = 9;
            // A point on the view, 2 ahead of its middle, so it moves on with the camera and a
            // computer's fish without a checkpoint keeps up.
            fish.checkpointSenzaMeta = game.containerCamera.Owner.AddPoint(2, 0);
            fish.Crash = root.AddCrash(3.2f, EffectOrder);
            fish.suonoBolla = [Elements.Drop(), Elements.Drop().Pitched(1.25f)];
            fish.suonoMorso = [Snap()];
            fish.suonoDannoCorallo = [Things.Crack().With(Things.ThudNow())];
            item.AddMotor(Elements.Bubbles().Looped(), TopSpeed, volume: 0.3f).Pitch = side == Side.Red ? (0.9f, 1.3f) : (0.75f, 1.1f);
            fish.Stick = AddSteering(root, fish, side);
        });
    }

    /// <summary>The playfield lies on its side, and so do the stick's directions.</summary>
    private static JoystickMobile AddSteering(SceneObject root, PesceSottacqua fish, Side side)
    {
        var stick = root.AddStick(side);
        // Muovi adds a force meant for one physics step; called once a frame instead, the push
        // would depend on the frame rate.
        stick.onFixedUpdate = true;
        stick.eventoOnKeep.AddRuntimeListener(way => fish.Muovi(Rotations.Turn(way, -90)));
        return stick;
    }

    private static (FishLook Look, Pendolo Tail) AddLook(SceneObject direction, Side side)
    {
        var look = new SceneObject("Look", direction);
        // The picture looks to the right, with the tail at negative X, while Direction's upper
        // side is the front. A quarter turn brings the two together.
        look.Transform.LocalAngle = 90;
        // FishLook.Spin turns the figure's parent and leaves it at angle 0, so that parent must
        // not have an angle of its own, as Look has with its 90 degrees.
        var figure = new SceneObject("Spin", look).AddFigure(
            $"{Folder}/fish", FishOrder, side, face: new Vector2(34, 17) / PixelsPerUnit, faceSize: 0.98f, feet: 78 / 168f);
        figure.Eyes.SortingOrder = 3;
        var goggles = figure.Owner.AddItem(34 / PixelsPerUnit, 14 / PixelsPerUnit);
        goggles.AddPicture($"{Folder}/goggles", 2, new Vector2(120 / 180f, 52 / 138f));
        var tail = figure.Owner.AddItem(-68 / PixelsPerUnit, -4 / PixelsPerUnit);
        // The pivot lies 56 of 64 pixels along, near the end that joins the body, so the tail wags
        // about its root.
        tail.AddPicture($"{Folder}/tail-{side.Name}", -1, new Vector2(56 / 64f, 56 / 108f));
        return (look.Add<FishLook>(fish => (fish.Figure, fish.Goggles) = (figure, goggles.Add<Goggles>())), AddWag(tail, 24));
    }

    /// <summary>Teeth that meet, a fish that spins off, and its goggles.</summary>
    private static Recipe Snap() => Things.WhackNow().Pitched(1.2f).With(Things.Clack()).And(Things.Boing(), after: 0.15f);

    private static Pendolo AddWag(SceneObject item, float angle) => item.Add<Pendolo>(wag => wag.angolo = angle);

    private static Whale AddWhale(SceneObject view, ControllerSottacqua game)
    {
        // Fewer pixels to a unit, 84 / 2.3 or about 36.5, make the pictures 2.3 times larger. It
        // waits at -9.3, beyond the edge that holds the fish.
        var item = view.AddItem(-9.3f, 0).WithPictures(PixelsPerUnit / WhaleSize);
        item.AddPicture($"{Folder}/whale", WhaleOrder, new Vector2(204 / 354f, 120 / 236f));
        // Offsets don't grow with the pictures, so they are multiplied by WhaleSize by hand: 62
        // pixels become about 1.7 units.
        var mouth = item.AddItem(62 / PixelsPerUnit * WhaleSize, -8 / PixelsPerUnit * WhaleSize);
        mouth.AddPicture($"{Folder}/whale-mouth", WhaleOrder + 1);
        var lips = item.AddItem(mouth.Transform.LocalPosition.X, mouth.Transform.LocalPosition.Y);
        lips.AddPicture($"{Folder}/whale-lips", WhaleOrder + 1);
        return item.Add<Whale>(whale =>
        {
            whale.Lips = lips;
            whale.controller = game;
            whale.Mouth = mouth.Transform;
            whale.Breath = AddBreath(item);
            whale.Leftover = AddLeftover(item);
            whale.YawnSound = Voices.Yawn(Head.Big).Pitched(0.8f);
            whale.GulpSound = Voices.Gulp();
            whale.BurpSound = Voices.Burp(Head.Big);
        });
    }

    private static Particles AddBreath(SceneObject whale)
    {
        // BreathOrder lies between the whale's and the fish's, so the bubbles pass in front of the
        // whale and behind the fish.
        var breath = whale.AddItem(4, 0).AddBurst(whale.LoadPicture($"{Folder}/bubble"), 14, BreathOrder).With(size: (0.25f, 0.8f), speed: (9, 26));
        breath.Direction = 0;
        breath.Spread = 14;
        breath.Area = new Vector2(0.5f, 1.2f);
        breath.Drag = 1.4f;
        breath.Spin = default;
        breath.Lifetime = (0.9f, 1.6f);
        return breath;
    }

    /// <summary>Goggles are hard to digest.</summary>
    private static Particles AddLeftover(SceneObject whale)
    {
        // A single particle, and both ends of each range are equal, so the goggles fly out the
        // same way each time.
        var goggles = whale.AddItem(3, 0).AddBurst(whale.LoadPicture($"{Folder}/goggles"), 1, FishOrder).With(size: (2.2f, 2.2f), speed: (16, 16));
        goggles.Direction = 12;
        goggles.Spread = 0;
        goggles.Lifetime = (3, 3);
        return goggles;
    }
}
