/*
 * Builds the scenery behind the tower and gives the uproar what it sets off when an animal falls.
 * Build calls either BuildZoo or BuildLaundry, after the platform and the uproar exist. Both lay
 * tiles and a wide picture, then set the uproar's Alarm and Begun; the zoo also fills its
 * Neighbours with sleeping figures, while the laundry hands over the bursts of its machine.
 */
namespace Corvane.NPlayers.AnimalTower;

/// <content>Two places, each with its own light and noise: a zoo at night, and a laundry on washing day.</content>
internal static partial class AnimalTowerTemplate
{
    /// <summary>
    /// These come to -17, -16 and -15: in front of the wall, behind the shell and the tower.
    /// </summary>
    private const int FenceOrder = WallOrder + 1;
    private const int TreeOrder = WallOrder + 2;
    private const int NeighbourOrder = WallOrder + 3;

    /// <summary>Neighbours are further away.</summary>
    private const float Distance = 1.35f;

    private const float TimeOfDawn = 0.25f;

    /// <summary>Above the middle of the washing machine.</summary>
    private const float DrumHeight = 0.07f;
    /// <summary>
    /// From the middle of the drum to each bundle.
    /// </summary>
    private const float BundleDistance = 0.165f;

    /// <summary>Whose turn it is shines through.</summary>
    private static readonly Color Night = Color.Hex("#2E2460").WithAlpha(0.86f);
    private static readonly Color Morning = Palette.Floors.Peach.Base.WithAlpha(0.9f);

    private static void BuildZoo(SceneObject root, SceneObject rig, AnimalTowerUproar uproar)
    {
        // Drawn at -19, behind the stars, and kept in a variable because the uproar recolours it
        // later.
        var sky = new SceneObject("Sky", root).Add<PolygonRenderer>(sky =>
        {
            sky.Outlines = [[new(-30, -10), new(30, -10), new(30, 130), new(-30, 130)]];
            sky.Color = Night;
            sky.SortingOrder = WallOrder - 1;
        });
        AddTiles(root, "stars", bottom: -5);
        AddWide(root.AddItem(0, -3.9f), "fence", FenceOrder, new Vector2(0.5f, 0));

        // Hangs on the rig, which carries the camera, while the trees stand on the root. The moon
        // sleeps and wakes as a neighbour like the animals.
        var moon = rig.AddItem(1.5f, 2.4f).InWideWindow(3.1f, 0.35f).AddFigure($"{Folder}/moon", WallOrder, new Vector2(0, 0.02f), 0.62f);
        AddNeighbour(uproar, moon);
        var left = root.AddItem(-3.1f, 1.8f).InWideWindow(-3.95f, -0.3f);
        AddTree(left, isMirrored: false);
        AddSleeper(uproar, left, "sheep", 0.95f, 0.05f);
        // The owl has no tree picture: its item only serves as the place to sit, hence the zero
        // offsets.
        AddSleeper(uproar, root.AddItem(-4.25f, 1.27f).InWideWindow(-2.34f, -2), "owl", 0, 0);
        var right = root.AddItem(6, 1).InWideWindow(6.3f, 0.9f);
        AddTree(right, isMirrored: true);
        AddSleeper(uproar, right, "pig", -0.95f, 0.05f);
        AddSleeper(uproar, right, "cat", 1.15f, -0.53f);

        uproar.Alarm = Animals.Rooster();
        uproar.Begun = () => TarselTween.Colore(sky, Morning, TimeOfDawn);
    }

    /// <summary>Up to where no tower ends.</summary>
    private static void AddTiles(SceneObject root, string picture, float bottom)
    {
        var tiles = new SceneObject("Tiles", root).AddPicture($"{Folder}/{picture}", WallOrder);
        tiles.Tiled = true;
        tiles.Size = new Vector2(48, 120);
        // The position is the middle of the 120 units, so a bottom of -5 reaches up to 115, and
        // one of 7 up to 127.
        tiles.Transform.Position2D = new Vector2(0, bottom + 60);
    }

    /// <summary>
    /// The pivot comes to about 0.695 of the picture's height. That point lies on the item, and the
    /// sleepers' branches are measured from it.
    /// </summary>
    private static void AddTree(SceneObject item, bool isMirrored) =>
        item.AddPicture($"{Folder}/tree", TreeOrder, new Vector2(0.5f, 1 - 400 / 1310f)).FlipX = isMirrored;

    private static void AddSleeper(AnimalTowerUproar uproar, SceneObject tree, string name, float x, float branch)
    {
        // Throws if the cast has no animal of that name, so renaming one there breaks the zoo.
        var kind = AnimalTowerCast.Kinds.First(kind => kind.name == name);
        // More pixels to a unit make the animal smaller, by 1.35. The face's place and size must
        // shrink with it, or the eyes would not fit the picture.
        var item = tree.AddItem(x, branch).WithPictures(tree.PixelsPerUnit() * Distance);
        var figure = item.AddFigure(
            AnimalTowerAnimalTemplate.PictureOf(kind), NeighbourOrder, kind.Face / item.PixelsPerUnit(), kind.FaceSize / Distance);
        // Lifts the figure by half its height, so that its lower edge and not its middle is on the
        // branch. The height is known only once the figure has been added.
        item.Transform.LocalPosition += new Vector3(0, figure.Body.SpriteBounds.Height / 2, 0);
        AddNeighbour(uproar, figure);
    }

    private static void AddNeighbour(AnimalTowerUproar uproar, Figure figure)
    {
        (figure.Eyes.Mood, figure.Eyes.Head) = (Mood.Asleep, null);
        uproar.Neighbours.Add(figure);
    }

    private static void BuildLaundry(SceneObject root, SceneObject platform, AnimalTowerUproar uproar)
    {
        AddTiles(root, "muddle-tiles", bottom: 7);
        AddWide(root.AddItem(0, -5), "muddle-wall", WallOrder, new Vector2(0.5f, 0));

        // The bundles belong to the drum but the face to the platform, so turning the drum carries
        // the bundles round and leaves the face upright.
        var drum = platform.AddItem(0, DrumHeight);
        Color[] colors = [Palette.Floors.Rose.Base, Palette.Sun.Light, Palette.Lagoon.Light];
        for (var i = 0; i < colors.Length; i++)
        {
            // Three colours give directions of 0, 120 and 240 degrees.
            var place = Rotations.Direction(i * 360f / colors.Length) * BundleDistance;
            drum.AddItem(place.X, place.Y).AddPicture($"{Folder}/muddle-bundle", ShellOrder + 1).Color = colors[i];
        }

        platform.AddFace(new Vector2(0, DrumHeight), 0.3f, ShellOrder + 2);
        drum.AddLoop(Things.ToyMotor(), 0.12f);
        drum.Add<AnimalTowerDrum>(machine =>
        {
            machine.Laundry =
            [
                Throw("pants", 9),
                Throw("sock", 9),
                platform.AddBurst(ParticleShape.Dot, 40, HedgeOrder + 3, Color.White, Palette.Lagoon.Glint).With((0.15f, 0.7f), (3, 10), (0.8f, 1.6f)),
            ];
            uproar.Begun = machine.Burst;
        });
        uproar.Alarm = Elements.Explosion().With(Things.Pan(), 0.1f).With(Things.Shatter(), 0.25f);

        Particles Throw(string picture, int count)
        {
            var bits = platform.AddBurst(root.LoadPicture($"{Folder}/{picture}"), count, HedgeOrder + 4).With((0.8f, 1.2f), (5, 13), (1.6f, 2.4f));
            (bits.Gravity, bits.Drag, bits.Direction, bits.Spread) = (new Vector2(0, -7), 1, 90, 60);
            // Full size for 85 percent of its life, then shrinking to nothing: a piece that lives
            // 2 seconds shrinks in the last 0.3.
            bits.SizeOverLife = Curve.Through((0, 1), (0.85f, 1), (1, 0));
            return bits;
        }
    }
}
