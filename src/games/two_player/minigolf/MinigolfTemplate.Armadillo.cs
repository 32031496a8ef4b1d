namespace Corvane.Lumira.Minigolf;

/// <summary>The ball.</summary>
internal static partial class MinigolfTemplate
{
    private const int ShadowOrder = 1;
    private const int AimOrder = 5;
    private const int BallOrder = 10;

    /// <summary>How much larger he is than his pictures.</summary>
    private const float Growth = 1.44f;

    /// <summary>Degrees of latitude that each ring of his skin takes.</summary>
    private const float RingHeight = 7.5f;

    private static void AddArmadillo(SceneObject root, ControllerMinigolf game)
    {
        var item = root.AddItem(Court.RedEnd.X, Court.RedEnd.Y);
        item.Layer = Layers.Get("Ball");
        game.pallinaRigid = item.AddDisc(Court.BallRadius, mass: 1, drag: 0, Leaves);
        var look = item.AddItem(0, 0);
        var shadow = look.AddItem(0, 0);
        shadow.Transform.LocalScale = new Vector3(Growth);
        shadow.AddPicture($"{Folder}/shadow", ShadowOrder).Hang = 0.22f;
        var skin = look.AddRollingMesh(CreateSkin(Side.Red), Court.BallRadius, BallOrder);
        var face = skin.Owner.AddItem(0, 0);
        face.Transform.LocalPosition = new Vector3(0, 0, -0.8f * Court.BallRadius);
        face.Transform.LocalScale = new Vector3(Growth);
        face.Add<ArmadilloFace>(front => front.Picture = face.AddPicture($"{Folder}/face", BallOrder + 1));
        game.Armadillo = item.Add<Armadillo>(ball =>
        {
            ball.Game = game;
            ball.Body = game.pallinaRigid;
            ball.Look = look;
            ball.Skin = skin.Owner.Get<MeshRenderer>()!;
            ball.Skins = new(CreateSkin);
            ball.Awake = new(side => AddAwake(root, side));
            ball.Snoring = item.AddLoop(Voices.Snore(Head.Small), volume: 0);
            ball.Grunts = [Voices.Hm(Head.Small), Voices.Hup(Head.Small), Voices.Ouch(Head.Small)];
            ball.Knock = Elements.Rustle();
            ball.Sigh = Voices.Sigh();
            ball.Cheers = new(side => Voices.Hooray(side.Head));
        });
        item.LayOut(() => Screen.IsLying, game.Armadillo.ShowFace);
        game.Aim = item.AddPullAim(Court.BallRadius, game.potenzaMassima, AimOrder, aim =>
        {
            aim.Figure = look.Transform;
            aim.Line.Obstacles = Layers.All & ~Layers.Mask("Ball");
        });
    }

    private static SceneObject AddAwake(SceneObject root, Side side)
    {
        var walker = new SceneObject("Awake", root) { Active = false };
        walker.Add<StaysUpright>();
        walker.AddPicture($"{Folder}/awake-{side.Name}", SkyOrder).FlipX = side == Side.Red;
        return walker;
    }

    /// <summary>A ball of armour, with the side's scarf around it.</summary>
    private static Mesh CreateSkin(Side side)
    {
        var (profile, colors) = (new List<Vector2>(), new List<Color>());
        for (var latitude = -90f; latitude <= 90; latitude += RingHeight)
        {
            profile.Add(Court.BallRadius * Rotations.Direction(latitude));
            colors.Add(ColorAt(latitude + RingHeight / 2));
        }

        return MeshShapes.Lathe([.. profile], [.. colors]);

        Color ColorAt(float latitude) => latitude switch
        {
            > -52 and < -22 => side.Colors.Base,
            _ => (int)((latitude + 90) / RingHeight) % 3 == 0 ? Palette.Steel.Shade : Palette.Steel.Light,
        };
    }
}
