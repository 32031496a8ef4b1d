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
        ball.Add<Body2D>(body => (body.Mass, body.GravityScale, body.FreezeRotation, body.ExcludedLayers) = (0.02f, 0, true, Layers.Mask("Ball")));
        ball.Add<CircleCollider2D>(circle => (circle.Radius, circle.Material) = (0.165f, Smooth));
        var look = AddPicture(new SceneObject("Look", ball), "ball", order: 20).Transform;
        ball.Add<Animator>(animator =>
        {
            animator.Add(new AnimationClip("Idle", 0.1f).Scale(look, Curve.Smooth((0, 1))));
            animator.Add(new AnimationClip("Wait", 0.5f) { Loops = true }.Scale(look, Curve.Smooth((0, 1), (0.25f, 1.22f), (0.5f, 1))));
            animator.Add(Dissolving(look));
            animator.Connect("Idle", "Wait").When("ShouldBlink");
            animator.Connect("Wait", "Idle").Unless("ShouldBlink");
            animator.Connect(Animator.AnyState, "Dissolve").When("Dissolve");
        });
        ball.Add<BallArkanoid>(b => (b.trailRed, b.trailBlue) = (AddTrail(ball, Palette.Red.Light), AddTrail(ball, Palette.Blue.Light)));
    });

    public static Template GoalEffect { get; } = new("Goal", effect => effect.Add<Particles>(paper =>
    {
        (paper.Rate, paper.Burst, paper.SortingOrder) = (0, 40, 60);
        paper.Shape = ParticleShape.Confetti;
        paper.Colors = [Palette.Sun.Base, Palette.Sun.Glint, Palette.Grape.Light, Palette.Lagoon.Base, Palette.Tangerine.Base, Color.White];
        (paper.Size, paper.Lifetime) = ((0.12f, 0.22f), (0.8f, 1.4f));
        (paper.Speed, paper.Drag) = ((3, 11), 2.5f);
        (paper.Spin, paper.Tumble) = ((60, 360), (180, 540));
        paper.Gravity = new Vector2(0, -6);
    }));

    /// <summary>Flies to the left, as from blue's paddle.</summary>
    public static Template HitEffect { get; } = new("Hit", effect => effect.Add<Particles>(sparks =>
    {
        (sparks.Rate, sparks.Burst, sparks.SortingOrder) = (0, 6, 18);
        sparks.Colors = [Color.White, Palette.Sun.Glint];
        (sparks.Size, sparks.Lifetime) = ((0.08f, 0.16f), (0.2f, 0.35f));
        (sparks.Speed, sparks.Drag, sparks.Direction, sparks.Spread) = ((2, 5), 4, 180, 70);
    }));

    public static Template PowerUp(string picture, PowerUpsArkanoid.powerUpType power, int hits = 0, float strength = 1) => new(picture, item =>
    {
        item.Add<Body2D>(body => (body.GravityScale, body.FreezeRotation) = (0, true));
        item.Add<CircleCollider2D>(circle => (circle.Radius, circle.IsTrigger) = (0.26f, true));
        item.Add<PowerUpsArkanoid>(p => (p.power, p.duration, p.strength) = (power, hits, strength));
        var look = AddPicture(new SceneObject("Look", item), $"power-{picture}", order: 10).Transform;
        item.Add<ClipPlayer>(player =>
        {
            player.PlaysOnEnable = true;
            player.Add(new AnimationClip("Swing", 1) { Loops = true }.Angle(look, Curve.Smooth((0, -9), (0.5f, 9), (1, -9))));
        });
        item.Add<Transizione>(pop => (pop.appariOnEnable, pop.animazioneEntrata) = (true, new() { scala = new(Vector3.Zero, 0.25f, curva: CurvaAnimazione.BackOut()) }));
    });

    /// <param name="kind">A figure for the most lives, # for one that never breaks.</param>
    public static BlockArkanoid AddBlock(SceneObject layout, char kind)
    {
        var (block, look) = AddBlock(layout, new Vector2(0.42f, 0.75f));
        var soft = new SceneObject("Soft", look);
        var hard = new SceneObject("Hard", look);
        AddPicture(hard, "stone", order: 0);
        block.isUnbreakable = kind == '#';
        if (!block.isUnbreakable) block.startingLives = new Vector2(MathF.Max(1, kind - '1'), kind - '0');
        (block.softBlockVisuals, block.hardBlockVisuals) = (soft, hard);
        block.colorSprite = AddPicture(soft, "brick", order: 0);
        block.studs = [.. Enumerable.Range(1, BlockColors.Length).Select(count => AddPicture(new SceneObject("Studs", soft), $"studs-{count}", order: 1).Owner)];
        (block.colors, block.colorChangeDuration) = (BlockColors, 0.15f);
        return block;
    }

    public static BlockArkanoid AddGuard(SceneObject root, PlayerArkanoid player, Transform watch)
    {
        var (guard, look) = AddBlock(root, new Vector2(0.46f, 0.7f));
        AddPicture(look, player.team == Player.RED ? "guard-red" : "guard-blue", order: 0);
        (guard.isLifeBlock, guard.playerIfLifeBlock) = (true, player);
        guard.occhi = AddEyes(look, watch, new Vector2(0, 0.04f), 0.5f);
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
        middle.Add<BoxCollider2D>(box => (box.Size, box.IsTrigger) = (new Vector2(0.42f, 1), true));

        return paddle.Add<PlayerArkanoid>(player =>
        {
            (player.team, player.middlePart, player.botFrameDelay) = (team, middle.Transform, 2);
            (player.topEdge, player.bottomEdge) = (AddEnd(middle, 0.5f), AddEnd(middle, -0.5f));
            player.hitSound = Sounds.Tap(team == Player.RED ? 0.9f : 1.2f);
            player.figura = AddFigure(paddle, team, middle.Transform, watch);
        });
    }

    public static SpriteRenderer AddPicture(SceneObject item, string name, int order) =>
        item.AddSprite(Sprite.Load($"arkanoid/{name}", PixelsPerUnit), order);

    private static (BlockArkanoid Block, SceneObject Look) AddBlock(SceneObject parent, Vector2 size)
    {
        var item = new SceneObject("Block", parent);
        item.Add<BoxCollider2D>(box => (box.Size, box.Material) = (size, Smooth));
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
            (b.bounceAnimTime, b.bounceAnimScale, b.bounceAnimCurve) = (0.16f, 1.14f, CurvaAnimazione.Pulse());
            b.destroyDelay = 0.25f;
        });
        return (block, look);
    }

    private static AnimationClip Dissolving(Transform look) =>
        new AnimationClip("Dissolve", 0.22f).Scale(look, Curve.Smooth((0, 1), (0.05f, 1.05f), (0.22f, 0)));

    private static TrailRenderer AddTrail(SceneObject ball, Color color) => new SceneObject("Trail", ball).Add<TrailRenderer>(trail =>
    {
        (trail.StartWidth, trail.EndWidth, trail.Lifetime, trail.SortingOrder) = (0.28f, 0.04f, 0.22f, 12);
        (trail.StartColor, trail.EndColor) = (color.WithAlpha(0.75f), color.WithAlpha(0));
    });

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

        var picture = Sprite.Load(team == Player.RED ? "arkanoid/paddle-red" : "arkanoid/paddle-blue", PixelsPerUnit);
        var (lower, middle, upper) = (PaddleParts.X, PaddleParts.Y, PaddleParts.Z);
        return figure.Add<PaddleFigure>(f =>
        {
            f.middlePart = middlePart;
            f.shortestLength = 80 / PixelsPerUnit;
            f.lowerEnd = AddPart(0, lower, pivot: 1);
            f.middle = AddPart(lower, middle, pivot: 0.5f);
            f.upperEnd = AddPart(lower + middle, upper, pivot: 0);
            f.occhi = AddEyes(figure, watch, new Vector2(0, 0.1f), 0.62f);
        });

        SpriteRenderer AddPart(float from, float height, float pivot) => new SceneObject("Part", figure).Add<SpriteRenderer>(part =>
            part.Sprite = picture.Slice(new Rect(0, from, picture.Size.X * PixelsPerUnit, height), new Vector2(0.5f, pivot)));
    }

    private static Eyes AddEyes(SceneObject figure, Transform watch, Vector2 place, float size)
    {
        var face = new SceneObject("Face", figure);
        (face.Transform.LocalPosition, face.Transform.LocalScale) = (new Vector3(place, 0), new Vector3(size));
        return face.Add<Eyes>(eyes => (eyes.Target, eyes.SortingOrder) = (watch, 2));
    }
}
