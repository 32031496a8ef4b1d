using System.Collections;

namespace Corvane.NPlayers.Yazy;

/// <summary>One of the five dice and its place on the tray.</summary>
public sealed class DicePlace : Component
{
    public int currentDiceValue => dice.Value;

    /// <summary>It is held back from the next roll, and takes a nap.</summary>
    public bool isSelected { get; private set; }

    public Die dice { get; set; } = null!;

    public DieBody Body { get; set; } = null!;

    public SceneObject selectedDice { get; set; } = null!;

    /// <summary>Lies there until the first roll brings the die.</summary>
    public SpriteRenderer star { get; set; } = null!;

    /// <summary>Where a glove points at the die without covering it.</summary>
    public SceneObject Grip { get; set; } = null!;

    /// <summary>Takes the die away until the next roll.</summary>
    public void Clear(Side side)
    {
        SetSelected(false);
        star.Sprite = Sprite.Load($"dice/star-{side.Name}", 1);
        star.Owner.Appari();
        Body.Owner.Active = false;
    }

    public void SetSelected(bool state)
    {
        if (state == isSelected) return;
        isSelected = Body.IsAsleep = state;
        if (state) selectedDice.Appari();
        else selectedDice.Scompari();
    }

    public void RotateDice(int diceValue, float duration) => Run(RotateRoutine(diceValue, duration));

    public void PlayYazyParticle() => Effects.Sparkles(Transform.Position, Palette.Sun.Base);

    private IEnumerator RotateRoutine(int diceValue, float duration)
    {
        star.Owner.Active = Body.Head.Active = false;
        Body.Owner.Active = true;
        yield return dice.Roll(diceValue, duration);
        Body.Head.Appari();
    }
}
