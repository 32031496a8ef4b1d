namespace Corvane.NPlayers.BadBison;

/// <summary>The boomerang. It comes back, so it has to be jumped over twice.</summary>
public sealed class BoomerangBadBison : BaseEnemyBadBison
{
    private const float StopTime = 0.5f;
    private const float Volume = 0.5f;

    private Tween? flight;

    public BanditBadBison bandit { get; set; } = null!;

    /// <summary>The share of the line that it flies before it turns round.</summary>
    public float boomerangThrowRange { get; set; }

    /// <summary>Seconds for which it hangs in the air there.</summary>
    public float delayBetweenBoomerangComeAndGo { get; set; }

    public AudioSource audioSource { get; set; } = null!;

    public override float duration => game.Tempo.BoomerangIn + game.Tempo.BoomerangOut;

    public override void PlayStartVisuals(bool fromRight, float delay) => bandit.Appear(fromRight, delay);

    public override void Attack(bool fromRight)
    {
        isAttacking = Owner.Active = true;
        Transform.Position = StartOf(fromRight);
        Transform.LocalScale = Vector3.One;
        audioSource.Volume = Volume;
        audioSource.Play();
        var (start, end) = (StartOf(fromRight).X, StartOf(!fromRight).X);
        flight = TarselTween.MuoviX(Owner, float.Lerp(start, end, boomerangThrowRange), game.Tempo.BoomerangIn)
            .SetCurvaAnimazione(TipoCurvaAnimazione.Smooth)
            .SetOnComplete(() => ComeBack(start));
    }

    public override void Stop()
    {
        flight?.Cancella();
        isAttacking = false;
        TarselTween.Scala(Owner, 0, StopTime);
        TarselTween.Audio(audioSource, 0, StopTime);
    }

    private void ComeBack(float start) =>
        flight = TarselTween.MuoviX(Owner, start, game.Tempo.BoomerangOut)
            .SetDelay(delayBetweenBoomerangComeAndGo)
            .SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale)
            .SetOnComplete(End);
}
