/*
 * Builds each player in two halves: a body with PlayerTennis, which physics moves and the ball
 * meets, and a figure under the root, which is only seen. Places are written for a pig that looks
 * to the right, and multiplying x by forward mirrors them for the other. AddPlayer fills in the
 * player's values, then adds racket and figure, and returns the player for the controller to keep.
 */
namespace Corvane.NPlayers.Tennis;

/// <content>The pigs.</content>
internal static partial class TennisTemplate
{
    private const float PigX = 4.85f;

    // From a pig's feet, for the one that looks to the right.
    private static readonly Vector2 Shoulder = new(0.65f, 0.47f);
    /// <summary>
    /// Measured on from the shoulder, because AddRacket puts this point inside the racket that sits
    /// there. At scale 1 the middle of the strings is 0.65 + 0.74 = 1.39 ahead of the feet and 0.47
    /// + 0.575 = 1.045 above them.
    /// </summary>
    private static readonly Vector2 Net = new(0.74f, 0.575f);

    private static PlayerTennis AddPlayer(SceneObject root, ControllerTennis game, Side side)
    {
        var forward = side.Forward;
        var item = root.AddItem(-forward * PigX, LawnHeight);
        item.Layer = Layers.Get(PigLayer);
        item.Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(1.4f, 1.4f);
            box.Offset = new Vector2(0, 0.7f);
        });
        item.Add<Body2D>(body =>
        {
            body.FreezeX = true;
            body.FreezeRotation = true;
            body.GravityScale = 3.6f;
        });
        item.AddGroundShadow(ShadowHeight, 1.6f, ShadowOrder);
        return item.Add<PlayerTennis>(player =>
        {
            player.game = game;
            // Has to be set before AddRacket and AddPig, which read the side from the player.
            player.team = side.Player;
            // The same for all three difficulties. Gravity pulls a pig down at 5 × 3.6 = 18, so a
            // flap at 8.1 lifts it by about 8.1² / 36 = 1.8 units, and the computer's flap at 5 by
            // about 0.7.
            player.jumpForceEachDifficulty = new Vector3(8.1f);
            // HitBall allows half of this above and below the middle of the strings, times the
            // racket's scale: 0.23 at scale 1, 0.276 at 1.2.
            player.middlePowerShotSize = 0.46f;
            player.hitPower = 7.5f;
            player.criticalPower = 14;
            player.pauseDurationOnCritShot = 0.45f;
            player.botJumpForce = 5;
            // PlayBot lets 16 steps pass and decides on the next, so once in 17.
            player.botFrameDelay = 16;
            player.botStartPlayingDistance = 0.1f;
            // Aims with the middle of the strings instead of the feet, which have to be 1.045
            // below the ball at racket scale 1.
            player.botPlayerToBallOffset = new Vector2(0, -Shoulder.Y - Net.Y);
            player.FlapSound = Elements.Swish().Pitched(1.3f);
            player.hitSound = Things.Bounce().Pitched(1.8f);
            player.critHitSound = Things.Bounce().Pitched(1.4f).And(Crowds.Breath(), after: 0.03f);
            player.SmashSound = Things.WhackNow().Pitched(0.8f);
            player.Grunt = Animals.Grunt().Pitched(side == Side.Red ? 1.08f : 0.9f);
            player.jumpEffect = AddFeathers(item);
            AddRacket(item, player);
            player.Look = AddPig(root, game, player);
        });
    }

    private static Particles AddFeathers(SceneObject item)
    {
        var feathers = item.AddItem(0, 0.9f).AddBurst(ParticleShape.Sprinkle, 3, PigOrder - 1, Color.White, Palette.Shell.Shade);
        feathers.Area = new Vector2(1.2f, 0.3f);
        feathers.Speed = (1, 2.5f);
        feathers.Gravity = new Vector2(0, -3);
        feathers.Lifetime = (0.5f, 0.9f);
        return feathers;
    }

    /// <summary>What a ball is struck with: the strings, and the pig itself.</summary>
    private static void AddRacket(SceneObject item, PlayerTennis player)
    {
        var forward = player.team.Side.Forward;
        var racket = item.AddItem(forward * Shoulder.X, Shoulder.Y);
        // The body's layer ignores the ball's, so strings and belly need another one, or
        // OnTriggerEntered would not be told of a ball.
        racket.Layer = Layers.Default;
        player.racket = racket.Transform;
        player.racketNet = racket.AddPoint(forward * Net.X, Net.Y);
        player.racketNet.Owner.Add<CapsuleCollider2D>(strings =>
        {
            strings.Size = new Vector2(0.3f, 1);
            strings.IsTrigger = true;
        });
        // When the belly is touched, HitBall still measures from the middle of the strings, so a
        // low ball leaves downwards.
        var belly = item.AddItem(0, 0.75f);
        belly.Layer = Layers.Default;
        belly.Add<CapsuleCollider2D>(capsule =>
        {
            capsule.Size = new Vector2(1.5f, 1.3f);
            capsule.IsTrigger = true;
        });
    }

    private static Pig AddPig(SceneObject root, ControllerTennis game, PlayerTennis player)
    {
        var side = player.team.Side;
        var forward = side.Forward;
        var item = root.AddItem(player.Transform.Position.X, LawnHeight);
        var figure = item.AddFigure($"{Folder}/pig", PigOrder, side, face: new Vector2(forward * 0.29f, 1.03f), faceSize: 0.99f, feet: 12 / 176f);
        figure.Eyes.Target = game.ball.Transform;
        var arm = AddLimb(Shoulder, -10, $"arm-{side.Name}", 8, new Vector2(forward > 0 ? 24 / 144f : 120 / 144f, 30 / 152f));
        return item.Add<Pig>(pig =>
        {
            pig.Player = player;
            pig.playerDelay = 0.3f;
            pig.Figure = figure;
            pig.Wings = [AddWing(new Vector2(-0.56f, 1.12f), 30, -1), AddWing(new Vector2(-0.36f, 0.65f), 10, 7)];
            pig.Arm = arm;
        });

        Transform AddWing(Vector2 place, float angle, int order) => AddLimb(place, angle, "wing", order, new Vector2(0.5f, 10 / 76f));

        // The joint holds the fixed place and angle, mirrored by forward. The limb inside it
        // starts at angle 0, so whatever turns the limb need not know how it was mounted.
        Transform AddLimb(Vector2 place, float angle, string picture, int order, Vector2 pivot)
        {
            var joint = figure.Owner.AddPoint(forward * place.X, place.Y);
            joint.LocalAngle = forward * angle;
            var limb = new SceneObject(picture, joint.Owner);
            limb.AddPicture($"{Folder}/{picture}", order, pivot);
            return limb.Transform;
        }
    }
}
