/*
 * Makes the pots, the flytrap, the money pools and the shower. AddPlant and AddFlytrap both start
 * from AddPot, which gives them a solid circle on the Obstacles layer and a place in the depth
 * order. Build needs the plants' transforms first: from them come the places for money, the
 * torch's obstacles and the list in which Moneta looks for a plant that would hide it. Money is
 * pooled, and being enabled is what makes it ripen.
 */
namespace Corvane.Lumira.GuardieLadri;

/// <content>What stands in the greenhouse, and what grows there.</content>
internal static partial class GuardieLadriTemplate
{
    /// <summary>
    /// With BodyRadius, this stops a character's middle 2.2 from the pot's. The plant at x -2.3 is
    /// 2.6 from Floor's edge at -4.9, so there is a way past it on that side.
    /// </summary>
    private const float PotRadius = 0.95f;

    /// <summary>Where leaves grow out of a pot.</summary>
    private const float RimHeight = 1.24f;

    /// <summary>From a plant's middle, beside its pot.</summary>
    private const float LeafReach = 1.35f;

    /// <summary>What stands in the middle of the greenhouse is drawn there.</summary>
    private const int MiddleOrder = 34;

    /// <summary>Both ends look alike, so that nobody has the better one.</summary>
    private static readonly Vector2[] Plants = [new(-1.9f, -8), new(3.6f, -5.8f), new(-2.3f, 0), new(-1.9f, 8), new(3.6f, 5.8f)];

    /// <summary>
    /// Only 0.8 from Floor's edge at 6.6, less than the 2.2 a character needs, so nobody gets past
    /// on that side.
    /// </summary>
    private static readonly Vector2 FlytrapPlace = new(5.8f, 0);

    /// <summary>Where money lies around a plant.</summary>
    private static readonly Vector2[] Spots = [new(0.5f, -2.5f), new(0.5f, 2.5f), new(2.3f, 0)];

    private static int Obstacles => Layers.Get("Pots");

    private static Transform AddPlant(SceneObject house, Vector2 place)
    {
        var plant = AddPot(house, place);
        plant.AddPicture($"{Folder}/pot", order: 0, pivot: new Vector2(0.5f, 30 / 370f));
        var leaves = plant.AddItem(0, RimHeight);
        leaves.AddPicture($"{Folder}/leaves", order: 1, pivot: new Vector2(0.5f, 122 / 370f));
        // A trigger apart from the pot's solid circle. A body of radius 1.25 touches it once its
        // middle is within 2.6, and is stopped at 2.2, so leaves rustle before the pot is hit.
        var reach = new SceneObject("Reach", plant);
        reach.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = LeafReach;
            circle.IsTrigger = true;
        });
        reach.Add<Leaves>(brushed =>
        {
            brushed.Sway = leaves.Add<Pendolo>(sway =>
            {
                sway.isPlaying = false;
                sway.angolo = 7;
                sway.velocita = 1.4f;
                // Starts and ends at 0, so the leaves come to rest where they hung; each swing
                // between is weaker than the last.
                sway.curva = Curve.Smooth((0, 0), (0.15f, 1), (0.4f, -0.7f), (0.65f, 0.4f), (0.85f, -0.15f), (1, 0));
            });
            brushed.RustleSound = Elements.Rustle();
        });
        return plant.Transform;
    }

    private static Flytrap AddFlytrap(SceneObject house)
    {
        var pot = AddPot(house, FlytrapPlace);
        pot.AddPicture($"{Folder}/flytrap", order: 0, pivot: new Vector2(0.5f, 20 / 150f));
        var jaw = pot.AddItem(0.83f, 2.1f);
        jaw.AddPicture($"{Folder}/jaw", order: 2, pivot: new Vector2(140 / 160f, 50 / 140f));
        var lower = pot.AddItem(0.83f, 2);
        lower.AddPicture($"{Folder}/jaw", order: 1, pivot: new Vector2(140 / 160f, 50 / 140f)).FlipY = true;
        lower.Transform.LocalAngle = 4;
        // The same angle to which Flytrap.Close turns the jaw back after a snap.
        jaw.Transform.LocalAngle = -Flytrap.Open;
        return pot.Add<Flytrap>(flytrap =>
        {
            flytrap.Jaw = jaw;
            flytrap.Eyes = jaw.AddFace(new Vector2(-0.75f, 1.25f), size: 1.5f, order: 3);
            flytrap.Eyes.Head = null;
            flytrap.SnapSound = Voices.Munch().Pitched(0.7f);
        });
    }

    /// <summary>Something heavy that stands upright and is walked around.</summary>
    private static SceneObject AddPot(SceneObject house, Vector2 place)
    {
        var pot = house.AddItem(place.X, place.Y);
        pot.Layer = Obstacles;
        pot.Add<StaysUpright>();
        pot.Add<CircleCollider2D>(circle => circle.Radius = PotRadius);
        pot.StandOnGround(pot.Transform, MiddleOrder);
        return pot;
    }

    private static PoolSystem AddMoney(SceneObject house, Transform[] plants, string picture, int points, int count) =>
        new SceneObject("Money", house).Add<PoolSystem>(pool =>
        {
            pool.numeroOggetti = count;
            pool.template = new Template(picture, item =>
            {
                item.Add<StaysUpright>();
                item.Add<CircleCollider2D>(circle =>
                {
                    circle.Radius = 0.7f;
                    circle.IsTrigger = true;
                });
                item.Add<SortingGroup>();
                // The picture falls on its own object while the trigger stays on the ground, so
                // money can be taken before it has landed.
                var look = item.AddItem(0, 0);
                look.AddPicture($"{Folder}/{picture}", order: 0, pivot: new Vector2(0.5f, 20 / 160f));
                item.Add<Moneta>(money =>
                {
                    money.Points = points;
                    money.Look = look;
                    money.Plants = plants;
                    // Moneta keeps this to set Ground to a plant when the money would be hidden
                    // behind it.
                    money.Order = item.Add<DepthOrder>(order => (order.Ground, order.Middle, order.Fineness) = (item.Transform, MiddleOrder, 2));
                    money.RipeSound = Instruments.Glockenspiel(points == 1 ? 1568 : 1047, 0.4f);
                });
            });
        });

    /// <summary>Falls on somebody from above.</summary>
    private static Particles AddWater(SceneObject character)
    {
        var item = character.AddItem(0, 0);
        item.Add<StaysUpright>();
        var shower = item.AddItem(0, 7).AddBurst(character.LoadPicture($"{Folder}/drop"), 0, order: 80);
        // Over 0.8 seconds this makes about 48 drops.
        shower.Rate = 60;
        shower.Duration = 0.8f;
        shower.Area = new Vector2(1.8f, 0.5f);
        shower.Speed = (0, 1);
        shower.Drag = 0;
        shower.Gravity = new Vector2(0, -30);
        // From rest, a gravity of 30 takes a drop 6.3 units down in 0.65 seconds and 8.4 in 0.75,
        // so it vanishes about where the character stands, 7 below.
        shower.Lifetime = (0.65f, 0.75f);
        shower.Size = (0.45f, 0.7f);
        return shower;
    }
}
