using System.Collections;

namespace Corvane.Lumira.Topolini;

/// <summary>
/// A cat's paw. It slides out from below a sofa, hovers while its shadow grows, and slams down. It hurts only in
/// the moment in which it lands.
/// </summary>
public sealed class ZampaGatto : Component
{
    /// <summary>Seconds from its first toe until it slams down.</summary>
    private const float Warning = 1;

    /// <summary>Seconds from the slam's start until the paw rises again.</summary>
    private const float SlamTime = 1;

    private const float DamageTime = 0.1f;

    /// <summary>Seconds that it stays after it has risen, slam included.</summary>
    private const float Rest = 1.1f;

    private const float SlapVolume = 0.3f;

    /// <summary>Size of the shadow when the paw slides out.</summary>
    private const float FirstShadow = 0.35f;

    /// <summary>From the middle of a mouse to a paw that holds it.</summary>
    private const float TailLength = 1.3f;

    /// <summary>Seconds for which a cat looks at its prey, and those in which it reaches for it, and takes it away.</summary>
    private const float Gloating = 0.15f;

    private const float GrabTime = 0.35f;

    private bool isAbbassandoZampa;

    /// <summary>The paw's size while it is raised, and when it has slammed down.</summary>
    public float scalaAlto { get; set; }

    public float scalaBasso { get; set; } = 1;

    /// <summary>Seconds, as all that follow.</summary>
    public float velocitaZampaGiu { get; set; }

    public Curve curvaZampaGiu { get; set; } = CurvaAnimazione.Esponenziale();

    public Curve curvaZampaGiuScala { get; set; } = CurvaAnimazione.Esponenziale();

    public float velocitaZampaSu { get; set; }

    public Curve curvaZampaSu { get; set; } = CurvaAnimazione.Smooth();

    public float velocitaEntrata { get; set; }

    public Curve curvaEntrata { get; set; } = CurvaAnimazione.Logaritmica();

    public float velocitaUscita { get; set; }

    public Curve curvaUscita { get; set; } = CurvaAnimazione.Esponenziale();

    /// <summary>Colours of the fur. Each time another cat may reach for the mice.</summary>
    public ColorRamp[] coloriCasuali { get; set; } = [];

    public AudioClip[] suoniSlap { get; set; } = [];

    /// <summary>Nobody gets past a paw that lies on the floor.</summary>
    public Collider2D colliderZampaFisico { get; set; } = null!;

    /// <summary>Carries a <see cref="ZampaDanno"/>.</summary>
    public SceneObject colliderDanno { get; set; } = null!;

    public SortingGroup sortingGroup { get; set; } = null!;

    /// <summary>Stripes and toes.</summary>
    public SpriteRenderer innerZampaRenderer { get; set; } = null!;

    public SpriteRenderer zampaRenderer { get; set; } = null!;

    public SpriteRenderer Lip { get; set; } = null!;

    /// <summary>What moves up and down.</summary>
    public SceneObject zampa { get; set; } = null!;

    /// <summary>Below <see cref="bloccoX"/>.</summary>
    public Transform posizioneZampaGiu { get; set; } = null!;

    public Transform posizioneZampaSu { get; set; } = null!;

    /// <summary>Below the sofa.</summary>
    public Transform posizioneFuori { get; set; } = null!;

    public Transform posizioneLato { get; set; } = null!;

    public Transform posizioneCentrale { get; set; } = null!;

    /// <summary>What slides in and out.</summary>
    public SceneObject bloccoX { get; set; } = null!;

    /// <summary>On the floor where it will land.</summary>
    public SceneObject Shadow { get; set; } = null!;

    public LooseBoards Boards { get; set; } = null!;

    /// <summary>From the moment in which it comes out until it is back below the sofa.</summary>
    public bool isOccupata { get; private set; }

    /// <summary>Reaches for whoever is there, unless it is busy.</summary>
    /// <param name="posizione">How far, from 0 beside the sofa to 1 in the middle of the floor.</param>
    public void Entra(float posizione)
    {
        if (!isOccupata) Run(Attacca(Math.Clamp(posizione, 0, 1)));
    }

    /// <summary>Spares whoever is below it.</summary>
    public void Ritira()
    {
        if (!isOccupata || isAbbassandoZampa) return;
        StopSequences();
        TarselTween.Cancella(bloccoX);
        Shadow.Active = false;
        Scivola(bloccoX, posizioneFuori.Position, velocitaUscita, curvaUscita);
    }

    /// <summary>Comes down at once on somebody who can't run away any more, and takes them below the sofa.</summary>
    public void Afferra(Topolino mouse) => Run(Cattura(mouse));

    protected override void OnCreated()
    {
        sortingGroup.SortingOrder = 100 - (int)Transform.Position.Y;
        bloccoX.Transform.Position = bloccoX.Transform.Position with { X = posizioneFuori.Position.X };
    }

    private IEnumerator Attacca(float posizione)
    {
        isOccupata = true;
        Colora();
        colliderDanno.Active = false;
        colliderZampaFisico.Enabled = false;
        Shadow.Active = true;
        TarselTween.Scala(Shadow, 1, Warning).SetFrom(FirstShadow);
        Scivola(bloccoX, Vector3.Lerp(posizioneLato.Position, posizioneCentrale.Position, posizione), velocitaEntrata, curvaEntrata);
        yield return Wait.Seconds(Warning);
        AbbassaZampa();
        yield return Wait.Seconds(velocitaZampaSu + Rest);
        Scivola(bloccoX, posizioneFuori.Position, velocitaUscita, curvaUscita);
        yield return Wait.Seconds(velocitaUscita);
        isOccupata = false;
    }

    private IEnumerator Cattura(Topolino mouse)
    {
        isOccupata = true;
        Colora();
        var place = mouse.Transform.Position;
        var grip = TailLength * bloccoX.Transform.Up;
        Transform.Position = Transform.Position with { Y = place.Y };
        Scivola(bloccoX, place + grip, GrabTime, curvaEntrata);
        yield return Wait.Seconds(GrabTime);
        AbbassaZampa();
        yield return Wait.Seconds(velocitaZampaGiu);
        mouse.PrendiDanno();
        yield return Wait.Seconds(Gloating);
        Scivola(bloccoX, posizioneFuori.Position + grip, GrabTime, curvaUscita);
        Scivola(mouse.Owner, posizioneFuori.Position, GrabTime, curvaUscita);
    }

    private void AbbassaZampa()
    {
        if (!isAbbassandoZampa) Run(Sbatti());
    }

    private IEnumerator Sbatti()
    {
        isAbbassandoZampa = true;
        TarselTween.Scala(zampa, scalaBasso, velocitaZampaGiu).SetCurvaAnimazione(curvaZampaGiuScala);
        TarselTween.Muovi(zampa, posizioneZampaGiu.LocalPosition, velocitaZampaGiu).SetLocalCoordinate().SetCurvaAnimazione(curvaZampaGiu);
        yield return Wait.Seconds(velocitaZampaGiu);
        colliderZampaFisico.Enabled = true;
        colliderDanno.Active = true;
        suoniSlap.Play(randomPitch: 0.04f, volume: SlapVolume);
        Shadow.Active = false;
        Boards.Jump(colliderDanno.Transform.Position2D);
        yield return Wait.Seconds(DamageTime);
        colliderDanno.Active = false;
        yield return Wait.Seconds(SlamTime - velocitaZampaGiu - DamageTime);
        colliderZampaFisico.Enabled = false;
        TarselTween.Scala(zampa, scalaAlto, velocitaZampaSu).SetCurvaAnimazione(curvaZampaSu);
        TarselTween.Muovi(zampa, posizioneZampaSu.LocalPosition, velocitaZampaSu).SetLocalCoordinate().SetCurvaAnimazione(curvaZampaSu);
        isAbbassandoZampa = false;
    }

    private static void Scivola(SceneObject item, Vector3 place, float seconds, Curve curve) =>
        TarselTween.Muovi(item, place, seconds).SetCurvaAnimazione(curve);

    private void Colora()
    {
        var fur = TarselFramework.RandomElemento(coloriCasuali)!;
        (zampaRenderer.Color, innerZampaRenderer.Color, Lip.Color) = (fur.Base, fur.Shade, fur.Lip);
    }
}
