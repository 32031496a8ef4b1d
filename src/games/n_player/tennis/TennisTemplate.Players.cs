namespace Corvane.NPlayers.Tennis;

/// <content>The pigs and their ball.</content>
internal static partial class TennisTemplate
{
    private const float PigX = 4.85f;

    /// <summary>Before a server, who stands on the lawn, and within reach of the racket.</summary>
    private const float ServeX = 3.05f;

    private const float ServeHeight = -1.15f;

    // From a pig's feet, for the one that looks to the right.
    private static readonly Vector2 Shoulder = new(0.65f, 0.47f);
    private static readonly Vector2 Net = new(0.74f, 0.575f);

    private static BallTennis AddBall(SceneObject root, ControllerTennis game)
    {
        var item = new SceneObject("Ball", root) { Layer = Layers.Get(BallLayer) };
        AddShadow(root, item, 0.36f);
        item.AddDisc(BallRadius, mass: 0.05f, drag: 0, new Material2D(friction: 0, bounce: 0.9f)).GravityScale = 1;
        var look = new SceneObject("Look", item);
        var pulsing = new SceneObject("Pulsing", look);
        var shaken = new SceneObject("Shaken", pulsing);
        shaken.AddPicture($"{Folder}/ball", BallOrder, new Vector2(0.5f, 60 / 112f));
        var seam = new SceneObject("Seam", shaken);
        seam.AddPicture($"{Folder}/seam", BallOrder + 1);
        shaken.AddPicture($"{Folder}/ball-light", BallOrder + 2);
        return item.Add<BallTennis>(ball =>
        {
            ball.game = game;
            ball.whatToHit = Layers.Mask(CourtLayer);
            ball.timeStep = 0.02f;
            ball.predictionSteps = 120;
            ball.Look = look;
            ball.Seam = seam.Transform;
            ball.Shaker = shaken.Add<Shaker>();
            ball.graphics = pulsing.Add<Scala>(pulse =>
            {
                pulse.scalaFinale = new Vector3(1.25f);
                pulse.velocita = 3;
            });
            ball.trail = look.AddTrail(0.45f, Color.White, BallOrder - 1);
            ball.trailCrit = look.AddTrail(0.62f, Palette.Tangerine.Base, BallOrder - 1);
            ball.trailCrit.Lifetime = 0.4f;
            ball.hitWallsSound = Things.Bounce();
            ball.HitFlagsSound = Things.Boing();
        });
    }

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
        AddShadow(root, item, 0.8f);
        return item.Add<PlayerTennis>(player =>
        {
            player.game = game;
            player.team = side.Player;
            player.jumpForceEachDifficulty = new Vector3(8.1f);
            player.middlePowerShotSize = 0.46f;
            player.hitPower = 7.5f;
            player.criticalPower = 14;
            player.pauseDurationOnCritShot = 0.45f;
            player.botJumpForce = 5;
            player.botFrameDelay = 16;
            player.botStartPlayingDistance = 0.1f;
            player.botPlayerToBallOffset = new Vector2(0, -Shoulder.Y - Net.Y);
            player.FlapSound = Elements.Puff().Pitched(1.7f);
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
        racket.Layer = Layers.Default;
        player.racket = racket.Transform;
        player.racketNet = racket.AddPoint(forward * Net.X, Net.Y);
        player.racketNet.Owner.Add<CapsuleCollider2D>(strings =>
        {
            strings.Size = new Vector2(0.3f, 1);
            strings.IsTrigger = true;
        });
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

        Transform AddLimb(Vector2 place, float angle, string picture, int order, Vector2 pivot)
        {
            var joint = figure.Owner.AddPoint(forward * place.X, place.Y);
            joint.LocalAngle = forward * angle;
            var limb = new SceneObject(picture, joint.Owner);
            limb.AddPicture($"{Folder}/{picture}", order, pivot);
            return limb.Transform;
        }
    }

    private static SmashSign AddSmashSign(SceneObject root)
    {
        var item = new SceneObject("Smash", root) { Active = false };
        var burst = new SceneObject("Burst", item);
        burst.AddPicture($"{Folder}/smash", SignOrder);
        var arrows = item.AddItem(2.9f, 0);
        arrows.AddPicture($"{Folder}/way", SignOrder);
        return item.Add<SmashSign>(sign =>
        {
            sign.Burst = burst;
            sign.Arrows = arrows;
        });
    }

    private static void AddShadow(SceneObject root, SceneObject above, float size)
    {
        var shadow = root.AddItem(0, LawnHeight - 0.03f);
        shadow.Transform.LocalScale = new Vector3(size);
        shadow.AddPicture($"{Folder}/shadow", ShadowOrder);
        shadow.Add<GroundShadow>(s => s.Above = above.Transform);
    }
}
