/*
 * Builds the obstacle blocks for three levels of difficulty. CreateBlocks hands each pair of ways
 * and its upside-down twin to CreateBlock, which lays the rock, marks the ways with checkpoints
 * and bubbles, and puts guards into the room left above and below. Heights count from the canyon's
 * middle, and side is 1 at the top and -1 at the bottom, so one formula serves both. The tags set
 * here decide what PesceSottacqua does on contact.
 */
namespace Corvane.Lumira.Sottacqua;

/// <content>What is in the fishes' way. There is always room for both beside each other.</content>
internal static partial class SottacquaTemplate
{
    /// <summary>What is lower than this stays empty: nobody fits in anyway.</summary>
    private const float LowestGuard = 1.5f;

    /// <summary>Half the height of a piranha, with its fin.</summary>
    private const float HalfPiranha = 0.95f;

    /// <summary>
    /// Used only to choose the picture whose usual height comes closest; the scale it is shown at
    /// is worked out afterwards.
    /// </summary>
    private const float CoralScale = 0.8f;

    /// <summary>How deep corals stand in the rock, whose edge goes up and down.</summary>
    private const float CoralRoot = 0.2f;

    // Ways through, and what stands above and below them. Each block comes upside down, too.
    private static readonly Way[][] EasyWays =
    [
        [new(-4, 1.2f, Guard.None, Guard.Coral), new(4, -1, Guard.Piranha, Guard.None)],
        [new(-4, 1.6f, Guard.None, Guard.Piranha), new(4, 0.8f, Guard.None, Guard.Coral)],
        [new(-4, 0, Guard.Coral, Guard.Piranha), new(4, 0.6f, Guard.None, Guard.Coral)],
    ];

    private static readonly Way[][] MediumWays =
    [
        [new(-4, 1.6f, Guard.None, Guard.Piranha), new(4, -1.4f, Guard.Coral, Guard.None)],
        [new(-4, 0, Guard.Coral, Guard.Coral), new(4, -1.6f, Guard.Piranha, Guard.None)],
        [new(-4, 1.4f, Guard.None, Guard.Piranha), new(4, -1.4f, Guard.Piranha, Guard.None)],
        [new(-4, -0.5f, Guard.Piranha, Guard.Coral), new(4, 1.6f, Guard.None, Guard.Coral)],
    ];

    private static readonly Way[][] HardWays =
    [
        [new(-4, 0, Guard.Piranha, Guard.Coral), new(4, 1.2f, Guard.None, Guard.Piranha)],
        [new(-4, 1, Guard.None, Guard.Piranha), new(4, -0.8f, Guard.Piranha, Guard.Coral)],
        [new(-4, -0.5f, Guard.Piranha, Guard.Coral), new(4, 0.5f, Guard.Coral, Guard.Piranha)],
        [new(-4, -1.6f, Guard.Piranha, Guard.None), new(4, 1.2f, Guard.None, Guard.Piranha)],
    ];

    /// <summary>By their height from the rock, with the picture's name.</summary>
    private static readonly (string Name, float Trunk)[] Corals = [("short", 0), ("middle", 110), ("long", 220)];

    private enum Guard
    {
        None,
        Coral,
        Piranha,
    }

    /// <param name="halfWay">Half the height of each way through.</param>
    private static Template[] CreateBlocks(ControllerSottacqua game, Way[][] ways, float halfWay) =>
    [
        .. ways.SelectMany(block => new[] { block, Array.ConvertAll(block, way => way.UpsideDown) }).Select(block => CreateBlock(game, block, halfWay)),
    ];

    private static Template CreateBlock(ControllerSottacqua game, Way[] ways, float halfWay) => new("Block", block =>
    {
        AddReef(block);
        block.Add<BloccoOstacoliSottacqua>(blocco =>
        {
            blocco.Checkpoints = Array.ConvertAll(ways, way => block.AddPoint(way.Place, way.Height));
            // AddBubbles is an iterator, so the bubbles come into being only as the spread runs
            // through it.
            blocco.bolle = [.. ways.SelectMany(way => AddBubbles(block, way))];
            foreach (var way in ways)
            {
                AddGuard(way.Above, 1, way);
                AddGuard(way.Below, -1, way);
            }

            // Has to come after the guards, because the Muovi components arrive with AddPiranha.
            blocco.listaMovimentoPirana = [.. block.GetAllInChildren<Muovi>(includeInactive: true)];
            blocco.suonoBolleScoppiate = [Elements.Drop().Pitched(1.15f)];
        });

        void AddGuard(Guard guard, int side, Way way)
        {
            // From the rock to the edge of the way. A way at height 1.2 with halfWay 2 leaves 4.8
            // - 1.2 - 2 = 1.6 above it and 4.8 + 1.2 - 2 = 4 below.
            var room = HalfCanyon - side * way.Height - halfWay;
            if (guard == Guard.None || room < LowestGuard) return;
            if (guard == Guard.Coral) AddCoral(block, way.Place, side, room);
            else AddPiranha(block, game, way.Place, side, room);
        }
    });

    private static void AddCoral(SceneObject block, float place, int side, float room)
    {
        const float crown = 285;
        // At CoralScale the three are about 2.7, 3.8 and 4.8 units high, so a room of 4 gets the
        // middle one.
        var (name, trunk) = Corals.MinBy(coral => MathF.Abs(room - CoralScale * (crown + coral.Trunk) / PixelsPerUnit));
        // Stretches the coral so that its crown ends just at the way through. For a room of 4 and
        // the middle picture that is 4.2 / 395 * 84, about 0.89.
        var scale = (room + CoralRoot) / (crown + trunk) * PixelsPerUnit;
        var coral = block.AddItem(place, side * (HalfCanyon + CoralRoot));
        coral.Tag = PesceSottacqua.CoralTag;
        coral.Transform.LocalAngle = side > 0 ? 180 : 0;
        coral.Transform.LocalScale = new Vector3(scale);
        coral.AddPicture($"{Folder}/coral-{name}", CoralOrder, new Vector2(0.5f, 0));
        // In the picture's pixels, from the middle of its foot. Only the two foot points leave out
        // trunk, so one outline fits all three pictures; its top, 285 + trunk, must agree with
        // crown.
        Vector2[] outline =
        [
            new(-24, 0), new(-24, 50 + trunk), new(-95, 95 + trunk), new(-130, 215 + trunk), new(-105, 244 + trunk), new(-32, 273 + trunk),
            new(45, 285 + trunk), new(104, 280 + trunk), new(128, 255 + trunk), new(95, 150 + trunk), new(24, 70 + trunk), new(24, 0),
        ];
        coral.Add<PolygonCollider2D>(hull => hull.Outlines = [Array.ConvertAll(outline, point => point / PixelsPerUnit)]);
    }

    /// <summary>It swims up and down between the rock and the way through.</summary>
    private static void AddPiranha(SceneObject block, ControllerSottacqua game, float place, int side, float room)
    {
        // Starts with its fin at the rock, its middle 3.85 from the canyon's.
        var item = block.AddItem(place, side * (HalfCanyon - HalfPiranha));
        item.Tag = PesceSottacqua.PiranhaTag;
        item.Add<CapsuleCollider2D>(hull => hull.Size = new Vector2(2, 1.6f));
        var figure = item.AddFigure($"{Folder}/piranha", PiranhaOrder, face: new Vector2(-34, 28) / PixelsPerUnit, faceSize: 1.1f, feet: 0.43f);
        figure.Eyes.Head = null;
        item.Add<Piranha>(piranha => (piranha.Eyes, piranha.controller) = (figure.Eyes, game));
        item.Add<Muovi>(swim =>
        {
            // Leads towards the canyon's middle and stops half a piranha short of the way. With a
            // room of 4.4 it swims 2.5 units. The room must be more than 1.9, or the direction
            // turns round into the rock.
            swim.vettoreMovimento = new Vector3(0, -side * (room - 2 * HalfPiranha), 0);
            swim.velocita = 0.5f;
        });
    }

    /// <summary>A row of them leads to the way through.</summary>
    private static IEnumerable<SceneObject> AddBubbles(SceneObject block, Way way)
    {
        for (var number = 0; number < 3; number++)
        {
            // They stand 2.4 and 1.2 before the way and right in its middle.
            var bubble = block.AddItem(way.Place - 2.4f + 1.2f * number, way.Height);
            bubble.Tag = PesceSottacqua.BubbleTag;
            bubble.Add<CircleCollider2D>(circle => circle.Radius = 0.25f);
            bubble.Add<Body2D>(body =>
            {
                // Without gravity a bubble hovers where it was put, and the drag brings it to rest
                // after a fish has pushed it.
                body.GravityScale = 0;
                body.Mass = 0.02f;
                body.Drag = 2;
            });
            bubble.AddPicture($"{Folder}/bubble", BubbleOrder);
            yield return bubble;
        }
    }

    /// <param name="Place">Along the block, from its middle.</param>
    /// <param name="Height">Of its middle.</param>
    private readonly record struct Way(float Place, float Height, Guard Above, Guard Below)
    {
        /// <summary>
        /// Above and Below change places along with the sign of the height, so each guard keeps its
        /// room: (-4, 1.2, None, Coral) becomes (-4, -1.2, Coral, None).
        /// </summary>
        public Way UpsideDown => new(Place, -Height, Below, Above);
    }
}
