namespace Corvane.Lumira.Rigori;

/// <content>The two who kick and keep in turn.</content>
internal static partial class RigoriTemplate
{
    private const float BodyHeight = 0.17f;

    // Within a footballer.
    private const int BootOrder = -2;
    private const int ArmOrder = -1;

    private static Footballer AddFootballer(SceneObject root, Side side, ControllerRigori game)
    {
        var place = new SceneObject($"{side} footballer", root).WithPictures(PixelsPerUnit);
        var shadow = new SceneObject("Shadow", place);
        shadow.AddPicture($"{Folder}/shadow", ShadowOrder);
        var item = new SceneObject("Body", place);
        item.Add<SortingGroup>();
        var look = new SceneObject("Look", item);
        return item.Add<Footballer>(person =>
        {
            person.Look = look;
            person.Figure = look.AddItem(0, BodyHeight).AddFigure(
                $"{Folder}/body", 0, side, face: new Vector2(0, 0.64f), faceSize: 0.75f, feet: 14 / 180f);
            person.Figure.Eyes.Target = game.palla.Transform;
            person.Figure.Eyes.AddMouth();
            person.Hand = look.LoadPicture($"{Folder}/arm-{side.Name}", new Vector2(0.5f, 20 / 140f));
            person.Glove = look.LoadPicture($"{Folder}/glove-{side.Name}", new Vector2(0.5f, 20 / 170f));
            var body = person.Figure.Owner;
            (person.braccioSx, person.braccioDx) = (AddArm(body, -1), AddArm(body, 1));
            person.Boots = [AddBoot(body, -1), AddBoot(body, 1)];
            person.Shadow = shadow.Transform;
            person.Hole = AddHole(place, game.palla.Transform);
            person.Ball = root.AddPoint(-0.75f * side.Forward, KickerHeight + 0.05f);
            person.Goal = game.posizioniPortiere[0];
            person.Orders = (KickerOrder, KeeperOrder);
            person.Sizes = (1.08f, 0.95f);
            person.KickSound = Things.ThudNow().With(Things.WhackNow());
            person.DiveSound = Elements.Swish().With(Voices.Hup(side.Head));
            person.SnowSound = Things.Pillow();
            person.SaveSound = Things.Slap();
        });
    }

    private static SpriteRenderer AddArm(SceneObject body, int side)
    {
        var arm = body.AddItem(0.42f * side, 0.46f).Add<SpriteRenderer>();
        arm.SortingOrder = ArmOrder;
        arm.FlipX = side < 0;
        return arm;
    }

    private static Transform AddBoot(SceneObject body, int side)
    {
        var boot = body.AddItem(0.2f * side, 0);
        boot.AddPicture($"{Folder}/boot", BootOrder, new Vector2(30 / 70f, 1)).FlipX = side < 0;
        return boot.Transform;
    }

    private static SceneObject AddHole(SceneObject place, Transform ball)
    {
        var hole = new SceneObject("Hole", place);
        hole.Add<SortingGroup>(group => group.SortingOrder = KeeperOrder - 1);
        hole.AddPicture($"{Folder}/hole", 0);
        hole.AddFace(new Vector2(0, 0.05f), 0.6f).Target = ball;
        hole.Active = false;
        return hole;
    }
}
