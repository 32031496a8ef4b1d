/// <summary>What stands beside the field's picture when a match is over. Heights count from the ground.</summary>
internal static class VictoryFigures
{
    /// <summary>Figures come in from that far beyond the window's side.</summary>
    private const float WayIn = 420;

    /// <summary>Seconds until the picture has left most of their room.</summary>
    private const float EntryDelay = 0.2f;

    /// <summary>Where the figures of a side stand.</summary>
    public static SceneObject AddPlace(this FieldPicture picture, Side side)
    {
        var place = picture.Panel.AddPart($"{side}", 0, 0, 0, 0);
        place.Add<BesidePicture>(beside =>
        {
            beside.Picture = picture;
            beside.Side = side;
        });
        return place.AddPart("Figures", 0, 0, 0, 0).ComingFrom(side == Side.Red ? -WayIn : WayIn, 0);
    }

    /// <summary>The part moves in from that far away whenever it appears.</summary>
    public static SceneObject ComingFrom(this SceneObject part, float x, float y)
    {
        part.Add<Transizione>(entry =>
        {
            entry.timeIndipendent = true;
            entry.appearsOnEnable = true;
            entry.animazioneEntrata = new() { motion = new(new Vector3(x, y, 0), 0.3f, EntryDelay, CurvaAnimazione.BackOut()) };
        });
        return part;
    }

    public static SceneObject AddPodium(this SceneObject place) => place.AddFigure("podium", 122, 400, 244);

    /// <summary>What sides have achieved, each so far from the podium's middle.</summary>
    public static void AddScores(this SceneObject podium, params (Side Side, float X)[] scores) =>
        podium.Add<PodiumScores>(shown => shown.Scores = [.. scores.Select(score => AddScore(podium, score.Side, score.X))]);

    public static SceneObject AddWinner(this SceneObject place, Side side)
    {
        var winner = place.AddFigure($"winner-{side.Name}", 408, 448, 512);
        if (side == Side.Blue) winner.AddAntenna(81, 77, 1.8f, -18);
        return winner;
    }

    public static SceneObject AddTrophy(this SceneObject place) => place.AddFigure("trophy", 628, 212, 205);

    public static SceneObject AddLoser(this SceneObject place, Side side)
    {
        var loser = place.AddFigure($"loser-{side.Name}", 135, 256, 270);
        if (side == Side.Blue) loser.AddAntenna(72, 97, 1.7f, -36);
        return loser;
    }

    public static SceneObject AddFigure(this SceneObject place, string picture, float y, float width, float height)
    {
        var figure = place.AddPart(picture, 0, y, width, height);
        figure.AddPicture(Sprite.Load($"pictures/{picture}"));
        return figure;
    }

    private static (Side Side, SceneObject Disc, Label Number) AddScore(SceneObject podium, Side side, float x)
    {
        var disc = podium.AddPart(side.Name, x, -42, 96, 103);
        disc.AddPicture(Sprite.Load($"pictures/disc-{side.Name}"));
        var text = disc.AddPart("Score", 0, 4, 84, 90).AddLabel("0", 62, FontWeight.Bold);
        text.Color = Color.White;
        text.LipColor = side.Colors.Lip;
        text.MinSize = 24;
        text.Wraps = false;
        return (side, disc, text);
    }
}
