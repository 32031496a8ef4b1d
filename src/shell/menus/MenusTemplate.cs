/// <summary>Every screen that opens over the catalogue.</summary>
internal static class MenusTemplate
{
    public static void Build(SceneObject root, Controller controller)
    {
        var menus = controller.controllerMenu;
        var screens = controller.menu.AddCanvas("Menus", CanvasOrder.Menus);
        PlayModeTemplate.Build(screens, menus);
        menus.menuTutorialVideo = TutorialVideoTemplate.Build(screens);
        menus.menuSelettoreDifficolta = screens.AddDifficultyScreen("Difficulty");

        SettingsTemplate.Build(screens, menus);
        GamePopupsTemplate.Build(screens, menus);

        var popups = root.AddCanvas("Popups", CanvasOrder.Popups);
        menus.canvasPopups = popups;
        HouseAdTemplate.Build(popups, menus);
        OtherGamesTemplate.Build(popups, controller);
        ToastTemplate.Build(popups, menus);

        var blocker = root.AddCanvas("Blocker", CanvasOrder.Blocker);
        menus.intercettatore = blocker.AddFloor(Color.Clear).Owner;
        menus.intercettatore.Active = false;
    }
}
