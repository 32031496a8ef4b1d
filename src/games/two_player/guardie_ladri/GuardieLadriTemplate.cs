/*
 * Lists the game in the catalogue and builds its scene. Build sets up camera and floor, then fills
 * in the controller while adding it: flytrap, fence, plants, places for money, pools, obstacles
 * and characters, in an order that lets each step find what it takes from earlier ones. The
 * drawing orders rise from the seconds through light and plants to the night above them.
 */
namespace Corvane.Lumira.GuardieLadri;

/// <summary>A greenhouse at night, in which money grows.</summary>
internal static partial class GuardieLadriTemplate
{
    private const string Folder = "guardie_ladri";

    /// <summary>Units of the world from one end of the playfield to the other.</summary>
    private const float Height = 32;

    /// <summary>How many pixels make a unit, in the pictures that stand in the greenhouse.</summary>
    private const float PixelsPerUnit = 58;

    /// <summary>
    /// Below LightOrder, so the torch's light is drawn over the seconds.
    /// </summary>
    private const int SecondsOrder = -15;
    private const int LightOrder = -10;
    private const int FaderOrder = 90;

    /// <summary>Where somebody's middle may be.</summary>
    private static readonly Rect Floor = Rect.Between(new(-4.9f, -13.4f), new(6.6f, 13.4f));

    /// <summary>Where light falls: up to the panes, and beyond the window's other edges.</summary>
    private static readonly Rect Room = Rect.Between(new(-5.55f, -40), new(20, 40));

    /// <summary>
    /// prefabName is the name in Build's Template attribute; change both together.
    /// </summary>
    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "87_GUARDIELADRI",
        prefabName = "GuardieLadri",
        nome = new StringaTradotta("Night Guard"),
        descrizione = new StringaTradotta("Money does grow on trees. Only at night, though."),
        instructions = new StringaTradotta("Thief: take the money, and keep out of the light, which slows you down. Guard: shine and catch. Then you swap. Most money wins."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
    };

    [Template("GuardieLadri")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Night, Height);
        camera.LiesDown = true;
        camera.Needs(Rect.Between(new(-9, -15.9f), new(7.4f, 15.9f)));
        root.AddFloor($"{Folder}/floor");
        // For pictures in here, 290 pixels make 5 units.
        var house = new SceneObject("Greenhouse", root).WithPictures(PixelsPerUnit);
        root.Add<ControllerGuardieLadri>(game =>
        {
            // Out of reach, so that no score ends the match early and the most money wins.
            game.punteggioPerVincere = int.MaxValue;
            game.durataPartita = 22;
            game.sogliaSpawnMoneta = 2;
            // One number fills both ends of the interval, which leaves chance no room within a
            // level.
            game.intervalloDifficoltaEasy = new Vector2(0.2f);
            game.intervalloDifficoltaMedium = new Vector2(0.8f);
            game.intervalloDifficoltaHard = new Vector2(1);
            game.Camera = camera;
            game.suonoCatturato = Things.WhackNow().And(Things.Whistle(0.4f), after: 0.12f, volume: 0.5f);
            game.SprinklerSound = Elements.Rain().Shape((0, 0), (0.1f, 1), (0.6f, 1), (1, 0));
            game.scrittaSecondi = root.AddItem(-8.15f, -2).InWideWindow(-7.1f, 7.95f).Add<TextRenderer>(text =>
            {
                text.Owner.LayOut(isWide => text.Size = isWide ? 2.7f : 2.6f);
                text.SortingOrder = SecondsOrder;
            });
            game.fader = AddFader(root);
            game.Flytraps = [AddFlytrap(house)];
            // The fence gets the body's radius because Floor bounds middles, not edges. Its layer
            // is the one in the computer's raycast mask.
            house.AddFence(Floor, BodyRadius, Obstacles);
            var plants = Array.ConvertAll(Plants, place => AddPlant(house, place));
            // Five plants with three spots each make 15 places, plant by plant. They hang from the
            // plant, so they turn with it.
            game.postiSpawnMoneta = [.. plants.SelectMany(plant => Spots.Select(spot => plant.Owner.AddPoint(spot.X, spot.Y)))];
            game.poolMonete = AddMoney(house, plants, "coin", points: 1, count: 15);
            game.poolBanconote = AddMoney(house, plants, "banknote", points: 3, count: 2);
            // The flytrap blocks the torch like a plant, but it bears and hides no money, so the
            // pools get only the plants.
            Transform[] obstacles = [.. plants, .. game.Flytraps.Select(static flytrap => flytrap.Transform)];
            game.personaggioRosso = AddCharacter(house, game, Side.Red, obstacles);
            game.personaggioBlu = AddCharacter(house, game, Side.Blue, obstacles);
            // Has to wait until both characters exist. Both looks get the target, since a swap
            // only changes which one is active.
            game.personaggioRosso.Looks[0].Eyes.Target = game.personaggioRosso.Looks[1].Eyes.Target = game.personaggioBlu.Transform;
            game.personaggioBlu.Looks[0].Eyes.Target = game.personaggioBlu.Looks[1].Eyes.Target = game.personaggioRosso.Transform;
        });
    }

    private static PolygonRenderer AddFader(SceneObject root) => new SceneObject("Night", root).Add<PolygonRenderer>(night =>
    {
        // Makes a square of 120 units, far larger than the Height of 32, so that wide windows are
        // covered too.
        const float Reach = 60;
        night.Outlines = [[new(-Reach, -Reach), new(Reach, -Reach), new(Reach, Reach), new(-Reach, Reach)]];
        night.Color = Palette.Plum.Lip.WithAlpha(0.45f);
        night.SortingOrder = FaderOrder;
    });
}
