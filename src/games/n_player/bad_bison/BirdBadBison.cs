namespace Corvane.NPlayers.BadBison;

/// <summary>The vulture. It flies just above their hats, so whoever jumps meets it.</summary>
public sealed class BirdBadBison : BaseEnemyBadBison
{
    private const float StopTime = 0.5f;

    private readonly List<Tween> flight = [];

    /// <summary>Where it is in the middle of its way.</summary>
    public Transform midPoint { get; set; } = null!;

    public AudioClip birdSfx { get; set; } = null!;

    public override float duration => game.Tempo.Bird;

    public override void PlayStartVisuals(bool fromRight, float delay)
    {
        Peep(fromRight);
        birdSfx.Play();
    }

    public override void Attack(bool fromRight)
    {
        isAttacking = true;
        flight.Clear();
        flight.Add(TarselTween.MuoviX(Owner, ExitOf(fromRight), duration).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale).SetOnComplete(End));
        flight.Add(TarselTween.MuoviY(Owner, midPoint.Position.Y, duration / 2).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth));
        flight.Add(TarselTween.MuoviY(Owner, StartOf(fromRight).Y, duration / 2).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth).SetDelay(duration / 2));
    }

    public override void Stop()
    {
        foreach (var move in flight) move.Cancella();
        isAttacking = false;
        TarselTween.Scala(Owner, 0, StopTime);
    }
}
