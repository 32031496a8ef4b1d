/// <summary>
/// Checks transform arithmetic on newly made objects: poses across a change of parent, sibling
/// order, angles and look rotations. AssertNear allows a distance of 0.01, since the results pass
/// through float rotations.
/// </summary>
public sealed class TransformTests
{
    [Fact]
    public void ReparentingKeepsTheWorldPoseOrTheLocalOne()
    {
        var parent = new SceneObject("parent").Transform;
        (parent.Position, parent.Angle, parent.LocalScale) = (new Vector3(3, 1, 0), 90, new Vector3(2, 2, 1));
        var child = new SceneObject("child").Transform;
        (child.Position, child.Angle) = (new Vector3(5, 5, 1), 30);

        child.SetParent(parent);
        AssertNear(new Vector3(5, 5, 1), child.Position);
        Assert.Equal(30, child.Angle, 3);
        Assert.Equal(0.5f, child.LocalScale.X, 4);

        child.SetParent(null);
        child.SetParent(parent, keepWorldPose: false);
        // The local place (5, 5, 1) is scaled by 2 to (10, 10, 1), turned by 90 degrees to (-10,
        // 10, 1) and moved by (3, 1, 0).
        AssertNear(new Vector3(3 - 10, 1 + 10, 1), child.Position);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void SiblingsKeepTheOrderTheyAreGiven(bool areRoots)
    {
        var parent = areRoots ? null : new SceneObject("parent");
        var siblings = Enumerable.Range(0, 3).Select(i => new SceneObject($"{i}", parent).Transform).ToList();
        siblings[2].SiblingIndex = 0;
        // The new order is 2, 0, 1, so object 0 has index 1, object 1 has 2 and object 2 has 0.
        Assert.Equal([1, 2, 0], siblings.Select(sibling => sibling.SiblingIndex));
    }

    [Theory]
    [InlineData(0, 0, 340)]
    [InlineData(30, 60, 200)]
    [InlineData(350, 10, 0)]
    [InlineData(0, 270, 45)]
    public void AnglesComeBackAsTheyWereSet(float x, float y, float z)
    {
        var transform = new SceneObject("turned").Transform;
        transform.LocalAngles = new Vector3(x, y, z);
        // Comparing the numbers and not the rotations rejects equal turns written otherwise, such
        // as -20 for 340.
        AssertNear(new Vector3(x, y, z), transform.LocalAngles);
    }

    [Fact]
    public void LookTurnsTheForwardAxis()
    {
        var forward = Vector3.Normalize(new Vector3(1, 2, -3));
        var rotation = Rotations.Look(forward, Vector3.UnitY);
        AssertNear(forward, Vector3.Transform(Vector3.UnitZ, rotation));
        // The forward axis alone leaves the roll open; this rules out a result that hangs upside
        // down.
        Assert.True(Vector3.Transform(Vector3.UnitY, rotation).Y > 0);
    }

    private static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"{actual} is not {expected}.");
}
