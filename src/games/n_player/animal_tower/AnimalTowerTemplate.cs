/*
 * Assembles the scene for both games, which share one template and differ by
 * AnimalTowerController.isUsingBrainrot. Build creates the settings, camera, platform and uproar
 * first, then the scenery, and last the controller with everything that needs a reference to it.
 * The helpers each add one part, such as the hedge, glove, dreams or score, and wire it to the
 * controller. The constants for heights and drawing orders hold the parts together across all of
 * them.
 */
namespace Corvane.NPlayers.AnimalTower;

/// <summary>Animals pile up at the foot of the zoo's wall, which they want to look over; muddles in the laundry.</summary>
internal static partial class AnimalTowerTemplate
{
    private const string Folder = "animal_tower";

    /// <summary>Top of the tortoise's shell, and where it ends below.</summary>
    private const float PlatformTop = -2.5f;
    private const float PlatformBottom = -3.5f;

    private const float HedgeHeight = -4.05f;

    /// <summary>
    /// Higher orders are drawn in front. The hedge lies over the shell so that what falls can
    /// vanish behind it, and the gap up to the glove leaves room for leaves and flying laundry,
    /// which use up to HedgeOrder + 4.
    /// </summary>
    private const int WallOrder = -18;
    private const int ShellOrder = 2;
    private const int LineOrder = 3;
    private const int HedgeOrder = 40;
    private const int GloveOrder = 50;
    private const int InterfaceOrder = 60;

    /// <summary>Where the tips of the fingers are in a glove's picture.</summary>
    private static readonly Vector2 GripPoint = new(0.5f, 0.05f);

    /// <summary>
    /// Pivot of the twig or the pants that the hole gets as its Hat.
    /// </summary>
    private static readonly Vector2 HatBrim = new(0.5f, 0.1f);

    /// <summary>
    /// The id must not contain BRAINROT, or the zoo would turn into the laundry.
    /// </summary>
    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "52_ANIMALTOWER",
        prefabName = "AnimalTower",
        nome = new StringaTradotta("Animal Tower"),
        descrizione = new StringaTradotta("Pile up the sleepers. Whoever wakes them loses."),
        instructions = new StringaTradotta("Slide your animal to its place, tap to turn it, then drop it. Whoever makes one fall off wakes everybody, and loses."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
        hasSoloMode = true,
    };

    /// <summary>
    /// Uses the same prefab as the other entry. Only BRAINROT in the id, in capitals, makes
    /// isUsingBrainrot true and so selects the laundry, its animals and its sounds.
    /// </summary>
    [CatalogueEntry]
    private static Gioco MuddleEntry() => new()
    {
        id = "53_ANIMALTOWER_BRAINROT",
        prefabName = "AnimalTower",
        nome = new StringaTradotta("Muddle Tower"),
        descrizione = new StringaTradotta("Half animal, half household. Pile them up anyway."),
        instructions = new StringaTradotta("Slide it, turn it, drop it, whatever it is. Whoever makes anything fall off loses."),
        immagineHeader = Sprite.Load($"{Folder}/muddle-header"),
        instructionPicture = Sprite.Load($"{Folder}/muddle-play"),
        coloreSfondoGioco = Palette.Floors.Rose.Base,
        hasSoloMode = true,
    };

    /// <summary>
    /// The name must match prefabName in both entries.
    /// </summary>
    [Template("AnimalTower")]
    private static void Build(SceneObject root)
    {
        // Everything below must hold this same object, because the layout writes
        // towerHeightToShowOverlay into it according to the window's shape.
        var settings = CreateSettings();
        var rig = new SceneObject("Rig", root);
        var camera = rig.AddCamera(AnimalTowerController.isUsingBrainrot ? Palette.Floors.Rose : Palette.Floors.Night);

        // From there on, the button would lie on the tower.
        root.LayOut(isWide => settings.towerHeightToShowOverlay = isWide ? 4 : 3);
        var platform = AddTortoise(root);
        // Created before the controller because the scenery fills it; it gets its controller
        // further down.
        var uproar = root.Add<AnimalTowerUproar>();
        if (AnimalTowerController.isUsingBrainrot) BuildLaundry(root, platform, uproar);
        else BuildZoo(root, rig, uproar);
        root.Add<AnimalTowerController>(game =>
        {
            game.settings = settings;
            // Animals keep their own weights, so the settings for a tower that does not wobble
            // play no part here.
            game.wobblyStack = true;
            game.mainCamera = camera;
            game.platformTop = root.AddPoint(0, PlatformTop);
            game.stackParent = new SceneObject("Stack", root);
            game.platformInfoProvider = root.Add<AnimalTowerPlatformInfoProvider>(provider =>
            {
                provider.settings = settings;
                provider.platformObject = root.AddPoint(0, PlatformBottom);
            });
            game.selector = root.Add<AnimalTowerSelector>(selector =>
            {
                selector.settings = settings;
                selector.defaultAnimals = AnimalTowerCast.Kinds;
                selector.brainrotAnimals = AnimalTowerMuddles.Kinds;
                // Read only after both lists of animals are set. The controller looks up the
                // template of each animal it spawns here, so a kind without one would throw, as
                // would a kind listed twice.
                selector.Templates = selector.Catalogue.ToDictionary(kind => kind, kind => AnimalTowerAnimalTemplate.Create(kind, settings, root));
            });
            var view = rig.Add<AnimalTowerCamera>(view =>
            {
                view.controller = game;
                view.mainCamera = camera;
                view.settings = settings;
            });
            uproar.controller = game;
            AddHedge(root, camera);
            game.Uproar = uproar;
            AddGlove(root, game);
            AddDreams(root, game, view);
            AddScore(root, game);
            view.Interface = AnimalTowerInterface.Build(rig, game, InterfaceOrder, PlatformBottom).Transform;
        });
    }

    /// <summary>Goes on mirrored at both ends, for wide windows and for when a fall is seen from further away.</summary>
    private static void AddWide(SceneObject item, string picture, int order, Vector2 pivot)
    {
        // A picture 10 units wide gets mirrored copies at -10 and 10, so that equal edges meet and
        // 30 units are covered. This needs a pivot in the middle across, as all callers pass.
        var middle = item.AddPicture($"{Folder}/{picture}", order, pivot);
        foreach (var side in new[] { -1, 1 })
        {
            item.AddItem(side * middle.SpriteBounds.Width, 0).AddPicture($"{Folder}/{picture}", order, pivot).FlipX = true;
        }
    }

    private static SceneObject AddTortoise(SceneObject root)
    {
        // The middle of the shell is at -3, halfway between PlatformTop and PlatformBottom.
        var shell = root.AddItem(0, PlatformTop - 0.5f);
        shell.AddPicture($"{Folder}/{(AnimalTowerController.isUsingBrainrot ? "muddle-tortoise" : "tortoise")}", ShellOrder);
        shell.Add<PolygonCollider2D>(collider =>
        {
            // Taken from the tortoise's picture in both games, so the muddles' platform looks
            // different but bears animals in the same way.
            collider.Outlines = Outlines.Of(shell.LoadPicture($"{Folder}/tortoise"), shell.PixelsPerUnit());
            collider.Material = new Material2D(friction: 0.8f);
        });
        // Sits near the right end of the shell, at 1.86 of 1.9 units. The outline above does not
        // include it.
        root.AddItem(1.86f, PlatformTop - 0.5f).AddFigure($"{Folder}/tortoise-head", ShellOrder + 1, new Vector2(0.14f, 0.16f), 0.5f);
        return shell;
    }

    private static AnimalTowerHole AddHedge(SceneObject root, Camera camera)
    {
        var hedge = root.AddItem(0, HedgeHeight);
        AddWide(hedge, AnimalTowerController.isUsingBrainrot ? "muddle-heap" : "hedge", HedgeOrder, new Vector2(0.5f, 1 - 122 / 404f));
        // Being a trigger, it notices what falls without stopping it. It reaches from -4.85 to
        // -3.85, below the platform's lower edge, and is wide enough for animals that roll far
        // off.
        hedge.Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(200, 1);
            box.Offset = new Vector2(0, -0.3f);
            box.IsTrigger = true;
        });
        return hedge.Add<AnimalTowerHole>(hole =>
        {
            hole.Surface = 0.6f;
            // Just behind the hedge's picture, while the leaves, at HedgeOrder + 2, fly in front
            // of it.
            hole.Order = HedgeOrder - 1;
            hole.Hat = hedge.LoadPicture($"{Folder}/{(AnimalTowerController.isUsingBrainrot ? "pants" : "twig")}", HatBrim);
            hole.Camera = camera;
            hole.Rustle = Elements.Rustle();
            Color[] colors = AnimalTowerController.isUsingBrainrot
                ? [Palette.Sun.Base, Palette.Lagoon.Light, Palette.Grape.Light]
                : [Palette.Leaf.Base, Palette.Leaf.Light, Palette.Leaf.Shade];
            hole.Leaves = hedge.AddBurst(ParticleShape.Dot, 14, HedgeOrder + 2, colors);
        });
    }

    private static void AddGlove(SceneObject root, AnimalTowerController game)
    {
        var hand = new SceneObject("Glove", root);
        hand.Add<AnimalTowerGlove>(glove =>
        {
            glove.controller = game;
            // One renderer shows both pictures of the hand; the glove gets a closed and an open
            // one for each side.
            glove.Hand = hand.Add<SpriteRenderer>(picture => picture.SortingOrder = GloveOrder);
            glove.Closed = new(side => Load($"glove-{side.Name}"));
            glove.Open = new(side => Load($"glove-{side.Name}-open"));
        });

        // With the same pivot for all of them, the fingertips stay in place when the hand opens or
        // closes.
        Sprite Load(string name) => root.LoadPicture($"{Folder}/{name}", GripPoint);
    }

    private static void AddDreams(SceneObject root, AnimalTowerController game, AnimalTowerCamera view) => root.Add<AnimalTowerDreams>(dreams =>
    {
        dreams.controller = game;
        dreams.animalTowerCamera = view;
        // The muddles breathe in 0.13 instead of 2.4, more a tremble than a breath, and get
        // neither snores nor sleepiness.
        if (AnimalTowerController.isUsingBrainrot)
        {
            (dreams.BreathLength, dreams.BreathDepth) = (0.13f, 0.012f);
            dreams.Worries = [Things.Creak(), Things.Squeak(), Things.Creak().Pitched(0.7f)];
            dreams.Gasp = Things.Glass().With(Things.Pan(), 0.05f);
            dreams.Relief = Things.SmallBell();
        }
        else
        {
            dreams.AreSleepy = true;
            (dreams.BreathLength, dreams.BreathDepth) = (2.4f, 0.02f);
            dreams.Snores = [Voices.Snore(Head.Middle), Voices.Snore(Head.Small), Voices.Snore(Head.Big)];
            dreams.Worries = [Voices.Hm(Head.Middle), Voices.Hm(Head.Small), Voices.Hm(Head.Big)];
            dreams.Gasp = Voices.Gasp(Head.Small).With(Voices.Gasp(), 0.04f);
            dreams.Relief = Voices.Sigh();
        }
    });

    private static void AddScore(SceneObject root, AnimalTowerController game)
    {
        // Parent of the picture and both texts, so moving highscoreLine moves all three together.
        var line = new SceneObject("Record", root);
        root.Add<AnimalTowerScore>(score =>
        {
            score.controller = game;
            score.settings = game.settings;
            score.platformTop = game.platformTop;
            score.highscoreLine = line.Transform;
            score.Line = line.AddPicture($"{Folder}/line", LineOrder);
            score.visibleAlpha = 0.9f;
            score.scoreText = AddText(2.1f, 0.45f);
            score.allTimeHighscoreText = AddText(-1.9f, 0.35f);
            score.allTimeHighscoreText.Text = new StringaTradotta("Best ever");
        });

        TextRenderer AddText(float x, float size) => line.AddItem(x, 0.3f).Add<TextRenderer>(text =>
        {
            text.Size = size;
            // Dark on the light laundry, white against the night.
            text.Color = AnimalTowerController.isUsingBrainrot ? Palette.Ink : Color.White;
            text.SortingOrder = LineOrder;
        });
    }
}
