namespace Corvane.Lumira.Spade;

/// <content>After it has left the hand.</content>
public sealed partial class Spada
{
    private const float FlightLength = 40;
    private const float FlightTime = 0.7f;
    private const float TurningTime = 0.07f;
    private const float FallingLength = 10;
    private const float FallingTime = 1;

    /// <summary>How far the tip goes into a target, and for how many seconds it stays there.</summary>
    private const float Depth = 0.9f;
    private const float StickingTime = 1.2f;
    private const float VanishingTime = 0.2f;

    public Figure Face { get; set; } = null!;

    /// <summary>The blade, its lip and its shadow, and the pictures that are left without it.</summary>
    public SpriteRenderer[] Whole { get; set; } = [];

    public Sprite[] Hilt { get; set; } = [];

    /// <summary>Heard as long as it flies.</summary>
    public AudioSource Song { get; set; } = null!;

    public AudioClip DrawSound { get; set; } = null!;

    public AudioClip SwishSound { get; set; } = null!;

    public bool isRotta { get; private set; }

    /// <summary>It has met another one: the hilt flies on without the blade.</summary>
    public void Rompi()
    {
        if (isRotta) return;
        isRotta = true;
        lama.Enabled = false;
        for (var i = 0; i < Whole.Length; i++) Whole[i].Sprite = Hilt[i];
        Song.Stop();
        Face.Eyes.Mood = Mood.Ouch;
    }

    /// <summary>It has reached a target at that share of its way in this frame, and stays in it.</summary>
    public void Stick(float share)
    {
        lama.Enabled = false;
        Song.Stop();
        TarselTween.Cancella(Owner);
        Transform.Position2D = lama.PlaceAt(share) + Depth * Rotations.Direction(90 + mesh.Transform.Angle);
        Face.Eyes.Mood = Mood.Hooray;
        TarselTween.Scala(Owner, 0, VanishingTime).SetDelay(StickingTime).SetOnComplete(Disattiva);
    }

    private void Throw(Vector2 way)
    {
        TarselTween.Muovi(Owner, Transform.Position + (FlightLength * way).ToVector3(), FlightTime).SetOnComplete(Disattiva);
        TarselTween.Ruota(mesh, Rotations.AroundZ(Rotations.Of(way) - 90), TurningTime);
        if (!isRotta)
        {
            SwishSound.Play(randomPitch: 0.1f);
            Song.Play();
        }

        controllerSpade.SpadaLanciata(this);
    }

    private void Drop()
    {
        lama.Enabled = false;
        TarselTween.MuoviY(Owner, Transform.Position.Y - FallingLength * giocatore.Side.Forward, FallingTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn);
        TarselTween.Ruota(mesh, Rotations.AroundZ(Straight + 180), FallingTime);
        TarselTween.Scala(Owner, 0, FallingTime).SetOnComplete(Disattiva);
    }

    private void Disattiva() => Owner.Destroy();
}
