using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Arkanoid;

/// <summary>Builds a paddle and the figure that is seen of it.</summary>
internal static class PaddleTemplate
{
    // Heights of a paddle's picture, from below; the middle may be stretched.
    private const float LowerEnd = 64;
    private const float Middle = 24;
    private const float UpperEnd = 48;

    public static PlayerArkanoid AddPaddle(SceneObject root, Player team, Transform watch)
    {
        var paddle = new SceneObject("Paddle", root);
        var facing = team.Side.Forward;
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
            player.topEdge = middle.AddPoint(0, 0.5f);
            player.bottomEdge = middle.AddPoint(0, -0.5f);
            player.hitSound = Things.Clack().Pitched(team == Player.RED ? 0.9f : 1.2f);
            player.Figure = AddFigure(paddle, team, middle.Transform, watch);
        });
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

        var picture = figure.LoadPicture($"arkanoid/paddle-{team.Side.Name}");
        return figure.Add<PaddleFigure>(f =>
        {
            f.MiddlePart = middlePart;
            f.ShortestLength = 80 / figure.PixelsPerUnit();
            f.LowerEnd = AddPart(0, LowerEnd, pivot: 1);
            f.Middle = AddPart(LowerEnd, Middle, pivot: 0.5f);
            f.UpperEnd = AddPart(LowerEnd + Middle, UpperEnd, pivot: 0);
            f.Eyes = figure.AddFace(new Vector2(0, 0.1f), 0.62f);
            f.Eyes.Target = watch;
            f.Eyes.Head = team.Side.Head;
        });

        SpriteRenderer AddPart(float from, float height, float pivot) => new SceneObject("Part", figure).Add<SpriteRenderer>(part =>
            part.Sprite = picture.Slice(new Rect(0, from, picture.Size.X * figure.PixelsPerUnit(), height), new Vector2(0.5f, pivot)));
    }
}
