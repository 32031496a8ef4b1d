using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Basket;

/// <content>What moves in space, and what stands in its way.</content>
internal static partial class BasketTemplate
{
    private const float WallHeight = 60;
    private const float WallThickness = 6;

    private static readonly Material2D Concrete = new(friction: 0.3f, bounce: 0.45f);
    private static readonly Material2D Cushion = new(friction: 0.1f, bounce: 0.85f);

    /// <summary>So smooth that no ball comes to rest on a rim.</summary>
    private static readonly Material2D Iron = new(friction: 0, bounce: 0.2f);

    private static SceneObject Create(string name, SceneObject parent, Vector3 place)
    {
        var item = new SceneObject(name, parent) { Layer = Layers.Get(Space) };
        item.Transform.LocalPosition = place;
        return item;
    }

    private static Transform Mark(SceneObject root, string name, Vector3 place) => Create(name, root, place).Transform;

    /// <summary>Fingers feel for the ball from straight above. It draws nothing.</summary>
    private static Camera AddFingersEye(SceneObject root)
    {
        var eye = Create("Eye", root, new Vector3(0, 40, 0));
        eye.Transform.LocalRotation = Rotations.FromAngles(90, 0, 0);
        return eye.Add<Camera>(camera =>
        {
            camera.Size = ViewHeight / 2;
            camera.Order = 1;
            camera.ClearsBackground = false;
            camera.LayerMask = Layers.Mask(Space);
        });
    }

    private static void AddSolids(SceneObject root, ControllerBasket game)
    {
        const float half = WallThickness / 2;
        var ground = AddSolid(root, new Vector3(0, -half, 0), new Vector3(40, WallThickness, 60), Concrete);
        ground.Add<Feeler>(feeler => feeler.Touched = game.PallaToccaPerTerra);
        ground.AddHitSound(Things.Basketball(), loudestSpeed: 25);
        foreach (var end in (float[])[-1, 1])
        {
            AddSolid(root, new Vector3(end * (Court.HalfWidth + half), WallHeight / 2, 0), new Vector3(WallThickness, WallHeight, 60), Cushion);
            var forehead = AddSolid(root, new Vector3(0, WallHeight / 2, end * (Court.HalfLength + half)), new Vector3(40, WallHeight, WallThickness), Cushion);
            forehead.Add<Feeler>(feeler => feeler.Hit = _ => (end < 0 ? game.canestroRosso : game.canestroBlu).Moose.Bump());
        }
    }

    private static SceneObject AddSolid(SceneObject root, Vector3 place, Vector3 size, Material2D material)
    {
        var solid = Create("Solid", root, place);
        solid.Add<BoxCollider3D>(box =>
        {
            box.Size = size;
            box.Material = material;
        });
        return solid;
    }

    private static void AddBall(SceneObject root, ControllerBasket game, Camera eye)
    {
        var ball = Create("Ball", root, new Vector3(0, Court.BallRadius, 0));
        ball.Add<SphereCollider3D>(sphere => sphere.Radius = Court.BallRadius);
        game.pallaTrans = ball.Transform;
        game.pallaRigid = ball.Add<Body3D>(body =>
        {
            body.FreezeRotation = true;
            body.Drag = 0.1f;
        });
        game.scriptGravitaDoppia = ball.Add<ApplicaForzaCostante>(force => force.force = new Vector3(0, -30, 0));
        ball.Add<LimitaVelocita>(limit => limit.velocitaMassima = 38);
        game.touchablePalla = ball.Add<Touchable>(area => area.telecamera = eye);
        game.touchablePalla.ExpectsFlick(_ => game.IsTaken);
        game.draggablePalla = ball.Add<Draggable>(drag =>
        {
            drag.springForce = 70;
            drag.CarryHeight = Court.RimHeight;
            drag.eventoOnBeginDrag = _ => game.PallaPresa();
            drag.eventoOnEndDrag = _ => game.LanciaPalla();
        });
        AddBallPicture(root, game);
        game.ombraPalla = Mark(root, "Shadow", Vector3.Zero);
        var shadow = new SceneObject("Shadow picture", root);
        shadow.AddPicture("basket/shadow", ShadowOrder);
        shadow.Add<SeenFromAbove>(picture => picture.Thing = game.ombraPalla);
        game.Patience = ball.Add<Patience>(patience =>
        {
            patience.Enabled = false;
            patience.Game = game;
            patience.Seconds = 6;
            patience.Warning = 2.5f;
            patience.Dial = game.BallPicture.Owner.AddItem(0, 0);
            patience.Dial.Active = false;
            patience.Dial.Add<StaysUpright>();
            patience.Dial.AddPicture("basket/clock", ClockOrder);
            patience.Ring = patience.Dial.AddRing(3.25f, Palette.Sun, ClockOrder + 1);
            patience.WarningSound = Signals.TimeShort();
        });
    }

    private static Canestro AddHoop(SceneObject root, ControllerBasket game, Player player)
    {
        var end = -player.Side.Forward;
        var hoop = Create("Hoop", root, new Vector3(-end * Court.HoopAside, Court.RimHeight, end * Court.HoopDistance));
        hoop.Add<RingCollider3D>(ring =>
        {
            ring.Radius = Court.RimRadius;
            ring.Thickness = Court.RimThickness;
            ring.Material = Iron;
        });
        var net = Create("Net", hoop, new Vector3(0, -0.8f, 0));
        net.Add<SphereCollider3D>(sphere =>
        {
            sphere.IsTrigger = true;
            sphere.Radius = 0.3f;
        });
        var basket = hoop.Add<Canestro>(c =>
        {
            c.controllerBasket = game;
            c.player = player;
            c.suonoBordo = Things.Pan().Pitched(0.8f);
            c.Moose = AddMoose(root, game, player);
            c.mesh = AddHoopPicture(c.Moose.Owner, player);
            var nose = Court.HoopDistance - MathF.Abs(end * HeadDistance + NoseHeight);
            c.entrataPalla = Mark(hoop, "Nose", new Vector3(0, 0, -end * nose));
        });
        hoop.Add<Feeler>(feeler => feeler.Hit = basket.ToccaBordo);
        net.Add<Feeler>(feeler => feeler.Entered = basket.PallaInRete);
        return basket;
    }

    private static CPU_Basket AddComputer(SceneObject root, ControllerBasket game)
    {
        var hand = Create("Computer", root, new Vector3(0, 2.7f, 6));
        return hand.Add<CPU_Basket>(cpu =>
        {
            cpu.controller = game;
            cpu.touchablePalla = game.touchablePalla;
            cpu.canestroRosso = game.canestroRosso.Transform;
            cpu.myTrans = hand.Transform;
        });
    }
}
