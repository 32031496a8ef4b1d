/// <summary>The questions whether the player likes the program.</summary>
internal static class RatingTemplate
{
    private static readonly Vector2 PanelSize = new(620, 760);
    private static readonly Vector2 AnswerSize = new(500, 100);

    public static void Build(SceneObject canvas, ControllerMenu menus)
    {
        var stars = AddQuestion<MenuRateAppV5>(canvas, "How do you like it?", out var panel);
        menus.menuRateAppV5 = stars;
        panel.AddClose(PanelSize, stars.ClosePressed);
        panel.AddPill("★ ★ ★ ★ ★", 0, -146, AnswerSize, stars.Pressed5, main: true);
        panel.AddPill("Fewer stars", 0, -276, AnswerSize, stars.Pressed1To4);

        menus.menuRateAppV4 = AddFiveStars(canvas);
        menus.menuRateApp = AddPlainQuestion<MenuRateApp>(canvas, "Would you rate the collection?");
        menus.menuRateValutaApp = AddPlainQuestion<MenuRateValutaApp>(canvas, "Do you have a minute to rate us?");

        var enjoy = AddQuestion<MenuEnjoyApp>(canvas, "Are you having fun?", out panel);
        menus.menuEnjoyApp = enjoy;
        panel.AddPill("Yes!", 0, -146, AnswerSize, enjoy.YesPressed, main: true);
        panel.AddPill("Not really", 0, -276, AnswerSize, enjoy.NoPressed);

        var feedback = AddQuestion<MenuDislikeFeedback>(canvas, "We’ll do better.", out panel);
        menus.menuDislikeFeedback = feedback;
        panel.AddClose(PanelSize, feedback.ClosePressed);
        panel.AddPill("Please do", 0, -210, AnswerSize, feedback.SendPressed, main: true);
    }

    private static T AddQuestion<T>(SceneObject canvas, string question, out SceneObject panel) where T : MenuInterfaccia, new()
    {
        var menu = canvas.AddPopup<T>(typeof(T).Name, PanelSize, out panel);
        panel.AddPart("Heroes", 0, 170, 400, 250).AddPicture(Sprite.Load("pictures/heroes"));
        panel.AddText(question, 0, -18, new Vector2(540, 100), 44, FontWeight.Bold);
        return menu;
    }

    private static T AddPlainQuestion<T>(SceneObject canvas, string question) where T : MenuRateAppBase, new()
    {
        var menu = AddQuestion<T>(canvas, question, out var panel);
        panel.AddClose(PanelSize, menu.LaterPressed);
        panel.AddPill("Yes", 0, -146, AnswerSize, menu.YesPressed, main: true);
        panel.AddPill("I don’t like it", 0, -276, AnswerSize, menu.DislikePressed);
        return menu;
    }

    private static MenuRateAppV4 AddFiveStars(SceneObject canvas)
    {
        var menu = AddQuestion<MenuRateAppV4>(canvas, "How many stars?", out var panel);
        panel.AddClose(PanelSize, menu.ClosePressed);
        menu.stars = [.. Enumerable.Range(1, 5).Select(number =>
        {
            var star = panel.AddIconButton("star-empty", 104 * (number - 3), -190, () => menu.StarPressed(number)).Owner;
            star.AddPart($"Star{number}_Full", 0, 0, 60, 60).AddPicture(Sprite.Load("pictures/star"));
            return star;
        })];
        return menu;
    }
}
