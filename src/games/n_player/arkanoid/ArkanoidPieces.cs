using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Arkanoid;

/// <summary>Builds what moves, breaks and drops on the court.</summary>
internal static class ArkanoidPieces
{
    /// <summary>The pictures' own pixels a unit: the camera's ten units are the playfield's 1280 pixels.</summary>
    public const float PixelsPerUnit = 128;

    public static readonly Material2D Smooth = new(friction: 0, bounce: 1);

    /// <summary>For one life, two, and more.</summary>
    private static readonly Color[] BlockColors = [Palette.Leaf.Light, Palette.Sun.Light, Palette.Tangerine.Light];

    /// <summary>Heights of a paddle's picture, from below: the lower end, the part that may be stretched, the upper end.</summary>
    private static readonly Vector3 PaddleParts = new(64, 24, 48);

    public static Template Ball { get; } = new("Ball", ball =>
    {
        // Balls pass through each other.
        ball.Layer = Layers.Get("Ball");
        ball.AddDisc(0.165f, mass: 0.02f, drag: 0, Smooth).ExcludedLayers = Layers.Mask("Ball");
        var look = new SceneObject("Look", ball).AddPicture("arkanoid/ball", order: 20).Transform;
        ball.Add<Animator>(animator =>
        {
            animator.Add(new AnimationClip("Idle", 0.1f).Scale(look, Curve.Smooth((0, 1))));
            animator.Add(new AnimationClip("Wait", 0.5f) { Loops = true }.Scale(look, Curve.Smooth((0, 1), (0.25f, 1.22f), (0.5f, 1))));
            animator.Add(Dissolving(look));
            animator.Connect("Idle", "Wait").When("ShouldBlink");
            animator.Connect("Wait", "Idle").Unless("ShouldBlink");
            animator.Connect(Animator.AnyState, "Dissolve").When("Dissolve");
        });
        ball.LimitSpeed(0);
        ball.Add<BallArkanoid>(b =>
        {
            b.trailRed = ball.AddTrail(0.28f, Palette.Red.Light, order: 12);
            b.trailBlue = ball.AddTrail(0.28f, Palette.Blue.Light, order: 12);
        });
    });

    public static Template GoalEffect { get; } = new("Goal", effect => effect.Add<Particles>(paper =>
    {
        paper.Rate = 0;
        paper.Burst = 40;
        paper.SortingOrder = 60;
        paper.Shape = ParticleShape.Confetti;
        paper.Colors = [Palette.Sun.Base, Palette.Sun.Glint, Palette.Grape.Light, Palette.Lagoon.Base, Palette.Tangerine.Base, Color.White];
        paper.Size = (0.12f, 0.22f);
        paper.Lifetime = (0.8f, 1.4f);
        paper.Speed = (3, 11);
        paper.Drag = 2.5f;
        paper.Spin = (60, 360);
        paper.Tumble = (180, 540);
        paper.Gravity = new Vector2(0, -6);
    }));

    /// <summary>Flies to the left, as from blue's paddle.</summary>
    public static Template HitEffect { get; } = new("Hit", effect => effect.Add<Particles>(sparks =>
    {
        sparks.Rate = 0;
        sparks.Burst = 6;
        sparks.SortingOrder = 18;
        sparks.Colors = [Color.White, Palette.Sun.Glint];
        sparks.Size = (0.08f, 0.16f);
        sparks.Lifetime = (0.2f, 0.35f);
        sparks.Speed = (2, 5);
        sparks.Drag = 4;
        sparks.Direction = 180;
        sparks.Spread = 70;
    }));

    public static Template PowerUp(string picture, PowerUpsArkanoid.powerUpType power, int hits = 0, float strength = 1) => new(picture, item =>
    {
        item.Add<Body2D>(body =>
        {
            body.GravityScale = 0;
            body.FreezeRotation = true;
        });
        item.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = 0.26f;
            circle.IsTrigger = true;
        });
        item.Add<PowerUpsArkanoid>(p =>
        {
            p.power = power;
            p.duration = hits;
            p.strength = strength;
        });
        var look = new SceneObject("Look", item).AddPicture($"arkanoid/power-{picture}", order: 10).Transform;
        item.Add<ClipPlayer>(player =>
        {
            player.PlaysOnEnable = true;
            player.Add(new AnimationClip("Swing", 1) { Loops = true }.Angle(look, Curve.Smooth((0, -9), (0.5f, 9), (1, -9))));
        });
        item.Add<Transizione>(pop =>
        {
            pop.appariOnEnable = true;
            pop.animazioneEntrata = new() { scala = new(Vector3.Zero, 0.25f, curva: CurvaAnimazione.BackOut()) };
        });
    });

    /// <param name="kind">A figure for the most lives, # for one that never breaks.</param>
    public static BlockArkanoid AddBlock(SceneObject layout, char kind)
    {
        var (block, look) = AddBlock(layout, new Vector2(0.42f, 0.75f));
        var soft = new SceneObject("Soft", look);
        var hard = new SceneObject("Hard", look);
        hard.AddPicture("arkanoid/stone", order: 0);
        block.isUnbreakable = kind == '#';
        if (!block.isUnbreakable) block.startingLives = new Vector2(MathF.Max(1, kind - '1'), kind - '0');
        block.softBlockVisuals = soft;
        block.hardBlockVisuals = hard;
        block.colorSprite = soft.AddPicture("arkanoid/brick", order: 0);
        block.studs = [.. Enumerable.Range(1, BlockColors.Length).Select(count => new SceneObject("Studs", soft).AddPicture($"arkanoid/studs-{count}", order: 1).Owner)];
        block.colors = BlockColors;
        block.colorChangeDuration = 0.15f;
        return block;
    }

    public static BlockArkanoid AddGuard(SceneObject root, PlayerArkanoid player, Transform watch)
    {
        var (guard, look) = AddBlock(root, new Vector2(0.46f, 0.7f));
        look.AddPicture(player.team == Player.RED ? "arkanoid/guard-red" : "arkanoid/guard-blue", order: 0);
        guard.isLifeBlock = true;
        guard.playerIfLifeBlock = player;
        guard.occhi = look.AddFace(new Vector2(0, 0.04f), 0.5f);
        guard.occhi.Target = watch;
        return guard;
    }

    public static PlayerArkanoid AddPaddle(SceneObject root, Player team, Transform watch)
    {
        var paddle = new SceneObject("Paddle", root);
        var facing = team == Player.RED ? 1 : -1;
        paddle.Transform.LocalScale = new Vector3(facing, 1, 1);
        paddle.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
        var middle = new SceneObject("Middle", paddle) { Tag = "Player" };
        middle.Transform.LocalScale = new Vector3(1, 1.15f, 0);
        middle.Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(0.42f, 1);
            box.IsTrigger = true;
        });

        return paddle.Add<PlayerArkanoid>(player =>
        {
            player.team = team;
            player.middlePart = middle.Transform;
            player.botFrameDelay = 2;
            player.topEdge = AddEnd(middle, 0.5f);
            player.bottomEdge = AddEnd(middle, -0.5f);
            player.hitSound = Things.Clack().Pitched(team == Player.RED ? 0.9f : 1.2f);
            player.figura = AddFigure(paddle, team, middle.Transform, watch);
        });
    }

    private static (BlockArkanoid Block, SceneObject Look) AddBlock(SceneObject parent, Vector2 size)
    {
        var item = new SceneObject("Block", parent);
        item.Add<BoxCollider2D>(box =>
        {
            box.Size = size;
            box.Material = Smooth;
        });
        var look = new SceneObject("Look", item);
        look.Add<SortingGroup>();
        item.Add<Animator>(animator =>
        {
            var place = look.Transform;
            animator.Add(new AnimationClip("Reset", 0.3f)
                .Scale(place, Curve.Smooth((0, 0), (0.2f, 1.12f), (0.3f, 1)))
                .Angle(place, Curve.Smooth((0, 0))));
            animator.Add(new AnimationClip("Blink", 0.24f).Angle(place, Curve.Smooth((0, 0), (0.06f, 7), (0.14f, -5), (0.24f, 0))));
            animator.Add(Dissolving(place));
            foreach (var state in new[] { "Dissolve", "Reset", "Blink" }) animator.Connect(Animator.AnyState, state).When(state);
        });
        var block = item.Add<BlockArkanoid>(b =>
        {
            b.bounceAnimTime = 0.16f;
            b.bounceAnimScale = 1.14f;
            b.bounceAnimCurve = CurvaAnimazione.Pulse();
            b.destroyDelay = 0.25f;
        });
        return (block, look);
    }

    private static AnimationClip Dissolving(Transform look) =>
        new AnimationClip("Dissolve", 0.22f).Scale(look, Curve.Smooth((0, 1), (0.05f, 1.05f), (0.22f, 0)));

    private static Transform AddEnd(SceneObject middle, float y)
    {
        var end = new SceneObject("End", middle).Transform;
        end.LocalPosition = new Vector3(0, y, 0);
        return end;
    }

    private static PaddleFigure AddFigure(SceneObject paddle, Player team, Transform middlePart, Transform watch)
    {
        var figure = new SceneObject("Figure", paddle);

        // Light falls on both sides from the upper left, whichever way they face.
        figure.Transform.LocalScale = paddle.Transform.LocalScale;
        figure.Add<SortingGroup>(group => group.SortingOrder = 15);
        var place = figure.Transform;
        figure.Add<Animator>(animator =>
        {
            animator.Add(new AnimationClip("Idle", 0.1f));
            animator.Add(new AnimationClip("Blink", 0.36f).Animate(
                Curve.Smooth((0, 1), (0.09f, 1.2f), (0.18f, 1), (0.27f, 1.2f), (0.36f, 1)),
                () => place.LocalScale.Y,
                value => place.LocalScale = new Vector3(MathF.Sign(place.LocalScale.X) * value, value, 1)));
            animator.Add(new AnimationClip("Recoil", 0.2f).X(place, Curve.Smooth((0, 0), (0.05f, -0.15f), (0.2f, 0))));
            foreach (var state in new[] { "Blink", "Recoil" }) animator.Connect(Animator.AnyState, state).When(state);
        });

        var picture = figure.LoadPicture(team == Player.RED ? "arkanoid/paddle-red" : "arkanoid/paddle-blue");
        var (lower, middle, upper) = (PaddleParts.X, PaddleParts.Y, PaddleParts.Z);
        return figure.Add<PaddleFigure>(f =>
        {
            f.middlePart = middlePart;
            f.shortestLength = 80 / PixelsPerUnit;
            f.lowerEnd = AddPart(0, lower, pivot: 1);
            f.middle = AddPart(lower, middle, pivot: 0.5f);
            f.upperEnd = AddPart(lower + middle, upper, pivot: 0);
            f.occhi = figure.AddFace(new Vector2(0, 0.1f), 0.62f);
            f.occhi.Target = watch;
            f.occhi.Head = team == Player.RED ? Head.Middle : Head.Big;
        });

        SpriteRenderer AddPart(float from, float height, float pivot) => new SceneObject("Part", figure).Add<SpriteRenderer>(part =>
            part.Sprite = picture.Slice(new Rect(0, from, picture.Size.X * PixelsPerUnit, height), new Vector2(0.5f, pivot)));
    }
}
