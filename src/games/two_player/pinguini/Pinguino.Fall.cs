using System.Collections;

namespace Corvane.Lumira.Pinguini;

/// <content>Into the hole, and back from the sea. It costs no points, only time.</content>
public sealed partial class Pinguino
{
    private const float Step = 0.4f;
    private const float SinkingTime = 0.75f;

    /// <summary>From its place on the floe to where it comes from, out of sight: straight back, or to the side and back, past a score.</summary>
    private static readonly Vector2 Sea = new(0, 15);
    private static readonly Vector2 SeaPastScore = new(-14, 7);

    /// <summary>Seconds that it is away, and that it takes to come back.</summary>
    private const float Dive = 2;
    private const float Return = 2;

    private Vector2 posizionePartenza;

    /// <summary>Scores stand at both ends of the floe, or above an upright one.</summary>
    private bool IsScoreBehind => Screen.InterfacePlace == InterfacePlace.Columns || (!Screen.IsLying && giocatore.IsBlu());

    protected override void OnFirstFrame()
    {
        SetStato(Stato.Camminata);
        posizionePartenza = myRigid.Position;
        Look.Way = -posizionePartenza;
    }

    private IEnumerator Cadi()
    {
        var hole = controller.Transform.Position;
        canTap = false;
        myRigid.Velocity = Vector2.Zero;
        myRigid.Simulated = false;
        Look.IsSliding = true;
        TarselTween.Muovi(Owner, hole, Step);
        yield return Wait.Seconds(Step);
        Look.IsFalling = true;
        suonoCaduta.Play();
        TarselTween.Scala(Look.Owner, 0, SinkingTime);
        yield return Wait.Seconds(Step);
        suonoSplash.Play();
        controller.spruzzoBuco.Play();
        yield return Wait.Seconds(Step);
        yield return Rinasci();
    }

    private IEnumerator Rinasci()
    {
        TarselTween.Cancella(Look.Owner);
        var away = IsScoreBehind ? SeaPastScore : Sea;
        away.Y *= -giocatore.Side.Forward;
        myRigid.Position = posizionePartenza + away;
        Look.Way = -Vector2.Normalize(away);
        Look.IsFalling = false;
        Look.Transform.LocalScale = Vector3.One;
        yield return Wait.Seconds(Dive);
        SetStato(Stato.Camminata);
        myRigid.Kind = BodyKind.Static;
        myRigid.Simulated = true;
        TarselTween.Muovi(Owner, posizionePartenza.ToVector3(), Return).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
        yield return Wait.Seconds(Return);
        myRigid.Kind = BodyKind.Dynamic;
        canTap = !controller.vinto;
        TogliBersaglio();
    }
}
