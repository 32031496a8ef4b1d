namespace Corvane.NPlayers.AnimalTower;

/// <summary>Animals crossed with what stands around at home. Nobody knows them, so each comes with its name.</summary>
internal static class AnimalTowerMuddles
{
    public static List<AnimalTowerKind> Kinds { get; } =
    [
        new()
        {
            name = "quackboot",
            Caption = new StringaTradotta("Quackboot"),
            difficulty = Difficulty.Easy,
            Mass = 0.5f,
            Face = new Vector2(0, 23),
            FaceSize = 0.38f,
            Colors = Palette.Tangerine,
            Cry = Elements.Squelch().And(Animals.Duck(), 0.1f),
            Landing = Elements.Squelch(),
        },
        new()
        {
            name = "cactihog",
            Caption = new StringaTradotta("Cactihog"),
            difficulty = Difficulty.Easy,
            Mass = 0.6f,
            Face = new Vector2(34, 7),
            FaceSize = 0.36f,
            Colors = Palette.Tangerine,
            Cry = Voices.Ouch(Head.Small).And(Elements.Balloon(), 0.3f),
            Landing = Things.Clack().Pitched(0.7f).And(Elements.Gravel(), 0.05f, 0.4f),
        },
        new()
        {
            name = "steamouse",
            Caption = new StringaTradotta("Steamouse"),
            difficulty = Difficulty.Easy,
            Mass = 0.6f,
            Face = new Vector2(29, -9),
            FaceSize = 0.38f,
            Colors = Palette.Lagoon,
            Cry = Animals.Mouse().And(Elements.Steam(), 0.1f, 0.7f),
            Landing = Things.Clash().And(Elements.Steam(), 0.1f, 0.7f),
        },
        new()
        {
            name = "meowloaf",
            Caption = new StringaTradotta("Meowloaf"),
            difficulty = Difficulty.Medium,
            Mass = 1.2f,
            Face = new Vector2(48, 13),
            FaceSize = 0.5f,
            Colors = AnimalTowerCast.Brown,
            Cry = Animals.Cat().And(Elements.Crumple(), 0.4f, 0.3f),
            Landing = Things.Thud().And(Elements.Crumple(), 0.02f, 0.8f),
        },
        new()
        {
            name = "toadster",
            Caption = new StringaTradotta("Toadster"),
            difficulty = Difficulty.Medium,
            Mass = 1.5f,
            Face = new Vector2(30, 43),
            FaceSize = 0.5f,
            Colors = Palette.Leaf,
            Cry = Things.Boing().And(Animals.Frog(), 0.3f),
            Landing = Things.Clack().And(Things.SmallBell(), 0.12f),
        },
        new()
        {
            name = "pillamb",
            Caption = new StringaTradotta("Pillamb"),
            difficulty = Difficulty.Medium,
            Mass = 0.9f,
            Face = new Vector2(0, 5),
            FaceSize = 0.4f,
            Colors = Palette.Shell,
            Cry = Things.Pillow().And(Animals.Sheep(), 0.1f),
        },
        new()
        {
            name = "pianodile",
            Caption = new StringaTradotta("Pianodile"),
            difficulty = Difficulty.Medium,
            Mass = 1.8f,
            Face = new Vector2(-4, 40),
            FaceSize = 0.45f,
            Colors = Palette.Leaf,
            Cry = Slide().And(Voices.Wail(), 0.2f),
            Landing = Chord(),
        },
        new()
        {
            name = "giralamp",
            Caption = new StringaTradotta("Giralamp"),
            difficulty = Difficulty.Hard,
            Mass = 2.5f,
            Face = new Vector2(25, 38),
            FaceSize = 0.38f,
            Colors = Palette.Tangerine,
            Cry = Things.SmallBell().And(Animals.Horse(), 0.1f),
            Landing = Things.Glass().Pitched(0.8f),
        },
        new()
        {
            name = "elepot",
            Caption = new StringaTradotta("Elepot"),
            difficulty = Difficulty.Hard,
            Mass = 4.5f,
            Face = new Vector2(34, 20),
            FaceSize = 0.54f,
            Colors = Palette.Steel,
            Cry = Animals.Elephant().And(Things.Glass(), 0.9f, 0.6f),
            Landing = Things.Pan(),
        },
        new()
        {
            name = "hippobathamus",
            Caption = new StringaTradotta("Hippobathamus"),
            difficulty = Difficulty.Hard,
            Mass = 6,
            Face = new Vector2(52, 72),
            FaceSize = 0.56f,
            Colors = Palette.Lagoon,
            Cry = Voices.Wail(Head.Big).And(Elements.Bubbles(), 0.2f),
            Landing = Things.Gong().Pitched(1.5f).And(Elements.Splash(), 0.1f, 0.7f),
        },
    ];

    /// <summary>Somebody sits down on a keyboard.</summary>
    private static Recipe Chord() =>
        Instruments.Guitar(131, 1.2f).With(Instruments.Guitar(165, 1.2f)).With(Instruments.Guitar(185, 1.2f)).With(Instruments.Xylophone(277, 0.8f));

    /// <summary>A tail falls down a keyboard.</summary>
    private static Recipe Slide() =>
        Recipe.Run(0.05f, [.. Enumerable.Range(0, 12).Select(static key => Instruments.Xylophone(1047 * MathF.Pow(2, -key / 6f), 0.4f))]);
}
