namespace Corvane.Lumira.Pool;

/// <summary>The table, and who stands around it.</summary>
internal static partial class PoolTemplate
{
    private const float Lip = 0.7f;
    private const string WantedLayer = "Pockets for the sides";
    private const string UnwantedLayer = "Pockets for the others";
    private const float ClothDepth = 0.4f;

    /// <summary>From the cushions to walls that nothing ever passes.</summary>
    private const float Beyond = 1.5f;

    private static readonly Material2D Cushion = new(friction: 0, bounce: 0.85f);

    private static void AddTable(SceneObject root)
    {
        var table = root.AddItem(0, 0);
        table.AddPicture("pool/table-lip", order: -12).Hang = Lip;
        table.AddPicture("pool/cloth", order: -11).Color = new Color(0.78f, 0.57f, 0.28f);
        table.AddPicture("pool/cloth", order: -10).Hang = ClothDepth;
        table.AddPicture("pool/rails", order: -9);
        table.Add<PolygonCollider2D>(cushions =>
        {
            cushions.Outlines = Table.Outlines;
            cushions.Material = Cushion;
        });
        table.AddRail(new Vector2(Table.HalfWidth, Table.HalfLength) + new Vector2(Beyond), corner: 0.5f, halfGoal: 0.5f, goalDepth: 0.1f, Cushion);
    }

    private static Kangaroo AddKangaroo(SceneObject root, ControllerPool pool, Vector2 place)
    {
        var pocket = root.AddItem(place.X, place.Y);
        var reach = place.Y == 0 ? Table.MiddleReach : Table.CornerReach;
        AddMouth(pocket, reach.Wanted, WantedLayer, pool);
        AddMouth(pocket, reach.Unwanted, UnwantedLayer, pool);
        pocket.Add<StaysUpright>();
        pocket.Add<SortingGroup>();
        var pouch = new SceneObject("Pouch", pocket);
        var joy = new SceneObject("Joy", pouch);
        foreach (var (color, size) in new[] { (Palette.Tangerine.Base, 2.6f), (Palette.Sun.Base, 2), (Color.White, 1.4f) })
        {
            var burst = new SceneObject("Burst", joy);
            burst.Transform.LocalScale = new Vector3(size);
            burst.Transform.LocalAngle = 9 * size;
            burst.AddPicture("effects/burst", order: -4).Color = color;
        }

        joy.AddItem(0, -2.55f).AddPicture("pool/feet", order: -2);
        var (lip, rim) = (new SceneObject("Lip", pouch), new SceneObject("Rim", pouch));
        lip.Transform.LocalPosition = new Vector3(0, -0.28f, 0);
        lip.AddPicture("pool/pouch-lip", order: 0);
        rim.AddPicture("pool/pouch", order: 1);
        var figure = pocket.AddFigure("pool/kangaroo", order: 0, face: new Vector2(0, 0.13f), faceSize: 2.15f);
        figure.Eyes.Target = pool.pallaBianca.Transform;
        return pocket.Add<Kangaroo>(kangaroo =>
        {
            kangaroo.Outward = Table.WayFrom(place);
            kangaroo.White = pool.pallaBianca.Transform;
            kangaroo.Figure = figure;
            kangaroo.Ears = [AddEar(figure, -1), AddEar(figure, 1)];
            kangaroo.Pouch = pouch.Transform;
            kangaroo.Rims = [lip.Transform, rim.Transform];
            kangaroo.Paws = [AddPaw(rim, -1), AddPaw(rim, 1)];
            kangaroo.Joy = joy;
            kangaroo.Catching = PoolSounds.Catch();
            kangaroo.Refusing = Voices.Hm();
        });
    }

    private static Transform AddPaw(SceneObject rim, int side)
    {
        var paw = rim.AddItem(2 * side, 0);
        paw.Transform.LocalAngle = -14 * side;
        paw.AddPicture("pool/paw", order: 4);
        return paw.Transform;
    }

    private static Transform AddEar(Figure figure, int side)
    {
        var ear = figure.Owner.AddItem(side * 0.76f, 0.95f);
        ear.AddPicture("pool/ear", order: -1, new Vector2(0.5f, 0.2f));
        return ear.Transform;
    }

    private static void AddMouth(SceneObject pocket, float reach, string layer, ControllerPool pool)
    {
        var mouth = new SceneObject("Mouth", pocket) { Layer = Layers.Get(layer) };
        mouth.Add<CircleCollider2D>(circle =>
        {
            circle.IsTrigger = true;
            circle.Radius = reach - Table.BallRadius;
        });
        mouth.Add<BucaBiliardo>(hole => hole.controllerPool = pool);
    }
}
