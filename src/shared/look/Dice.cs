/// <summary>Puts dice on the playfield, and on what lies there.</summary>
public static class Dice
{
    /// <summary>How many pixels of the star's picture lie on the whole width of a die.</summary>
    private const float StarPixels = 120;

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
        var star = die.AddItem(0, 0);
        star.Transform.LocalPosition = new Vector3(0, 0, -size / 2);
        star.Add<StaysUpright>();
        star.Active = false;
        return die.Add<Die>(d =>
        {
            d.Hop = size * new Vector3(0, 0.2f, -1.4f);
            d.Stars = new(side => Sprite.Load($"dice/star-{side.Name}", StarPixels / size));
            d.Star = star.AddSprite(d.Stars[Side.Red], order + 1);
        });
    }
}
