using System.Collections;

namespace Corvane.Lumira.Rubasoldi;

/// <summary>A raccoon in its dustbin, which watches the money, laughs at every catch and tumbles when a banknote tears.</summary>
public sealed class Procione : Component
{
    private const float TempoSalita = 0.3f;
    private const float TempoCaduta = 0.12f;
    private const float TempoSottosopra = 0.7f;
    private const float TempoCoperchio = 0.5f;
    private const float TempoInvidia = 0.5f;

    /// <summary>Small enough to be out of sight.</summary>
    private const float Nascosto = 0.35f;

    private static readonly Curve Scuotimento = Curve.Smooth((0, 0), (0.2f, 1), (0.45f, -1), (0.7f, 0.7f), (1, 0));
    private static readonly Vector3 VoloCoperchio = new(-9, 4, 0);
    private static readonly Vector3 Fondo = new(0, -1.5f, 0);

    private Vector3 posto;
    private Sequence? caduta;
    private bool fuori;

    public ControllerRubasoldi controllerLivello { get; set; } = null!;

    public Figure testa { get; set; } = null!;

    public SceneObject zampe { get; set; } = null!;

    /// <summary>All that is seen of one that fell in head first.</summary>
    public SceneObject coda { get; set; } = null!;

    public SceneObject coperchio { get; set; } = null!;

    public AudioClip suonoCoperchio { get; set; } = null!;

    public void Guarda(Transform oggetto) => testa.Eyes.Target = oggetto;

    public void Gioisci()
    {
        testa.Eyes.Show(Mood.Hooray);
        testa.Squash();
    }

    /// <summary>Somebody else has got it.</summary>
    public void Invidia()
    {
        testa.Eyes.Show(Mood.Ouch);
        TarselTween.RuotaZ(testa.Owner, 9, TempoInvidia).SetFrom(0).SetCurvaAnimazione(Scuotimento);
    }

    /// <summary>Falls back into its bin, and looks out again.</summary>
    public void Ruzzola()
    {
        caduta?.Stop();
        caduta = Run(RuzzolaCoroutine());
    }

    protected override void OnCreated()
    {
        posto = Transform.LocalPosition;
        Transform.LocalPosition = posto + Fondo;
        Transform.LocalScale = new Vector3(Nascosto);
        zampe.Active = false;
        coda.Active = false;
    }

    protected override void OnFrame()
    {
        if (!fuori && controllerLivello.canTap) Esci();
    }

    /// <summary>The lid flies off, and out it comes.</summary>
    private void Esci()
    {
        fuori = true;
        zampe.Active = true;
        suonoCoperchio.Play(randomPitch: 0.1f, volume: 0.6f);
        TarselTween.Muovi(coperchio, VoloCoperchio, TempoCoperchio).SetAdditivo();
        TarselTween.RuotaZ(coperchio, 400, TempoCoperchio).SetAdditivo();
        TarselTween.Scala(coperchio, 0.4f, TempoCoperchio).SetOnComplete(() => coperchio.Active = false);
        Sali();
    }

    private IEnumerator RuzzolaCoroutine()
    {
        testa.Eyes.Show(Mood.Ouch, TempoCaduta + TempoSottosopra + TempoSalita);
        Vai(posto + Fondo, Nascosto, TempoCaduta, TipoCurvaAnimazione.Smooth);
        yield return Wait.Seconds(TempoCaduta);
        coda.Active = true;
        TarselTween.Scala(coda, 1, TempoSalita).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        yield return Wait.Seconds(TempoSottosopra);
        coda.Active = false;
        Sali();
    }

    private void Sali() => Vai(posto, 1, TempoSalita, TipoCurvaAnimazione.BackOut);

    private void Vai(Vector3 dove, float grandezza, float tempo, TipoCurvaAnimazione curva)
    {
        TarselTween.Cancella(Owner);
        testa.Transform.LocalAngle = 0;
        TarselTween.Muovi(Owner, dove, tempo).SetLocalCoordinate().SetCurvaAnimazione(curva);
        TarselTween.Scala(Owner, grandezza, tempo).SetCurvaAnimazione(curva);
    }
}
