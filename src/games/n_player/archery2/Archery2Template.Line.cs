namespace Corvane.NPlayers.Archery2;

/// <summary>The target, and what else hangs on the washing line.</summary>
internal static partial class Archery2Template
{
    private const float HalfSheet = 1.5f;
    private const float RopeHeight = 1.53f;
    private const float RopeSlope = 0.033f;
    private const float RopeLength = 15;
    private const float PoleDistance = 3.2f;
    private const float GroundDepth = -3;

    /// <summary>Radii of the rings in the picture.</summary>
    private const float Bullseye = 30 / 128f;
    private const float InnerRing = 57 / 128f;
    private const float MiddleRing = 88 / 128f;
    private const float WhiteRing = 1;
    private const float OuterRing = 173 / 128f;

    private static Archery2Target AddTarget(SceneObject root) => root.AddItem(0, TargetHeight).Add<Archery2Target>(target =>
    {
        target._sections =
        [
            Ring(10, Bullseye, Palette.Sun, 9),
            Ring(8, InnerRing, Palette.Grape, 7),
            Ring(5, MiddleRing, Palette.Grape, 5),
            Ring(3, WhiteRing, Palette.Tangerine, 3),
            Ring(1, OuterRing, Palette.Lagoon, 1),
        ];
        target._boardCollider = new Archery2TargetSection
        {
            Contains = static place => MathF.Abs(place.X) < HalfSheet && MathF.Abs(place.Y) < HalfSheet,
        };
    });

    private static Archery2TargetSection Ring(int score, float radius, ColorRamp color, int chime) => new()
    {
        Score = score,
        Color = color,
        Sound = Signals.Combo(chime),
        Contains = place => place.Length() <= radius,
    };

    private static WashingLine AddLine(SceneObject place, SceneObject cloud)
    {
        foreach (var side in new[] { -1, 1 })
        {
            place.AddItem(side * PoleDistance, GroundDepth).AddPicture($"{Folder}/pole", LineOrder, new Vector2(0.5f, 20 / 640f));
            Hang(place, side * 4.3f).AddPicture($"{Folder}/pants", LaundryOrder, new Vector2(0.5f, 1));
        }

        AddRope(place);
        return place.Add<WashingLine>(line =>
        {
            line.Sheet = new SceneObject("Sheet", place);
            line.Sheet.Add<SortingGroup>(group => group.SortingOrder = SheetOrder);
            line.Sheet.AddPicture($"{Folder}/sheet", 0);
            line.Pegs = [.. new[] { -1.3f, 0, 1.3f }.Select(x => AddPeg(place, x, RopeAt(x)))];
            line.Audience = [AddSock(place, "sock-left", -2.15f), AddSock(place, "sock-right", 2.15f), AddBird(place, -5.45f), AddBird(place, 5.45f)];
            line.Ghost = cloud.AddFigure($"{Folder}/ghost", GhostOrder, face: Vector2.Zero, faceSize: 0.9f);
            line.Ghost.Owner.Add<Pendolo>(haunting => haunting.angolo = 8);
            line.Ghost.Owner.Active = false;
            line.Spook = Voices.Wail(Head.Big);
            line.PegPop = Elements.Cork();
            line.Flapping = Elements.Whoosh();
        });
    }

    /// <summary>It sags a little in the middle.</summary>
    private static float RopeAt(float x) => RopeHeight + RopeSlope * MathF.Abs(x);

    private static void AddRope(SceneObject place) => new SceneObject("Rope", place).AddLine(
        0.06f, Palette.Steel.Lip, LineOrder + 1, [.. new[] { -RopeLength, 0, RopeLength }.Select(x => new Vector3(x, RopeAt(x), 0))]);

    private static SceneObject AddPeg(SceneObject place, float x, float y)
    {
        var peg = place.AddItem(x, y);
        peg.AddPicture($"{Folder}/peg", PegOrder);
        return peg;
    }

    /// <summary>A peg, and below it something that swings in the wind.</summary>
    private static SceneObject Hang(SceneObject place, float x)
    {
        var item = place.AddItem(x, RopeAt(x));
        AddPeg(item, 0, 0);
        item.Add<Pendolo>(swing => swing.angolo = 6);
        return item;
    }

    private static Figure AddBird(SceneObject place, float x) =>
        place.AddItem(x, RopeAt(x)).AddFigure($"{Folder}/bird", LaundryOrder, face: new Vector2(0, 0.5f), faceSize: 0.62f, feet: 9 / 132f);

    private static Figure AddSock(SceneObject place, string picture, float x) =>
        Hang(place, x).AddFigure($"{Folder}/{picture}", LaundryOrder, face: new Vector2(0, -0.5f), faceSize: 0.62f, feet: 1);
}
