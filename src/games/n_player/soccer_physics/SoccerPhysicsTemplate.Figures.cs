namespace Corvane.NPlayers.SoccerPhysics;

/// <content>The figures, and how well the computer plays them.</content>
internal static partial class SoccerPhysicsTemplate
{
    /// <summary>Radius of the ball that a figure rocks on; its object is in the middle of it.</summary>
    private const float BottomRadius = 0.726f;

    // From the middle of the gym.
    private const float KeeperX = 4.2f;
    private const float KickerX = 1.5f;

    private const float FigureSize = 0.85f;
    private const float FigureLip = 0.09f;

    /// <summary>A heavy bottom on a hollow floor, like a barrel.</summary>
    private static readonly Recipe Boom = Things.ThudNow().With(Things.Knock().Pitched(0.6f));

    private static SoccerPhysicsEntity AddFigure(SceneObject root, SoccerPhysicsController game, Side side, float distance, int number)
    {
        var forward = side.Forward;
        var order = FigureOrder + 4 * number;
        var item = root.AddItem(-forward * distance, Ground + FigureSize * BottomRadius);
        item.Transform.LocalScale = new Vector3(FigureSize);
        item.Layer = Layers.Get(FigureLayer);
        AddBody(item);
        item.AddGroundShadow(Ground, 1.5f, ShadowOrder);

        var picture = $"{Folder}/roly-{side.Name}";
        item.AddPicture($"{picture}-lip", order).Hang = FigureLip;
        var look = item.AddFigure($"{Folder}/roly", order + 1, side, face: new Vector2(0.04f * forward, 0.36f), faceSize: 1.02f);
        var arms = new[] { -1, 1 }.Select(way => AddLimb(item, new Vector2(0.5f * way, 0.2f), $"arm-{side.Name}", order, new Vector2(0.5f, 60 / 90f))).ToArray();
        var leg = AddLimb(item, new Vector2(0.33f * forward, -0.07f), $"leg-{side.Name}", order + 2, new Vector2(0.5f));
        leg.Owner.Layer = Layers.Get(LegLayer);
        var boot = leg.Owner.AddPoint(0.76f * forward, -0.46f);
        boot.Owner.Add<CircleCollider2D>(circle => circle.Radius = 0.3f);

        SoccerPhysicsEntity figure = side.IsComputer
            ? item.Add<SoccerPhysicsBot>(bot =>
            {
                bot.kickingDuration = 0.2f;
                bot.maxTimeWithoutJump = new Vector2(3, 5);
            })
            : item.Add<SoccerPhysicsKicker>(static kicker => kicker.kickVelocity = 450);
        figure.soccerPhysicsController = game;
        figure.Side = side;
        figure.Look = look;
        figure.legPivot = leg;
        figure.Boot = boot;

        // The computer's kicks don't aim, so more of them count.
        figure.KickReach = side.IsComputer ? 1.3f : 0.8f;
        (figure.leftArmPivot, figure.rightArmPivot) = (arms[0], arms[1]);
        arms[0].LocalAngle = -50;
        arms[1].LocalAngle = 50;
        figure.armRotationAngle = 25;
        figure.armRotationSpeed = new Vector2(5, 8);
        figure.initialAngularSpeed = 120;
        figure.jumpCooldown = 0.25f;
        figure.alignForce = 9000;
        figure.jumpAngularForce = 1;
        figure.playerJumpSound = Voices.Hup(side.Head);
        figure.LandingSound = Boom;
        figure.JumpForces = new()
        {
            [SoccerPhysicsMode.BASKET] = new Vector2(29, 31),
            [SoccerPhysicsMode.FOOTBALL] = new Vector2(29, 31),
            [SoccerPhysicsMode.SOCCER] = new Vector2(26, 29),
            [SoccerPhysicsMode.VOLLEY] = new Vector2(28, 30),
            [SoccerPhysicsMode.SQUARE] = new Vector2(27, 29),
        };
        return figure;
    }

    private static void AddBody(SceneObject item)
    {
        item.Add<CircleCollider2D>(bottom => bottom.Radius = BottomRadius);
        item.Add<CircleCollider2D>(belly =>
        {
            belly.Radius = 0.63f;
            belly.Offset = new Vector2(0, 0.2f);
        });
        item.Add<CircleCollider2D>(head =>
        {
            head.Radius = 0.5f;
            head.Offset = new Vector2(0, 0.41f);
        });
        item.Add<Body2D>(body =>
        {
            body.Mass = 4;
            body.CenterOfMass = new Vector2(0, -0.3f);
            body.Material = new Material2D(friction: 0.1f, bounce: 0.1f);
        });
    }

    private static Transform AddLimb(SceneObject item, Vector2 place, string picture, int order, Vector2 pivot)
    {
        var joint = item.AddItem(place.X, place.Y);
        joint.AddPicture($"{Folder}/{picture}", order, pivot);
        return joint.Transform;
    }

    private static BotSetting[] BotSettings()
    {
        TriggerParameters[] withinReach = [new(0.9f, new(-0.7f, 0.8f))];
        return
        [
            new(Difficulty.Easy, [new(0.7f, new(-1, 0))], 1.8f),
            new(Difficulty.Medium, withinReach, 0.5f),
            new(Difficulty.Hard, withinReach, 0.1f),
            new(Difficulty.Online, withinReach, 0.5f),
        ];
    }
}
