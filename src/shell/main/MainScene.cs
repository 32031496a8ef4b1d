using Corvane.Lumira.Views;

/// <summary>The scene that stays open for the whole run: the catalogue, every menu, and what surrounds a match.</summary>
internal static class MainScene
{
    [Scene("Gioco")]
    private static void Build() => new Template("Main", root =>
    {
        root.Add<AdManager>();
        root.Add<AudioManager>();
        root.Add<MusicManager>();
        root.Add<VFXManager>();
        root.Add<LumiraGameView>();
        var controller = root.Add<Controller>();
        controller.controllerMenu = root.Add<ControllerMenu>();
        CatalogueTemplate.Build(root, controller);
        MatchHudTemplate.Build(root, controller);
        TournamentTemplate.Build(root, controller);
        MenusTemplate.Build(root, controller);
        OnlineTemplate.Build(root, controller);
        InformationTemplate.Build(root, controller);
    }).Instantiate();
}
