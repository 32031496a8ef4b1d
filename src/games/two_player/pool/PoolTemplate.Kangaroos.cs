namespace Corvane.Lumira.Pool;

/// <summary>Who holds the pockets open.</summary>
internal static partial class PoolTemplate
{
    private const int BurstOrder = -4;
    private const int FeetOrder = -2;
    private const int PouchOrder = 0;
    private const int PawOrder = 4;

    private static Kangaroo AddKangaroo(SceneObject pocket, ControllerPool pool)
    {
        pocket.Add<StaysUpright>();
        pocket.Add<SortingGroup>();
        var pouch = new SceneObject("Pouch", pocket);
        var figure = pocket.AddFigure("pool/kangaroo", order: 0, face: new Vector2(0, 0.13f), faceSize: 2.15f);
        figure.Eyes.Target = pool.pallaBianca.Transform;
        return pocket.Add<Kangaroo>(kangaroo =>
        {
            kangaroo.Outward = Table.WayFrom(pocket.Transform.Position2D);
            kangaroo.White = pool.pallaBianca.Transform;
            kangaroo.Figure = figure;
            kangaroo.Ears = [AddEar(figure, -1), AddEar(figure, 1)];
            kangaroo.Pouch = pouch.AddPicture("pool/pouch", PouchOrder);
            kangaroo.Open = pocket.LoadPicture("pool/pouch");
            kangaroo.Held = pocket.LoadPicture("pool/pouch-held");
            kangaroo.HeldInCorner = pocket.LoadPicture("pool/pouch-corner");
            kangaroo.Joy = AddJoy(pouch);
            kangaroo.Paws = [AddPaw(kangaroo.Joy, -1), AddPaw(kangaroo.Joy, 1)];
            kangaroo.Catching = PoolSounds.Catch();
            kangaroo.Refusing = Voices.Hm();
        });
    }

    private static SceneObject AddJoy(SceneObject pouch)
    {
        var joy = new SceneObject("Joy", pouch) { Active = false };
        foreach (var (color, size) in new[] { (Palette.Tangerine.Base, 2.6f), (Palette.Sun.Base, 2), (Color.White, 1.4f) })
        {
            var burst = new SceneObject("Burst", joy);
            burst.Transform.LocalScale = new Vector3(size);
            burst.Transform.LocalAngle = 9 * size;
            burst.AddPicture("effects/burst", BurstOrder).Color = color;
        }

        joy.AddItem(0, -2.55f).AddPicture("pool/feet", FeetOrder);
        return joy;
    }

    private static Transform AddPaw(SceneObject joy, int side)
    {
        var paw = new SceneObject("Paw", joy);
        paw.Transform.LocalAngle = -14 * side;
        paw.AddPicture("pool/paw", PawOrder);
        return paw.Transform;
    }

    private static Transform AddEar(Figure figure, int side)
    {
        var ear = figure.Owner.AddItem(side * 0.76f, 0.95f);
        ear.AddPicture("pool/ear", order: -1, new Vector2(0.5f, 0.2f));
        return ear.Transform;
    }
}
