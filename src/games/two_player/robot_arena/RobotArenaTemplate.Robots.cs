namespace Corvane.Lumira.Robot;

/// <content>The robots.</content>
internal static partial class RobotArenaTemplate
{
    private const float RobotRadius = 0.72f;
    private const float Thickness = 0.14f;

    /// <summary>From the middle of the mat to where a robot starts.</summary>
    private const float StartPlace = 7.8f;

    private static Robot AddRobot(SceneObject bench, ControllerRobotArena game, Side side)
    {
        var item = bench.AddItem(0, -side.Forward * StartPlace);
        item.Add<CircleCollider2D>(circle => circle.Radius = RobotRadius);
        var body = item.Add<Body2D>(body =>
        {
            body.GravityScale = 0;
            body.Mass = 1;
            body.Drag = 2.5f;
            body.FreezeRotation = true;
            body.Material = new Material2D(friction: 0, bounce: 0.3f);
        });
        var look = new SceneObject("Look", item);
        look.Transform.LocalAngle = side.Angle;
        look.AddThickPicture($"{Folder}/{side.Name}", RobotOrder + 3, Thickness);
        look.AddItem(-0.7f, 0).AddThickPicture($"{Folder}/track", RobotOrder, Thickness);
        look.AddItem(0.7f, 0).AddThickPicture($"{Folder}/track", RobotOrder, Thickness);
        look.AddItem(0, 0.73f).AddThickPicture($"{Folder}/{side.Name}-bumper", RobotOrder, Thickness);
        return item.Add<Robot>(robot =>
        {
            robot.giocatore = side.Giocatore;
            robot.controller = game;
            robot.joystick = bench.AddStick(side);
            robot.myRigid = body;
            robot.direzione = look.Transform;
            robot.raggioStupidita = 12;
            robot.velocita = 26;
            robot.velocitaMassima = 5;
            robot.tempoSpinta = 0.35f;
            robot.potenzaSpinta = 9;
            robot.Eyes = look.AddFace(new Vector2(0, 0.24f), size: 0.92f, order: RobotOrder + 4);
            robot.Eyes.Head = side.Head;
            robot.Counter = AddCounter(item, side);
            robot.particelleScintille = item.AddBurst(ParticleShape.Star, 2, EffectOrder, Palette.Sun.Base, Palette.Shell.Light);
            robot.Smoke = item.AddSmoke(size: 1.8f, RobotOrder + 5);
            robot.suoniRobot = [Things.Clash(), Things.Pan()];
            robot.ShoveSound = Things.Clack().And(Things.Creak());
            item.AddMotor(Things.ToyMotor(), topSpeed: 6, volume: 0.25f);
        });
    }

    private static LifeCounter AddCounter(SceneObject robot, Side side)
    {
        var place = new SceneObject("Counter", robot);
        place.Add<StaysUpright>();
        return place.Add<LifeCounter>(counter =>
        {
            counter.Area = Half - new Vector2(0.5f, 0.8f);
            counter.Number = place.AddInterface("Life", EffectOrder + 1).AddLabel("", 110, FontWeight.Bold);
            counter.Number.Color = side.Colors.Light;
            counter.Number.LipColor = side.Colors.Lip;
            counter.Number.Owner.Active = false;
        });
    }
}
