/*
 * Turns what a fish touches into sound, pain or the end of the match. Touch sorts contacts by tag,
 * PrendiDanno drops hits while isPrendendoDanno is set, and the coroutine Danno plays out the rest
 * over time. Danno takes the life first, since the answer decides whether the fish recovers or the
 * match ends.
 */
using System.Collections;

namespace Corvane.Lumira.Sottacqua;

/// <content>What hurts it.</content>
public sealed partial class PesceSottacqua
{
    public const string PiranhaTag = "Proiettile";
    public const string CoralTag = "TestaSerpente";
    public const string BubbleTag = "Palla";

    private const int BubbleChannel = 4;
    private const float HitShake = 0.8f;

    /// <summary>From a piranha to the word for its bite, which rises.</summary>
    private const float WordAside = 1.6f;
    private const float WordAbove = 1.4f;
    private const float WordBelow = -3.2f;
    private const float WordSize = 1.8f;

    private static readonly StringaTradotta Snap = new("Snap!");

    public enum TipoDanno
    {
        Corallo = 0,
        Pirana = 1,
    }

    /// <summary>Seconds after a hit in which nothing hurts.</summary>
    public float durataInvicibilitaDanno { get; set; }

    /// <summary>
    /// Seconds until the body has taken on coloreLampeggia. Keep it below durataInvicibilitaDanno,
    /// or the time left for fading back turns negative.
    /// </summary>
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

    /// <summary>
    /// A fish that still leans on a coral when its protection ends is hurt again, without having to
    /// let go first.
    /// </summary>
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
        // Replaces the old speed. A coral's position is its foot in the rock, so the throw leads
        // away from the wall. The template's 9 is above velocitaMassima, 8.5, so the next physics
        // step cuts it down.
        rigidbodyPesce.Velocity = potenzaSbalzo * Vector2.Normalize(rigidbodyPesce.Position - contact.Object.Transform.Position2D);
        var isLast = controller.LoseLife(giocatore.Side);
        Camera.Main!.Shake(HitShake);
        (tipo == TipoDanno.Pirana ? suonoMorso : suonoDannoCorallo).Play(randomPitch: 0.1f);
        if (isLast)
        {
            // The other one may be bitten in the same frame.
            controller.EndMatchAfterFrame(ControllerSottacqua.LastMoment);
            // isPrendendoDanno stays set here, so this fish can't lose another life while the
            // match ends.
            yield break;
        }

        Crash.Transform.Position2D = contact.Point;
        Crash.Play();
        if (tipo == TipoDanno.Pirana) ComeOffBadly(contact.Object);
        Look.Figure.Eyes.Show(Mood.Ouch, durataInvicibilitaDanno);
        TarselTween.Colore(Look.Figure.Body, coloreLampeggia, velocitaLampeggia);
        yield return Wait.Seconds(velocitaLampeggia);
        // Both waits together last durataInvicibilitaDanno: with the template's values, 0.15 and
        // 1.85 seconds make 2.
        var rest = durataInvicibilitaDanno - velocitaLampeggia;
        TarselTween.Colore(Look.Figure.Body, Color.White, rest);
        yield return Wait.Seconds(rest);
        isPrendendoDanno = false;
    }

    private void ComeOffBadly(SceneObject piranha)
    {
        Look.Spin();
        Look.Goggles.FlyOff(durataInvicibilitaDanno);
        TarselTween.Punch(piranha, 1.3f);
        var place = piranha.Transform.Position2D;
        // The word starts on the piranha's far side from the fish. As it rises, it starts below a
        // piranha in the upper half: one at height 3 gets it at -0.2.
        var away = new Vector2(WordAside * MathF.Sign(place.X - rigidbodyPesce.Position.X), place.Y > 0 ? WordBelow : WordAbove);
        Effects.FloatingText((place + away).ToVector3(), Snap, Palette.Sun, WordSize, SottacquaTemplate.EffectOrder);
    }
}
