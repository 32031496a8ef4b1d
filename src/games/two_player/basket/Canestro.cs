using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Basket;

/// <summary>A hoop in a moose's antlers. Whoever gets the ball through it scores against the moose's side.</summary>
public sealed class Canestro : Component
{
    private const float BurstSize = 1.8f;
    private const float LoudestHit = 20;

    /// <summary>A ball in the net counts once within this many seconds.</summary>
    private const float Lock = 1;

    private float timerPallaInRete;

    public ControllerBasket controllerBasket { get; set; } = null!;

    /// <summary>What is seen of the hoop.</summary>
    public SceneObject mesh { get; set; } = null!;

    public AudioClip suonoBordo { get; set; } = null!;

    /// <summary>Whose hoop it is.</summary>
    public Player player { get; set; }

    /// <summary>The nose that takes the ball.</summary>
    public Transform entrataPalla { get; set; } = null!;

    public Moose Moose { get; set; } = null!;

    /// <summary>The ball fell into the net.</summary>
    public void PallaInRete()
    {
        if (timerPallaInRete > 0) return;
        timerPallaInRete = Lock;
        TarselTween.Punch(mesh, 1.12f);
        controllerBasket.PallaInRete(this);
    }

    public void ToccaBordo(Contact3D collision)
    {
        suonoBordo.Play(randomPitch: 0.1f, volume: Math.Clamp(collision.RelativeVelocity.Length() / LoudestHit, 0.2f, 1));
        VFXManager.Instance!.EsplosioneFrontView(
            TipoImpatto.RadialePiccolo, Court.Seen(collision.Point), new Color(0, 0, 0, 1), BurstSize, 30);
        TarselTween.Punch(mesh, 1.05f, tempo: 0.2f);
    }

    protected override void OnFrame()
    {
        if (timerPallaInRete >= 0) timerPallaInRete -= Clock.Delta;
    }
}
