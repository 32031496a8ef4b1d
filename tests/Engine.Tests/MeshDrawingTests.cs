/// <summary>
/// Draws a green ring around a red ball and reads single pixels back to see which of the two covers
/// the other. Camera and ring both hang on one turned parent, so each tilt keeps the ring at the
/// same slant to the camera, while the ball stays at the origin.
/// </summary>
public sealed class MeshDrawingTests
{
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 0)]
    [InlineData(true, 90)]
    [InlineData(false, 50)]
    public void ARingAroundABallLiesHalfBeforeAndHalfBehindIt(bool orthographic, float tilt)
    {
        var view = new SceneObject("view");
        view.Transform.Rotation = Rotations.FromAngles(tilt, 0, 0);
        var camera = new SceneObject("camera", view).Add<Camera>(camera =>
        {
            camera.Orthographic = orthographic;
            camera.FieldOfView = 30;
        });
        camera.Transform.LocalPosition = new Vector3(0, 0, -10);

        var ring = new SceneObject("ring", view);
        ring.Transform.LocalAngles = new Vector3(30, 0, 0);
        ring.Add<MeshRenderer>(mesh => mesh.Mesh = MeshShapes.Lathe([new(0.8f, 0), new(0.9f, -0.1f), new(1, 0), new(0.9f, 0.1f), new(0.8f, 0)], new Color(0, 1, 0)));
        new SceneObject("ball").Add<MeshRenderer>(mesh => mesh.Mesh = MeshShapes.Sphere(0.7f, new Color(1, 0, 0)));

        using var frame = new DrawnFrame();
        // At 30 degrees the point lies 0.9 * sin 30 = 0.45 off the axis, within the ball's radius
        // of 0.7, so ring and ball compete for this pixel.
        Assert.True(IsGreen(frame, camera, ring.Transform.ToWorld(new Vector3(0, 0, -0.9f))));
        Assert.False(IsGreen(frame, camera, ring.Transform.ToWorld(new Vector3(0, 0, 0.9f))));
    }

    private static bool IsGreen(DrawnFrame frame, Camera camera, Vector3 point)
    {
        var place = camera.WorldToScreen(point);
        // Screen places count upwards from the bottom and the frame's rows downwards from the top,
        // hence the flip.
        var color = Color.Hex(frame.At((int)place.X, (int)(Screen.Height - place.Y)));
        return color.G > color.R;
    }
}
