namespace Corvane.NPlayers.Yazy;

/// <summary>One of the five dice and its place on the tray.</summary>
public sealed class DicePlace : Component
{
    private static readonly Vector3 Hop = new(0, 0.15f, -1);

    /// <summary>The face that it shows, or will show when it has stopped.</summary>
    public int currentDiceValue { get; private set; } = 1;

    /// <summary>It is held back from the next roll.</summary>
    public bool isSelected { get; private set; }

    public DiceSpinner dice { get; set; } = null!;

    public SceneObject selectedDice { get; set; } = null!;

    /// <summary>Lies in the place while it waits for a roll.</summary>
    public Image star { get; set; } = null!;

    /// <summary>Takes the die away until the next roll.</summary>
    public void Clear(Color starColor)
    {
        SetSelected(false);
        dice.Owner.Scompari();
        star.Color = starColor;
        star.Owner.Appari();
    }

    public void SetSelected(bool state)
    {
        if (state == isSelected) return;
        isSelected = state;
        if (state) selectedDice.Appari();
        else selectedDice.Scompari();
    }

    public void RotateDice(int diceValue, float duration)
    {
        currentDiceValue = diceValue;
        star.Owner.Scompari();
        if (!dice.Owner.Active) dice.Owner.Appari();
        Run(dice.Spin(diceValue, new Vector3(DrawTurns(), DrawTurns(), DrawTurns()), duration));
        TarselTween.Salta(dice.Owner, Hop, duration).SetOnComplete(() => TarselTween.Punch(dice.Owner, 1.12f, tempo: 0.2f));
    }

    public void PlayYazyParticle() => Effects.Sparkles(Transform.Position, Palette.Sun.Base);

    private static int DrawTurns() => Randomness.Range(1, 3);
}
