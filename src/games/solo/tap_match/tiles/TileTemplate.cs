namespace Corvane.Lumira.TapMatch;

/// <summary>Builds a wooden tile with a toy on it, one unit wide.</summary>
internal static class TileTemplate
{
    private const int TileOrder = 10;
    private const float TilePixels = 100;
    private const float ToySize = 0.9f;

    public static Template Create(Toy toy, bool isMandatory) => new(isMandatory ? $"Mandatory {toy.Name}" : toy.Name, tile => Build(tile, toy));

    private static void Build(SceneObject tile, Toy toy)
    {
        tile.Tag = StageTags.MovablePiece;
        tile.Add<SortingGroup>(group => group.SortingOrder = TileOrder);
        var content = new SceneObject("Content", tile);
        var scale = ToySize / TilePixels;
        tile.Add<StandardTileView>(view =>
        {
            view.Wood = content.AddSprite(Sprite.Load("tap_match/tile", TilePixels), 0);
            view.Toy = content.AddSprite(Sprite.Load($"toy_box/{toy.Name}", TilePixels / ToySize), 1);
            view.eyes = content.AddFace(new Vector2(toy.EyesX, -toy.EyesY) * scale, toy.EyeSize * scale, order: 2);
            view.eyes.Head = null;
            view.voice = toy.Voice;
            view.animator = AddAnimator(content);
        });
    }

    private static Animator AddAnimator(SceneObject content) => content.Add<Animator>(animator =>
    {
        var body = content.Transform;
        animator.Enabled = false;
        animator.Add(new AnimationClip("Tile_Inactive", 0.1f)
            .Scale(body, Curve.Smooth((0, 1.12f), (0.1f, 1)))
            .Y(body, Curve.Smooth((0, 0.06f), (0.1f, 0)))
            .Angle(body, Curve.Smooth((0, 0))));
        animator.Add(new AnimationClip("Tile_Active", 0.06f)
            .Scale(body, Curve.Smooth((0, 1), (0.06f, 1.12f)))
            .Y(body, Curve.Smooth((0, 0), (0.06f, 0.06f))));
        animator.Add(new AnimationClip("Tile_Fly", 0.24f)
            .Scale(body, Curve.Smooth((0, 1.12f), (0.1f, 1.2f), (0.24f, 1)))
            .Y(body, Curve.Smooth((0, 0.06f), (0.24f, 0)))
            .Angle(body, Curve.Smooth((0, 0), (0.1f, -9), (0.24f, 0))));
        animator.Add(new AnimationClip("Tile_Solve", 0.42f)
            .Scale(body, Curve.Smooth((0, 1), (0.08f, 0.88f), (0.2f, 1.2f), (0.42f, 0)))
            .Y(body, Curve.Smooth((0, 0), (0.08f, -0.06f), (0.24f, 0.9f), (0.42f, 0.7f)))
            .At(0.18f, () => Effects.Confetti(body.Position)));
    });
}
