using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.PingPong;

/// <content>From the serve to the point.</content>
public sealed partial class Pallina
{
    private const float PauseAfterPoint = 1;

    public Transform posizioneServizioNord { get; set; } = null!;

    public Transform posizioneServizioSud { get; set; } = null!;

    public Player giocatoreCheServe { get; private set; }

    /// <summary>It lies ready for the server.</summary>
    public bool isServing { get; private set; }

    public void Servizio(Player server)
    {
        (giocatoreCheServe, isServing) = (server, true);
        (Strokes, ultimoCollisoreToccato) = (0, TipoCollisore.Tavolo);
        controller.Net.Give();
        TarselTween.Cancella(Owner);
        Transform.Position = (server == Player.BLUE ? posizioneServizioNord : posizioneServizioSud).Position;
        Look.ShowServe();
    }

    /// <summary>It lies on the floor: whoever struck last scores if it has bounced on the other side.</summary>
    public void PallinaCaduta()
    {
        Look.ShowFall();
        var striker = racchettaCheHaColpito!.giocatore;
        Punto(ultimoCollisoreToccato == TipoCollisore.Tavolo ? striker : PlayerMethods.Invert(striker));
    }

    public void Punto(Player player)
    {
        (traiettoria, progress) = (null, 0);
        if (controller.AddPoints(player.Side)) controller.EndMatch();
        controller.ShowPoint(player.Side);
        if (controller.gameWon) return;
        if ((controller.GetPlayerScore(Player.RED) + controller.GetPlayerScore(Player.BLUE)) % 2 == 0)
        {
            giocatoreCheServe = PlayerMethods.Invert(giocatoreCheServe);
        }

        TarselTween.DelayedCall(Owner, () => Servizio(giocatoreCheServe), PauseAfterPoint);
    }

    protected override void OnFirstFrame() => Servizio(controller.ChooseWhoBegins().Player);

    private void EndFlight()
    {
        if (Transform.Position.Z <= Table.Floor) PallinaCaduta();
        else FlyOn(height: Table.Floor / 3);
    }
}
