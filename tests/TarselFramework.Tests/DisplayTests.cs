/// <summary>
/// Checks two things that are drawn: paint that builds up on a CameraDrawTexture, and the points a
/// Corda gives to its LineRenderer. Objects are moved between frames, and the result is read back
/// as shares of colour or as line points.
/// </summary>
public sealed class DisplayTests
{
    private readonly TestWorld world = new();

    [Fact]
    public void WhatWasPaintedStaysWhenTheBrushMovesOn()
    {
        var painter = new SceneObject("painter");
        painter.Transform.Position = new Vector3(0, 0, -10);
        painter.Add<Camera>(camera => camera.Size = 4);
        var paint = painter.Add<CameraDrawTexture>();
        var brush = new SceneObject("brush").Add<LineRenderer>(line =>
        {
            // Local points make the stripe follow its object, so moving the brush moves the paint.
            line.UsesWorldSpace = false;
            line.SetPoints(new Vector3(0, -9, 0), new Vector3(0, 9, 0));
            line.StartWidth = line.EndWidth = 2;
            line.Color = Color.Hex("#EF3D4A");
        });

        brush.Transform.Position = new Vector3(-3, 0, 0);
        world.PlayFrames(1);
        // The stripe is 2 wide and the view 8, hence a quarter. The second stripe makes it a half
        // only if the first has stayed.
        Assert.Equal(0.25f, paint.PercentualeColore(brush.Color, 0.1f), 0.02f);
        brush.Transform.Position = new Vector3(3, 0, 0);
        world.PlayFrames(1);
        Assert.Equal(0.5f, paint.PercentualeColore(brush.Color, 0.1f, compareAlpha: true), 0.02f);
        Assert.Equal(0, paint.PercentualeColore(Color.Hex("#2FA4FF"), 0.1f));
        // The middle lies between the stripes, at -4 to -2 and 2 to 4, so it was never painted.
        Assert.Equal([brush.Color, default], [paint.ColorAt(new Vector2(-3, 2)), paint.ColorAt(Vector2.Zero)]);
    }

    [Fact]
    public void ARopeIsTautAtItsFullLengthAndNeverLonger()
    {
        var (root, tip) = (new SceneObject("root"), new SceneObject("tip"));
        var line = root.Add<LineRenderer>();
        root.Add<Corda>(rope => (rope.puntoIniziale, rope.puntoFinale, rope.estensioneMassima) = (root.Transform, tip.Transform, 2));
        tip.Transform.Position = new Vector3(1, 0, 0);
        world.PlayFrames(1);
        // At distance 1 a rope of length 2 has slack and must sag.
        Assert.Contains(line.Points, point => MathF.Abs(point.Y) > 0.1f);
        tip.Transform.Position = new Vector3(3, 0, 0);
        world.PlayFrames(1);
        Assert.All(line.Points, point => Assert.Equal(0, point.Y, 0.001f));
        // With its target at 3 the rope ends at 2: it points there but does not stretch.
        Assert.Equal(2, line.Points[^1].X, 0.001f);
    }
}
