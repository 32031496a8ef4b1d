namespace Corvane.Lumira.Traffico;

/// <content>Who is in the water.</content>
internal static partial class TrafficoTemplate
{
    private const int WhaleOrder = 20;
    private const int ListenerOrder = 24;

    /// <summary>From the middle of the road to those beside it.</summary>
    private const float Sea = 9.4f;

    /// <summary>From the middle of the road up to those beyond it, in a wide window.</summary>
    private const float FarSea = 8.2f;

    /// <summary>From the middle of the road down to those on this side of it, in a wide window.</summary>
    private const float NearSea = -10.1f;

    private static Whale AddWhale(SceneObject car, Side side)
    {
        const float blowhole = 3.2f;
        var item = new SceneObject("Whale", car);
        item.Add<StaysUpright>();
        var look = new SceneObject("Look", item) { Active = false };
        look.Transform.LocalScale = new Vector3(0.9f);
        look.AddPicture($"{Folder}/whale", WhaleOrder, new Vector2(0.5f, 52 / 232f));
        var fountain = look.AddItem(0, blowhole);
        fountain.AddPicture($"{Folder}/fountain", WhaleOrder - 1, new Vector2(0.5f, 0));
        var rider = new SceneObject("Rider", look);
        rider.Transform.LocalScale = new Vector3(0.8f);
        rider.AddPicture($"{Folder}/car-{side.Name}", WhaleOrder + 1);
        rider.AddFace(new Vector2(0, 0.85f), size: 1.9f, order: WhaleOrder + 2).Mood = Mood.Ouch;
        return item.Add<Whale>(whale =>
        {
            whale.Look = look;
            whale.Middle = item.AddPoint(0, 2.5f);
            whale.Fountain = fountain.Transform;
            whale.Rider = rider.Transform;
            whale.Height = 4;
            whale.Song = Elements.Plunge();
        });
    }

    /// <summary>Adds those who have come for the concert, and pass by like the bridge's pillars.</summary>
    private static Figure[] AddListeners(SceneObject road) =>
    [
        .. new[] { -1, 0 }.SelectMany(round => new[]
        {
            AddListener(road, "bear", NearSea, round * Period + 8),
            AddListener(road, "pig", FarSea, round * Period + 19),
            AddListener(road, "pig", NearSea, round * Period + 37),
            AddListener(road, "bear", FarSea, round * Period + 49),
        }),
    ];

    private static Figure AddListener(SceneObject road, string picture, float height, float way)
    {
        var item = road.AddItem(-MathF.Sign(height) * Sea, way).InWideWindow(way, height);
        item.Transform.LocalScale = new Vector3(0.8f);
        return item.AddFigure($"{Folder}/{picture}", ListenerOrder, face: new Vector2(0, 1.65f), faceSize: 1.6f, feet: 0.2f);
    }
}
