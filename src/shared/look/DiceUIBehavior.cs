/// <summary>Shows a number on a die, or one after the other while it is rolled.</summary>
public sealed class DiceUIBehavior : Component
{
    private float timer;

    public Die dice { get; set; } = null!;

    /// <summary>Seconds between two numbers.</summary>
    public float rollDiceSpeed { get; set; }

    /// <summary>When the rolling stops, the last one that it showed.</summary>
    public int diceNumber { get; set; } = 1;

    public bool animateDiceRoll { get; set; }

    public void RollDice()
    {
        timer -= Clock.Delta;
        if (timer > 0) return;
        timer = rollDiceSpeed;
        diceNumber = Randomness.Range(1, 7);
        dice.Show(diceNumber);
    }

    protected override void OnFrame()
    {
        if (animateDiceRoll) RollDice();
        else dice.Show(diceNumber);
    }
}
