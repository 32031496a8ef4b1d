namespace Corvane.NPlayers.BadBison;

/// <summary>The bison. To be jumped over.</summary>
public sealed class BisonBadBison : BaseEnemyBadBison
{
    private const float StopTime = 0.6f;
    private const float SlidingWay = 1.2f;

    private static readonly Color Fur = Color.Hex("#74422C");

    private Tween? run;

    /// <summary>The ground trembles while it runs.</summary>
    public Shaker gameCamera { get; set; } = null!;

    public AudioSource stepsSoundSource { get; set; } = null!;

    public Particles dusts { get; set; } = null!;

    public Pendolo[] Legs { get; set; } = [];

    public Eyes Eyes { get; set; } = null!;

    public override float duration => game.Tempo.Bison;

    public override void PlayStartVisuals(bool fromRight, float delay)
    {
        Peep(fromRight);
        Tremble(true);
        TarselTween.Audio(stepsSoundSource, 1, delay + duration / 2);
    }

    public override void Attack(bool fromRight)
    {
        isAttacking = true;
        TarselTween.Audio(stepsSoundSource, 0, duration / 2).SetDelay(duration / 2);
        run = TarselTween.MuoviX(Owner, ExitOf(fromRight), duration).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale).SetOnComplete(() =>
        {
            Tremble(false);
            End();
        });
    }

    public override void Stop()
    {
        run?.Cancella();
        Tremble(false);
        isAttacking = false;
        TarselTween.Audio(stepsSoundSource, 0, StopTime);
        TarselTween.MuoviX(Owner, Transform.Position.X + SlidingWay * Transform.LocalScale.X, StopTime).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
        foreach (var leg in Legs) leg.isPlaying = false;
    }

    protected override void OnFirstFrame() => Eyes.Lids = Fur;

    private void Tremble(bool value) => gameCamera.Enabled = dusts.Emitting = value;
}
