namespace Corvane.NPlayers.BallHit;

/// <content>The pool, its goals and the beach around it.</content>
internal static partial class BallHitTemplate
{
    private const float HalfGoal = 4.2f;
    private const float GoalDepth = 1.6f;

    /// <summary>From the middle of the pool to the rim beside it, and to that behind a duck.</summary>
    private static readonly Vector2 Half = new(5, 10);

    /// <summary>Full of air, so that the ball comes to the rival's end and stays there.</summary>
    private static readonly Material2D Rubber = new(friction: 0, bounce: 0.35f);

    private static void AddBeach(SceneObject root)
    {
        root.AddItem(-8.2f, -7).AddPicture($"{Folder}/dune", DuneOrder);
        root.AddItem(8.2f, 7).AddPicture($"{Folder}/dune", DuneOrder);
        var pool = new SceneObject("Pool", root);
        pool.AddPicture($"{Folder}/pool", PoolOrder);
        var (side, end) = (AddLip(pool, 4.2f, 0, "side"), AddLip(pool, 0, -9.2f, "end"));
        root.LayOut(() => Screen.IsLying, isLying => (side.Active, end.Active) = (isLying, !isLying));
        pool.AddRail(Half, corner: 0.8f, HalfGoal, GoalDepth, Rubber);
        root.AddItem(-7.2f, -12).InWideWindow(-7.6f, 7.7f).AddThickPicture($"{Folder}/parasol", BeachOrder, thickness: 0.25f);
    }

    /// <summary>Only what is seen of it, below the pool as it lies: nothing of it lies under the water, where much moves.</summary>
    private static SceneObject AddLip(SceneObject pool, float x, float y, string part)
    {
        const float thickness = 0.25f;
        var item = pool.AddItem(x, y);
        item.AddPicture($"{Folder}/pool-lip-{part}", PoolOrder - 1).Hang = thickness;
        var shadow = item.AddPicture($"{Folder}/pool-lip-{part}", PoolOrder - 2);
        (shadow.Color, shadow.Hang) = (Palette.Shadow, 2 * thickness);
        return item;
    }

    private static GoalBehaviour AddGoal(SceneObject root, Side side)
    {
        var end = -side.Forward;
        var item = root.AddItem(0, end * (Half.Y + 0.64f));
        item.AddThickPicture($"{Folder}/goal-{side.Name}", GoalOrder, thickness: 0.2f);
        item.Add<BoxCollider2D>(box =>
        {
            box.IsTrigger = true;
            box.Size = new Vector2(2 * HalfGoal, 1);
            box.Offset = new Vector2(0, end * 0.3f);
        });
        var tongue = item.AddItem(0, end * 0.5f);
        tongue.Transform.Angle = side.Angle;
        tongue.AddPicture($"{Folder}/tongue", TongueOrder, new Vector2(0.5f, 0));
        tongue.Active = false;
        return item.Add<GoalBehaviour>(goal =>
        {
            goal.isRed = side == Side.Red;
            goal.Tongue = tongue;
            goal.beachBallShrinkAudio = [Elements.Deflation()];
        });
    }

    private static Lifeguard AddLifeguard(SceneObject root, BallHitController game)
    {
        var place = root.AddItem(6.6f, -12.2f).InWideWindow(7.9f, 5.25f).AddPoint(0, 0);

        // Between scores at both ends, the pool is as high as the window.
        root.LayOut(() => Screen.InterfacePlace == InterfacePlace.Columns, isHigh => place.LocalPosition = isHigh ? new Vector3(5.7f, -11, 0) : Vector3.Zero);
        var figure = place.Owner.AddFigure($"{Folder}/snail", BeachOrder, face: new Vector2(-1.4f, 1.7f), faceSize: 0.95f, feet: 0.12f);
        figure.Eyes.Target = game.beachBallHandler.Transform;
        return figure.Owner.Add<Lifeguard>(lifeguard =>
        {
            lifeguard.Figure = figure;
            lifeguard.Whistle = Things.Whistle(0.4f);
        });
    }

    private static Splashes AddSplashes(SceneObject root) => root.Add<Splashes>(splashes =>
    {
        splashes.splashFX = AddDrops(root, 7, SplashOrder, Color.White, Palette.Lagoon.Glint);
        splashes.bulletFX = new(side => AddDrops(root, 16, SplashOrder, side.Colors.Light, Palette.Lagoon.Glint, Color.White));
        splashes.bulletHitWall = [Elements.SplashSmall()];
        splashes.bulletHitBeachBall = [Things.Bounce().Pitched(0.7f).And(Elements.Plunge(), volume: 0.3f)];
    });

    private static Particles AddDrops(SceneObject item, int count, int order, params Color[] colors) =>
        item.AddBurst(ParticleShape.Dot, count, order, colors).With(size: (0.25f, 0.6f), speed: (4, 12));
}
