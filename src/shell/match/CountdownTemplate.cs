/// <summary>The countdown's figures and covers, for one reader and for two.</summary>
internal static class CountdownTemplate
{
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
            two.countdownNumbersBlue = Numbers(part, 300, 300, Side.Blue, forOne: false);
            two.countdownNumbersRed = Numbers(part, -300, 300, Side.Red, forOne: false);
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
        figure.AddLabel(text, width * (text.Length > 1 ? 0.3f : 0.43f), FontWeight.Bold);
        figure.Add<Transizione>();
        return figure;
    }

    /// <summary>Either hand serves one person, so both are shown.</summary>
    private static SceneObject Keys(SceneObject place, float y, Side side, bool forOne)
    {
        var keys = place.AddPart("Keys", 0, y, 0, 0);
        keys.Active = false;
        keys.Add<Transizione>();
        var ramp = side == Side.Red ? Palette.Red : Palette.Blue;
        Hand(keys, forOne ? 130 : 0, side, otherHand: false, ramp);
        if (forOne) Hand(keys, -130, side, otherHand: true, ramp);
        return keys;
    }

    private static void Hand(SceneObject keys, float x, Side side, bool otherHand, ColorRamp ramp) =>
        keys.AddPart("Hand", x, 0, 240, 150).Add<KeyCaps>(caps =>
        {
            caps.Side = side;
            caps.OtherHand = otherHand;
            caps.IsTouchTarget = false;
            caps.Color = ramp.Base;
            caps.LipColor = ramp.Lip;
        });
}
