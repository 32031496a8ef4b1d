namespace Corvane.Lumira.WhackAMole;

/// <summary>A vegetable patch at night, with nine holes and two baskets.</summary>
internal static class WhackAMoleTemplate
{
    private const string Folder = "whack_a_mole";

    /// <summary>The order of the uppermost row; each row below lies before the one above.</summary>
    private const int HoleOrder = 0;
    private const int OrdersPerHole = 10;
    private const int CarrotOrder = 60;
    private const int BasketOrder = 50;
    private const int MalletOrder = 90;

    private const float ColumnDistance = 1.82f;
    private const float RowDistance = 1.95f;
    private const float BasketPlace = 4.3f;
    private const float MalletTime = 0.22f;

    /// <summary>Pitch of the mole in the first hole.</summary>
    private const float LowestVoice = 0.72f;

    /// <summary>How much higher the mole in each further hole speaks.</summary>
    private const float VoiceStep = 0.07f;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "34_WHACKAMOLE",
        prefabName = "WhackAMole",
        nome = new StringaTradotta("Mole Patrol"),
        descrizione = new StringaTradotta("Moles are stealing the vegetables. Bop those that wear your cap."),
        instructions = new StringaTradotta("Bop the moles in your colour, and their carrots fly into your basket. Bop the others, and you feed your rival. 25 carrots win."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
    };

    [Template("WhackAMole")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Night);
        camera.LiesDown = true;
        camera.Needs(new Rect(-2.8f, -5, 5.9f, 10));
        root.AddFloor($"{Folder}/floor");
        var game = root.Add<ControllerWhackAMole>(game =>
        {
            game.scoreToWin = 25;
            game.difficultyInvervalEasy = new Vector2(0.45f, 0.58f);
            game.difficultyInvervalMedium = new Vector2(0.71f, 0.8f);
            game.difficultyInvervalHard = new Vector2(0.74f, 0.84f);
            game.raggioBuca = 0.91f;
            game.intervalloTempoFacile = new Vector2(0.8f, 1.2f);
            game.intervalloTempoDifficile = new Vector2(0.45f, 0.8f);
            game.wrongHitPercentageByDifficulty = new Vector2(0.3f, 0);
            game.buche = [.. Enumerable.Range(0, 9).Select(number => AddHole(root, game, number))];
            game.Baskets = new(AddBasket(root, Side.Red, -BasketPlace), AddBasket(root, Side.Blue, BasketPlace));
            game.Carrot = new Template("Carrot", carrot => carrot.AddPicture($"{Folder}/carrot", CarrotOrder));
            game.Mallet = new Template("Mallet", BuildMallet);
            game.suonoColpito = Things.WhackNow();
            game.suonoMancato = Things.ThudNow();
            game.suonoTerra = Elements.Rustle();
            game.CarrotSound = Things.Pillow().Pitched(1.4f);
            game.toccoCPU = AddPatch(root, game);
        });

        root.AddHopKeys(() => game.canTap ? game.buche.Select(hole => hole.Owner) : []);
    }

    /// <summary>Where a mallet can come down, and the computer's hand.</summary>
    private static ToccoVirtuale AddPatch(SceneObject root, ControllerWhackAMole game)
    {
        var patch = root.AddWholeScreen();
        patch.eventiTocco.onPress += touch => game.Colpisci(touch.posizioneWorld);
        return new SceneObject("Computer's hand", root).Add<ToccoVirtuale>(hand => hand.touchables.Add(patch));
    }

    private static BucaTalpa AddHole(SceneObject root, ControllerWhackAMole game, int number)
    {
        var (column, row) = (number % 3 - 1, number / 3);
        var order = HoleOrder + number * OrdersPerHole;
        var item = root.AddItem(column * ColumnDistance, (1 - row) * RowDistance + 0.15f);
        item.Add<StaysUpright>();
        var ground = item.AddItem(0, -0.88f);
        var pit = ground.AddItem(0, 0.13f);
        pit.AddPicture($"{Folder}/hole", order);
        pit.AddPicture($"{Folder}/rim", order + 2);
        return item.Add<BucaTalpa>(hole =>
        {
            hole.controller = game;
            hole.velocitaUscita = 0.16f;
            hole.velocitaEntrata = 0.16f;
            hole.Mole = ground.AddFigure($"{Folder}/mole", order + 1, face: new Vector2(0, 0.76f), faceSize: 0.74f, feet: 20 / 190f);
            hole.Mole.Eyes.Head = null;
            hole.Ouch = Voices.Ouch(Head.Small).Pitched(LowestVoice + VoiceStep * number);
            hole.Caps = new(side => AddCap(hole.Mole, side.Name));
            hole.Carrot = hole.Mole.Owner.AddItem(0.22f, 0.2f);
            hole.Carrot.Transform.LocalAngle = -68;
            hole.Carrot.AddPicture($"{Folder}/carrot", 4);
            hole.particelle = item.AddBurst(ParticleShape.Dot, 5, order + 3, Palette.Floors.Night.Pattern, Palette.Plum.Light);
            hole.particelleColpito = item.AddBurst(ParticleShape.Star, 6, MalletOrder, Palette.Sun.Base, Color.White);
        });
    }

    private static SceneObject AddCap(Figure mole, string color)
    {
        var cap = new SceneObject("Cap", mole.Owner);
        cap.Transform.LocalPosition = new Vector3(0, 1.14f, 0);
        cap.AddPicture($"{Folder}/cap-{color}", 3, new Vector2(0.5f, 0.25f));
        return cap;
    }

    private static Figure AddBasket(SceneObject root, Side side, float y)
    {
        var basket = root.AddItem(0, y).AddFigure($"{Folder}/basket", BasketOrder, side, face: new Vector2(0, -0.12f));
        basket.Eyes.Head = null;
        basket.Owner.Add<StaysUpright>();
        return basket;
    }

    /// <summary>Comes down and is gone.</summary>
    private static void BuildMallet(SceneObject mallet)
    {
        mallet.Add<StaysUpright>();
        var swing = mallet.AddItem(1.1f, 0.1f);
        swing.AddPicture($"{Folder}/mallet", MalletOrder, new Vector2(0.9f, 0.5f));
        TarselTween.RuotaZ(swing, 0, 0.06f).SetFrom(-50);
        TarselTween.DelayedCall(mallet, mallet.Destroy, MalletTime);
    }
}
