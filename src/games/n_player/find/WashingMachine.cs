using System.Collections;

namespace Corvane.NPlayers.Find;

/// <summary>A side's washing machine.</summary>
public sealed class WashingMachine : Component
{
    private const int mediumHapticsOnError = 2;
    private const float delayOnHapticsError = 0.25f;

    private Sequence? cooldown;

    public FindDisc Disc { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public Transizione wrongSelectionSymbol { get; set; } = null!;

    /// <summary>How long nobody may choose here.</summary>
    public Gauge CooldownLeft { get; set; } = null!;

    /// <summary>Pours out when its side has won.</summary>
    public Particles Foam { get; set; } = null!;

    /// <summary>The last choice was wrong, and it is too early for the next.</summary>
    public bool IsCoolingDown => cooldown is { Finished: false };

    public void RejectItem(FindItem item, float seconds)
    {
        wrongSelectionSymbol.Transform.Position = item.Transform.Position;
        wrongSelectionSymbol.Appari();
        CooldownLeft.RunOut(seconds);
        Figure.Eyes.Show(Mood.Ouch);
        Grey(true);
        cooldown?.Stop();
        cooldown = Run(WrongSelectionRoutine(seconds));
    }

    public void EndCooldown()
    {
        cooldown?.Stop();
        wrongSelectionSymbol.Scompari();
        Grey(false);
    }

    /// <summary>Takes the colours from its laundry, or gives them back.</summary>
    public void Grey(bool isGrey)
    {
        foreach (var item in Disc.SpawnedFindItems) item.ToggleGreyScale(isGrey);
    }

    private IEnumerator WrongSelectionRoutine(float seconds)
    {
        for (var i = 0; i < mediumHapticsOnError; i++)
        {
            Haptic.MediumFeedback();
            yield return Wait.Seconds(delayOnHapticsError);
        }

        yield return Wait.Seconds(seconds - mediumHapticsOnError * delayOnHapticsError);
        EndCooldown();
    }
}
