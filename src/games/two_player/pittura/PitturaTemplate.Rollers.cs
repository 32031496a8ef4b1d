namespace Corvane.Lumira.Pittura;

/// <content>The rollers.</content>
internal static partial class PitturaTemplate
{
    /// <summary>How many pixels of the rollers' pictures make a unit.</summary>
    private const float RollerPixelsPerUnit = 190;

    /// <summary>Lets a bomb cover a sixth of the floor.</summary>
    private const float SplatPixelsPerUnit = 145;

    private const float StartDistance = 4.4f;
    private const float Radius = 0.55f;
    private const float Thickness = 0.07f;

    private const float TopSpeed = 2.4f;

    /// <summary>From the middle of a roller to its drum, and back to its head.</summary>
    private const float DrumDistance = 0.42f;
    private const float DrumLength = 1.09f;
    private const float HeadDistance = -0.34f;

    private static RulloPittura AddRoller(SceneObject root, ControllerPittura game, Side side)
    {
        var item = root.AddItem(0, -side.Forward * StartDistance).WithPictures(RollerPixelsPerUnit);
        item.Add<SortingGroup>(group => group.SortingOrder = RollerOrder);
        var mesh = item.AddItem(0, 0);
        mesh.Transform.Angle = side.Angle;
        mesh.AddItem(0.35f, 0.13f).AddThickPicture($"{Folder}/wire", order: 2, Thickness);
        mesh.AddItem(0, -0.94f).AddThickPicture($"{Folder}/grip", order: 2, Thickness);
        var head = mesh.AddItem(0, HeadDistance);
        head.Add<StaysUpright>();
        return item.Add<RulloPittura>(roller =>
        {
            roller.giocatore = side.Giocatore;
            roller.controller = game;
            roller.velocitaMovimento = 2000;
            roller.velocitaGirata = 7;
            roller.velocitaRotazioneTexture = 5;
            roller.scalaIngrandimento = 1.6f;
            roller.velocitaDurantePowerUp = 3600;
            roller.linearDragDurantePowerUp = 5;
            roller.velocitaMassimaDurantePowerUp = 4.4f;
            roller.meshRullo = mesh.Transform;
            roller.meshTextureRullo = AddDrum(mesh, side);
            roller.Figure = head.AddFigure($"{Folder}/head", order: 10, side, face: new Vector2(0, 0.08f), faceSize: 0.6f);
            roller.Head = head.Transform;
            roller.myRigid = item.Add<Body2D>(body =>
            {
                body.GravityScale = 0;
                body.Drag = 6;
                body.FreezeRotation = true;
                body.Material = Skirting;
            });
            item.Add<CircleCollider2D>(hull => hull.Radius = Radius);
            roller.scriptLimitaVelocita = item.Add<LimitaVelocita>(limit => limit.velocitaMassima = TopSpeed);
            item.AddMotor(Elements.Squelch().Pitched(side == Side.Red ? 0.85f : 1.15f), TopSpeed, volume: 0.2f);
            roller.particelleVelocita = AddDrops(mesh, side);
            roller.particelleBomba = item.AddBurst(ParticleShape.Dot, 24, DropOrder, side.Colors.Light, side.Colors.Base);
            roller.Splat = AddSplat(root, side);
            roller.joystick = root.AddStick(side);
            roller.joystick.eventoOnKeep.AddRuntimeListener(roller.Muovi);
            roller.joystick.eventoOnRelease.AddRuntimeListener(roller.OnRelease);
        });
    }

    private static Drum AddDrum(SceneObject mesh, Side side)
    {
        var item = mesh.AddItem(0, DrumDistance);
        item.AddThickPicture($"{Folder}/drum", order: 5, Thickness);
        var wetSide = item.AddItem(0, 0);
        wetSide.Layer = Layers.Get(PaintLayer);
        wetSide.Add<Brush>(brush => (brush.Length, brush.Color) = (DrumLength, side.Colors.Light));
        return item.Add<Drum>(drum =>
        {
            drum.Color = side.Colors.Base;
            drum.Stripes = item.Add<SpriteRenderer>(stripes => stripes.SortingOrder = 6);
        });
    }

    private static Splat AddSplat(SceneObject root, Side side)
    {
        var item = root.AddItem(0, 0).WithPictures(SplatPixelsPerUnit);
        item.Layer = Layers.Get(PaintLayer);
        item.AddPicture($"{Folder}/splat", order: 1).Color = side.Colors.Light;
        item.Active = false;
        return item.Add<Splat>();
    }

    /// <summary>Adds the drops that fly off a fast drum.</summary>
    private static Particles AddDrops(SceneObject mesh, Side side) => mesh.AddItem(0, HeadDistance).Add<Particles>(drops =>
    {
        drops.PlaysOnEnable = false;
        drops.Looping = true;
        drops.Rate = 30;
        drops.Direction = -90;
        drops.Spread = 40;
        drops.Speed = (1, 3);
        drops.Colors = [side.Colors.Light, side.Colors.Glint];
        drops.SortingOrder = -1;
    });
}
