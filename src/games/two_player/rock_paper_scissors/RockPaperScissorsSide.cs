namespace Corvane.Lumira.RockPaperScissors;

/// <summary>What belongs to one of the two players.</summary>
public sealed class RockPaperScissorsSide
{
    public required Giocatore giocatore { get; init; }

    /// <summary>Its place is at the wrist, its head up from there.</summary>
    public required SceneObject hand { get; init; }

    /// <summary>The draw order of the hand.</summary>
    public required SortingGroup group { get; init; }

    /// <summary>The figures that the hand can show, by <see cref="RockPaperScissorsController.RPSType"/>.</summary>
    public required PuppetHead[] figures { get; init; }

    /// <summary>Where the effects of this side's win play.</summary>
    public required Transform shinePosition { get; init; }

    public required Transform hitPosition { get; init; }

    /// <summary>Shown when the side chose nothing.</summary>
    public required SceneObject noPress { get; init; }

    /// <summary>The hand's degrees while it is shown, from 0 to 1.</summary>
    public required Curve noPressAngle { get; init; }

    /// <summary>The buttons that animate, and what marks the chosen one, both by figure.</summary>
    public required SceneObject[] buttons { get; init; }

    public required SceneObject[] highlights { get; init; }

    /// <summary>Where the hand begins.</summary>
    public Vector3 origin { get; set; }

    public RockPaperScissorsController.RPSType choice { get; set; }

    /// <summary>Rounds won.</summary>
    public int score { get; set; }

    public Sequence? buttonAnimationRoutine { get; set; }

    /// <summary>The figure that the hand shows.</summary>
    public PuppetHead shown => Array.Find(figures, figure => figure.Owner.Active)!;
}
