/// <summary>Puts dice on the playfield, and on what lies there.</summary>
public static class Dice
{
    /// <summary>A die on the object, which is the ground that its shadow falls on.</summary>
    /// <param name="size">Of an edge, in the object's own units.</param>
    public static Die AddDie(this SceneObject item, float size, int order)
    {
        var die = new SceneObject("Die", item);
        die.Add<MeshRenderer>(mesh =>
        {
            mesh.Mesh = DiceMesh.Create(size);
            mesh.SortingOrder = order;
            mesh.Ground = new Plane(-Vector3.UnitZ, size / 2 * item.Transform.Scale.Z);
            mesh.ShadowColor = Palette.Shadow;
        });
        return die.Add<Die>(d => d.Hop = size * new Vector3(0, 0.2f, -1.4f));
    }
}
