namespace Corvane.NPlayers.BadBison;

/// <content>What comes next, when, and from which end.</content>
public sealed partial class ControllerBadBison
{
    /// <summary>Beside the usual pause, from the start of the countdown to the first hazard.</summary>
    private const float FirstPause = 2.45f;

    /// <summary>Between two hazards at least, in seconds.</summary>
    private const float Gap = 0.1f;

    private int repetitionCount;
    private float nextHazardAttackTime;
    private Vector2 currentDelayBetweenHazardAttacks;
    private BaseEnemyBadBison? lastEnemy;

    /// <summary>For each difficulty.</summary>
    public BadBisonTempo[] Tempos { get; set; } = [];

    /// <summary>By how much the pauses shrink after each hazard, in seconds.</summary>
    public float hazardDelayDecreaseAfterEachAttack { get; set; }

    /// <summary>How much more often hazards come from the computer's end for each point of its lead.</summary>
    public float hazardSpawnChanceEnemySide { get; set; }

    public int maxReperitionOfSameHazard { get; set; }

    public BaseEnemyBadBison[] enemies { get; set; } = [];

    public BaseEnemyBadBison? currentEnemy { get; private set; }

    public BadBisonTempo Tempo { get; private set; } = null!;

    private void SetCurrentDifficultyValues(Difficulty difficulty)
    {
        Tempo = difficulty.Pick(Tempos[0], Tempos[1], Tempos[2]);
        currentDelayBetweenHazardAttacks = Tempo.Pause;
        nextHazardAttackTime = Clock.Now + FirstPause + Randomness.Range(Tempo.Pause);
    }

    private void HazardAttackTimer()
    {
        if (Clock.Now < nextHazardAttackTime) return;
        var fromRight = GetDirection();
        var enemy = currentEnemy = ChooseEnemy();
        var delay = Randomness.Range(enemy.delayAfterSound);
        foreach (var eyes in new[] { playerRed.Figure.Eyes, playerBlue.Figure.Eyes }.Concat(Audience.Select(pup => pup.Eyes)))
        {
            (eyes.Mood, eyes.Target) = (Mood.Awake, enemy.Transform);
        }

        enemy.PlayStartVisuals(fromRight, delay);
        TarselTween.DelayedCall(Owner, () => Release(enemy, fromRight), delay);
        botBadBison.SetDodge(CalculateBotSuccess());

        var shorter = currentDelayBetweenHazardAttacks - new Vector2(hazardDelayDecreaseAfterEachAttack);
        currentDelayBetweenHazardAttacks = Vector2.Max(shorter, Tempo.ShortestPause);
        nextHazardAttackTime = Clock.Now + enemy.duration + delay + Gap + Randomness.Range(currentDelayBetweenHazardAttacks);
    }

    private void Release(BaseEnemyBadBison enemy, bool fromRight)
    {
        if (!gameWon) enemy.Attack(fromRight);
    }

    private BaseEnemyBadBison ChooseEnemy()
    {
        var choices = repetitionCount < maxReperitionOfSameHazard ? enemies : [.. enemies.Where(enemy => enemy != lastEnemy)];
        var enemy = TarselFramework.RandomElemento(choices)!;
        repetitionCount = enemy == lastEnemy ? repetitionCount + 1 : 1;
        return lastEnemy = enemy;
    }

    /// <summary>True when it comes from the right, which is blue's end.</summary>
    private bool GetDirection()
    {
        var lead = Side.Blue.IsComputer ? Math.Max(0, -GetDifferenceInScores()) : 0;
        return Randomness.Value < 0.5f + hazardSpawnChanceEnemySide * lead;
    }

    private bool CalculateBotSuccess() =>
        TarselFramework.Lerpa(Tempo.BotSuccess, Math.Clamp(difficultyCalculated, 0, 1)) > Randomness.Range(0, 100);
}
