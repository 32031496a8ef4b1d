/*
 * Assembles both wrestlers of a match in code: limbs, hinges, senses, motors, the controlling
 * entity and the pictures. Build runs AddWrestler once per player, and AddLimbs returns a
 * WrestlerLimbs that the later steps share. The order of the steps matters, since AddEntity
 * fetches components that AddSenses has put on shin and head, and AddLook reads the entity that
 * AddEntity has filled. Left and right differ through Side.Forward, which multiplies horizontal
 * offsets and angles, so a new limb needs it too.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wrestle;

/// <summary>Two wrestlers, face to face, on one leg each.</summary>
internal static class WrestlerTemplate
{
    /// <summary>How far the limbs of the leg lean forward when it stands, in degrees.</summary>
    public const float ThighPose = 24;
    /// <summary>
    /// Measured from the thigh and not from upright: 24 - 42 leaves the shin at -18, times the
    /// side's Forward.
    /// </summary>
    public const float ShinPose = -42;

    /// <summary>
    /// Places the whole wrestler among other things. The orders given to its pictures sort only
    /// inside its own group, from the shadow at -10 through arms, legs, boot, lip and quiff up to
    /// the mop at 4.
    /// </summary>
    private const int WrestlerOrder = 10;
    private const float Distance = 2.6f;
    private const float QuiffHeight = 1.05f;
    private const float LimbLength = 0.46f;

    // From the middle of the body, which is as wide as high.
    private const float BodySize = 1.3f;
    /// <summary>
    /// Hip and neck lie 0.5 from the middle, inside the body's circle of radius 0.65, so thigh and
    /// head overlap the body where they are hinged.
    /// </summary>
    private const float Hip = -0.5f;
    private const float Neck = 0.5f;

    /// <summary>Which of them comes first in every hook, and in the solver, must favour neither.</summary>
    public static void Build(SceneObject pair)
    {
        // The draw decides only who is built first; place, colour and controls follow from the
        // player, not from this order.
        var first = Randomness.Value < 0.5f ? Player.RED : Player.BLUE;
        AddWrestler(pair, first);
        AddWrestler(pair, PlayerMethods.Invert(first));
    }

    private static void AddWrestler(SceneObject pair, Player player)
    {
        // Each stands 2.6 behind the middle as seen in its own direction, which puts 5.2 between
        // the two.
        var item = pair.AddItem(-player.Side.Forward * Distance, 0);
        item.Name = player.ToString();
        item.Add<SortingGroup>(group => group.SortingOrder = WrestlerOrder);
        // Everything below works on these bodies, so they have to exist first.
        var limbs = AddLimbs(item, player.Side);
        AddHinges(limbs);
        AddSenses(limbs, player);
        AddMotors(limbs);
        item.Add<WrestleIgnoreChildCollisions>();
        item.Add<ReceiveWindForce>(wind =>
        {
            wind.useRigidbody2D = true;
            wind.windMultiplier = 0.25f;
        });
        // Needs the WrestlerLeg and WrestlerHead from AddSenses; called earlier, it would find
        // neither.
        var wrestler = AddEntity(item, limbs, player);
        AddClothes(limbs.Body.Owner, limbs.Head.Owner);
        AddLook(item, wrestler, limbs.Tower, player.Side.Name);
    }

    /// <summary>In the pose in which the match begins, from the foot up.</summary>
    private static WrestlerLimbs AddLimbs(SceneObject item, Side side)
    {
        var (forward, color) = (side.Forward, side.Name);
        var thighTurn = ThighPose * forward;
        // The turns add up because each limb gets its angle relative to the item and not to the
        // limb above it.
        var shinTurn = thighTurn + ShinPose * forward;
        // The top of the foot: its box reaches 0.06 + 0.06 above and below a centre at 0.12, so
        // the sole is at 0 and the ankle at 0.24.
        var ankle = new Vector2(0, 0.24f);
        var knee = ankle + Rotations.Turn(new Vector2(0, LimbLength), shinTurn);
        // The two bends nearly cancel out: the knee is about 0.14 to one side of the ankle and the
        // hip 0.19 back to the other, which leaves the hip almost above the foot.
        var hip = knee + Rotations.Turn(new Vector2(0, LimbLength), thighTurn);
        // Hip is negative, so this goes up: the hip at about 1.1 gives a middle at about 1.6.
        var middle = hip - new Vector2(0, Hip);

        var body = AddBody(item, middle, color);
        // A leg limb has its origin halfway between its joints, hence the mean of the two;
        // AddHinges counts on that with its anchors at half of LimbLength.
        var thigh = AddLeg(item, "Thigh", (knee + hip) / 2, thighTurn, color);
        var shin = AddLeg(item, "Shin", (ankle + knee) / 2, shinTurn, color);
        var foot = AddFoot(item, new Vector2(0.1f * forward, 0.12f), side);
        var (head, tower) = AddHead(item, middle + new Vector2(0, Neck), side);
        // The angles are 180 degrees apart, so the arms start out pointing in opposite directions
        // from one shoulder.
        Body2D[] arms = [AddArm(item, middle, 100 * forward, color), AddArm(item, middle, -80 * forward, color)];
        return new WrestlerLimbs(body, thigh, shin, foot, head, tower, arms);
    }

    private static Body2D AddBody(SceneObject item, Vector2 place, string color)
    {
        var body = AddLimb(item, "Body", place, 0, mass: 1.6f);
        body.Owner.Add<CircleCollider2D>(shape => shape.Radius = BodySize / 2);
        body.Owner.AddHitSound(Things.Pillow(), loudestSpeed: 11);
        body.Owner.AddPicture($"wrestle/body-{color}", 0);
        return body;
    }

    private static Body2D AddFoot(SceneObject item, Vector2 place, Side side)
    {
        var foot = AddLimb(item, "Foot", place, 0, mass: 1.2f);
        foot.Owner.Add<BoxCollider2D>(shape =>
        {
            shape.Size = new Vector2(0.5f, 0.12f);
            shape.EdgeRadius = 0.06f;
        });
        foot.Owner.AddPicture($"wrestle/boot-{side.Name}", -3).FlipX = side == Side.Blue;
        return foot;
    }

    private static (Body2D Head, SpriteRenderer Tower) AddHead(SceneObject item, Vector2 place, Side side)
    {
        var head = AddLimb(item, "Head", place, 0, mass: 0.12f);
        head.Owner.Add<CapsuleCollider2D>(shape =>
        {
            shape.Size = new Vector2(0.56f, QuiffHeight);
            // Raised by half its height, the capsule starts at the neck and stands on it, so the
            // head's origin can serve as the hinge.
            shape.Offset = new Vector2(0, QuiffHeight / 2);
        });
        var tower = head.Owner.AddItem(0, 0).AddPicture($"wrestle/quiff-{side.Name}", -1, new Vector2(0.5f, 0.11f));
        tower.FlipX = side == Side.Blue;
        return (head, tower);
    }

    /// <summary>
    /// Each anchor is a point in the first limb's own coordinates and falls on the joint from which
    /// AddLimbs placed it. Move a joint there and its anchor here has to follow.
    /// </summary>
    private static void AddHinges(WrestlerLimbs limbs)
    {
        AddHinge(limbs.Thigh, limbs.Body, new Vector2(0, LimbLength / 2));
        AddHinge(limbs.Shin, limbs.Thigh, new Vector2(0, LimbLength / 2));
        // A second hinge on the shin, this time at its lower end. Code that asks the shin for its
        // hinge by type can't tell which of the two it gets.
        AddHinge(limbs.Shin, limbs.Foot, new Vector2(0, -LimbLength / 2), (-35, 35));
        AddHinge(limbs.Head, limbs.Body, Vector2.Zero, (-8, 8));
        foreach (var arm in limbs.Arms) AddHinge(arm, limbs.Body, Vector2.Zero);
    }

    /// <summary>What the leg bends, what the foot stands on, and what hits the head.</summary>
    private static void AddSenses(WrestlerLimbs limbs, Player player)
    {
        // The leg component sits on the shin and is handed the thigh as its knee body; AddEntity
        // looks for it on the shin again.
        limbs.Shin.Owner.Add<WrestlerLeg>(leg =>
        {
            leg.myPlayer = player;
            leg.kneeRigidbody2D = limbs.Thigh;
            leg.footTransform = limbs.Foot.Transform;
        });
        limbs.Foot.Owner.Add<WrestlerGroundCheck>(sensor =>
        {
            sensor.myPlayer = player;
            sensor.groundMask = Layers.Mask("Default");
        });
        limbs.Head.Owner.Add<WrestlerHead>(head =>
        {
            head.myPlayer = player;
            head.myRigidbody = limbs.Head;
        });
    }

    /// <summary>
    /// Foot and head get no motor, and both arms share one type.
    /// </summary>
    private static void AddMotors(WrestlerLimbs limbs)
    {
        AddMotor(limbs.Body, WrestleBodyType.BODY);
        AddMotor(limbs.Thigh, WrestleBodyType.THIGH);
        AddMotor(limbs.Shin, WrestleBodyType.SHIN);
        foreach (var arm in limbs.Arms) AddMotor(arm, WrestleBodyType.ARM);
    }

    /// <summary>Whoever moves it: a person or the computer.</summary>
    private static WrestlerEntity AddEntity(SceneObject item, WrestlerLimbs limbs, Player player)
    {
        var isRed = player == Player.RED;
        // Only blue can be played by the computer; red gets a WrestlePlayer whatever the settings
        // are.
        if (!isRed && Side.Blue.IsComputer) item.Add<WrestleBot>(bot => bot.collisionMask = Layers.Mask("Default"));
        else item.Add<WrestlePlayer>();
        // Fetched by the common base type, so the wiring below is the same for person and bot.
        var wrestler = item.Get<WrestlerEntity>()!;
        wrestler.myPlayer = player;
        wrestler.isLookingLeft = !isRed;
        wrestler.myLeg = limbs.Shin.Get<WrestlerLeg>()!;
        wrestler.myHead = limbs.Head.Get<WrestlerHead>()!;
        wrestler.body = limbs.Body.Transform;
        wrestler.thigh = limbs.Thigh.Transform;
        wrestler.shin = limbs.Shin.Transform;
        wrestler.myFootRigidbody2D = limbs.Foot;
        // The foot is left out here and handed over separately above, while the next list adds it
        // again and thus covers all the bodies.
        wrestler.myRigidbodies2D = [limbs.Body, limbs.Thigh, limbs.Shin, limbs.Head, .. limbs.Arms];
        wrestler.kinematicRigidbodies2D = [.. wrestler.myRigidbodies2D, limbs.Foot];
        return wrestler;
    }

    private static void AddClothes(SceneObject body, SceneObject head)
    {
        var bow = body.AddItem(0, -0.47f);
        bow.AddPicture("wrestle/bow", 1);
        bow.Add<WrestlerCloth>(cloth => cloth.usesPlayerColor = true);

        var curler = head.AddItem(0, 0.5f);
        curler.Transform.LocalScale = new Vector3(0.35f);
        curler.AddPicture("wrestle/curler", 0);
        curler.Add<WrestlerCloth>(cloth => cloth.clothTag = [WrestleArenas.CurlerDay]);
    }

    private static void AddLook(SceneObject item, WrestlerEntity wrestler, SpriteRenderer tower, string color)
    {
        var (body, head) = (wrestler.body.Owner, wrestler.myHead.Owner);
        // Lip and shadow hang on the item and not on the body, so they don't inherit its turn;
        // WrestlerLook places them.
        var lip = item.AddPoint(0, 0);
        lip.Owner.AddPicture($"wrestle/lip-{color}", -2);
        var eyes = body.AddFace(new Vector2(wrestler.myPlayer.Side.Forward * 0.06f, 0.08f), 0.95f);
        eyes.Head = null;
        eyes.AddMouth(Mouth.Worry);
        var mop = head.AddItem(0, 0.06f);
        mop.AddPicture($"wrestle/mop-{color}", 4);
        // Hidden from the start; Quiff gets both this and the tower of hair.
        mop.Active = false;
        var shadow = item.AddPoint(0, 0);
        shadow.Owner.Add<SpriteRenderer>(picture =>
        {
            picture.Sprite = item.LoadPicture("wrestle/shadow");
            picture.SortingOrder = -10;
        });
        item.Add<WrestlerLook>(look =>
        {
            look.Player = wrestler.myPlayer;
            look.Eyes = eyes;
            look.Body = body.Transform;
            look.Shadow = shadow;
            look.Lip = lip;
            // Quiff sits on the head, so its Transform is the head's, by which WrestlerLook tells
            // its own head from the other one.
            look.Quiff = head.Add<Quiff>(quiff =>
            {
                quiff.Hair = tower;
                quiff.Mop = mop;
                quiff.Eyes = eyes;
                quiff.Wail = Voices.Wail(wrestler.myPlayer.Side.Head);
                quiff.Spray = head.AddBurst(ParticleShape.Dot, 0, 30, Color.White, Palette.Floors.Ice.Pattern);
                quiff.Spray.UsesRealTime = true;
                quiff.Spray.Rate = 70;
                quiff.Spray.Duration = 0.5f;
                quiff.Spray.Speed = (2, 6);
                quiff.Spray.Spread = 80;
                quiff.Spray.Size = (0.12f, 0.34f);
            });
        });
    }

    private static Body2D AddLeg(SceneObject item, string name, Vector2 place, float turn, string color)
    {
        var limb = AddLimb(item, name, place, turn, mass: 1.6f);
        // The capsule is 0.46 + 0.18 = 0.64 long and reaches 0.09 past the joint at either end, so
        // thigh and shin overlap at the knee.
        limb.Owner.Add<CapsuleCollider2D>(shape => shape.Size = new Vector2(0.28f, LimbLength + 0.18f));
        limb.Owner.AddPicture($"wrestle/leg-{color}", -4);
        return limb;
    }

    /// <summary>Only the hand can hit something. It is balanced at the shoulder, so that its weight doesn't keep it from rowing.</summary>
    private static Body2D AddArm(SceneObject item, Vector2 shoulder, float turn, string color)
    {
        var arm = AddLimb(item, "Arm", shoulder, turn, mass: 0.12f);
        // Without this the weight would lie out at the hand, where the only collider is.
        arm.CenterOfMass = Vector2.Zero;
        arm.Owner.Add<CircleCollider2D>(hand =>
        {
            hand.Radius = 0.2f;
            hand.Offset = new Vector2(0, 0.84f);
        });
        arm.Owner.AddPicture($"wrestle/arm-{color}", -5, new Vector2(0.5f, 14 / 124f));
        return arm;
    }

    private static Body2D AddLimb(SceneObject item, string name, Vector2 place, float turn, float mass)
    {
        var limb = item.AddItem(place.X, place.Y);
        limb.Name = name;
        limb.Transform.Angle = turn;
        return limb.Add<Body2D>(body =>
        {
            // Kinematic bodies ignore gravity and forces, so the pose holds until their kind is
            // changed.
            body.Kind = BodyKind.Kinematic;
            body.Mass = mass;
        });
    }

    /// <summary>
    /// The hinge belongs to the first limb. Ankle and neck pass limits; the other joints pass none.
    /// </summary>
    private static void AddHinge(Body2D limb, Body2D other, Vector2 anchor, (float, float)? limits = null) => limb.Owner.Add<HingeJoint2D>(hinge =>
    {
        hinge.ConnectedBody = other;
        hinge.Anchor = anchor;
        hinge.Limits = limits;
    });

    private static void AddMotor(Body2D limb, WrestleBodyType type) => limb.Owner.Add<WrestleRotator>(motor =>
    {
        motor.bodyType = type;
        motor.Limb = limb;
    });
}
