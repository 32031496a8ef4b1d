using System.Collections;

namespace Corvane.Lumira.Traffico;

/// <content>What it hits, and how it ends.</content>
public sealed partial class MacchininaTraffico
{
    /// <summary>From the edge to where it disappears in the sea.</summary>
    public const float FallDistance = 2.1f;

    private const float CrashShake = 1.5f;
    private const float SplashShake = 2.5f;

    /// <summary>From the loser to the word, which is where there is more room.</summary>
    private const float WordDistance = 14;
    private const float WordSize = 3;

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
            controller.DiminuisciPunteggioGiocatore(giocatore);
            if (vite < 1) Run(Esplodi());
            else Danno();
        }
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Tag == EdgeTag && canMove) Run(Cadi());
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
        meshMacchinina.Color = Colori[Math.Min(vite, Colori.Length - 1)];
        Smoke.Damage = 1 - vite / (float)viteMassime;
    }

    private IEnumerator Esplodi()
    {
        isEsplodendo = true;
        controller.BloccaTempo();
        suonoEsplosione.Play();
        Smoke.Damage = 0;
        particelleEsplosione.Play();
        Eyes.Mood = Mood.Ouch;
        yield return Wait.RealSeconds(0.05f);
        meshMacchinina.Color = Soot;
        Lose(Crash);
    }

    /// <summary>Over the edge, down into the sea, and up again with a snorkel.</summary>
    private IEnumerator Cadi()
    {
        isCadendo = true;
        Smoke.Damage = 0;
        controller.BloccaTempo();
        myRigid.Simulated = false;
        Eyes.Mood = Mood.Ouch;
        var side = MathF.Sign(Transform.Position.X);
        TarselTween.MuoviX(Owner, Transform.Position.X + side * FallDistance, velocitaCaduta);
        TarselTween.RuotaZ(mesh.Owner, -side * 200, velocitaCaduta).SetAdditivo();
        TarselTween.Scala(mesh.Owner, 0, velocitaCaduta).SetCurvaAnimazione(curvaAnimazioneCaduta);
        yield return Wait.Seconds(velocitaCaduta);
        suonoSplash.Play();
        particelleSpruzzo.Play();
        Snorkel.Active = true;
        TarselTween.Punch(Snorkel, 1.4f);
        Camera.Main!.Shake(SplashShake);
        Lose(Splash);
    }

    private void Lose(string word)
    {
        var place = Transform.Position.Y;
        Effects.Announce(new Vector3(0, place > 0 ? place - WordDistance : place + WordDistance, 0), word, Palette.Tangerine, WordSize);
        while (!controller.DiminuisciPunteggioGiocatore(giocatore)) { }
        controller.Celebrate(giocatore.Side.Other);
        controller.Vittoria(giocatore.Inverso(), LastMoment);
    }
}
