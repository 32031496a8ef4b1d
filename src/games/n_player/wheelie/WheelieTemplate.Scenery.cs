namespace Corvane.NPlayers.Wheelie;

/// <content>The sea, and the promenade along it.</content>
internal static partial class WheelieTemplate
{
    private const int HazeOrder = -30;
    private const int SeaOrder = -25;
    private const int FarOrder = -22;
    private const int GroundOrder = -15;
    private const int LampOrder = -14;

    /// <summary>Width of each piece of the sea and of the promenade.</summary>
    private const float PieceWidth = 16;

    private const int Pieces = 5;

    private const float FarDistance = 9;
    private const float Horizon = 1.78f;

    private static readonly Color Sky = Color.Hex("#A5E4F5");

    private static WheelieParallaxController AddScenery(SceneObject track, WheelieEntity bike)
    {
        var far = AddFar(track);

        // The other one sees the same coast, but is elsewhere.
        if (bike.myPlayer.Side == Side.Blue) far = [.. far[2..], .. far[..2]];
        return track.Add<WheelieParallaxController>(scenery =>
        {
            scenery.entity = bike;
            scenery.parallaxInstances =
            [
                AddLayer(track, 0.06f, FarDistance, far),
                AddLayer(track, 0.2f, PieceWidth, AddPieces(track, "sea", 1.23f, SeaOrder)),
                AddLayer(track, 1, PieceWidth, AddPromenade(track)),
            ];
        });
    }

    /// <summary>Below the lower promenade, where an upright window shows more.</summary>
    private static void AddWater(SceneObject track, float ground) =>
        track.AddItem(0, ground - Kerb - 3).AddLine(6, Palette.Floors.Lagoon.Base, HazeOrder - 1, new Vector3(-30, 0, 0), new Vector3(30, 0, 0));

    private static WheelieParallaxInstance AddLayer(SceneObject track, float speed, float distance, List<Transform> elements)
    {
        for (var i = 0; i < elements.Count; i++) elements[i].LocalPosition += new Vector3((i - (elements.Count - 1) / 2f) * distance, 0, 0);
        return new WheelieParallaxInstance { speedMultipler = speed, distanceBetweenElements = distance, elements = elements };
    }

    private static List<Transform> AddPieces(SceneObject track, string picture, float height, int order) =>
        [.. Enumerable.Range(0, Pieces).Select(_ =>
        {
            var piece = track.AddItem(0, height);
            piece.AddPicture($"{Folder}/{picture}", order);
            return piece.Transform;
        })];

    private static List<Transform> AddPromenade(SceneObject track)
    {
        var pieces = AddPieces(track, "promenade", 0.39f, GroundOrder);
        foreach (var piece in pieces) piece.Owner.AddItem(4, 1.85f).AddPicture($"{Folder}/lamp", LampOrder);
        return pieces;
    }

    private static List<Transform> AddFar(SceneObject track)
    {
        return
        [
            Add(("haze", 0, 1.5f, HazeOrder), ("boat", 2, 0.45f, FarOrder), ("cloud", -2, 2, HazeOrder + 1)),
            Add(("hills", 0, 0.98f, HazeOrder + 1)),
            Add(("haze", -1, 1.2f, HazeOrder), ("cloud", 1, 2.4f, HazeOrder + 1), ("boat", 2.5f, 0.5f, FarOrder)),
            Add(("lighthouse", -1, 1.3f, FarOrder)),
            Add(("hills", 2, 0.98f, HazeOrder + 1), ("cloud", -2, 1.8f, HazeOrder + 1)),
        ];

        Transform Add(params (string Picture, float X, float Height, int Order)[] things)
        {
            var place = track.AddItem(0, Horizon);
            foreach (var (picture, x, height, order) in things) place.AddItem(x, height).AddPicture($"{Folder}/{picture}", order);
            return place.Transform;
        }
    }
}
