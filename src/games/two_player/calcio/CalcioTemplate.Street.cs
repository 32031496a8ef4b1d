namespace Corvane.Lumira.Calcio;

/// <content>What they play on, and what they play for.</content>
internal static partial class CalcioTemplate
{
    private const float HalfGoal = 4.6f;
    private const float GoalDepth = 3;

    /// <summary>From the middle of the street to the kerb beside it, and to the vans' hatches.</summary>
    private static readonly Vector2 Half = new(9, 17.25f);

    private static readonly Material2D Boards = new(friction: 0, bounce: 0.85f);

    private static void AddStreet(SceneObject root)
    {
        root.AddFloor("calcio/floor");
        root.AddPicture("calcio/court", order: -15);
        root.AddPicture("calcio/chalk", order: -13);
        var kerb = new SceneObject("Kerb", root) { Tag = "Muro" };
        kerb.AddThickPicture("calcio/kerb", order: -8, thickness: 0.3f);
        kerb.AddRail(Half, corner: 4.2f, HalfGoal, GoalDepth, Boards);
        AddLamp(root, Side.Red);
        AddLamp(root, Side.Blue);
    }

    /// <summary>Adds the fans, who look over the kerb, or stand beside it in an upright window.</summary>
    private static Figure[] AddFans(SceneObject root, ControllerCalcio game)
    {
        (string Color, float Place)[] fans =
            [("sun", -12.9f), ("leaf", -11.3f), ("tangerine", -9.8f), ("lagoon", 9.6f), ("sun", 11.1f), ("leaf", 12.8f)];
        return Array.ConvertAll(fans, fan =>
        {
            var item = root.AddItem(0, 0);
            root.LayOut(isWide => item.Transform.Position2D = new Vector2(-Half.X - (isWide ? 1.35f : 2), fan.Place));
            item.Add<StaysUpright>();
            var figure = item.AddFigure($"calcio/fan-{fan.Color}", order: -11);
            figure.Eyes.Target = game.palla.Transform;

            // They are heard as a crowd.
            figure.Eyes.Head = null;
            return figure;
        });
    }

    /// <summary>Lights the street, and never stands in front of the fans.</summary>
    private static void AddLamp(SceneObject root, Side side)
    {
        var lamp = root.AddItem(0, 0);
        lamp.Add<StaysUpright>();
        var picture = lamp.AddPicture("calcio/lamp", order: 62, pivot: new Vector2(0.3f, 0.07f));
        root.LayOut(isWide =>
        {
            lamp.Transform.Position2D = new Vector2(-Half.X - 0.3f, side == Side.Blue ? 14.5f : isWide ? -14.5f : -8);
            picture.FlipX = !isWide || side == Side.Blue;
        });
    }

    private static TextRenderer AddSeconds(SceneObject root) =>
        new SceneObject("Seconds", root).Add<TextRenderer>(text => text.SortingOrder = -14);

    private static IceCreamVan AddVan(SceneObject root, ControllerCalcio game, Side side)
    {
        var end = -side.Forward;
        var item = root.AddItem(0, end * (Half.Y + GoalDepth / 2));
        item.Tag = "Porta";
        item.Add<BoxCollider2D>(box =>
        {
            box.IsTrigger = true;
            box.Size = new Vector2(2 * HalfGoal, 1);
            box.Offset = new Vector2(0, end * 0.8f);
        });

        // From the hatch outwards.
        var look = root.AddItem(0, end * Half.Y);
        look.AddItem(0, end * 3.5f).AddPicture($"calcio/van-{side.Name}", order: -5);
        look.AddItem(0, end * 1.5f).AddPicture($"calcio/awning-{side.Name}", order: 60);
        var face = look.AddItem(0, end * 4.2f);
        face.Add<StaysUpright>();
        var eyes = face.AddFace(size: 2.6f, order: 61);
        eyes.Target = game.palla.Transform;
        eyes.AddMouth(Mouth.Smile);

        var (arm, scoop) = AddArm(root, side);
        return item.Add<IceCreamVan>(van =>
        {
            van.Look = look;
            van.Eyes = eyes;
            van.Arm = arm;
            van.Scoop = scoop;
            van.Notes = AddNotes(root.AddItem(0, end * (Half.Y - 4.5f)));
            van.GulpSound = Voices.Gulp();
            van.Jingle = VanJingle.Play();
        });
    }

    /// <summary>Holds a cone, in which the ball lies.</summary>
    private static (SceneObject Arm, SceneObject Scoop) AddArm(SceneObject root, Side side)
    {
        var arm = root.AddItem(0, -side.Forward * Half.Y);
        arm.Add<SortingGroup>(group => group.SortingOrder = 59);
        var hand = arm.AddItem(0, side.Forward * 4.5f);
        var sleeve = hand.AddItem(0, 0);
        sleeve.Transform.Angle = side.Angle;
        sleeve.AddThickPicture("calcio/arm", order: 0, thickness: 0.2f);
        var cone = hand.AddItem(0, 0);
        cone.Add<StaysUpright>();
        cone.AddItem(0, 2.4f).AddPicture("calcio/burst", order: -3);
        cone.AddPicture("calcio/cone", order: 2, pivot: new Vector2(0.5f, 0.25f));
        cone.AddPicture("calcio/glove", order: 3);
        var scoop = cone.AddItem(0, 3.7f);
        scoop.AddPicture("calcio/scoop", order: 1, pivot: new Vector2(0.5f, 0.636f));
        arm.Active = false;
        return (arm, scoop);
    }

    private static Particles AddNotes(SceneObject item)
    {
        item.Add<StaysUpright>();
        var notes = item.AddBurst(item.LoadPicture("calcio/note"), 6, order: 58, Palette.Sun.Light, Palette.Lagoon.Light, Palette.Floors.Rose.Base)
            .With(size: (2.2f, 3), speed: (14, 20), lifetime: (1, 1.5f));
        notes.Spin = default;
        notes.Drag = 2;
        notes.SizeOverLife = Curve.Through((0, 1), (0.7f, 1), (1, 0));
        return notes;
    }
}
