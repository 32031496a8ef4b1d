namespace Corvane.Lumira.Pool;

internal static partial class PoolTemplate
{
    private const float ViewHeight = 44;
    private const float LongestPull = 8;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "54_POOL",
        prefabName = "Pool",
        nome = new StringaTradotta("Eight Ball"),
        descrizione = new StringaTradotta("Six kangaroos hold their pouches open. Mind what you put in."),
        instructions = new StringaTradotta("Pull back from the white ball and let go. Pot your seven balls, then the black one. Whoever pots it too early loses."),
        coloreSfondoGioco = Palette.Floors.Lagoon.Base,
    };

    [Template("Pool")]
    internal static void Build(SceneObject root)
    {
        Physics2D.BounceThreshold = 0.2f;
        var camera = root.AddCamera(Palette.Floors.Lagoon, ViewHeight);
        camera.LiesDown = true;
        root.LayOut(isWide => camera.Needs(isWide ? Rect.Between(new Vector2(-10.5f, -21.4f), new Vector2(10.9f, 21.4f)) : null));
        AddTable(root);
        root.Add<ControllerPool>(pool =>
        {
            pool.intervalloDifficoltaEasy = new Vector2(0.35f, 0.45f);
            pool.intervalloDifficoltaMedium = new Vector2(0.65f, 0.75f);
            pool.intervalloDifficoltaHard = new Vector2(0.9f, 1);
            pool.potenzaLancio = 10;
            pool.potenzaMassima = LongestPull;
            pool.velocitaMassimaPerEntrareInBuca = 0;
            pool.telecamera = camera;
            pool.fischio = Things.Whistle(0.3f);
            AddBalls(root, pool);
            pool.Kangaroos = [.. Table.Pockets.Select(place => AddKangaroo(AddPocket(root, pool, place), pool))];
        });
    }
}
