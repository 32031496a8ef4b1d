/// <summary>Games that wait until a test ends them: nine for two people, of which one has no computer and one shuns tournaments.</summary>
internal static class TestGames
{
    public const string NoComputer = "108_NoComputer";
    public const string NoTournament = "109_NoTournament";
    public const string Alone = "110_Alone";
    public const string FirstAlone = "99_FirstAlone";

    [CatalogueEntry] private static Gioco A() => Duel("101_A");
    [CatalogueEntry] private static Gioco B() => Duel("102_B");
    [CatalogueEntry] private static Gioco C() => Duel("103_C");
    [CatalogueEntry] private static Gioco D() => Duel("104_D");
    [CatalogueEntry] private static Gioco E() => Duel("105_E");
    [CatalogueEntry] private static Gioco F() => Duel("106_F");
    [CatalogueEntry] private static Gioco G() => Duel("107_G");
    [CatalogueEntry] private static Gioco H() => Duel(NoComputer) with { disableBotMode = true };
    [CatalogueEntry] private static Gioco I() => Duel(NoTournament) with { excludeFromTournament = true };
    [CatalogueEntry] private static Gioco J() => Duel(Alone) with { isSingle = true };
    [CatalogueEntry] private static Gioco K() => Duel(FirstAlone) with { isSingle = true };

    [Template("TestGame")]
    private static void Build(SceneObject root)
    {
        root.Add<Camera>();
        root.Add<TapKey>();
        root.Add<StickKeys>(stick => stick.Side = Side.Blue);
    }

    private static Gioco Duel(string id) => new()
    {
        id = id,
        prefabName = "TestGame",
        supportsOnlineMode = true,
        nome = new StringaTradotta(id),
        descrizione = new StringaTradotta("A game."),
        immagineHeader = Sprite.Load("pictures/mode-friend"),
        instructionPicture = Sprite.Load("pictures/mode-friend"),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
    };
}
