namespace Corvane.Lumira.Turret;

/// <summary>The alpaca: her wool, which is the hill, her skin below it and her head above it.</summary>
internal static partial class TurretTemplate
{
    private const float GroundScale = 1.4f;

    /// <summary>Rose, when the wool's colour is multiplied by it.</summary>
    private static readonly Color SkinOfWool = new(1, 0.704f, 0.876f);

    private static GroundScript AddGround(SceneObject root)
    {
        var item = root.AddItem(0, -5.3f);
        item.Name = "ground";
        item.Transform.LocalScale = new Vector3(GroundScale);
        return item.Add<GroundScript>(ground =>
        {
            ground.groundShapes =
            [
                Curve.Smooth((0, 0.36f), (0.2f, 0.49f), (0.5f, 0.65f), (0.8f, 0.49f), (1, 0.36f)),
                Curve.Smooth((0, 0.4f), (0.2f, 0.49f), (0.35f, 0.64f), (0.5f, 0.56f), (0.65f, 0.64f), (0.8f, 0.49f), (1, 0.4f)),
                Curve.Smooth((0, 0.46f), (0.2f, 0.49f), (0.3f, 0.44f), (0.5f, 0.64f), (0.7f, 0.44f), (0.8f, 0.49f), (1, 0.46f)),
            ];
            ground.groundColors = [Palette.Shell.Base, Palette.Shell.Base, Palette.Shell.Base];
            ground.staticGroundPart = SkinOfWool;
            ground.bulletTypeForEachGround =
            [
                BulletTurret.BulletTypes.normal, BulletTurret.BulletTypes.bouncy, BulletTurret.BulletTypes.sizeChange,
            ];
            ground.bulletPrefabForEachGround = [.. ground.bulletTypeForEachGround.Select(Bullet)];
            ground.Layers =
            [
                AddLayer(item, -0.32f, Palette.Shell.Shade, WoolOrder),
                AddLayer(item, 0, Color.White, WoolOrder + 1),
                AddLayer(item, -0.2f, Palette.Shell.Base, WoolOrder + 2),
            ];
            ground.Base = new SceneObject("Skin", root);
            ground.Base.Transform.LocalScale = new Vector3(GroundScale);
            ground.Base.Add<PolygonRenderer>(skin => skin.SortingOrder = SkinOrder);

            // Goes on below it, for upright windows.
            root.AddItem(0, -33).AddLine(24, Palette.Shell.Base * SkinOfWool, SkinOrder, new Vector3(-30, 0, 0), new Vector3(30, 0, 0));
        });
    }

    /// <summary>The ground's outlines once more, a little lower.</summary>
    private static PolygonRenderer AddLayer(SceneObject ground, float y, Color color, int order) =>
        ground.AddItem(0, y).Add<PolygonRenderer>(layer =>
        {
            layer.Color = color;
            layer.SortingOrder = order;
        });

    private static Alpaca AddAlpaca(SceneObject root, GroundScript ground)
    {
        var item = root.AddItem(0, 2.7f);
        item.AddPicture($"{Folder}/neck", AlpacaOrder, new Vector2(0.5f, 1));
        var collar = new SceneObject("Collar", ground.Owner);
        collar.Transform.Position = item.Transform.Position;
        collar.Transform.LocalScale = new Vector3(1 / GroundScale);
        collar.AddPicture($"{Folder}/collar", AlpacaOrder + 1, new Vector2(0.5f, 1));
        return item.Add<Alpaca>(alpaca =>
        {
            alpaca.Figure = item.AddFigure($"{Folder}/head", AlpacaOrder + 2, face: new Vector2(0, -1.2f), faceSize: 4.2f);
            alpaca.Mouth = alpaca.Eyes.AddMouth(Mouth.Smile);
            alpaca.Lids = Palette.Shell.Shade;
            alpaca.Blush = alpaca.Figure.Owner.AddItem(0, -2.8f);
            alpaca.Blush.AddPicture($"{Folder}/blush", 0);
            alpaca.Blush.Active = false;
            alpaca.Skin = root.AddPoint(0, -12);
            alpaca.Hum = Hums.Offended();
            alpaca.Wool = AddWool(ground);
            ground.Cut += alpaca.LoseWool;
        });
    }

    private static Wool AddWool(GroundScript ground) => ground.Owner.Add<Wool>(wool =>
    {
        wool.Ground = ground;
        wool.Distance = 2.2f;
        wool.Depths = [1.9f, 3.4f];
        wool.Tuft = AddTuft("tuft", WoolOrder + 3);
        wool.Curl = AddTuft("curl", WoolOrder + 3);
        wool.Fluff = ground.Owner.GetInParents<ControllerTurret>()!.Owner.AddBurst(ground.Owner.LoadPicture($"{Folder}/fluff"), count: 0, EffectOrder)
            .With(size: (1, 2.2f), speed: (6, 20));
        wool.Fluff.Drag = 2.2f;
        wool.Fluff.Gravity = new Vector2(0, -9);
        wool.Fluff.Lifetime = (0.8f, 1.6f);
        wool.Fluff.Spin = (60, 240);
    });

    private static Template AddTuft(string picture, int order) => new(picture, tuft =>
    {
        tuft.Transform.LocalScale = new Vector3(1 / GroundScale);
        tuft.AddPicture($"{Folder}/{picture}", order);
    });
}
