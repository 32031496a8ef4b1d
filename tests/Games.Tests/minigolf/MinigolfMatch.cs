using Corvane.Lumira.Minigolf;

/// <summary>A match at the first putt.</summary>
internal sealed class MinigolfMatch
{
    public MinigolfMatch(bool cpu = false)
    {
        Game = Match.Open<ControllerMinigolf>("60_MINIGOLF", cpu);
        Match.PlayUntil(() => Game.canTap || Game.IsRolling);
    }

    public ControllerMinigolf Game { get; }

    /// <param name="angle">Beside the straight way to the burrow.</param>
    public void Putt(float strength, float angle = 0)
    {
        Match.PlayUntil(() => Game.canTap);
        var way = Vector2.Normalize(Game.buca.Transform.Position2D - Game.pallinaRigid.Position);
        Game.Lancia(Game.pallinaRigid.Position - strength * Rotations.Turn(way, angle));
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
}
