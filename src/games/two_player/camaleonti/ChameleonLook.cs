using System.Collections;

namespace Corvane.Lumira.Camaleonti;

/// <summary>What a chameleon shows: greed, shame, and what a live dragonfly does in a belly.</summary>
public sealed class ChameleonLook : Component
{
    private const float SulkTime = 0.5f;
    private const float GulpTime = 0.25f;
    private const float LiftTime = 0.85f;
    private const float FlightTime = 0.75f;
    private const float LickTime = 0.5f;
    private const float LickReach = 0.4f;
    private const float FullBelly = 1.35f;

    /// <summary>Higher and higher, and back a little each time.</summary>
    private static readonly Curve Struggle = Curve.Smooth((0, 0), (0.3f, 0.5f), (0.45f, 0.3f), (0.75f, 0.9f), (0.85f, 0.75f), (1, 1));

    private static readonly Curve Sway = Curve.Smooth((0, 0), (0.2f, 1), (0.5f, -1), (0.8f, 1), (1, 0));

    public ChameleonEye[] eyes { get; set; } = [];

    public SpriteRenderer mouth { get; set; } = null!;

    public Sprite smile { get; set; } = null!;

    public Sprite open { get; set; } = null!;

    public Sprite full { get; set; } = null!;

    public Sprite sulk { get; set; } = null!;

    /// <summary>The tongue that it licks its lips with.</summary>
    public SceneObject lick { get; set; } = null!;

    public SceneObject belly { get; set; } = null!;

    public SceneObject[] cheeks { get; set; } = [];

    /// <summary>The dragonfly's, which come through.</summary>
    public SceneObject wings { get; set; } = null!;

    public AudioSource hum { get; set; } = null!;

    public AudioClip greed { get; set; } = null!;

    public AudioClip shame { get; set; } = null!;

    public AudioClip fright { get; set; } = null!;

    public void WakeUp()
    {
        TarselTween.Cancella(Owner);
        Transform.LocalPosition = Vector3.Zero;
        Transform.LocalScale = Vector3.One;
        Transform.LocalAngle = 0;
        belly.Transform.LocalScale = Vector3.One;
        belly.Get<Shaker>()!.Disattiva();
        foreach (var cheek in cheeks) cheek.Active = false;
        wings.Active = false;
        Show(smile, Gaze.Watches);
    }

    public void LickLips()
    {
        greed.Play();
        lick.Active = true;
        TarselTween.MuoviX(lick, LickReach, LickTime).SetLocalCoordinate().SetFrom(-LickReach).SetOnComplete(() => lick.Active = false);
    }

    public void Shoot()
    {
        TarselTween.Cancella(Owner);
        lick.Active = false;
        Show(open, Gaze.Watches);
    }

    public void Miss()
    {
        Show(open, Gaze.Crosses);
        TarselTween.DelayedCall(Owner, () => Show(smile, Gaze.Watches), SulkTime);
    }

    /// <summary>Full cheeks, a full belly, and something hums.</summary>
    public void Swallow()
    {
        Show(full, Gaze.Crosses);
        foreach (var cheek in cheeks)
        {
            cheek.Active = true;
            TarselTween.Scala(cheek, 0, GulpTime).SetFrom(1).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn);
        }

        TarselTween.Scala(belly, FullBelly, GulpTime).SetDelay(GulpTime / 2).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        belly.Get<Shaker>()!.Attiva();
        hum.Play();
    }

    /// <summary>To be awaited: hangs its head.</summary>
    public IEnumerator Sulk()
    {
        TarselTween.Cancella(Owner);
        Show(sulk, Gaze.Crosses);
        shame.Play();
        yield return Wait.Seconds(SulkTime);
    }

    /// <summary>To be awaited: what it has swallowed flies on, lifts it so high, and takes it along.</summary>
    public IEnumerator FlyOff(float height)
    {
        yield return Wait.Seconds(GulpTime);
        wings.Active = true;
        Show(open, Gaze.Rolls);
        TarselTween.MuoviY(Owner, height, LiftTime).SetLocalCoordinate().SetCurvaAnimazione(Struggle);
        TarselTween.RuotaZ(Owner, 14, LiftTime).SetCurvaAnimazione(Sway);
        yield return Wait.Seconds(LiftTime);

        fright.Play();
        var side = Randomness.Range(0, 2) * 2 - 1;
        TarselTween.Muovi(Owner, new Vector3(2 * side, height + 0.8f, 0), FlightTime).SetLocalCoordinate().SetCurvaAnimazione(TipoCurvaAnimazione.BackIn);
        TarselTween.RuotaZ(Owner, -300 * side, FlightTime).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
        TarselTween.Scala(Owner, 0.05f, FlightTime).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
        yield return Wait.Seconds(FlightTime);

        Effects.Sparkles(Transform.Position, Palette.Sun.Glint, 0.7f);
        hum.Stop();
    }

    private void Show(Sprite lips, Gaze gaze)
    {
        mouth.Sprite = lips;
        foreach (var eye in eyes) eye.Gaze = gaze;
    }
}
