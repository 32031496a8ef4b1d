namespace Corvane.NPlayers.SlotCars;

/// <content>The road, and what stands on the table around it.</content>
internal static partial class SlotCarsTemplate
{
    private const float RoadThickness = 0.14f;

    /// <summary>The share of the track in which its bridge leaves the table.</summary>
    private const float BridgeRamp = 0.025f;

    /// <summary>It is wide, and in an upright window the room for it is not.</summary>
    private const float UprightTureen = 0.72f;

    private static void AddRoad(SceneObject table, RaceTrack track)
    {
        var path = track.TrackSpline;
        AddLayer(table, TrackPainter.PaintOutline(path), ShadowOrder, Palette.Floors.Mint.Lip, 1.7f * RoadThickness);
        AddLayer(table, TrackPainter.PaintOutline(path), ShadowOrder + 1, Palette.Shell.Lip, RoadThickness);
        AddLayer(table, TrackPainter.PaintRoad(path, track.Curves), RoadOrder, Color.White, 0);
        AddAcross(table, path, track.StartPoint).AddPicture($"{Folder}/finish", PaintOrder);
        table.AddItem(track.Plate.X, track.Plate.Y).AddPicture($"{Folder}/plate", ShadowOrder - 1).Owner.Add<StaysUpright>();
        if (track.Bridge is { } bridge) AddBridge(table, path, bridge.Start, bridge.End);
    }

    private static void AddLayer(SceneObject table, Sprite picture, int order, Color color, float hang)
    {
        var layer = table.AddSprite(picture, order);
        (layer.Color, layer.Hang) = (color, hang);
    }

    private static SceneObject AddAcross(SceneObject table, SplinePath path, float share)
    {
        var place = path.PointAlong(share);
        var item = table.AddItem(place.X, place.Y);
        item.Transform.Angle = Rotations.Of(path.TangentAlong(share).ToVector2()) - 90;
        return item;
    }

    /// <summary>A baguette carries the road over itself.</summary>
    private static void AddBridge(SceneObject table, SplinePath path, float start, float end)
    {
        var baguette = AddAcross(table, path, (start + end) / 2);
        baguette.Transform.Angle += 90;
        baguette.AddThickPicture($"{Folder}/baguette", BridgeOrder, thickness: 0.16f);
        AddLayer(table, TrackPainter.PaintOutline(path, start + BridgeRamp, end - BridgeRamp), BridgeOrder + 1, Palette.Ink.WithAlpha(0.3f), 0.08f);
        AddLayer(table, TrackPainter.PaintRoad(path, [], start, end), BridgeOrder + 2, Color.White, 0);
    }

    private static Tureen AddTureen(SceneObject table, Vector2 place)
    {
        var item = table.AddItem(place.X, place.Y);
        item.Add<StaysUpright>();
        item.LayOut(isWide => item.Transform.LocalScale = new Vector3(isWide ? 1 : UprightTureen));
        item.AddPicture($"{Folder}/tureen", TureenOrder);
        return item.Add<Tureen>(tureen =>
        {
            tureen.Splashes = new(AddSplash(item, -0.5f), AddSplash(item, 0.5f));
            tureen.Drops = item.AddBurst(ParticleShape.Dot, 16, SplashOrder + 1, Palette.Sun.Light, Palette.Sun.Glint, Palette.Sun.Base)
                .With(speed: (3, 7));
            tureen.SplashSound = Elements.Splash();
        });
    }

    private static SceneObject AddSplash(SceneObject tureen, float x)
    {
        var splash = tureen.AddItem(x, 0).WithPictures(1.2f * Tracks.PixelsPerUnit);
        splash.AddPicture($"{Folder}/splash-back", SplashOrder);
        splash.AddPicture($"{Folder}/splash-front", FlightOrder + 1);
        return splash;
    }
}
