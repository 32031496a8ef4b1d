/// <summary>A large card for one game, another one each day: a quick duel that isn't among the first in the list.</summary>
internal static class TodaysPick
{
    /// <summary>In the rows that stand beside it in a wide window.</summary>
    private const int GamesBeside = 12;

    /// <summary>One card lies over the games, the other one stands beside them: each hangs from the part's top.</summary>
    public static (RectTransform Lying, RectTransform Standing) AddTodaysPick(this SceneObject part)
    {
        var lying = AddCard(part, "pick", new Vector2(660, 326), new Vector2(0.5f, 1));
        var standing = AddCard(part, "pick-tall", new Vector2(660, 592), new Vector2(0, 1));
        // The part itself takes no room then, but the gap below it remains.
        standing.Rect().AnchoredPosition = new Vector2(0, -CatalogueLayout.RowGap);
        part.Active = Catalogue.All.Count > 0;
        if (!part.Active) return (lying.Rect(), standing.Rect());

        var day = (int)(WallClock.Today - DateTime.UnixEpoch).TotalDays;
        var duels = Catalogue.ForTwo.Where(gioco => !gioco.excludeFromTournament).ToList();
        var choice = duels.Count > GamesBeside ? duels[GamesBeside..] : Catalogue.All;
        var gioco = choice[new Random(day).Next(choice.Count)];
        lying.AddPart("Picture", 140, 10, 330, 260).AddPicture(gioco.immagineHeader);
        AddTexts(lying, gioco, -160, 111, 264, 130);
        AddPlay(lying, gioco, -212, -81);
        standing.AddPart("Picture", 60, -40, 500, 400).AddPicture(gioco.immagineHeader);
        AddTexts(standing, gioco, 0, 240, 580, 70);
        AddPlay(standing, gioco, -206, -214);
        return (lying.Rect(), standing.Rect());
    }

    private static SceneObject AddCard(SceneObject part, string picture, Vector2 size, Vector2 hangsFrom)
    {
        var card = part.AddPart(picture, 0, 0, size.X, size.Y);
        card.Rect().AnchorMin = hangsFrom;
        card.Rect().AnchorMax = hangsFrom;
        card.Rect().Pivot = hangsFrom;
        var stage = card.AddPart("Stage", 0, 5, size.X, size.Y - 10);
        stage.AddPlate(Palette.Ink, 52, Palette.Ink, 10);
        stage.AddPicture(Sprite.Load($"pictures/{picture}"));
        return card;
    }

    private static void AddTexts(SceneObject card, Gioco gioco, float x, float y, float width, float nameHeight)
    {
        AddLine(card, Texts.TodaysPick, 22, FontWeight.SemiBold, x, y, width, 30).Color = Palette.Sun.Base;
        var name = AddLine(card, gioco.nome.GetStringaTradotta(), 58, FontWeight.Bold, x, y - 16 - nameHeight / 2, width, nameHeight);
        name.Color = Color.White;
        name.MinSize = 24;
    }

    private static Label AddLine(SceneObject card, string text, float size, FontWeight weight, float x, float y, float width, float height)
    {
        var line = card.AddText(text, x, y, new Vector2(width, height), size, weight);
        line.Alignment = TextAlignment.Left;
        return line;
    }

    private static void AddPlay(SceneObject card, Gioco gioco, float x, float y)
    {
        var list = card.GetInParents<GamesListScroll>()!;
        var play = card.AddPill(Texts.Play, x, y, new Vector2(168, 68), Open, main: true, picture: "icon-play");
        play.callback.onPress.AddRuntimeListener(list.ButtonPressedDuringScroll);
        play.callback.onRelease.AddRuntimeListener(list.ButtonReleasedDuringScroll);

        // A tap anywhere on the card presses the button.
        var size = card.Rect().SizeDelta;
        play.Owner.AddPart("Card", -x, -y, size.X, size.Y).AddPlate(Color.Clear, 52);

        void Open()
        {
            if (!list.CancelGameSelection) Controller.Instance.SelezionaScena(gioco);
        }
    }
}
