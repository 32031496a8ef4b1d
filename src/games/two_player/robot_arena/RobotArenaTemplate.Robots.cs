namespace Corvane.Lumira.Robot;

/// <content>The robots.</content>
internal static partial class RobotArenaTemplate
{
    private const float RobotRadius = 0.72f;

    /// <summary>From the middle of the mat to where a robot starts, off every line of fire.</summary>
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
        look.Transform.LocalAngle = side == Side.Red ? 0 : 180;
        look.AddThickPicture($"{Folder}/{side.Name}", RobotOrder + 2, thickness: 0.14f);
        return item.Add<Robot>(robot =>
        {
            robot.giocatore = side.Giocatore;
            robot.controller = game;
            robot.joystick = bench.AddStick(side);
            robot.myRigid = body;
            robot.direzione = look.Transform;
            robot.velocita = 30;
            robot.velocitaMassima = 6;
            robot.tempoSpinta = 0.35f;
            robot.potenzaSpinta = 9;
            robot.Eyes = look.AddFace(new Vector2(0, 0.24f), size: 0.92f, order: RobotOrder + 3);
            robot.Eyes.Head = side.Head;
            robot.Counter = AddCounter(item, side);
            robot.particelleScintille = item.AddBurst(ParticleShape.Star, 2, EffectOrder, Palette.Sun.Base, Palette.Shell.Light);
            robot.suoniRobot = [Things.Clash(), Things.Pan()];
            robot.ShoveSound = Things.Clack().And(Things.Creak());
            item.AddMotor(Things.ToyMotor(), topSpeed: 6, volume: 0.25f);
        });
    }

    private static LifeCounter AddCounter(SceneObject robot, Side side)
    {
        var place = new SceneObject("Counter", robot);
        place.Add<StaysUpright>();
        var above = place.AddItem(0, 1.7f);
        return place.Add<LifeCounter>(counter =>
        {
            counter.Number = above.AddInterface("Life", EffectOrder + 1).AddLabel("", 110, FontWeight.Bold);
            counter.Number.Color = side.Colors.Light;
            counter.Number.Owner.Active = false;
        });
    }
}
