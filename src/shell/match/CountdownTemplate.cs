/// <summary>The countdown's figures and covers, for one reader and for two.</summary>
internal static class CountdownTemplate
{
    /// <summary>Room for a word, in shares of the burst behind it.</summary>
    private const float WordWidth = 0.68f;

    private static readonly string[] Steps = ["3", "2", "1", Texts.Go];

    public static Cooldown Build(SceneObject canvas)
    {
        var root = canvas.AddPart("Countdown", 0, 0, Screen.Width, Screen.Height);
        return root.Add<Cooldown>(cooldown =>
        {
            cooldown.cooldownBot = BuildForOne(root, cooldown);
            cooldown.cooldown2P = BuildForTwo(root, cooldown);
        });
    }

    /// <summary>For a match that was left alone in the middle.</summary>
    public static void BuildPause(SceneObject canvas)
    {
        var cover = canvas.AddPart("Pause", 0, 0, Screen.Width, Screen.Height);
        cover.Active = false;
        cover.Add<Image>(image =>
        {
            image.Color = Palette.Ink.WithAlpha(0.5f);
            image.FillsWindow = true;
        });
        canvas.Add<MatchPause>(pause =>
        {
            pause.cover = cover;
            pause.figures = [.. Steps.SkipLast(1).Prepend("").Select(text => Figure(cover, text, 370))];
            foreach (var figure in pause.figures) figure.Get<Transizione>()!.timeIndipendent = true;
            foreach (var side in new[] { -1, 1 }) pause.figures[0].AddPart("Bar", side * 33, 0, 38, 120).AddPlate(Palette.Ink, 14);
        });
    }

    private static CooldownBot BuildForOne(SceneObject root, Cooldown cooldown)
    {
        var part = root.AddPart("One", 0, 0, Screen.Width, Screen.Height);
        return part.Add<CooldownBot>(bot =>
        {
            bot.cooldown = cooldown;
            bot.landscapeRotation = 0;
            bot.overlayImage = Cover(part);
            bot.countdownNumbers = Numbers(part, 0, 370, Side.Red, forOne: true);
        });
    }

    private static Cooldown2P BuildForTwo(SceneObject root, Cooldown cooldown)
    {
        var part = root.AddPart("Two", 0, 0, Screen.Width, Screen.Height);
        return part.Add<Cooldown2P>(two =>
        {
            two.cooldown = cooldown;

            // Both sit before the same screen, which reads upright.
            two.bluePortraitRotation = two.blueLandscapeRotation = two.redLandscapeRotation = 0;
            two.overlayImage = Cover(part);

            // Two halves would show a seam where they meet.
            two.overlayImageBlue = Cover(part);
            two.overlayImageRed = Cover(part, opacity: 0);
            two.countdownNumbersBlue = Numbers(part, 0, 300, Side.Blue, forOne: false);
            two.countdownNumbersRed = Numbers(part, 0, 300, Side.Red, forOne: false);
        });
    }

    private static Image Cover(SceneObject part, float opacity = 0.5f)
    {
        var cover = part.AddPart("Cover", 0, 0, Screen.Width, Screen.Height);
        cover.Active = false;
        cover.Add<Transizione>(fade =>
        {
            fade.animazioneEntrata = new() { opacity = new(0, 0.1f) };
            fade.animazioneUscita = new() { opacity = new(0, 0.2f) };
        });
        return cover.Add<Image>(image =>
        {
            image.Color = Palette.Ink.WithAlpha(opacity);
            image.FillsWindow = true;
        });
    }

    private static CountdownNumbers Numbers(SceneObject part, float y, float width, Side side, bool forOne)
    {
        var place = part.AddPart($"Numbers {side}", 0, y, 0, 0);
        return place.Add<CountdownNumbers>(numbers =>
        {
            numbers.keys = Keys(place, -width * 0.72f, side, forOne);
            numbers.figures = [.. Steps.Select(text => Figure(place, text, width))];
        });
    }

    private static SceneObject Figure(SceneObject place, string text, float width)
    {
        var figure = place.AddPart(text, 0, 0, width, width);
        figure.Active = false;
        figure.AddPicture(Sprite.Load("pictures/burst"));
        var label = figure.AddPart("Text", 0, 0, width * WordWidth, width).AddLabel(text, width * (text.Length > 1 ? 0.3f : 0.43f), FontWeight.Bold);
        label.MinSize = 20;
        label.Wraps = false;
        figure.Add<Transizione>();
        return figure;
    }

    /// <summary>Either hand serves one person, so both are shown.</summary>
    private static SceneObject Keys(SceneObject place, float y, Side side, bool forOne)
    {
        var keys = place.AddPart("Keys", 0, y, 0, 0);
        keys.Active = false;
        keys.Add<Transizione>();
        if (!forOne)
        {
            keys.AddGestureCard(side, 0, 0);
            return keys;
        }

        // In an upright window one person's things are in the lower half.
        var both = keys.AddPart("Both", 0, -2 * y, 0, 0).WhenWide(0, 0);
        both.Transform.LocalScale = new Vector3(0.85f);
        both.AddGestureCard(side, -200, 0);
        both.AddGestureCard(side, 200, 0, card => card.OtherHand = true);
        return keys;
    }
}
