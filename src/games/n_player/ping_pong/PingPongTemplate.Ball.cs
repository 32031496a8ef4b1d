namespace Corvane.NPlayers.PingPong;

internal static partial class PingPongTemplate
{
    private const float BallRadius = 0.95f;

    /// <summary>Strokes go to places below the table: at the very end of its arc, a ball comes straight down and wouldn't bounce on.</summary>
    private const float AimHeight = -1.5f;

    private const int MarkOrder = -5;
    private const int TrailOrder = 70;

    private static Pallina AddBall(SceneObject root, ControllerPingPong game)
    {
        var item = new SceneObject("Ball", root);
        var ball = item.Add<Pallina>(ball =>
        {
            ball.controller = game;
            ball.raggioPallina = BallRadius;
            ball.Haste = 0.98f;
            ball.tempoAnimazioneIniziale = 0.65f;
            ball.modificatoreDirezione = 9;
            ball.modificatoreSpin = 0.08f;
            ball.modificatorePotenza = 3;
            ball.coefficienteRimbalzo = 29;
            ball.altezzaArco = 4;
            ball.puntoCentraleCampoNord = AddPoint(root, 8, AimHeight);
            ball.puntoCentraleCampoSud = AddPoint(root, -8, AimHeight);
            ball.posizioneServizioNord = AddPoint(root, 10, Table.BatHeight);
            ball.posizioneServizioSud = AddPoint(root, -10, Table.BatHeight);
        });

        var upright = new SceneObject("Upright", item);
        upright.Add<StaysUpright>();
        var raised = new SceneObject("Raised", upright);
        var picture = new SceneObject("Picture", raised).WithPictures(50 / BallRadius);
        picture.AddPicture($"{Folder}/ball", order: 0);
        var star = new SceneObject("Star", picture);
        star.AddPicture($"{Folder}/star", order: 1);
        ball.Look = item.Add<BallLook>(look =>
        {
            look.Ball = ball;
            look.Raised = raised.Add<SortingGroup>();
            look.Picture = picture;
            look.Star = star.Transform;
            look.Trail = root.AddTrail(1.6f * BallRadius, Palette.Sun.Glint, TrailOrder);
            look.Trail.Lifetime = 0.4f;
            look.Trail.EndColor = Palette.Sun.Glint.WithAlpha(0.4f);
            look.Ring = new SceneObject("Bounce", root).AddPicture($"{Folder}/bounce", MarkOrder);
            look.Ring.Color = Color.Clear;
            look.suoniPallina = [PingPongSounds.Tock()];
            look.BounceSound = PingPongSounds.Tick();
        });

        var shadow = new SceneObject("Shadow", upright).WithPictures(64 / BallRadius);
        shadow.AddPicture($"{Folder}/shadow", ShadowOrder).Color = Color.White.WithAlpha(0.25f);
        shadow.Add<OmbraPallina>(look =>
        {
            look.target = item.Transform;
            look.modificatoreAltezza = 0.15f;
        });
        return ball;
    }

    private static Transform AddPoint(SceneObject root, float y, float height)
    {
        var point = root.AddPoint(0, y);
        point.Position = new Vector3(0, y, height);
        return point;
    }
}
