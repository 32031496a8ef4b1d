namespace Corvane.Lumira.CrabbyVolley;

/// <content>The players.</content>
internal static partial class CrabbyVolleyTemplate
{
    private const string Running = "Running";
    private const string Idle = "Idle";
    private const int CrabOrder = 30;

    /// <summary>As a share of how large it is drawn.</summary>
    private const float CrabSize = 0.88f;

    /// <summary>Seconds of two steps at full speed.</summary>
    private const float StepTime = 0.16f;

    private const float LegSwing = 24;

    /// <summary>Where each leg of the right side begins, and how it is turned.</summary>
    private static readonly (Vector2 Place, float Angle)[] Legs =
        [(new(1.35f, -0.1f), 12), (new(1.4f, -0.55f), -12), (new(1.2f, -0.95f), -42)];

    private static Granchio AddCrab(SceneObject root, ControllerCrabbyVolley game, Side side)
    {
        var item = root.AddItem(0, -10.5f * side.Forward);
        var look = item.AddItem(0, 0);
        look.Add<StaysUpright>();
        look.Transform.LocalScale = new Vector3(CrabSize);
        look.AddItem(0.25f, -1.7f).AddPicture("crabby_volley/crab-shadow", order: 4);
        var shell = look.AddItem(0, 0);
        var figure = shell.AddFigure("crabby_volley/crab", CrabOrder, side, face: new Vector2(0, 1.15f), faceSize: 2.5f);
        figure.Eyes.Target = game.scriptPalla.Look.Transform;
        figure.Eyes.AddMouth(Mouth.Smile);
        return item.Add<Granchio>(crab =>
        {
            crab.giocatore = side.Giocatore;
            crab.controller = game;
            crab.velocita = 0.12f;
            crab.velocitaLerp = 20;
            crab.Reach = 3.5f;
            crab.Look = look;
            crab.Shell = shell;
            crab.corpo = figure;
            crab.braccioSx = AddArm(figure, side, -1);
            crab.braccioDx = AddArm(figure, side, 1);
            crab.rotazioneCheleDestra = Rotations.AroundZ(-28);
            crab.rotazioneCheleSinistra = Rotations.AroundZ(28);
            crab.boxMovimento = side == Side.Red ? South : North;
            crab.animazioneCorsa = Running;
            crab.animazioneIdle = Idle;
            crab.animazione = AddLegs(crab);
            crab.StepSound = Things.Knock().Pitched(1.5f);
        });
    }

    private static Transform AddArm(Figure figure, Side side, int way)
    {
        var arm = figure.Owner.AddItem(way * 1.4f, -0.35f);
        var claw = arm.AddItem(0, 0);
        claw.Transform.LocalAngle = -44 * way;
        claw.AddPicture($"crabby_volley/claw-{side.Name}", order: -1, pivot: new Vector2(0.32f, 0.13f)).FlipX = way > 0;
        return arm.Transform;
    }

    private static ClipPlayer AddLegs(Granchio crab)
    {
        var body = crab.corpo.Owner;
        var running = new AnimationClip(Running, StepTime) { Loops = true }.At(0, crab.Step);
        var idle = new AnimationClip(Idle, 1);
        foreach (var way in new[] { -1, 1 })
        {
            for (var i = 0; i < Legs.Length; i++)
            {
                var (place, angle) = Legs[i];
                var leg = body.AddItem(way * place.X, place.Y);
                leg.AddPicture($"crabby_volley/leg-{crab.giocatore.Side.Name}", order: -2, pivot: new Vector2(0.13f, 0.54f)).FlipX = way < 0;
                var swing = i % 2 == 0 ? LegSwing : -LegSwing;
                running.Angle(leg.Transform, Curve.Smooth((0, way * angle + swing), (StepTime / 2, way * angle - swing), (StepTime, way * angle + swing)));
                idle.Angle(leg.Transform, Curve.Through((0, way * angle)));
            }
        }

        var player = body.Add<ClipPlayer>();
        player.Add(running);
        player.Add(idle);
        return player;
    }
}
