namespace Corvane.Lumira.Pool;

/// <summary>What is a foul, and what a ball in a pocket means.</summary>
public sealed partial class ControllerPool
{
    private const float PauseBeforeReturn = 0.5f;

    // Places in the sunflower's order: each is a little farther from the first than the one before.
    private const int MostPlaces = 100;
    private const float PlaceStep = 0.4f;
    private const float PlaceTurn = 137.5f;

    /// <summary>Share of the way from the table's middle to a pocket.</summary>
    private const float WordPlace = 0.5f;

    private static readonly StringaTradotta Foul = new("Foul!");

    /// <summary>None of their own is left, so the black ball is their last.</summary>
    public bool IsOnBlack(Giocatore giocatore) => GetPunteggioGiocatore(giocatore) >= BallsOfASide;

    /// <summary>Whether the white ball may meet it first.</summary>
    public bool MayHit(TipoPallaBiliardo ball) =>
        ball == TipoPallaBiliardo.NERA ? IsOnBlack(turno) : ball == BallOf(turno) || numeroTiri == 0;

    public void PallaInBuca(TipoPallaBiliardo tipo, SceneObject ball, SceneObject pocket)
    {
        var (fallen, kangaroo) = (ball.Get<TagPallaBiliardo>()!, pocket.Get<Kangaroo>()!);
        fallen.Fall(pocket.Transform.Position);
        if (tipo == TipoPallaBiliardo.BIANCA) kangaroo.Refuse();
        else if (tipo != TipoPallaBiliardo.NERA) kangaroo.Catch(fallen);
        switch (tipo)
        {
            case TipoPallaBiliardo.ROSSA:
                palleInBucaROSSEnelTurno++;
                Count(Giocatore.ROSSO);
                break;
            case TipoPallaBiliardo.BLU:
                palleInBucaBLUnelTurno++;
                Count(Giocatore.BLU);
                break;
            case TipoPallaBiliardo.BIANCA:
                TarselTween.DelayedCall(Owner, BiancaInBuca, PauseBeforeReturn);
                break;
            case TipoPallaBiliardo.NERA:
                // Whatever falls in the same moment counts first.
                TarselTween.DelayedCall(Owner, Judge, 0);
                break;
        }

        void Judge()
        {
            if (IsOnBlack(turno)) kangaroo.Catch(fallen);
            else kangaroo.Refuse();
            NeraInBuca();
        }
    }

    /// <summary>For its winner, the black ball is the eighth.</summary>
    public void NeraInBuca()
    {
        BloccaPalle();
        var isWon = IsOnBlack(turno);
        var winner = isWon ? Turn : Turn.Other;
        if (isWon) AddPoints(winner);
        Celebrate(winner);
        if (isWon) Applaud();
        else Disapprove();
        EndMatch(winner);
    }

    public void BiancaInBuca()
    {
        PutDown(pallaBianca.Get<TagPallaBiliardo>()!, posizioneBiancaIniziale.Position2D);
        Fallo(turno);
        if (biancaHaColpito) BloccaPalle();
        else AzioneFinita();
    }

    /// <summary>One a shot, and none after the match.</summary>
    public void Fallo(Giocatore giocatore)
    {
        if (isAzioneFinita || isFallo || vinto) return;
        isFallo = true;
        fischio.Play();
        Effects.FloatingText(pallaBianca.Transform.Position, Foul, Palette.Sun, 2);
    }

    /// <summary>The first ball that the white one meets in a shot.</summary>
    internal void JudgeFirstHit(TipoPallaBiliardo first)
    {
        if (!MayHit(first)) Fallo(turno);
    }

    private static TipoPallaBiliardo BallOf(Giocatore giocatore) => giocatore.IsRosso() ? TipoPallaBiliardo.ROSSA : TipoPallaBiliardo.BLU;

    /// <summary>As near to its place as there is room.</summary>
    internal static void PutDown(TagPallaBiliardo ball, Vector2 place)
    {
        var places = Enumerable.Range(0, MostPlaces).Select(i => place + PlaceStep * MathF.Sqrt(i) * Rotations.Direction(i * PlaceTurn));
        ball.PutDown(places.First(static free => Physics2D.OverlapCircle(free, Table.BallRadius, triggers: false) is null));
    }

    private void Applaud()
    {
        foreach (var kangaroo in Kangaroos) kangaroo.Figure.Eyes.Mood = Mood.Hooray;
        Effects.Confetti(pallaNera.Transform.Position, 3.5f);
        Effects.Confetti(Vector3.Zero, 3.5f);
        telecamera.Shake();
    }

    /// <summary>The word stands beside the pocket, so that everybody sees which ball lies in it.</summary>
    private void Disapprove()
    {
        fischio.Play();
        Effects.Announce(pallaNera.Transform.Position * WordPlace, Foul, Palette.Tangerine, size: 2);
    }

    private void Count(Giocatore owner)
    {
        AddPoints(owner.Side);
        if (owner != turno) Fallo(turno);
    }
}
