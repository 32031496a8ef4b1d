using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Fireworks;

/// <summary>Two neighbours fire rockets from mad pinwheels at each other's roofs, or at their own.</summary>
public sealed class ControllerFireworks : ControllerLivello
{
    private const float StartSpeed = 800;
    private const float StartTime = 2;
    private const float ChangeTime = 1;

    private float timerVelocita;
    private float timerPowerUp;

    public int viteIniziali { get; set; } = 1;

    /// <summary>Speed of both pinwheels, in degrees a second.</summary>
    public float velocitaGirandole { get; private set; }

    /// <summary>Seconds without a lantern until the next one comes.</summary>
    public float sogliaPowerUp { get; set; } = 10;

    public FireworkPowerUp powerUp { get; set; } = null!;

    /// <summary>Seconds until the pinwheels change their speed.</summary>
    public float sogliaCambioVelocita { get; set; } = 5;

    public float[] velocitaCasualiGirandole { get; set; } = [];

    public GirandolaRazzi girandolaRossa { get; set; } = null!;

    public GirandolaRazzi girandolaBlu { get; set; } = null!;

    public Camera Camera { get; set; } = null!;

    protected override Goal goal => new(GoalKind.Keep, viteIniziali);

    /// <summary>A rocket has hit a house, whoever fired it.</summary>
    public void MuroColpito(GirandolaRazzi owner, Vector2 place) => TakeInRandomOrder(() => TakeWindow(owner, place));

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        ChangeSpeed(StartSpeed, StartTime);
    }

    protected override void OnFrame()
    {
        timerVelocita += Clock.Delta;
        if (timerVelocita >= sogliaCambioVelocita)
        {
            timerVelocita %= sogliaCambioVelocita;
            ChangeSpeed(TarselFramework.RandomElemento(velocitaCasualiGirandole), ChangeTime);
        }

        if (powerUp.isAttivo) return;
        timerPowerUp += Clock.Delta;
        if (timerPowerUp < sogliaPowerUp) return;
        timerPowerUp = 0;
        powerUp.Attiva();
    }

    private void TakeWindow(GirandolaRazzi owner, Vector2 place)
    {
        if (vinto) return;
        Camera.Shake();
        var isLast = LoseLife(owner.giocatore.Side);
        owner.House.TakeHit(place, GetPunteggioGiocatore(owner.giocatore));
        if (isLast) EndMatch(owner.giocatore.Side.Other);
    }

    private void ChangeSpeed(float speed, float seconds) =>
        TarselTween.Valore(Owner, velocitaGirandole, speed, seconds).SetOnUpdate((float value) => velocitaGirandole = value);
}
