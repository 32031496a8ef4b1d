using System.Collections;

namespace Corvane.Lumira.Rubasoldi;

/// <summary>A raccoon in its dustbin, which watches the money, laughs at every catch and tumbles when a banknote tears.</summary>
public sealed class Raccoon : Component
{
    private const float RiseTime = 0.3f;
    private const float FallTime = 0.12f;
    private const float UpsideDownTime = 0.7f;
    private const float LidTime = 0.5f;
    private const float EnvyTime = 0.5f;

    /// <summary>Small enough to be out of sight.</summary>
    private const float Hidden = 0.35f;

    private static readonly Curve HeadShake = Curve.Smooth((0, 0), (0.2f, 1), (0.45f, -1), (0.7f, 0.7f), (1, 0));
    private static readonly Vector3 LidFlight = new(-9, 4, 0);
    private static readonly Vector3 Bottom = new(0, -1.5f, 0);

    private Vector3 home;
    private Sequence? fall;
    private bool isOut;

    public ControllerRubasoldi controllerLivello { get; set; } = null!;

    public Figure Head { get; set; } = null!;

    public SceneObject Paws { get; set; } = null!;

    /// <summary>All that is seen of one that fell in head first.</summary>
    public SceneObject Tail { get; set; } = null!;

    public SceneObject Lid { get; set; } = null!;

    public AudioClip LidSound { get; set; } = null!;

    public void LookAt(Transform money) => Head.Eyes.Target = money;

    public void Rejoice()
    {
        Head.Eyes.Show(Mood.Hooray);
        Head.Squash();
    }

    /// <summary>Somebody else has got it.</summary>
    public void Envy()
    {
        Head.Eyes.Show(Mood.Ouch);
        TarselTween.RuotaZ(Head.Owner, 9, EnvyTime).SetFrom(0).SetCurvaAnimazione(HeadShake);
    }

    /// <summary>Falls back into its bin, and looks out again.</summary>
    public void Tumble()
    {
        fall?.Stop();
        fall = Run(TumbleCoroutine());
    }

    protected override void OnCreated()
    {
        home = Transform.LocalPosition;
        Transform.LocalPosition = home + Bottom;
        Transform.LocalScale = new Vector3(Hidden);
        Paws.Active = false;
        Tail.Active = false;
    }

    protected override void OnFrame()
    {
        if (!isOut && controllerLivello.canTap) ComeOut();
    }

    /// <summary>The lid flies off, and out it comes.</summary>
    private void ComeOut()
    {
        isOut = true;
        Paws.Active = true;
        LidSound.Play(randomPitch: 0.1f, volume: 0.6f);
        TarselTween.Muovi(Lid, LidFlight, LidTime).SetAdditivo();
        TarselTween.RuotaZ(Lid, 400, LidTime).SetAdditivo();
        TarselTween.Scala(Lid, 0.4f, LidTime).SetOnComplete(() => Lid.Active = false);
        Rise();
    }

    private IEnumerator TumbleCoroutine()
    {
        Head.Eyes.Show(Mood.Ouch, FallTime + UpsideDownTime + RiseTime);
        GoTo(home + Bottom, Hidden, FallTime, TipoCurvaAnimazione.Smooth);
        yield return Wait.Seconds(FallTime);
        Tail.Active = true;
        TarselTween.Scala(Tail, 1, RiseTime).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        yield return Wait.Seconds(UpsideDownTime);
        Tail.Active = false;
        Rise();
    }

    private void Rise() => GoTo(home, 1, RiseTime, TipoCurvaAnimazione.BackOut);

    private void GoTo(Vector3 place, float size, float time, TipoCurvaAnimazione curve)
    {
        TarselTween.Cancella(Owner);
        Head.Transform.LocalAngle = 0;
        TarselTween.Muovi(Owner, place, time).SetLocalCoordinate().SetCurvaAnimazione(curve);
        TarselTween.Scala(Owner, size, time).SetCurvaAnimazione(curve);
    }
}
