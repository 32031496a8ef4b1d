using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Basket;

/// <summary>
/// One ball and two hoops: whoever has the ball in their half swings it and lets it fly at the other hoop. The moose
/// that is hit sneezes it back to its own side. The match ends when a score reaches its target.
/// </summary>
public sealed partial class ControllerBasket : LevelController
{
    private const float NewBallHeight = 10;
    private const float NewBallDistance = 5;

    private const float PauseAfterBasket = 1;
    private const float BurstSize = 2;

    /// <summary>Whose half the next ball comes to; nobody's before the first basket.</summary>
    public PossessoPalla aChiDevoDareLaPalla { get; private set; }

    /// <summary>Ranges of the seconds that the computer leaves a free ball alone.</summary>
    public Vector2 velocitaConCuiPrendeLaPallaCPUEasy { get; set; }

    public Vector2 velocitaConCuiPrendeLaPallaCPUMedium { get; set; }

    public Vector2 velocitaConCuiPrendeLaPallaCPUHard { get; set; }

    /// <summary>Seconds in which the ball slides from the net into the nose.</summary>
    public float velocitaPallaInRete { get; set; } = 0.5f;

    public CPU_Basket computer { get; set; } = null!;

    public Canestro canestroRosso { get; set; } = null!;

    public Canestro canestroBlu { get; set; } = null!;

    public AudioClip[] suoniPallaInRete { get; set; } = [];

    public AudioClip suonoOvazione { get; set; } = null!;

    public Camera CourtCamera { get; set; } = null!;

    public float PrendiVelocitaConCuiPrendeLaPallaCPU() => Randomness.Range(difficultySetting.Pick(
        velocitaConCuiPrendeLaPallaCPUEasy, velocitaConCuiPrendeLaPallaCPUMedium, velocitaConCuiPrendeLaPallaCPUHard));

    /// <summary>A new ball comes out of the nose in whose half it belongs, and falls from high above.</summary>
    public void Resetta()
    {
        var receiver = aChiDevoDareLaPalla switch
        {
            PossessoPalla.Rosso => Player.RED,
            PossessoPalla.Blu => Player.BLUE,
            _ => ChooseWhoBegins(computerToo: true).Other.Player,
        };
        var z = receiver == Player.RED ? -NewBallDistance : NewBallDistance;
        pallaTrans.Position = new Vector3(0, NewBallHeight, z);
        pallaTrans.LocalScale = Vector3.One;
        AttivaPalla();
        SetPossessoPalla(PossessoPalla.Nessuno);
        lancioPalla = LancioPalla.NonLanciata;
        VFXManager.Instance!.EsplosioneFrontView(
            TipoImpatto.RadialePiccolo, Court.Seen(pallaTrans.Position), new Color(0, 0, 0, 1), BurstSize, 100);
        HoopOf(receiver).Moose.Sneeze(BallPicture);
        Patience.Restart();
        TarselFramework.InvokeNextFrame(this, () => trailPalla.Emitting = true, 1);
    }

    /// <summary>The ball fell through a hoop: the other side scores.</summary>
    public void PallaInRete(Canestro canestro)
    {
        draggablePalla.DistruggiTuttiVincoli();
        Patience.Stop();
        DisattivaPalla();
        suoniPallaInRete.Play();
        TarselTween.Cancella(pallaTrans.Owner);
        TarselTween.Muovi(pallaTrans.Owner, canestro.entrataPalla.Position, velocitaPallaInRete);
        TarselTween.Scala(pallaTrans.Owner, 0, velocitaPallaInRete).SetOnComplete(() => DopoLaRete(canestro));

        aChiDevoDareLaPalla = canestro.player == Player.RED ? PossessoPalla.Rosso : PossessoPalla.Blu;
        var scorer = PlayerMethods.Invert(canestro.player);
        if (AddPoints(scorer.Side)) EndMatch();
        canestro.Moose.Swallow(BallPicture, canestro.entrataPalla.Position, velocitaPallaInRete);
        HoopOf(scorer).Moose.Rejoice();
        CourtCamera.Push(canestro.player == Player.RED ? -Vector2.UnitY : Vector2.UnitY);
    }

    /// <summary>Nobody threw the ball in time: the moose behind it sniffs it up.</summary>
    public void LoseBall() => HoopOf(PallaInCampoNord() ? Player.BLUE : Player.RED).PallaInRete();

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        gameView.MakeCountdownClickThrough();
        SetPossessoPalla(PossessoPalla.Nessuno);
        DisattivaPalla();
        pallaTrans.LocalScale = Vector3.Zero;
        computer.Owner.Active = Side.Blue.IsComputer;
        if (Side.Blue.IsComputer) computer.Inizializza();
    }

    protected override void Initialize()
    {
        base.Initialize();
        Resetta();
    }

    /// <summary>The ball is in the nose, which cannot bear it.</summary>
    private void DopoLaRete(Canestro canestro)
    {
        CalculateDifficulty();
        suonoOvazione.Play();
        trailPalla.Emitting = false;
        trailPalla.Clear();
        if (gameWon)
        {
            canestro.Moose.Sneeze(null);
            Celebrate(canestro.player.Side.Other, height: 0.2f);
            return;
        }

        canestro.Moose.HoldBreath(PauseAfterBasket);
        TarselTween.DelayedCall(Owner, Resetta, PauseAfterBasket);
    }

    private Canestro HoopOf(Player player) => player == Player.RED ? canestroRosso : canestroBlu;
}
