/// <summary>Every screen that opens over the catalogue.</summary>
internal static class MenusTemplate
{
    /// <summary>
    /// Needs controller.menu and controller.controllerMenu. The first is created by
    /// CatalogueTemplate.Build, which therefore has to run earlier.
    /// </summary>
    public static void Build(SceneObject root, Controller controller)
    {
        var menus = controller.controllerMenu;
        // This canvas hangs under controller.menu and goes off with it. The popups and the blocker
        // hang under the root and do not depend on it.
        var screens = controller.menu.AddCanvas("Menus", CanvasOrder.Menus);
        PlayModeTemplate.Build(screens, menus);
        menus.menuTutorialVideo = TutorialVideoTemplate.Build(screens);
        menus.menuSelettoreDifficolta = screens.AddDifficultyScreen("Difficulty");

        SettingsTemplate.Build(screens, menus);
        GamePopupsTemplate.Build(screens, menus);

        var popups = root.AddCanvas("Popups", CanvasOrder.Popups);
        menus.canvasPopups = popups;
        OtherGamesTemplate.Build(popups, controller);
        HouseAdTemplate.Build(popups, menus);
        ToastTemplate.Build(popups, menus);

        var blocker = root.AddCanvas("Blocker", CanvasOrder.Blocker);
        // The floor has no colour and cannot be seen. It starts switched off, and ControllerMenu
        // holds it as intercettatore.
        menus.intercettatore = blocker.AddFloor(Color.Clear).Owner;
        menus.intercettatore.Active = false;
    }
}
