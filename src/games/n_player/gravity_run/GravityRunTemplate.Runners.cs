/*
 * Puts together a runner: a body with a round hull, the component that steers it, and the gecko
 * that is seen. AddRunner chooses between computer and person, and both go through Set, so what
 * they share is written once. AddGecko then hangs the look on the same item and hands its limbs to
 * the Gecko component. It needs the finished runner, so it comes after that choice.
 */
namespace Corvane.NPlayers.GravityRun;

/// <content>The geckos.</content>
internal static partial class GravityRunTemplate
{
    private const string Runners = "Runners";

    // Within a gecko, whose face lies over them.
    private const int LipOrder = -3;
    private const int LimbOrder = -2;
    private const int BodyOrder = -1;

    private static GravityRunEntity AddRunner(SceneObject street, GravityRunController game, Side side)
    {
        var item = street.AddItem(Start, side == Side.Red ? -LaneDistance : LaneDistance);
        item.Layer = Layers.Get(Runners);
        item.Add<Body2D>(body =>
        {
            body.GravityScale = 0;
            body.FreezeRotation = true;
            // Both runners can be on the same wall, and pass through each other there instead of
            // colliding.
            body.ExcludedLayers = Layers.Mask(Runners);
            body.Material = new Material2D(friction: 0);
        });
        item.Add<CircleCollider2D>(hull =>
        {
            hull.Radius = HalfLane;
            // Moves the hull ahead along the street only, so it still touches the wall: 5.4 + 2.1
            // = 7.5, where the ground begins.
            hull.Offset = new Vector2(0.5f, 0);
        });
        GravityRunEntity runner = side.IsComputer ? item.Add<GravityRunBot>(SetBot) : item.Add<GravityRunPlayer>(Set);
        AddGecko(item, runner, side);
        game.Owner.AddSingleButton(side, _ => game.Press(side));
        game.Owner.AddJumpKey(side);
        game.Owner.AddGloveHint(side, item.AddPoint(-4.7f, -0.4f), item.AddPoint(-3.6f, 0), until: () => game.HasTapped(side));
        return runner;

        void Set(GravityRunEntity runner)
        {
            runner.game = game;
            runner.myPlayer = side.Player;
            runner.startUpsideDown = side == Side.Blue;
            runner.jumpSound = Elements.Cork();
            runner.deathSound = Voices.Wail(side.Head);
            // Right at the edge of the hull, on the face of the ground, so that the small
            // footOverlapRadius of 0.3 is enough to reach into it.
            runner.footTransform = item.AddPoint(0, -HalfLane);
            runner.headTransform = item.AddPoint(0, HalfLane);
        }

        void SetBot(GravityRunBot bot)
        {
            // The shared values first, then those that only the computer needs.
            Set(bot);
            bot.holeCheckRaycastDistance = 2 * HalfLane;
            bot.collisionCheckTransform = item.AddPoint(HalfLane, 0);
            // Around a point 2.1 ahead this reaches to 2.9, a little beyond the front of the hull
            // at 0.5 + 2.1 = 2.6, so it can touch what stands in the way.
            bot.collisionCheckRadius = 0.8f;
        }
    }

    private static void AddGecko(SceneObject item, GravityRunEntity runner, Side side)
    {
        var figure = item.AddFigure($"{Folder}/gecko", RunnerOrder, side, face: new Vector2(0, 2.05f), faceSize: 2.4f);
        var look = figure.Owner;
        figure.Body.SortingOrder = BodyOrder;
        AddLip(look, $"gecko-{side.Name}");
        item.Add<Gecko>(gecko =>
        {
            gecko.Runner = runner;
            gecko.Figure = figure;
            gecko.Order = RunnerOrder;
            gecko.Patter = item.AddMotor(Patter(side == Side.Red ? 1.15f : 1), topSpeed: 30, volume: 0.3f);
            gecko.Bump = Things.Thud();
            gecko.Tail = AddLimb(look, $"tail-{side.Name}", 0, -1.25f, 1);
            // Left and right in turn, the pair nearer the face first.
            gecko.Legs =
            [
                AddLimb(look, $"leg-{side.Name}", -0.6f, 0.35f, -1), AddLimb(look, $"leg-{side.Name}", 0.6f, 0.35f, 1),
                AddLimb(look, $"leg-{side.Name}", -0.55f, -1.05f, -1), AddLimb(look, $"leg-{side.Name}", 0.55f, -1.05f, 1),
            ];
        });
    }

    /// <summary>Four feet that stick to a wall, and come off again.</summary>
    private static Recipe Patter(float pitch)
    {
        var foot = Things.Pillow().Pitched(1.5f * pitch);
        var other = foot.Pitched(1.1f).WithVolume(0.7f);
        // Eight steps of 0.12 seconds make 0.96, the length of the loop, so the beat goes on
        // evenly when it starts again. Change one and the other has to follow.
        return Recipe.Run(0.12f, foot, other, foot, other, foot, other, foot, other).Lasting(0.96f).Looped();
    }

    /// <param name="way">-1 for a limb on the left.</param>
    private static Transform AddLimb(SceneObject look, string picture, float x, float y, int way)
    {
        var limb = look.AddItem(x, y);
        var drawn = new SceneObject("Look", limb);
        // Mirrors the picture on a child, so that the transform which is returned keeps its own
        // scale, and a turn of it goes the same way on both sides.
        drawn.Transform.LocalScale = new Vector3(way, 1, 1);
        drawn.AddPicture($"{Folder}/{picture}", LimbOrder);
        AddLip(drawn, picture);
        return limb.Transform;
    }

    private static void AddLip(SceneObject item, string picture) => item.AddPicture($"{Folder}/{picture}-lip", LipOrder).Hang = 0.2f;
}
