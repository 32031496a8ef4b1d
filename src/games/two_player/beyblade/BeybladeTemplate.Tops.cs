namespace Corvane.Lumira.Beyblade;

/// <content>The tops.</content>
internal static partial class BeybladeTemplate
{
    private const float TopRadius = 0.78f;

    /// <summary>How many pixels of the tops' pictures make a unit.</summary>
    private const float TopPixelsPerUnit = 150;

    /// <summary>Where red starts, and blue opposite.</summary>
    private static readonly Vector3 Start = new(-1.5f, 0, -0.2f);

    private static Beyblade AddTop(SceneObject stand, ControllerBeyBlade game, Giocatore giocatore)
    {
        var side = giocatore.Side;
        var item = new SceneObject($"{side} top", stand) { Tag = giocatore.IsRosso() ? "GiocatoreSUD" : "GiocatoreNORD" };
        item.Transform.Position = side.Forward * Start;
        item.Add<Body3D>(body =>
        {
            body.UseGravity = false;
            body.FreezeRotation = true;

            // With more, two who chase each other circle for minutes, and never meet nor fall.
            body.Drag = 0.45f;
        });
        item.AddMotor(TopSounds.Hum(), topSpeed: 8, volume: 0.5f).Volume = (0.15f, 0.5f);
        return item.Add<Beyblade>(top =>
        {
            top.giocatore = giocatore;
            top.controller = game;
            top.joystick = stand.AddStick(side);
            top.velocita = 10;
            top.potenzaAttrazioneCentro = 4.2f;
            top.potenzaCollisione = 3.3f;
            top.velocitaMassima = 10;
            top.collisore = item.Add<SphereCollider3D>(sphere =>
            {
                sphere.Radius = TopRadius;
                sphere.Material = new Material2D(friction: 0, bounce: 0.2f);
            });
            top.Look = AddLook(stand, top, side);
        });
    }

    private static TopLook AddLook(SceneObject stand, Beyblade top, Side side)
    {
        var item = new SceneObject($"{side} look", stand).WithPictures(TopPixelsPerUnit);
        var ring = item.AddItem(0, 0);
        ring.AddThickPicture($"{Folder}/ring-{side.Name}", order: 2, thickness: 0.12f);
        var cap = item.AddItem(0, 0);
        cap.AddThickPicture($"{Folder}/cap-{side.Name}", order: 5, thickness: 0.07f);
        var face = item.AddItem(0, 0);
        face.AddPicture($"{Folder}/knob-{side.Name}", order: 6);
        return item.Add<TopLook>(look =>
        {
            look.Top = top;
            look.Group = item.Add<SortingGroup>();
            (look.StandingOrder, look.FallenOrder) = (TopOrder, FallenOrder);
            look.Parts = [(ring.Transform, 0.3f), (cap.Transform, 0.7f), (face.Transform, 1)];
            look.spriteRotazione = [ring.Transform, cap.Transform];
            look.velocitaRotazione = -side.Forward * 500;
            look.trailRenderer = item.AddTrail(0.8f, side.Colors.Light, TrailOrder);
            look.curvaCaduta = Curve.Through((0, 0), (0.75f, 0.95f), (0.87f, 0.85f), (1, 1));
            look.Eyes = face.AddFace(size: 0.8f, order: 7);
            look.Eyes.Head = side.Head;
            look.Eyes.AddMouth(Sprite.Load($"{Folder}/smirk"));
            look.FallSound = Things.SlideWhistle();
        });
    }
}
