namespace Corvane.Lumira.Bowling;

/// <content>What rolls and what falls.</content>
internal static partial class BowlingTemplate
{
    private static Body3D BuildBall(SceneObject root, LaneEffects effects)
    {
        var ball = Create("Ball", root);
        ball.Transform.Position = new Vector3(0, BallShape.Radius, BallStart);
        ball.Add<SphereCollider3D>(sphere =>
        {
            sphere.Radius = BallShape.Radius;
            sphere.Material = new Material2D(0.2f, 0.1f);
        });
        var body = ball.Add<Body3D>(b => b.Mass = 9);
        ball.Add<Ball>(b =>
        {
            b.Body = body;
            b.Picture = BuildBallPicture(ball);
            b.LaneEffects = effects;
            b.Rolling = ball.AddMotor(Things.Roll(), topSpeed: 12, volume: 0.8f);
            b.Rolling.Pitch = (0.7f, 1.3f);
        });
        return body;
    }

    private static SceneObject BuildBallPicture(SceneObject ball)
    {
        var picture = Create("Picture", ball);
        picture.Add<MeshRenderer>(m => m.Mesh = BallShape.Body);
        picture.Add<LaneShadow>();
        var holes = Create("Holes", picture);
        holes.Add<MeshRenderer>(m => m.Mesh = BallShape.Holes);
        holes.Add<Rotazione>(spin =>
        {
            spin.timeIndipendent = false;
            spin.rotazione = Vector3.Zero;
        });
        return picture;
    }

    private static Pin BuildPin(SceneObject root, (int Side, int Row) place, Transform ball, Transform viewer)
    {
        var pin = Create("Pin", root);
        pin.Transform.Position = new Vector3(place.Side * DistanzaBirilli / 2, 0, FirstPin + place.Row * DistanzaBirilliVerticale);
        pin.Add<HullCollider3D>(hull =>
        {
            hull.Points = GooseShape.Hull;
            hull.Material = new Material2D(0.35f, 0.3f);
        });
        pin.AddHitSound(Things.Clack().Pitched(0.7f), loudestSpeed: 8);
        var goose = AddGoose(pin, GooseShape.Pin, ball, viewer);
        return pin.Add<Pin>(p =>
        {
            p.Body = pin.Add<Body3D>(body => body.Mass = 1.5f);
            p.Goose = goose;
        });
    }

    private static Goose AddGoose(SceneObject item, Mesh body, Transform ball, Transform viewer)
    {
        item.Add<MeshRenderer>(look => look.Mesh = body);
        item.Add<LaneShadow>();
        var face = Create("Face", item);
        face.Transform.LocalPosition = new Vector3(0, GooseShape.HeadHeight, 0);
        return item.Add<Goose>(goose =>
        {
            goose.Face = face.Add<MeshRenderer>();
            goose.Pupils = Create("Pupils", face);
            goose.Pupils.Add<MeshRenderer>(pupils => pupils.Mesh = GooseShape.Pupils);
            goose.Ball = ball;
            goose.Viewer = viewer;
        });
    }
}
