namespace Corvane.Lumira.HungryHippos;

/// <content>The water, what holds the fish in it, and what stands around.</content>
internal static partial class HungryHipposTemplate
{
    /// <summary>From the middle of the harbour.</summary>
    private const float PerchPlace = 4;

    private const float PerchRadius = 0.9f;

    /// <summary>How many pixels of a fish's picture make a unit.</summary>
    private const float FishPixels = 168;

    /// <summary>How many pixels of the quay's picture make a unit.</summary>
    private const float QuayPixels = 180;

    /// <summary>Above the middle of a hut.</summary>
    private const float RoofHeight = 56 / QuayPixels;

    /// <summary>The water's edge, as it is drawn. Its slanting ends send the fish back before the beaks.</summary>
    private static readonly Vector2[] Shore =
        [new(0.95f, 4.05f), new(2, 2.3f), new(2, -2.3f), new(0.95f, -4.05f), new(-0.95f, -4.05f), new(-2, -2.3f), new(-2, 2.3f), new(-0.95f, 4.05f)];

    /// <summary>Where fish come up: beside the lanes of the beaks.</summary>
    private static readonly Vector2[] SpawnPlaces =
        [new(-1.55f, -1.2f), new(-1.55f, 0), new(-1.55f, 1.2f), new(1.55f, -1.2f), new(1.55f, 0), new(1.55f, 1.2f)];

    private static readonly Material2D Water = new(friction: 0, bounce: 0.9f);

    private static Harbour AddHarbour(SceneObject root)
    {
        root.AddFloor($"{Folder}/quay");
        root.AddPicture($"{Folder}/water", WaterOrder);
        var wide = root.AddPicture($"{Folder}/wall-wide", WaterOrder + 1);
        var upright = root.AddPicture($"{Folder}/wall-upright", WaterOrder + 1);
        root.LayOut(isWide => (wide.Enabled, upright.Enabled) = (isWide, !isWide));
        root.Add<PolygonCollider2D>(shore =>
        {
            shore.Outlines = [Shore];
            shore.IsHollow = true;
            shore.Material = Water;
        });
        root.AddItem(-2.2f, -4.1f).InWideWindow(-4.1f, -1.9f).WithPictures(QuayPixels).AddPicture($"{Folder}/bollard", QuayOrder);
        root.AddItem(2.2f, -4.1f).InWideWindow(4.1f, -1.9f).WithPictures(QuayPixels).AddPicture($"{Folder}/bollard", QuayOrder);
        SceneObject[] huts = [AddHut(-1), AddHut(1)];
        return root.Add<Harbour>(harbour =>
        {
            harbour.Huts = huts;
            harbour.Roofs = [.. huts.Select(AddRoof)];
        });

        SceneObject AddHut(int side)
        {
            var hut = root.AddItem(2.2f * side, 4).InWideWindow(3.45f * side, 2.35f).AddItem(0, 0).WithPictures(QuayPixels);
            hut.AddPicture($"{Folder}/hut", QuayOrder);
            return hut;
        }

        static SceneObject AddRoof(SceneObject hut)
        {
            var roof = hut.AddItem(0, RoofHeight);
            roof.AddPicture($"{Folder}/roof", QuayOrder + 1);
            return roof;
        }
    }

    private static Template FishTemplate(Side side) => new($"{side} fish", item =>
    {
        item.WithPictures(FishPixels);
        var body = item.AddDisc(0.28f, mass: 1, drag: 0.25f, Water);
        var look = item.AddItem(0, 0);
        look.Add<StaysUpright>();
        var figure = look.AddFigure($"{Folder}/fish-{side.Name}", FishOrder, face: new Vector2(0, 0.05f), faceSize: 0.4f);
        figure.Eyes.AddMouth(Mouth.Smile);
        var tail = figure.Owner.AddItem(0.24f, 0);
        item.Add<Fish>(fish =>
        {
            fish.Side = side;
            fish.Body = body;
            fish.Figure = figure;
            fish.Tail = tail.AddPicture($"{Folder}/tail-{side.Name}", order: -1, new Vector2(0.92f, 0.5f));
        });
    });
}
