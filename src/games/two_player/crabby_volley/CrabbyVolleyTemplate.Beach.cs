namespace Corvane.Lumira.CrabbyVolley;

/// <content>What they play on and with.</content>
internal static partial class CrabbyVolleyTemplate
{
    private const float NetEnd = 8;
    private const int BallOrder = 50;

    /// <summary>How far beyond the middle the wave begins and ends.</summary>
    private const float WaveWay = 36;

    private static void AddBeach(SceneObject root)
    {
        root.AddFloor("crabby_volley/floor");
        root.AddPicture("crabby_volley/sand-lip", order: -11).Hang = 0.45f;
        root.AddPicture("crabby_volley/sand", order: -10);
        root.AddThickPicture("crabby_volley/net", order: 12, thickness: 0.25f);
        AddShell(root, -8.6f, 13, angle: 16);
        AddShell(root, 8.7f, -12, angle: -20);
    }

    private static void AddShell(SceneObject root, float x, float y, float angle)
    {
        var shell = root.AddItem(x, y);
        shell.Transform.LocalAngle = angle;
        shell.Add<StaysUpright>();
        shell.AddPicture("crabby_volley/shell", order: -5);
    }

    private static PallaVolley AddBall(SceneObject root, ControllerCrabbyVolley game)
    {
        var item = new SceneObject("Ball", root);
        var shadow = root.AddItem(0, 0);
        shadow.Add<StaysUpright>();
        shadow.AddItem(0.2f, -1.05f).AddPicture("crabby_volley/ball-shadow", order: 5);
        var look = root.AddItem(0, 0);
        var skin = look.AddItem(0, 0);
        skin.AddPicture("crabby_volley/ball", BallOrder);
        look.AddPicture("crabby_volley/ball-lip", BallOrder - 1).Hang = 0.2f;
        var light = look.AddItem(0, 0);
        light.Add<StaysUpright>();
        light.AddPicture("crabby_volley/ball-light", BallOrder + 1);
        return item.Add<PallaVolley>(ball =>
        {
            ball.controller = game;
            ball.altezzaMassimaPalla = -5.25f;
            ball.velocitaRotazione = 900;
            ball.ombraPalla = shadow.Transform;
            ball.Look = look;
            ball.Skin = skin.Transform;
            ball.Trail = look.AddTrail(1.8f, Color.White, BallOrder - 2);
        });
    }

    private static void AddLandingSign(SceneObject root, ControllerCrabbyVolley game)
    {
        var item = new SceneObject("Landing", root);
        item.Add<LandingSign>(sign =>
        {
            sign.controller = game;
            sign.Spot = item.AddItem(0, 0);
            sign.Spot.AddPicture("crabby_volley/spot", order: 0);
            sign.Ring = item.AddItem(0, 0);
            sign.Ring.AddPicture("crabby_volley/ring", order: 1);
            sign.Arrows = item.AddPicture("crabby_volley/bend", order: 2);
        });
    }

    /// <summary>It always comes from below, and nobody drowns in it.</summary>
    private static Transizione AddWave(SceneObject root)
    {
        var sea = root.AddItem(0, 0);
        sea.Add<StaysUpright>();
        var wave = sea.AddItem(0, WaveWay);
        wave.AddPicture("crabby_volley/wave", order: 15);
        wave.Active = false;
        return wave.Add<Transizione>(transition => transition.animazioneEntrata = new Transizione.AnimazioneCompleta
        {
            motion = new AnimationPart<Vector3>(new Vector3(0, -2 * WaveWay, 0), 1.2f),
        });
    }

    /// <summary>It slides away when play begins.</summary>
    /// <param name="place">How far from the edge, and where along it.</param>
    private static AncoraAiBordi AddDecoration(SceneObject root, string picture, Direzione2D edge, Vector2 place)
    {
        var item = root.AddItem(0, place.Y);
        item.AddThickPicture($"crabby_volley/{picture}", order: 70, thickness: 0.35f);
        return item.Add<AncoraAiBordi>(anchor =>
        {
            anchor.bordo = edge;
            anchor.offset = new Vector2(place.X, 0);
        });
    }

    /// <summary>A starfish on a post of the net.</summary>
    private static Umpire AddUmpire(SceneObject root, ControllerCrabbyVolley game)
    {
        AddPost(root, NetEnd);
        var post = AddPost(root, -NetEnd);
        var figure = post.AddItem(0, 1.8f).AddFigure("crabby_volley/starfish", order: 61, face: new Vector2(0, 0.1f), faceSize: 1.75f);
        figure.Eyes.Target = game.scriptPalla.Look.Transform;
        figure.Eyes.AddMouth(Mouth.Smile);
        return post.Add<Umpire>(umpire =>
        {
            umpire.Figure = figure;
            umpire.Whistle = Things.Whistle(0.25f);
        });
    }

    private static SceneObject AddPost(SceneObject root, float x)
    {
        var post = root.AddItem(x, 0);
        post.Add<StaysUpright>();
        post.AddPicture("crabby_volley/post", order: 60, pivot: new Vector2(0.5f, 0.22f));
        return post;
    }
}
