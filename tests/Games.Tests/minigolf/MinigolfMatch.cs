using Corvane.Lumira.Minigolf;

/// <summary>A match at the first putt.</summary>
internal sealed class MinigolfMatch : IDisposable
{
    public MinigolfMatch(bool cpu = false)
    {
        Game = Match.Open<ControllerMinigolf>("12_MINIGOLF", cpu);
        Match.PlayUntil(() => Game.canTap || Game.IsRolling);
    }

    public ControllerMinigolf Game { get; }

    /// <summary>Whoever is in turn pulls back that far, seen from their own end.</summary>
    public void Putt(Vector2 pull)
    {
        Match.PlayUntil(() => Game.canTap);
        Game.Lancia(Game.pallinaRigid.Position - Game.Turn.Forward * pull);
        Match.PlayUntil(() => !Game.IsRolling);
    }

    /// <summary>Lets putts end as told: O is in the burrow, and - is not.</summary>
    public void Play(string putts)
    {
        foreach (var putt in putts)
        {
            Match.PlayUntil(() => Game.canTap);
            Game.Lancia(Game.pallinaRigid.Position - Vector2.UnitY);
            if (putt == 'O') Game.PallaInBuca();
            else Game.PallaFerma();
            Match.Play(1.2f);
        }
    }

    public void Dispose() => EngineLoop.Reset();
}
