namespace Corvane.NPlayers.Archery2;

/// <summary>The cloud, and what comes out of it.</summary>
internal static partial class Archery2Template
{
    private static Archery2WindDisplay AddCloud(SceneObject root, Transform target)
    {
        var place = root.AddItem(0, TargetHeight + 1.9f);
        place.Transform.LocalScale = new Vector3(0.87f);
        return place.Add<Archery2WindDisplay>(cloud =>
        {
            cloud._offsetFromTarget = new Vector2(1.95f, 1.9f);
            cloud.Target = target;
            cloud.Cloud = place.AddFigure($"{Folder}/cloud", CloudOrder, face: new Vector2(0, 0.1f), faceSize: 0.75f);
            var body = cloud.Cloud.Owner;
            cloud.Cheeks = [AddPart(body, "cheek", 0), AddPart(body, "cheek", 0)];
            cloud.Lips = AddPart(body, "lips", 4);
            cloud._arrow = place.AddPoint(0, 0);
            cloud._arrow.Owner.Active = false;
            cloud._arrowGraphics =
            [
                AddGust(cloud._arrow.Owner, "gust", 0.5f, 0),
                AddGust(cloud._arrow.Owner, "gust-curl", 0.46f, 0.2f),
                AddGust(cloud._arrow.Owner, "gust-curl", 0.4f, -0.2f),
            ];
            cloud._arrowGraphics[2].Get<SpriteRenderer>()!.FlipY = true;
            cloud._strengthColors = [Palette.Floors.Ice.Pattern, Palette.Floors.Ice.Lip, Palette.Grape.Base];
            cloud._arrowAnimationSpeedMinMax = new Vector2(1, 3);
            cloud.Breath = cloud._arrow.Owner.AddBurst(ParticleShape.Dot, 0, GustOrder, Palette.Floors.Ice.Pattern);
            cloud.Breath.Direction = 0;
            cloud.Breath.Rate = 14;
            cloud.Breath.Looping = true;
            cloud.Breath.Spread = 14;
            cloud.Breath.Size = (0.07f, 0.16f);
            cloud._speedMinMax = new Vector2(0, 30);
            var sign = place.AddItem(0, -0.72f);
            cloud._circleGraphic = sign.AddLine(0.56f, Color.White, GustOrder, new(-0.15f, 0, 0), new(0.15f, 0, 0));
            cloud._text = sign.Add<TextRenderer>(text =>
            {
                text.Size = 0.46f;
                text.Color = Palette.Ink;
                text.SortingOrder = GustOrder + 1;
            });
            cloud.BreathIn = Voices.Gasp(Head.Big);
            cloud.Blowing = place.AddLoop(Elements.Wind(), waits: true);
        });
    }

    private static Transform AddPart(SceneObject body, string picture, int order)
    {
        var part = body.AddPoint(0, 0);
        part.Owner.AddPicture($"{Folder}/{picture}", order);
        return part;
    }

    private static Scala AddGust(SceneObject arrow, string picture, float x, float y)
    {
        var gust = arrow.AddItem(x, y);
        gust.Transform.LocalScale = new Vector3(0.6f);
        gust.AddPicture($"{Folder}/{picture}", GustOrder);
        return gust.Add<Scala>(pulse => pulse.scalaFinale = new Vector3(1.25f, 1, 1));
    }
}
