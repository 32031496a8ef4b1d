using System.Collections;

namespace Corvane.NPlayers.Ludo;

/// <summary>Where a jack lives. It lifts the lid when it may come out; when it is caught, the lid needs three slams.</summary>
public sealed class JackBox : Component
{
    private const int Slams = 3;
    private const float OpenTime = 0.25f;
    private const float SlamSize = 1.5f;
    private const int SlamOrder = 80;

    private static readonly Vector3 HeadInside = new(0, 0.12f, 0);
    private static readonly Vector3 Lifted = new(0, 0.4f, 0);

    /// <summary>Open, the lid stands up behind the box.</summary>
    private static readonly Vector3 Behind = new(0, 0.19f, 0);
    private static readonly Vector3 Upright = new(0.94f, 2.3f, 1);

    private Vector3 lidPlace;
    private float lift;

    /// <summary>It rattles at its end beside the dancer.</summary>
    public Transform Lid { get; set; } = null!;

    /// <summary>Whoever is inside, as far as it is seen.</summary>
    public Figure Jack { get; set; } = null!;

    public AudioClip OpenSound { get; set; } = null!;

    public AudioClip SlamSound { get; set; } = null!;

    /// <param name="height">1 shows the jack's face, 0 shuts the box.</param>
    public void Lift(float height, float seconds = 0.15f) =>
        TarselTween.Valore(Owner, lift, height, seconds).SetCancellaTweenSimili().SetOnUpdate((float value) => Show(value));

    public void Rattle() => TarselTween.RuotaZ(Lid.Owner, 9, 0.12f).SetAdditivo().SetCurvaAnimazione(CurvaAnimazione.Pulse());

    /// <summary>The jack has left it.</summary>
    public void Open()
    {
        OpenSound.Play();
        Lift(0, 0);
        TarselTween.Muovi(Lid.Owner, lidPlace + Behind, OpenTime).SetLocalCoordinate().SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        TarselTween.Scala(Lid.Owner, Upright, OpenTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    /// <summary>It takes back its jack, which is larger than it was.</summary>
    public IEnumerator Slam()
    {
        var group = Get<SortingGroup>()!;
        group.SortingOrder = SlamOrder;
        TarselTween.Scala(Owner, SlamSize, 0.1f);
        Lid.LocalScale = Vector3.One;
        Jack.Eyes.Mood = Mood.Ouch;
        for (var slam = 1; slam <= Slams; slam++)
        {
            Lift(1.3f - 0.2f * slam, 0.09f);
            yield return Wait.Seconds(0.12f);
            Lift(1 - (float)slam / Slams, 0.05f);
            yield return Wait.Seconds(0.05f);
            Bang((float)slam / Slams);
            yield return Wait.Seconds(0.1f);
        }

        Jack.Eyes.Mood = Mood.Awake;
        TarselTween.Scala(Owner, 1, 0.2f).SetOnComplete(() => group.SortingOrder = Depth.OrderAt(Transform.Position));
    }

    protected override void OnCreated()
    {
        lidPlace = Lid.LocalPosition;
        Show(0);
    }

    private void Bang(float strength)
    {
        SlamSound.Play(1.2f - 0.3f * strength, volume: 0.5f + 0.5f * strength);
        Camera.Main!.Push(-Vector2.UnitY * strength);
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.RadialePiccolo, Transform.Position + Lifted, Color.White, 0.8f + 0.5f * strength, SlamOrder - 5);
    }

    private void Show(float value)
    {
        lift = value;
        Jack.Owner.Active = value > 0;
        Jack.Transform.LocalPosition = HeadInside + value * Lifted;
        Lid.LocalPosition = lidPlace + value * Lifted;
    }
}
