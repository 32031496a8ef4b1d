namespace Corvane.NPlayers.SoccerPhysics;

/// <content>The balls.</content>
internal static partial class SoccerPhysicsTemplate
{
    private const float BallRadius = 0.42f;
    private const float BallLip = 0.06f;

    private static Template Ball(
        SoccerPhysicsController game,
        string picture,
        AudioClip bounce,
        Action<SoccerPhysicsBall, Body2D>? set = null,
        Action<SceneObject>? shape = null) => new(picture, item =>
    {
        item.Layer = Layers.Get(BallLayer);
        (shape ?? Round)(item);
        var body = item.Add<Body2D>(body =>
        {
            body.Kind = BodyKind.Kinematic;
            body.Mass = 0.4f;
            body.Material = new Material2D(friction: 0.3f);
        });
        var look = new SceneObject("Look", item);
        look.AddPicture($"{Folder}/{picture}-lip", BallOrder).Hang = BallLip;
        look.AddPicture($"{Folder}/{picture}", BallOrder + 1);
        var trail = look.AddTrail(0.6f, Color.White, BallOrder - 1);
        item.AddGroundShadow(Ground, 0.9f, ShadowOrder);
        item.Add<SoccerPhysicsBall>(ball =>
        {
            ball.soccerPhysicsController = game;
            ball.Look = look;
            ball.Trail = trail;
            ball.ballMinimumXSpeed = 3;
            ball.ballMinimumYSpeed = 3;
            ball.groundLimit = Ground + 1;
            ball.ballXMaxVelocity = 13;
            ball.ballYMaxVelocity = 13;
            ball.playerBounceCoef = -1;
            ball.playerFootBounceCoef = 18;
            ball.fallVelocityRange = new Vector2(3, 10);
            ball.bouncinessRange = new Vector2(0.55f, 0.8f);
            ball.ballHitFloorSound = bounce;
            ball.ballHitPlayerSound = Things.Pillow();
            ball.KickSound = Things.WhackNow();
            ball.ballHitPostSound = Things.Clack();
            set?.Invoke(ball, body);
        });
    });

    private static void Round(SceneObject item)
    {
        item.Add<CircleCollider2D>(circle => circle.Radius = BallRadius);
        item.Add<SteadyLight>(light => light.Light = item.AddItem(0, 0).AddPicture($"{Folder}/ball-light", BallOrder + 2).Transform);
    }

    private static void Egg(SceneObject item) => item.Add<CapsuleCollider2D>(capsule => capsule.Size = new Vector2(1, 0.68f));

    private static void Cube(SceneObject item) => item.Add<BoxCollider2D>(box =>
    {
        box.Size = new Vector2(0.5f);
        box.EdgeRadius = 0.12f;
    });
}
