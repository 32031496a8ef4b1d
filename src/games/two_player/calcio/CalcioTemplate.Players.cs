namespace Corvane.Lumira.Calcio;

/// <content>The teams.</content>
internal static partial class CalcioTemplate
{
    private const float PlayerRadius = 1.2f;

    private static readonly Material2D Shirt = new(friction: 0, bounce: 0.3f);

    /// <summary>Red's places at kick-off; blue's are seen from the other end. Unequal forces keep them from running as one lump.</summary>
    private static readonly (Ruolo Role, Vector2 Place, float Force)[] Players =
    [
        (Ruolo.Attaccante, new(2.5f, -5), 1),
        (Ruolo.Difensore, new(-3.5f, -9.5f), 0.8f),
        (Ruolo.Portiere, new(0, -16), 0.35f),
    ];

    private static Team AddTeam(SceneObject root, ControllerCalcio game, Side side) => root.AddTeam(
        side,
        [.. Players.Select(player => AddPlayer(root, game, side, player.Role, player.Place, player.Force))],
        runner => runner.Get<GiocatoreCalcio>()!.RunAtBall(game.difficoltaCalcolata));

    private static Runner AddPlayer(SceneObject root, ControllerCalcio game, Side side, Ruolo role, Vector2 place, float force)
    {
        var item = root.AddItem(side.Forward * place.X, side.Forward * place.Y);
        var look = item.AddItem(0, 0);
        look.Add<StaysUpright>();
        look.AddItem(0.15f, -1.45f).AddPicture("calcio/shadow", order: 4);
        var figure = look.AddFigure("calcio/player", order: 30, side);
        figure.Owner.Add<DepthOrder>(order => (order.Ground, order.Middle) = (item.Transform, 40));
        figure.Eyes.Target = game.palla.Transform;
        figure.AddFeet($"calcio/boot-{side.Name}", new Vector2(0.55f, -1.2f), feet =>
        {
            feet.Stride = 1.8f;
            feet.Sound = Things.ThudNow().Pitched(2);
            feet.Volume = 0.08f;
            feet.Dust = Palette.Plum.Light;
        });
        var treat = figure.Owner.AddItem(1.1f, -0.1f);
        treat.AddPicture("calcio/treat", order: 5);
        treat.Active = false;
        var runner = item.AddRunner(side, PlayerRadius, drag: 4, Shirt);
        item.Add<GiocatoreCalcio>(player =>
        {
            player.ruolo = role;
            player.modificatorePotenzaGiocatore = force;
            player.velocitaCorsa = 65;
            player.velocitaMassima = 17;
            player.potenzaSpallata = 6;
            player.ChargeSound = Things.Pillow();
            player.palla = game.palla.Transform;
            player.Runner = runner;
            player.Figure = figure;
            player.Treat = treat;
        });
        return runner;
    }
}
