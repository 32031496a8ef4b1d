/*
 * Builds a character with what it needs for both roles. AddCharacter makes one object for the body
 * and hangs from it the looks, the torch arm, sweat, water and the computer player, then returns
 * the component for the controller to keep. Guard and thief looks both exist from the start, and
 * ImpostaPersonaggio later switches between them, so nothing is built anew when the roles swap.
 * The controller must hold both characters before Rival is read.
 */
namespace Corvane.Lumira.GuardieLadri;

/// <content>The two, each with the looks of a guard and of a thief.</content>
internal static partial class GuardieLadriTemplate
{
    private const float BodyRadius = 1.25f;
    private const float StartPlace = 12.6f;

    /// <summary>How high a torch is held: that far above its place on the ground it is seen, and so is its light.</summary>
    private const float TorchHeight = 1.1f;

    /// <summary>
    /// Longer than BodyRadius by 0.2, so the hand is just outside the body whichever way the arm
    /// turns.
    /// </summary>
    private const float ArmLength = 1.45f;

    /// <summary>Share of the characters' pictures that lies below where they stand.</summary>
    private const float FeetHeight = 30 / 280f;

    private static readonly Material2D Cloth = new(friction: 0, bounce: 0.1f);

    private static PersonaggioGuardieLadri AddCharacter(SceneObject house, ControllerGuardieLadri game, Side side, Transform[] obstacles)
    {
        var item = house.AddItem(0.6f, -side.Forward * StartPlace);
        var runner = item.AddRunner(side, BodyRadius, drag: 5, Cloth);
        runner.Area = Floor;
        var look = new SceneObject("Look", item);
        look.Add<StaysUpright>();
        look.StandOnGround(item.Transform, MiddleOrder);
        look.AddItem(0.1f, -0.1f).AddPicture($"{Folder}/shadow", order: -2);
        // Hung from the body and not from the look, which StaysUpright governs: the arm must be
        // free to point where the guard runs.
        var arm = new SceneObject("Arm", item);
        var character = item.Add<PersonaggioGuardieLadri>(character =>
        {
            character.Side = side;
            character.personaggio = runner;
            character.controller = game;
            // A thief outruns the guard, 9 to 4.6, until light leaves it a share of 0.4: that is
            // 3.6, and the guard gains on it.
            character.velocitaMassimaLadro = 9;
            character.velocitaLadro = 76;
            character.velocitaMassimaGuardia = 4.6f;
            character.velocitaGuardia = 23;
            // Each step covers 5% of what is left: 90 degrees off, the torch turns 4.5, then
            // 4.275, so it lags behind sharp turns.
            character.TorchTurn = 0.05f;
            // Their order follows TipoGuardieLadri, whose value is the index: guard first, thief
            // second.
            character.Looks = [AddLook(look, side, "guard", new Vector2(0, 2), worried: false), AddLook(look, side, "thief", new Vector2(0, 1.76f), worried: true)];
            character.braccio = arm;
            character.fascioLuce = AddTorch(arm, obstacles);
            character.gocceSudore = AddSweat(look);
            character.Water = AddWater(item);
            // Runs silently from the start; Scoperto and Nascosto only fade its volume.
            character.tremolio = item.AddLoop(Things.Ratchet().Pitched(1.8f).Looped(), volume: 0);
            character.suonoMonetaPresa = Elements.Rustle().With(Things.Coin(), 0.03f);
        });
        character.Stick = house.AddStick(side);
        // A function and not a value, since the rival may not be built yet and the roles swap. A
        // thief has nothing to aim at and gets null.
        character.Stick.Get<StickKeys>()!.AimAt(() => character.IsGuardia() ? character.Rival.Place - character.Place : null, within: 24);
        character.Computer = item.Add<ComputerGuardieLadri>(computer =>
        {
            computer.Me = character;
            computer.raycastLayerMask = 1ul << Obstacles;
            computer.sogliaFugaDallaGuardia = 3.1f;
        });
        return character;
    }

    private static Figure AddLook(SceneObject look, Side side, string role, Vector2 face, bool worried)
    {
        var figure = look.AddFigure($"{Folder}/{role}", order: 0, side, face, faceSize: 1.75f, FeetHeight);
        if (worried) figure.Eyes.AddMouth(Mouth.Worry);
        figure.AddFeet($"{Folder}/boot", new Vector2(0.72f, 0.05f), feet =>
        {
            feet.Stride = 1.5f;
            feet.Sound = Things.ThudNow().Pitched(worried ? 2.4f : 1.7f);
            feet.Volume = worried ? 0.1f : 0.16f;
            feet.Dust = Palette.Plum.Light;
        });
        return figure;
    }

    private static FascioTorcia AddTorch(SceneObject arm, Transform[] obstacles)
    {
        var hand = arm.AddItem(ArmLength, 0);
        hand.StandOnGround(hand.Transform, MiddleOrder);
        hand.AddPicture($"{Folder}/torch", order: 1).Hang = -TorchHeight;
        hand.AddPicture($"{Folder}/torch-lip", order: 0).Hang = 0.15f - TorchHeight;
        var beam = arm.AddItem(ArmLength + 0.7f, 0);
        return beam.Add<FascioTorcia>(torch =>
        {
            torch.ostacoli = obstacles;
            // The same radius as the pots' colliders, so shadow and solid pot agree.
            torch.ObstacleRadius = PotRadius;
            torch.Length = 8.8f;
            torch.Room = Room;
            torch.Glow = AddLight(beam, Palette.Sun.Base, LightOrder);
            torch.Core = AddLight(beam, Palette.Sun.Glint, LightOrder + 1);
        });
    }

    private static PolygonRenderer AddLight(SceneObject beam, Color color, int order) =>
        new SceneObject("Light", beam).Add<PolygonRenderer>(light =>
        {
            light.Color = color;
            light.SortingOrder = order;
            light.Hang = -TorchHeight;
        });

    private static Particles AddSweat(SceneObject look)
    {
        var sweat = look.AddItem(0, 3).AddBurst(look.LoadPicture($"{Folder}/drop"), 0, order: 5);
        sweat.Looping = true;
        // Nine drops a second, from Scoperto until Nascosto stops them.
        sweat.Rate = 9;
        sweat.Size = (0.3f, 0.45f);
        sweat.Speed = (3, 5);
        sweat.Spread = 70;
        sweat.Gravity = new Vector2(0, -9);
        return sweat;
    }
}
