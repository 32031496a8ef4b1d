namespace Corvane.NPlayers.BallHit;

/// <content>The beach ball, and what flies at it.</content>
internal static partial class BallHitTemplate
{
    private const float BallRadius = 1;
    private const float BulletRadius = 0.4f;

    private static readonly Material2D Water = new(friction: 0, bounce: 0.8f);

    private static BeachBallHandler AddBall(SceneObject root, BallHitController game, GoalBehaviour[] goals)
    {
        var item = new SceneObject("Ball", root);
        item.AddDisc(BallRadius, mass: 0.6f, drag: 0.2f, Rubber);
        item.LimitSpeed(20);
        item.AddMotor(Elements.Stream(), topSpeed: 10, volume: 0.3f);
        var icon = item.AddItem(0, 0);
        icon.AddPicture($"{Folder}/ball", BallOrder);
        var upright = item.AddItem(0, 0);
        upright.Add<StaysUpright>();
        upright.AddPicture($"{Folder}/ball-lip", BallOrder - 1);
        upright.AddPicture($"{Folder}/ball-light", BallOrder + 1);
        var ball = item.Add<BeachBallHandler>(ball =>
        {
            ball.game = game;
            ball.ballIcon = icon;
            ball.spawnPos = root.AddPoint(0, 0);
            ball.timeToScaleDown = 0.3f;
            ball.timeToScaleBack = 0.24f;
            ball.spinValue = 90;
        });
        item.Add<BallSafeguard>(guard =>
        {
            guard.Pool = Rect.Around(Vector2.Zero, 2 * (Half + new Vector2(0, GoalDepth)));
            guard.Goals = goals;
        });
        AddPadding(item, ball);
        return ball;
    }

    private static void AddPadding(SceneObject item, BeachBallHandler ball)
    {
        var padding = item.AddItem(0, 0);
        padding.Layer = Layers.IgnoreRaycast;
        padding.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = BallRadius + 0.5f;
            circle.IsTrigger = true;
        });
        padding.Add<BallSoftCollider>(soft =>
        {
            soft.beachBall = ball;
            soft.shootForce = 5;
        });
    }

    private static Template BulletTemplate(Splashes splashes) => new("Bullet", item =>
    {
        item.Layer = Layers.IgnoreRaycast;
        item.AddDisc(BulletRadius, mass: 0.15f, drag: 0, Water);
        var look = item.AddItem(0, 0);
        look.AddThickPicture($"{Folder}/drop", BulletOrder, thickness: 0.12f);
        item.Add<BulletSettings>(bullet =>
        {
            bullet.bulletLifeTime = 1.2f;
            bullet.Look = look.Transform;
            bullet.Splashes = splashes;
        });
    });
}
