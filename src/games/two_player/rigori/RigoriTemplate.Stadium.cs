namespace Corvane.Lumira.Rigori;

/// <content>The place, and those who watch.</content>
internal static partial class RigoriTemplate
{
    private const int CrowdOrder = -15;
    private const int NetOrder = -8;
    private const int BurstOrder = -9;
    private const int FrameOrder = 0;
    private const int RoofOrder = 2;

    private const int Rows = 15;
    private const float FirstRow = 0.5f;
    private const float RowHeight = 0.335f;

    // Of the net.
    private const float HalfWidth = 2.03f;
    private const float Height = 2.04f;
    private const float Mesh = 0.29f;

    /// <summary>How many pixels of the place's pictures make a unit: as many as a window of 1920 × 1080 shows.</summary>
    private const float PixelsPerUnit = 200;

    private static Stadium AddStadium(SceneObject root, Camera camera, Transform ball)
    {
        var place = new SceneObject("Stadium", root).WithPictures(PixelsPerUnit);
        place.AddFloor($"{Folder}/floor");
        place.AddItem(0, 5.35f).InWideWindow(0, 3.05f).AddPicture($"{Folder}/roof", RoofOrder, new Vector2(0.5f, 180 / 1180f));
        place.AddItem(0, GoalGround).AddPicture($"{Folder}/goal", FrameOrder, new Vector2(0.5f, 60 / 520f));
        return place.Add<Stadium>(stadium =>
        {
            stadium.Net = AddNet(place);
            stadium.Rows = [.. Enumerable.Range(0, Rows).Select(row => AddRow(place, row, ball))];
            stadium.Ball = ball;
            stadium.telecamera = camera;
            stadium.BurstOrder = BurstOrder;
            stadium.BreathSound = Crowds.Breath();
            stadium.NetSound = Elements.Rustle().With(Elements.Swish());
            stadium.suonoOvazione = Crowds.Cheer();
            stadium.suonoFischio = Things.Whistle(0.4f);
            stadium.WonderSound = Crowds.Oooh();
            stadium.PitySound = Crowds.Aww();
        });
    }

    private static Spectators AddRow(SceneObject place, int number, Transform ball) =>
        place.AddItem(0, FirstRow + number * RowHeight).Add<Spectators>(row =>
        {
            row.SortingOrder = CrowdOrder;
            row.Width = 15;
            row.Ball = ball;
            row.Whites = row.Owner.LoadPicture($"{Folder}/fan");
            row.Pupils = row.Owner.LoadPicture($"{Folder}/fan-pupils");
            row.Asleep = row.Owner.LoadPicture($"{Folder}/fan-asleep");
            row.Joy = row.Owner.LoadPicture($"{Folder}/fan-joy");
        });

    private static Net AddNet(SceneObject place)
    {
        var strings = new List<LineRenderer>();
        for (var x = -HalfWidth; x <= HalfWidth + 0.01f; x += Mesh) strings.Add(AddString(place, new Vector2(x, 0), new Vector2(x, Height)));
        for (var y = Mesh; y < Height; y += Mesh) strings.Add(AddString(place, new Vector2(-HalfWidth, y), new Vector2(HalfWidth, y)));
        return place.Add<Net>(net => net.Strings = [.. strings]);
    }

    private static LineRenderer AddString(SceneObject place, Vector2 from, Vector2 to) => new SceneObject("String", place).Add<LineRenderer>(line =>
    {
        const float knots = 0.145f;
        var count = (int)MathF.Round(Vector2.Distance(from, to) / knots);
        for (var i = 0; i <= count; i++) line.Points.Add(new Vector3(Vector2.Lerp(from, to, (float)i / count) + new Vector2(0, GoalGround), 0));
        line.StartWidth = line.EndWidth = 0.045f;
        line.StartColor = line.EndColor = Palette.Floors.Ice.Pattern;
        line.SortingOrder = NetOrder;
    });
}
