using System.Collections;

namespace Corvane.Lumira.Traffico;

/// <content>What it hits, and how it ends.</content>
public sealed partial class MacchininaTraffico
{
    /// <summary>From the edge to where it disappears in the sea.</summary>
    private const float FallDistance = 4;

    private const float CrashShake = 1.5f;
    private const float SplashShake = 2.5f;

    private const float CrashSize = 3;

    /// <summary>From the middle of what the camera has come closer to.</summary>
    private const float SplashDistance = 9;
    private const float SplashSize = 1.9f;

    private const float ListenersHop = 0.3f;

    /// <summary>From the middle of what the camera has come closer to; whoever floats there makes room for the whale.</summary>
    private const float WhaleSpace = 7;

    /// <summary>Along the road. The word comes where it hides neither car.</summary>
    private static readonly float[] CrashPlaces = [-11, 0, 11];

    private static readonly StringaTradotta Splash = new("Splash!");
    private static readonly StringaTradotta Crash = new("Crash!");

    private bool IsLost => isCadendo || isEsplodendo;

    /// <summary>The road has stopped.</summary>
    public void Blocca()
    {
        canMove = canTap = false;
        motore.IsOff = true;
    }

    protected override void OnCreated()
    {
        vite = viteMassime;
        ShowDamage();
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (IsLost || !canMove) return;
        if (contact.Object.TryGet<MacchininaTraffico>(out _))
        {
            if (!isImbizzarrito) Run(Impatto(contact));
        }
        else if (contact.Object.TryGet<OstacoloTraffico>(out var ostacolo) && !invincibile)
        {
            ostacolo.Veicolo.Play();
            particelleDanno.Transform.Position2D = contact.Point;
            particelleDanno.Play();
            Camera.Main!.Shake(CrashShake);
            if (vite < 1) controller.EndMatch(giocatore.Side.Other, Esplodi());
            else Danno();
        }
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Tag != EdgeTag || IsLost) return;
        if (controller.vinto) Run(Cadi());
        else controller.EndMatch(giocatore.Side.Other, LoseInSea());
    }

    private void Danno()
    {
        suonoDanno.Play();
        Eyes.Show(Mood.Ouch);
        vite--;
        ShowDamage();
        timerInivincibile = 0;
        invincibile = true;
    }

    private void ShowDamage()
    {
        meshMacchinina.Color = Colori[vite];
        Smoke.Damage = 1 - vite / (float)viteMassime;
    }

    private IEnumerator Esplodi()
    {
        isEsplodendo = true;
        suonoEsplosione.Play();
        Smoke.Damage = 0;
        particelleEsplosione.Play();
        Eyes.Mood = Mood.Ouch;
        yield return Wait.PlaySeconds(0.05f);
        meshMacchinina.Color = Soot;
        var place = CrashPlaces.MaxBy(place => controller.macchinine.Min(car => MathF.Abs(car.Transform.Position.Y - place)));
        yield return Lose(Crash, new Vector2(0, place), CrashSize);
    }

    /// <summary>Over the edge and down into the sea.</summary>
    private IEnumerator Cadi()
    {
        isCadendo = true;
        Smoke.Damage = 0;
        myRigid.Simulated = false;
        Eyes.Mood = Mood.Ouch;
        var side = MathF.Sign(Transform.Position.X);
        TarselTween.MuoviX(Owner, Transform.Position.X + side * FallDistance, velocitaCaduta);
        TarselTween.RuotaZ(mesh.Owner, -side * 200, velocitaCaduta).SetAdditivo();
        TarselTween.Scala(mesh.Owner, 0, velocitaCaduta).SetCurvaAnimazione(curvaAnimazioneCaduta);
        yield return Wait.Seconds(velocitaCaduta);
        suonoSplash.Play();
        particelleSpruzzo.Play();
        Camera.Main!.Shake(SplashShake);
    }

    /// <summary>Whoever decides the match by falling comes up again on a whale's fountain.</summary>
    private IEnumerator LoseInSea()
    {
        var stage = CallWhale(new Vector2(MathF.Sign(Transform.Position.X) * FallDistance, 0));
        yield return Cadi();
        Run(Whale.ComeUp());
        yield return Lose(Splash, stage - new Vector2(0, SplashDistance), SplashSize);
    }

    /// <returns>Where it comes up; nobody floats there any more.</returns>
    private Vector2 CallWhale(Vector2 fall)
    {
        var stage = Whale.Attract(Camera.Main!, fall, velocitaCaduta);
        foreach (var listener in controller.Listeners.Where(listener => Vector2.Distance(listener.Transform.Position2D, stage) < WhaleSpace))
            TarselTween.Scala(listener.Transform.Parent!.Owner, 0, velocitaCaduta / 3);
        return stage;
    }

    private IEnumerator Lose(string word, Vector2 place, float size)
    {
        Effects.Announce(place.ToVector3(), word, giocatore.Side.Colors, size);
        foreach (var listener in controller.Listeners) listener.Rejoice(ListenersHop);
        yield return Wait.Seconds(LastMoment);
    }
}
