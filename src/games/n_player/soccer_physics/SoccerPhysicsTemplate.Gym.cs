namespace Corvane.NPlayers.SoccerPhysics;

/// <content>The place, closed on all sides, and whoever looks after it.</content>
internal static partial class SoccerPhysicsTemplate
{
    private const float Ceiling = 3.6f;
    private const float EndX = 6.4f;

    /// <summary>As far as figures get: they stand before the goals.</summary>
    private const float FenceX = 4.9f;

    private static readonly Material2D Rubber = new(friction: 1, bounce: 0);
    private static readonly Material2D Mats = new(friction: 0, bounce: 0.6f);

    private static void AddGym(SceneObject root)
    {
        root.AddFloor($"{Folder}/gym");
        root.AddPicture($"{Folder}/ends", EndsOrder);
        AddBlock(root, GymLayer, Rect.Between(new Vector2(-10, Ground - 2), new Vector2(10, Ground)), Rubber).Add<SoccerPhysicsFloor>();
        AddBlock(root, GymLayer, Rect.Between(new Vector2(-10, Ceiling), new Vector2(10, Ceiling + 2)), Mats);
        foreach (var way in new[] { -1, 1 })
        {
            AddBlock(root, GymLayer, new Rect(way * (EndX + 1) - 1, Ground - 2, 2, 12), Mats);
            AddBlock(root, FenceLayer, new Rect(way * (FenceX + 1) - 1, Ground - 2, 2, 12), Mats);
        }
    }

    private static SceneObject AddBlock(SceneObject parent, string layer, Rect area, Material2D surface)
    {
        var block = parent.AddItem(area.Center.X, area.Center.Y);
        block.Layer = Layers.Get(layer);
        block.Add<BoxCollider2D>(box =>
        {
            box.Size = area.Size;
            box.Material = surface;
        });
        return block;
    }

    private static Caretaker AddCaretaker(SceneObject root)
    {
        var door = root.AddItem(-3.79f, -1.27f);
        var figure = door.AddFigure($"{Folder}/caretaker", CaretakerOrder, face: new Vector2(0.03f, 1.33f), faceSize: 1.15f, feet: 0);
        figure.Owner.AddItem(-0.02f, 0.8f).AddPicture($"{Folder}/moustache", 10);
        var hand = root.AddItem(-3, -0.85f);
        hand.AddPicture($"{Folder}/hand", CaretakerOrder + 1);
        return root.Add<Caretaker>(caretaker =>
        {
            caretaker.Figure = figure;
            caretaker.Hand = hand.Transform;
            caretaker.ThrowSound = Elements.Whoosh();
            caretaker.LaughSound = Voices.DeepLaugh();
        });
    }
}
