namespace Corvane.Lumira.Robot;

/// <content>What strikes back.</content>
internal static partial class RobotArenaTemplate
{
    private const float BladeRadius = 1.6f;

    /// <summary>Between a beam and the side of the mat that it leaves, in degrees.</summary>
    private const float BeamAngle = 38;

    private const float BeamWidth = 0.9f;

    /// <summary>To the other side.</summary>
    private const float BeamLength = 13.2f;

    /// <summary>From a beam's middle to the place that the computer flees from.</summary>
    private const float BesideBeam = 3;

    private static LamaRotante AddBlender(SceneObject bench, float x, float y, float size)
    {
        var item = bench.AddItem(x, y);
        item.Add<StaysUpright>();
        item.Transform.LocalScale = new Vector3(size);
        item.AddPicture($"{Folder}/blender", BlenderOrder, new Vector2(0.5f, 158 / 290f));
        var blades = new SceneObject("Blades", item) { Active = false, Tag = Robot.HazardTag };
        blades.AddPicture($"{Folder}/blades", BlenderOrder + 1);
        blades.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = BladeRadius;
            circle.IsTrigger = true;
        });
        item.AddPicture($"{Folder}/bolt", BlenderOrder + 2, new Vector2(0.5f, 40 / 64f));
        var lid = new SceneObject("Lid", item);
        lid.AddPicture($"{Folder}/lid", BlenderOrder + 3);
        return item.Add<LamaRotante>(blender =>
        {
            blender.lame = blades;
            blender.Lid = lid;
            blender.velocitaMassima = 900;
            blender.velocitaUscitaLame = 0.25f;
            blender.velocitaInizioRotazione = 0.4f;
            blender.suonoEstrazione = Things.Ratchet().Pitched(1.4f);
            blender.suonoGirata = item.AddLoop(Things.Motor().Pitched(1.6f), volume: 0);
        });
    }

    /// <param name="end">1 for the upper end of the playfield, -1 for the lower one.</param>
    private static TorrettaLaser AddTorch(SceneObject bench, int end)
    {
        var item = bench.AddItem(Torch.X, end * Torch.Y);
        item.Transform.LocalAngle = end > 0 ? BeamAngle - 180 : -BeamAngle;
        item.Add<CapsuleCollider2D>(body => body.Size = new Vector2(0.9f, 2.4f));
        var torch = new SceneObject("Torch", item);
        torch.AddPicture($"{Folder}/torch", ToasterOrder, new Vector2(0.5f, 0.5f));
        var mouth = item.AddPoint(0, 1);
        var beam = new SceneObject("Beam", mouth.Owner) { Active = false };
        AddRay(beam, 1.4f * BeamWidth, Palette.Sun.Glint.WithAlpha(0.35f), 0);
        AddRay(beam, BeamWidth, Palette.Sun.Light, 1);
        AddRay(beam, 0.4f * BeamWidth, Palette.Shell.Light, 2);
        beam.AddItem(0, BeamLength).AddPicture($"{Folder}/glow", BeamOrder + 3);
        AddHeat(beam, end);
        var aim = new SceneObject("Aim", mouth.Owner) { Active = false };
        AddRay(aim, BeamWidth, Palette.Sun.Light.WithAlpha(0.3f), 0);
        return item.Add<TorrettaLaser>(laser =>
        {
            laser.raggio = beam;
            laser.Aim = aim;
            laser.shaker = torch.Add<Shaker>(shaker =>
            {
                shaker.intensitaCostante = 0.05f;
                shaker.Enabled = false;
            });
            laser.suonoShot = Elements.Whoosh();
            laser.suonoRicarica = Things.Clack();
            laser.suonoLoop = item.AddLoop(Elements.Sizzle().Looped(), volume: 0);
        });
    }

    /// <summary>Burns in all of the beam, but lies beside it: the computer drives away from there, and so leaves the beam sideways.</summary>
    private static void AddHeat(SceneObject beam, int end)
    {
        var heat = beam.AddPoint(-end * BesideBeam, BeamLength / 2).Owner;
        heat.Tag = Robot.HazardTag;
        heat.Add<BoxCollider2D>(box =>
        {
            box.IsTrigger = true;
            box.Size = new Vector2(BeamWidth, BeamLength);
            box.Offset = new Vector2(end * BesideBeam, 0);
        });
    }

    private static void AddRay(SceneObject beam, float width, Color color, int order) =>
        beam.AddLine(width, color, BeamOrder + order, Vector3.Zero, new Vector3(0, BeamLength, 0));

    private static TorrettaCannone AddToaster(SceneObject bench, int end)
    {
        var item = bench.AddItem(Toaster.X, end * Toaster.Y);
        item.Add<StaysUpright>();
        item.Add<CircleCollider2D>(body => body.Radius = 1);
        var look = item.AddFigure($"{Folder}/toaster", ToasterOrder, face: new Vector2(0, -0.2f), faceSize: 0.9f);
        look.Eyes.Mood = Mood.Asleep;
        return item.Add<TorrettaCannone>(cannon =>
        {
            cannon.Look = look;
            cannon.sogliaSparo = 1;
            cannon.boccaCannone = bench.AddPoint(Toaster.X, end * Toaster.Y);

            // Across the end of the mat, or whoever stays there would never be hurt.
            cannon.boccaCannone.LocalAngle = 90;
            cannon.suonoCannone = Things.Boing();
            cannon.prefabProiettile = new Template("Toast", AddToast);
        });
    }

    /// <summary>It comments on what it sees.</summary>
    private static Eyes AddRadio(SceneObject bench)
    {
        var radio = bench.AddItem(-Half.X - 0.2f, 6.7f);
        radio.Add<StaysUpright>();
        radio.AddPicture($"{Folder}/radio", RadioOrder, new Vector2(0.5f, 60 / 256f));
        var eyes = radio.AddFace(new Vector2(-0.22f, 0.18f), size: 0.62f, order: RadioOrder + 1);
        eyes.Head = Head.Small;
        return eyes;
    }

    private static void AddToast(SceneObject toast)
    {
        toast.Tag = Robot.ShellTag;
        toast.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = 0.7f;
            circle.IsTrigger = true;
        });
        toast.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
        var look = new SceneObject("Look", toast);
        look.AddThickPicture($"{Folder}/toast", ToastOrder, thickness: 0.12f);
        look.Transform.LocalScale = new Vector3(1.5f);
        toast.Add<ProiettileTorrettaCannone>(shell =>
        {
            shell.velocita = 6.5f;
            shell.Look = look.Transform;
        });
    }
}
