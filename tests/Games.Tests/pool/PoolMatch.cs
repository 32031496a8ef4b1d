using Corvane.Lumira.Pool;

/// <summary>A match at the first shot.</summary>
internal sealed class PoolMatch
{
    public PoolMatch(bool cpu = false)
    {
        Pool = Match.Open<ControllerPool>("54_POOL", cpu);
        Match.PlayUntil(() => Pool.canTap);
    }

    public ControllerPool Pool { get; }

    public TagPallaBiliardo White => Pool.Balls[0];

    /// <summary>A weak shot of whoever is in turn, in which the white ball meets the first of these, and the others fall.</summary>
    /// <param name="balls">- is nobody, O a ball of the side that began, X one of the other side, W the white ball and 8 the black one.</param>
    public void Shoot(Side first, string balls)
    {
        Pool.LanciaPalla(new Vector2(0.01f, 0));
        Pool.biancaHaColpito = balls[0] != '-';
        if (Pool.biancaHaColpito) Pool.JudgeFirstHit(KindOf(balls[0]));
        foreach (var ball in balls.Skip(1))
        {
            var kind = KindOf(ball);
            Pool.PallaInBuca(kind, Pool.Balls.First(other => other.IsOnTable && other.tipoPalla == kind).Owner, Pool.Kangaroos[0].Owner);
        }

        Match.PlayUntil(() => Pool.isAzioneFinita || Pool.vinto);

        TipoPallaBiliardo KindOf(char name) => name switch
        {
            'W' => TipoPallaBiliardo.BIANCA,
            '8' => TipoPallaBiliardo.NERA,
            _ => (name == 'O') == (first == Side.Red) ? TipoPallaBiliardo.ROSSA : TipoPallaBiliardo.BLU,
        };
    }

    /// <summary>Takes all balls away but these.</summary>
    public void Keep(params TagPallaBiliardo[] balls)
    {
        foreach (var ball in Pool.Balls.Except(balls)) ball.Fall(Vector3.Zero);
        Match.Play(1);
    }
}
