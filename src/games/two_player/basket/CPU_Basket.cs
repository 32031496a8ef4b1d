namespace Corvane.Lumira.Basket;

/// <summary>The computer plays blue: it takes the ball, carries it to a place before its hoop and throws, the worse the weaker it is.</summary>
public sealed class CPU_Basket : Component
{
    private const float CarryTime = 1;
    private const float CarryWidth = 5;
    private const float AimError = 6;
    private const float ThrowSpeed = 27;
    private const float SpeedError = 8;

    private Tocco? tocco;
    private float timerCanPrenderePalla;
    private Vector3 posizioneIniziale;
    private bool pallaPresa;

    public ControllerBasket controller { get; set; } = null!;

    public Touchable touchablePalla { get; set; } = null!;

    /// <summary>The hoop that it throws at.</summary>
    public Transform canestroRosso { get; set; } = null!;

    /// <summary>Its hand.</summary>
    public Transform myTrans { get; set; } = null!;

    /// <summary>Seconds that it leaves a free ball alone.</summary>
    public float velocitaConCuiPrendePalla { get; set; } = 0.5f;

    public void Inizializza() => velocitaConCuiPrendePalla = controller.PrendiVelocitaConCuiPrendeLaPallaCPU();

    protected override void OnCreated() => posizioneIniziale = myTrans.Position;

    protected override void OnFrame()
    {
        if (tocco is not null)
        {
            tocco.SetPosizioneVirtuale(myTrans.Position, usaPosizioneWorld: true);
            return;
        }

        if (!CanTakeBall())
        {
            timerCanPrenderePalla = 0;
            return;
        }

        timerCanPrenderePalla += Clock.Delta;
        if (timerCanPrenderePalla >= velocitaConCuiPrendePalla) PrendiPalla();
    }

    private bool CanTakeBall() =>
        !controller.pallaRigid.IsKinematic && controller.PallaInCampoNord()
        && (controller.possessoPalla == ControllerBasket.PossessoPalla.Nessuno
            || (controller.possessoPalla == ControllerBasket.PossessoPalla.Blu && !pallaPresa));

    private void PrendiPalla()
    {
        myTrans.Position = controller.pallaTrans.Position;
        controller.draggablePalla.DistruggiTuttiVincoli();
        touchablePalla.CancellaTuttiTocchi();
        timerCanPrenderePalla = 0;
        pallaPresa = true;
        tocco = touchablePalla.CreaToccoVirtuale(myTrans.Position, usaPosizioneWorld: true);
        var destination = posizioneIniziale + new Vector3(Randomness.Range(-CarryWidth, CarryWidth), 0, 0);
        TarselTween.Muovi(myTrans.Owner, destination, CarryTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth).SetOnComplete(Lancia);
    }

    private void Lancia()
    {
        // The ball may have slipped over the middle line, where it is red's.
        var isHeld = controller.pallaInMano && controller.PallaInCampoNord();
        touchablePalla.DistruggiTocco(tocco);
        tocco = null;
        pallaPresa = false;
        if (!isHeld) return;
        var error = 1 - controller.difficultyCalculated;
        var aim = canestroRosso.Position.AggiungiX(Randomness.Range(-AimError, AimError) * error);
        var speed = ThrowSpeed + Randomness.Range(-SpeedError, SpeedError) * error;
        controller.pallaRigid.Velocity = Vector3.Normalize(aim - myTrans.Position) * speed + new Vector3(0, controller.potenzaLancioAlto, 0);
    }
}
