namespace Corvane.NPlayers.AnimalTower;

/// <summary>All animals: each has a form that makes another kind of trouble.</summary>
internal static class AnimalTowerCast
{
    public static readonly ColorRamp Brown = Ramp("#F3CFA6", "#DFA36B", "#C98650", "#A96A3E", "#74422C");

    private static readonly ColorRamp Rose = Ramp("#FFE3EA", "#FFC4D2", "#FFA9BF", "#EE8BA8", "#C4567F");

    public static List<AnimalTowerKind> Kinds { get; } =
    [
        new()
        {
            name = "snail",
            difficulty = Difficulty.Easy,
            Mass = 0.2f,
            Face = new Vector2(38, 5),
            FaceSize = 0.36f,
            Colors = Palette.Sun,
            Cry = Voices.Hiccup(Head.Small),
        },
        new()
        {
            name = "mouse",
            difficulty = Difficulty.Easy,
            Mass = 0.25f,
            Face = new Vector2(13, -4),
            FaceSize = 0.38f,
            Colors = Palette.Steel,
            Cry = Animals.Mouse(),
        },
        new()
        {
            name = "frog",
            difficulty = Difficulty.Easy,
            Mass = 0.4f,
            Face = new Vector2(0, 29),
            FaceSize = 0.41f,
            Colors = Palette.Leaf,
            Cry = Animals.Frog(),
        },
        new()
        {
            name = "duck",
            difficulty = Difficulty.Easy,
            Mass = 0.5f,
            Face = new Vector2(18, 25),
            FaceSize = 0.38f,
            Colors = Palette.Sun,
            Cry = Animals.Duck(),
        },
        new()
        {
            name = "hedgehog",
            difficulty = Difficulty.Easy,
            Mass = 0.6f,
            Face = new Vector2(38, -11),
            FaceSize = 0.36f,
            Colors = Brown,
            Cry = Voices.Ouch(Head.Small),
        },
        new()
        {
            name = "cat",
            difficulty = Difficulty.Medium,
            Mass = 1.4f,
            Face = new Vector2(47, 13),
            FaceSize = 0.5f,
            Colors = Palette.Tangerine,
            Cry = Animals.Cat(),
        },
        new()
        {
            name = "pig",
            difficulty = Difficulty.Medium,
            Mass = 1.8f,
            Face = new Vector2(45, 20),
            FaceSize = 0.45f,
            Colors = Rose,
            Cry = Animals.Pig(),
        },
        new()
        {
            name = "sheep",
            difficulty = Difficulty.Medium,
            Mass = 1.6f,
            Face = new Vector2(42, 4),
            FaceSize = 0.4f,
            Colors = Palette.Shell,
            Cry = Animals.Sheep(),
        },
        new()
        {
            name = "owl",
            difficulty = Difficulty.Medium,
            Mass = 1.1f,
            Face = new Vector2(0, 32),
            FaceSize = 0.54f,
            Colors = Palette.Grape,
            Cry = Animals.Owl(),
        },
        new()
        {
            name = "dog",
            difficulty = Difficulty.Medium,
            Mass = 1.4f,
            Face = new Vector2(88, 18),
            FaceSize = 0.41f,
            Colors = Brown,
            Cry = Animals.Dog(),
        },
        new()
        {
            name = "crocodile",
            difficulty = Difficulty.Medium,
            Mass = 1.8f,
            Face = new Vector2(65, 20),
            FaceSize = 0.41f,
            Colors = Palette.Leaf,
            Cry = Voices.Wail(),
        },
        new()
        {
            name = "hippo",
            difficulty = Difficulty.Hard,
            Mass = 6,
            Face = new Vector2(43, 45),
            FaceSize = 0.67f,
            Colors = Palette.Grape,
            Cry = Voices.Wail(Head.Big),
        },
        new()
        {
            name = "elephant",
            difficulty = Difficulty.Hard,
            Mass = 5,
            Face = new Vector2(61, 45),
            FaceSize = 0.58f,
            Colors = Palette.Steel,
            Cry = Animals.Elephant(),
        },
        new()
        {
            name = "giraffe",
            difficulty = Difficulty.Hard,
            Mass = 2.5f,
            Face = new Vector2(45, 95),
            FaceSize = 0.45f,
            Colors = Palette.Sun,
            Cry = Animals.Horse(),
        },
    ];

    private static ColorRamp Ramp(string glint, string light, string middle, string shade, string lip) =>
        new(Color.Hex(glint), Color.Hex(light), Color.Hex(middle), Color.Hex(shade), Color.Hex(lip));
}
