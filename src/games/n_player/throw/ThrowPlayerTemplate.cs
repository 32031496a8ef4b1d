using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Throw;

/// <summary>Builds a snowman: three balls, two boots, and two twigs with mittens.</summary>
internal static class ThrowPlayerTemplate
{
    /// <summary>Radius of the lowest ball, and length of an arm.</summary>
    private const float Breadth = 0.46f;
    private const float Arm = 1;

    private const int PlayerOrder = 20;
    private const int AimOrder = 40;

    /// <summary>Each has layers of that name.</summary>
    private static readonly string[] Men = ["Snowman red", "Snowman blue"];

    private static readonly Material2D Snow = new(friction: 0.25f, bounce: 0.1f);

    private static readonly Material2D Wool = new(friction: 1);

    public static ThrowPlayer Build(SceneObject root, Player side)
    {
        var (color, direction) = (side.Side.Name, side.Side.Forward);
        var item = new SceneObject($"Snowman {color}", root) { Layer = Layers.Get($"Snowman {color}") };
        item.Add<SortingGroup>(group => group.SortingOrder = PlayerOrder);

        var bottom = AddBall(item, ThrowBodyPartType.UpperLeg, "base", 0, Breadth, mass: 3);
        bottom.Seat = new Vector2(0, 0.56f);
        var torso = AddBall(item, ThrowBodyPartType.Torso, "belly", 1, radius: 0.34f, mass: 2);
        Join(torso, bottom, new Vector2(0, 0.46f), new Vector2(0, -0.34f));
        torso.Owner.Tag = StageTags.ThingToCarry;
        torso.Owner.AddPicture($"throw/scarf-{color}", order: 3);
        var head = AddBall(item, ThrowBodyPartType.Head, "head", 4, radius: 0.38f, mass: 1.2f);
        Join(head, torso, new Vector2(0, 0.34f), new Vector2(0, -0.38f));
        head.Owner.AddPicture(side == Player.RED ? "throw/muffs" : "throw/bucket", order: 8, new Vector2(0.5f, side == Player.RED ? 24 / 84f : 0));

        var parts = new List<ThrowBodyPart> { bottom, torso, head };
        var arms = new List<ThrowBodyPart>();
        Transform? hand = null;
        foreach (var x in new[] { -1, 1 })
        {
            var boot = AddLimb(item, ThrowBodyPartType.LowerLeg, $"boot-{color}", -1, new Vector2(0.38f, 0.22f));
            Join(boot, bottom, new Vector2(0.25f * x, -0.45f), Vector2.Zero);
            var arm = AddLimb(item, ThrowBodyPartType.UpperArm, "twig", 2, new Vector2(0.56f, 0.1f));
            Join(arm, torso, new Vector2(0.3f * x, 0.08f), new Vector2(-0.25f * x, 0));
            var mitten = AddLimb(item, ThrowBodyPartType.LowerArm, $"mitten-{color}", 3, new Vector2(0.28f, 0.28f));
            Join(mitten, arm, new Vector2(0.28f * x, 0), new Vector2(-0.08f * x, 0));
            parts.AddRange([boot, arm, mitten]);
            arms.Add(arm);
            hand ??= mitten.Transform;
        }

        var face = AddFace(head.Owner, side);
        return item.Add<ThrowPlayer>(player =>
        {
            player.Player = side;
            player.bodyParts = [.. parts];
            player.BodyLayers = Layers.Mask(item.Name, LimbsOf(item.Name));
            player.torso = torso;
            player.head = head;
            player.face = face;
            player.FlipPlayerSprite(direction);
            player.bodyAnimator = ThrowMoves.Build(player, arms[0], arms[1]);
            player.launchHand = hand!;
            player.projectilePrefab = new Template("Snowball", AddSnowball);
            player.groundLayer = Layers.Mask(ThrowArenaTemplate.Layer);
            player.Breadth = Breadth;
            player.Room = ThrowTemplate.NetPlace - Arm;
            player.maxWaitTimeForRagdoll = 1.5f;
            player.settleVelocityThreshold = 0.3f;
            player.settleAngularVelocityThreshold = 60;
            player.trajectory = AddTrajectory(root, player.launchHand);
            player.playerUI = AddPanel(root, head.Transform, direction);
            player.Pull = AddPull(root, color);
        });
    }

    private static string LimbsOf(string man) => $"{man}'s limbs";

    private static ThrowBodyPart AddBall(SceneObject figure, ThrowBodyPartType kind, string picture, int order, float radius, float mass)
    {
        var part = AddPart(figure, kind, mass);
        part.Owner.Add<CircleCollider2D>(circle => circle.Radius = radius);
        part.Owner.AddHitSound(Things.Pillow(), loudestSpeed: 9);
        part.Ball = new SceneObject("Ball", part.Owner).Transform;
        part.Ball.Owner.AddPicture($"throw/{picture}", order);
        return part;
    }

    private static ThrowBodyPart AddLimb(SceneObject figure, ThrowBodyPartType kind, string picture, int order, Vector2 size)
    {
        var part = AddPart(figure, kind, mass: 0.2f);
        part.Owner.Add<CapsuleCollider2D>(capsule => capsule.Size = size);
        part.Owner.AddPicture($"throw/{picture}", order);
        part.BodyPartRigidbody.Material = Wool;

        // Limbs get under nobody.
        part.Owner.Layer = Layers.Get(LimbsOf(figure.Name));
        part.BodyPartRigidbody.ExcludedLayers = Layers.Mask([figure.Name, .. Men.Select(LimbsOf)]);
        return part;
    }

    private static ThrowBodyPart AddPart(SceneObject figure, ThrowBodyPartType kind, float mass)
    {
        var item = new SceneObject(kind.ToString(), figure);
        var body = item.Add<Body2D>(body =>
        {
            body.Kind = BodyKind.Static;
            body.Mass = mass;
            body.Material = Snow;
        });
        return item.Add<ThrowBodyPart>(part =>
        {
            part.BodyPart = kind;
            part.BodyPartRigidbody = body;
        });
    }

    /// <param name="seat">In the holder's space.</param>
    /// <param name="pivot">In the part's own.</param>
    private static void Join(ThrowBodyPart part, ThrowBodyPart holder, Vector2 seat, Vector2 pivot)
    {
        part.Holder = holder;
        part.Seat = seat;
        part.Pivot = pivot;
        part.Joint = part.Owner.Add<HingeJoint2D>(joint =>
        {
            joint.Enabled = false;
            joint.ConnectedBody = holder.BodyPartRigidbody;
            joint.Limits = (-40, 40);
            joint.MaxMotorTorque = 0.3f;
        });
    }

    private static ThrowFace AddFace(SceneObject head, Player side)
    {
        var item = new SceneObject("Front", head);
        var carrot = item.AddPoint(0, -0.08f);
        carrot.Owner.AddPicture("throw/carrot", order: 7, new Vector2(6 / 40f, 0.5f));
        var mouth = item.AddPoint(0, -0.24f);
        mouth.Owner.AddPicture("throw/oh", order: 6);
        mouth.LocalScale = Vector3.Zero;

        // On the cheek behind his nose, wherever that points.
        var plaster = carrot.Owner.AddItem(-0.2f, -0.12f);
        plaster.AddPicture("throw/plaster", order: 6);
        plaster.Active = false;
        return item.Add<ThrowFace>(face =>
        {
            face.Mouth = mouth;
            face.Plaster = plaster;
            face.Eyes = item.AddFace(new Vector2(0, 0.08f), 0.62f, order: 5);
            face.Eyes.Head = side.Side.Head;
            face.Carrot = carrot;
            face.HmSound = Voices.Hm(face.Eyes.Head.Value);
        });
    }

    private static void AddSnowball(SceneObject item)
    {
        const float radius = 0.24f;
        item.Layer = Layers.Get(ThrowTemplate.BallLayer);
        var picture = new SceneObject("Picture", item);
        picture.AddPicture("throw/ball", PlayerOrder + 1);
        var body = item.Add<Body2D>(body => body.ExcludedLayers = Layers.Mask(ThrowTemplate.NetLayer));
        var circle = item.Add<CircleCollider2D>(circle => circle.Radius = radius);
        item.Add<ThrowSnowball>(ball =>
        {
            ball.snowballRigidbody = body;
            ball.snowballCollider = circle;
            ball.snowballTrail = item.AddTrail(2 * radius, Color.White, PlayerOrder - 1);
            ball.preHitCastDistance = 0.4f;
            ball.preHitCheckLayer = Layers.Mask([ThrowArenaTemplate.Layer, .. Men, .. Men.Select(LimbsOf)]);
        });
    }

    private static ThrowTrajectory AddTrajectory(SceneObject root, Transform hand) => new SceneObject("Trajectory", root).Add<ThrowTrajectory>(way =>
    {
        way.launchPoint = hand;
        way.dotPrefab = new Template("Dot", dot => dot.AddPicture("throw/dot", AimOrder));
        way.numberOfStepsRange = new Vector2(10, 20);
        way.ObstacleMask = Layers.Mask(ThrowArenaTemplate.Layer);
    });

    private static ThrowPlayerUI AddPanel(SceneObject root, Transform head, int direction)
    {
        var panel = root.AddInterface("Aim", AimOrder).AddPart("Panel", 0, 0, 170, 46);
        panel.AddPlate(Color.White.WithAlpha(0.85f), 23).IsTouchTarget = false;
        panel.Active = false;
        return panel.Add<ThrowPlayerUI>(ui =>
        {
            ui.throwForce = panel.AddPart("Force", -40, 0, 80, 46).AddLabel("", 26, FontWeight.Bold);
            ui.throwAngle = panel.AddPart("Angle", 40, 0, 80, 46).AddLabel("", 26, FontWeight.Bold);
            ui.Head = head;
            ui.Place = new Vector3(-0.9f * direction, 1.15f, 0);
        });
    }

    private static ThrowPull AddPull(SceneObject root, string color)
    {
        var item = new SceneObject("Pull", root) { Active = false };
        var ramp = color == "red" ? Palette.Red : Palette.Blue;
        return item.Add<ThrowPull>(pull =>
        {
            pull.Band = new SceneObject("Band", item).Add<LineRenderer>(band =>
            {
                band.UsesWorldSpace = false;
                band.StartWidth = 0.2f;
                band.EndWidth = 0.09f;
                band.StartColor = band.EndColor = ramp.Light.WithAlpha(0.8f);
                band.SortingOrder = AimOrder - 2;
            });
            pull.Handle = new SceneObject("Handle", item);
            pull.Handle.AddPicture($"throw/handle-{color}", AimOrder);
        });
    }
}
