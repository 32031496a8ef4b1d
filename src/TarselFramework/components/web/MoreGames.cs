/// <summary>The list of our other games.</summary>
public sealed class MoreGames : Component
{
    private const string TemplateName = "MoreGames";

    /// <summary>What stands in the list.</summary>
    public static List<GiocoMoreGames> games { get; } = [];

    public static MoreGames? Istanzia()
    {
        if (Templates.TryFind(TemplateName, out var template)) return template.Instantiate().Get<MoreGames>();
        Log.Warning("MORE GAMES: non trovo il template");
        return null;
    }

    public static bool IsAttivo() => Scenes.Find<MoreGames>() is not null;

    [Template(TemplateName)]
    internal static void Build(SceneObject root)
    {
        root.Add<MoreGames>();
        var canvas = UiObject.Create("Canvas", root);
        canvas.Add<Canvas>(canvas => canvas.Order = 500);
        canvas.AddShade();
        var panel = canvas.AddPanel(new Vector2(620, 860)).Owner;

        var title = panel.AddLabel(new StringaTradotta("More games"), 58, FontWeight.Bold).Rect();
        title.Stretch(left: 30, right: 30, top: 30, bottom: 720);

        var list = panel.AddList(layout =>
        {
            layout.CellSize = new Vector2(540, 100);
            layout.Spacing = new Vector2(0, 24);
        });
        list.Rect().Stretch(left: 40, right: 40, top: 160, bottom: 170);
        foreach (var gioco in games)
        {
            list.Content.Owner.AddButton(gioco.title, new Vector2(540, 100), () => Services.Desktop.Open(gioco.linkAndroid));
        }

        var close = panel.AddButton(new StringaTradotta("Close"), new Vector2(260, 100), root.Destroy, main: true).Rect();
        close.AnchoredPosition = new Vector2(0, -340);
    }
}
