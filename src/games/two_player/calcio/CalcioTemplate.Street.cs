namespace Corvane.Lumira.Calcio;

/// <content>What they play on, and what they play for.</content>
internal static partial class CalcioTemplate
{
    private const float HalfGoal = 3.6f;
    private const float GoalDepth = 3;

    /// <summary>From the middle of the street to the kerb beside it, and to the vans' hatches.</summary>
    private static readonly Vector2 Half = new(9, 17.25f);

    private static void AddStreet(SceneObject root)
    {
        root.AddFloor("calcio/floor");
        root.AddPicture("calcio/court", order: -15);
        root.AddPicture("calcio/chalk", order: -13);
        var kerb = new SceneObject("Kerb", root) { Tag = "Muro" };
        kerb.AddThickPicture("calcio/kerb", order: -8, thickness: 0.3f);
        kerb.AddRail(Half, corner: 5, HalfGoal, GoalDepth, new Material2D(friction: 0, bounce: 0.75f));
    }

    private static TextRenderer AddSeconds(SceneObject root) => new SceneObject("Seconds", root).Add<TextRenderer>(text =>
    {
        text.Size = 8;
        text.Color = Palette.Floors.Night.Pattern;
        text.SortingOrder = -14;
    });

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

        var look = item.AddItem(0, end * 0.6f);
        look.AddPicture($"calcio/van-{side.Name}", order: -5);
        look.AddPicture($"calcio/awning-{side.Name}", order: 60);
        var face = look.AddItem(0, end * 1.5f);
        face.Add<StaysUpright>();
        var eyes = face.AddFace(size: 2.6f, order: 61);
        eyes.Target = game.palla.Transform;
        eyes.AddMouth(Mouth.Smile);

        var cone = root.AddItem(0, end * (Half.Y - 2.5f));
        cone.Add<StaysUpright>();
        cone.AddPicture("calcio/cone", order: 20);
        cone.Active = false;
        return item.Add<IceCreamVan>(van =>
        {
            van.Look = look;
            van.Eyes = eyes;
            van.Cone = cone;
            van.GulpSound = Voices.Gulp();
            van.Jingle = Signals.Point();
        });
    }
}
