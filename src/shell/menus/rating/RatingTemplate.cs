/// <summary>The questions whether the player likes the program.</summary>
internal static class RatingTemplate
{
    /// <summary>
    /// Goes to the popup and to its close button alike, so that the button sits at the panel's
    /// corner.
    /// </summary>
    private static readonly Vector2 PanelSize = new(620, 760);
    private static readonly Vector2 AnswerSize = new(500, 100);

    public static MenuRateAppV5 AddStars(SceneObject canvas)
    {
        var menu = AddQuestion<MenuRateAppV5>(canvas, Texts.LikeIt, out var panel);
        panel.AddClose(PanelSize, menu.ClosePressed);
        panel.AddPill(Texts.FiveStars, 0, -146, AnswerSize, menu.Pressed5, main: true, picture: "badge-favourite");
        panel.AddPill(Texts.FewerStars, 0, -276, AnswerSize, menu.Pressed1To4);
        return menu;
    }

    public static MenuEnjoyApp AddEnjoyApp(SceneObject canvas)
    {
        var menu = AddQuestion<MenuEnjoyApp>(canvas, Texts.HavingFun, out var panel);
        panel.AddPill(Texts.YesIndeed, 0, -146, AnswerSize, menu.YesPressed, main: true);
        panel.AddPill(Texts.NotReally, 0, -276, AnswerSize, menu.NoPressed);
        return menu;
    }

    /// <summary>
    /// The cross just closes the popup, while the pill also brings up the toast with the thanks.
    /// </summary>
    public static MenuDislikeFeedback AddDislikeFeedback(SceneObject canvas)
    {
        var menu = AddQuestion<MenuDislikeFeedback>(canvas, Texts.DoBetter, out var panel);
        panel.AddClose(PanelSize, menu.ClosePressed);
        panel.AddPill(Texts.PleaseDo, 0, -210, AnswerSize, menu.SendPressed, main: true);
        return menu;
    }

    /// <summary>
    /// Serves the subclasses of MenuRateAppBase that add nothing of their own. The cross means
    /// later and saves nothing; the two pills save rated or disliked.
    /// </summary>
    public static T AddPlainQuestion<T>(SceneObject canvas, string question) where T : MenuRateAppBase, new()
    {
        var menu = AddQuestion<T>(canvas, question, out var panel);
        panel.AddClose(PanelSize, menu.LaterPressed);
        panel.AddPill(Texts.Yes, 0, -146, AnswerSize, menu.YesPressed, main: true);
        panel.AddPill(Texts.DontLikeIt, 0, -276, AnswerSize, menu.DislikePressed);
        return menu;
    }

    public static MenuRateAppV4 AddFiveStars(SceneObject canvas)
    {
        var menu = AddQuestion<MenuRateAppV4>(canvas, Texts.HowManyStars, out var panel);
        panel.AddClose(PanelSize, menu.ClosePressed);
        // The collection expression runs the query once, here, so five buttons are made and kept
        // in the order of their numbers. MenuRateAppV4 counts on that order, as it finds star n at
        // index n - 1.
        menu.stars = [.. Enumerable.Range(1, 5).Select(number =>
        {
            // The middle star is number 3, at 0; the others stand 104 apart, from -208 to 208.
            // Each lambda holds its own number.
            var star = panel.AddIconButton("star-empty", 104 * (number - 3), -190, () => menu.StarPressed(number)).Owner;
            // The full star covers the empty icon, and MenuRateAppV4 scales and fades it. It looks
            // the part up by this name, so both must change together.
            star.AddPart($"Star{number}_Full", 0, 0, 60, 60).AddPicture(Sprite.Load("pictures/star"));
            return star;
        })];
        return menu;
    }

    /// <summary>
    /// Builds what the questions share, the popup with picture and text, and hands out the panel so
    /// that the caller can add its answers below, at negative heights.
    /// </summary>
    private static T AddQuestion<T>(SceneObject canvas, string question, out SceneObject panel) where T : MenuInterfaccia, new()
    {
        var menu = canvas.AddPopup<T>(typeof(T).Name, PanelSize, out panel);
        panel.AddPart("Heroes", 0, 170, 400, 250).AddPicture(Sprite.Load("pictures/heroes"));
        panel.AddText(question, 0, -18, new Vector2(540, 100), 44, FontWeight.Bold);
        return menu;
    }
}
