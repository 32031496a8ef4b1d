using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Pirati;

/// <summary>A kraken fires cannonballs, and two pirates defend their ships with umbrellas.</summary>
public sealed class ControllerPirati : ControllerLivello
{
    private const float Shake = 0.8f;

    private float timerSparo;
    private float timerAumentoPalleInGioco;

    public int vitaIniziale { get; set; } = 20;

    public NavePirata naveRossa { get; set; } = null!;

    public NavePirata naveBlu { get; set; } = null!;

    public Camera telecamera { get; set; } = null!;

    /// <summary>Half of what the camera sees from end to end: in its first look around, and in play.</summary>
    public float fovLontano { get; set; } = 20;

    public float fovNormale { get; set; } = 10.27f;

    public PoolSystem poolPalleCannone { get; set; } = null!;

    public KrakenArm[] bocchePalleCannone { get; set; } = [];

    /// <summary>Seconds between two shots at least.</summary>
    public float ogniQuantiSecondiSpara { get; set; } = 1;

    /// <summary>Seconds after which there may be one ball more, and how many there may be at last.</summary>
    public float sogliaAumentoPalleInGioco { get; set; } = 5;

    public int palleMassimeInGiocoAlMassimo { get; set; } = 8;

    public AudioClip suonoColpito { get; set; } = null!;

    public int palleMassimeInGioco { get; set; } = 1;

    public int palleInGioco { get; private set; }

    protected override Goal goal => new(GoalKind.Keep, vitaIniziale);

    /// <summary>A ball has reached a ship and is gone.</summary>
    public void Colpito(NavePirata ship, Vector2 place)
    {
        palleInGioco--;
        if (vinto) return;
        telecamera.Shake(Shake);
        ship.Danno(place);
        suonoColpito.Play(pitch: ship.giocatore.IsRosso() ? 1 : 1.3f);
        if (LoseLife(ship.giocatore.Side)) EndMatch();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Run(LookAround());
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        naveBlu.SetCPU();
    }

    protected override void OnFrame()
    {
        if (!inizializzato || vinto) return;
        timerSparo += Clock.Delta;
        timerAumentoPalleInGioco += Clock.Delta;
        if (timerAumentoPalleInGioco >= sogliaAumentoPalleInGioco)
        {
            timerAumentoPalleInGioco = 0;
            palleMassimeInGioco = Math.Min(palleMassimeInGioco + 1, palleMassimeInGiocoAlMassimo);
        }

        if (timerSparo >= ogniQuantiSecondiSpara && palleInGioco < palleMassimeInGioco) SputaPalla();
    }

    private void SputaPalla()
    {
        timerSparo = 0;
        var arm = TarselFramework.RandomElemento(bocchePalleCannone)!;
        if (poolPalleCannone.Istanzia(arm.Muzzle.Position) is not { } ball) return;
        palleInGioco++;
        arm.Fire();
        ball.Get<PallaCannone>()!.Sputa(arm.Way);
    }

    private IEnumerator LookAround()
    {
        yield return Wait.PlaySeconds(0.1f);
        Zoom(fovLontano, 0.6f);
        yield return Wait.PlaySeconds(0.61f);
        Zoom(fovNormale, 1.5f);
    }

    private void Zoom(float size, float seconds) =>
        TarselTween.Valore(telecamera.Owner, telecamera.Size, size, seconds).SetOnUpdate((float value) => telecamera.Size = value);
}
