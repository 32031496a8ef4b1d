using System.Collections;

namespace Corvane.Lumira.Sottacqua;

/// <content>What hurts it.</content>
public sealed partial class PesceSottacqua
{
    public const string PiranhaTag = "Proiettile";
    public const string CoralTag = "TestaSerpente";
    public const string BubbleTag = "Palla";

    /// <summary>From the last bite to the end.</summary>
    public const float LastMoment = 1;

    private const int BubbleChannel = 4;
    private const float HitShake = 0.8f;

    private const float HighestWord = 4.1f;
    private const float WordSize = 2.2f;

    /// <summary>From a bite to the word for it.</summary>
    private static readonly Vector2 WordDistance = new(2.6f, 1.6f);

    private static readonly StringaTradotta Snap = new("Sottacqua_Snap", ("en", "Snap!"));

    public enum TipoDanno
    {
        Corallo = 0,
        Pirana = 1,
    }

    /// <summary>Seconds after a hit in which nothing hurts.</summary>
    public float durataInvicibilitaDanno { get; set; }

    public float velocitaLampeggia { get; set; }

    public Color coloreLampeggia { get; set; }

    /// <summary>The speed with which a hit throws it back.</summary>
    public float potenzaSbalzo { get; set; }

    public FishLook Look { get; set; } = null!;

    /// <summary>Appears where it was bitten.</summary>
    public Particles Crash { get; set; } = null!;

    public AudioClip[] suonoBolla { get; set; } = [];

    public AudioClip[] suonoMorso { get; set; } = [];

    public AudioClip[] suonoDannoCorallo { get; set; } = [];

    /// <summary>It was hit a moment ago, and nothing hurts.</summary>
    public bool isPrendendoDanno { get; private set; }

    protected override void OnCollisionStarted(Contact2D contact) => Touch(contact);

    protected override void OnCollisionStayed(Contact2D contact) => Touch(contact);

    private void Touch(Contact2D contact)
    {
        if (!controller.canTap) return;
        switch (contact.Object.Tag)
        {
            case PiranhaTag:
                PrendiDanno(contact, TipoDanno.Pirana);
                break;
            case CoralTag:
                PrendiDanno(contact, TipoDanno.Corallo);
                break;
            case BubbleTag:
                suonoBolla.Play(randomPitch: 0.2f, channel: BubbleChannel, waitForComplete: true, playOnEmptyChannel: false);
                break;
        }
    }

    private void PrendiDanno(Contact2D contact, TipoDanno tipo)
    {
        if (!isPrendendoDanno) Run(Danno(contact, tipo));
    }

    private IEnumerator Danno(Contact2D contact, TipoDanno tipo)
    {
        isPrendendoDanno = true;
        rigidbodyPesce.Velocity = potenzaSbalzo * Vector2.Normalize(rigidbodyPesce.Position - contact.Object.Transform.Position2D);
        var isLast = controller.DiminuisciPunteggioGiocatore(
            giocatore, chiamaCallbackVittoriaAutomatica: true, tempoAttesaVittoria: LastMoment, invertiCondizioneVittoria: true);
        Camera.Main!.Shake(HitShake);
        Crash.Transform.Position2D = contact.Point;
        Crash.Play();
        if (tipo == TipoDanno.Pirana) Bite(contact);
        else suonoDannoCorallo.Play(randomPitch: 0.1f);
        if (isLast)
        {
            controller.Decide(loser: this);
            yield break;
        }

        Look.Figure.Eyes.Show(Mood.Ouch, durataInvicibilitaDanno);
        TarselTween.Colore(Look.Figure.Body, coloreLampeggia, velocitaLampeggia);
        yield return Wait.Seconds(velocitaLampeggia);
        var rest = durataInvicibilitaDanno - velocitaLampeggia;
        TarselTween.Colore(Look.Figure.Body, Color.White, rest);
        yield return Wait.Seconds(rest);
        isPrendendoDanno = false;
    }

    private void Bite(Contact2D contact)
    {
        suonoMorso.Play(randomPitch: 0.1f);
        Look.Spin();
        Look.Goggles.FlyOff(durataInvicibilitaDanno);
        TarselTween.Punch(contact.Object, 1.3f);
        var place = contact.Point + WordDistance;
        Effects.FloatingText(new Vector3(place.X, MathF.Min(place.Y, HighestWord), 0), Snap, Palette.Sun, WordSize);
    }
}
