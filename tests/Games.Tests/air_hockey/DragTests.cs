using Corvane.Lumira.AirHockey;
using static Match;

public class DragTests
{
    public DragTests() => (Physics2D.Gravity, Physics3D.Gravity) = (default, default);

    [Fact]
    public void EachFingerPullsItsOwnBodyAndGivesItsDragBack()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        var bodies = new[] { AddDisc(-2), AddDisc(2) };
        camera.Owner.Add<MultiDragRigidbody2DNuovo>();
        int[] fingers = [Fingers.Mouse, 1];
        for (var i = 0; i < 2; i++) Fingers.Press(fingers[i], camera.WorldToScreen(bodies[i].Transform.Position));
        EngineLoop.PlayFrame();
        Assert.All(bodies, body => Assert.Equal((1, 5), (body.Drag, body.AngularDrag)));

        for (var i = 0; i < 2; i++) Fingers.Move(fingers[i], camera.WorldToScreen(new Vector3(bodies[i].Position.X, 3, 0)));
        Play(2);
        Assert.All(bodies, body => Assert.InRange(body.Position.Y, 2.5f, 3.5f));
        Fingers.Release(Fingers.Mouse);
        Play(0.1f);
        Assert.Equal([0.3f, 1], bodies.Select(body => body.Drag));
    }

    [Fact]
    public void TheMouseDragsASolidBody()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new Vector3(0, 0, -10);
        camera.Owner.Add<NewDragRigidbody>(drag => drag.forceAmount = 300);
        var body = new SceneObject("Ball").Add<Body3D>();
        body.Owner.Add<SphereCollider3D>();
        Play(0.1f);
        Fingers.Press(Fingers.Mouse, camera.WorldToScreen(Vector3.Zero));
        Play(0.1f);
        Fingers.Move(Fingers.Mouse, camera.WorldToScreen(new Vector3(2, 1, 0)));
        Play(1);
        Assert.InRange(Vector3.Distance(body.Transform.Position, new Vector3(2, 1, 0)), 0, 0.1f);
    }

    private static Body2D AddDisc(float x)
    {
        var disc = new SceneObject("Disc");
        disc.Transform.Position2D = new Vector2(x, 0);
        disc.Add<CircleCollider2D>();
        return disc.Add<Body2D>(body => body.Drag = 0.3f);
    }
}
