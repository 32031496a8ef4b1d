namespace Corvane.NPlayers.Yazy;

/// <summary>One of the five dice and its place on the tray.</summary>
public sealed class DicePlace : Component
{
    public int currentDiceValue => dice.Value;

    /// <summary>It is held back from the next roll.</summary>
    public bool isSelected { get; private set; }

    public Die dice { get; set; } = null!;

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
        star.Owner.Scompari();
        if (!dice.Owner.Active) dice.Owner.Appari();
        Run(dice.Roll(diceValue, duration));
    }

    public void PlayYazyParticle() => Effects.Sparkles(Transform.Position, Palette.Sun.Base);
}
