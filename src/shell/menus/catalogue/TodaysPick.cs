/// <summary>A large card for one game, another one each day.</summary>
internal static class TodaysPick
{
    public static void AddTodaysPick(this SceneObject card)
    {
        if (Catalogue.All.Count == 0)
        {
            card.Active = false;
            return;
        }

        var day = (int)(WallClock.Today - DateTime.UnixEpoch).TotalDays;
        var gioco = Catalogue.All[new Random(day).Next(Catalogue.All.Count)];
        var stage = card.AddPart("Stage", 0, 5, 660, 316);
        stage.AddPlate(Palette.Ink, 52, Palette.Ink, 10);
        stage.AddPicture(Sprite.Load("pictures/pick"));
        card.AddPart("Picture", 140, 10, 330, 260).AddPicture(gioco.immagineHeader);

        AddLine("Today’s pick", 106, 30, 22, FontWeight.SemiBold).Color = Palette.Sun.Base;
        var name = AddLine(gioco.nome.GetStringaTradotta()!, 25, 130, 58, FontWeight.Bold);
        (name.Color, name.MinSize) = (Color.White, 24);
        card.AddPill("Play", -212, -86, new Vector2(168, 68), () => Controller.Instance.SelezionaScena(gioco), main: true, picture: "icon-play");

        Label AddLine(string text, float y, float height, float size, FontWeight weight)
        {
            var line = card.AddText(text, -160, y, new Vector2(264, height), size, weight);
            line.Alignment = TextAlignment.Left;
            return line;
        }
    }
}
