/// <summary>What both play for. It leans towards a side that needs one more point, and says how many win if nothing else does.</summary>
public sealed class Cup : Component
{
    private const float Lean = 15;
    private const float LeaningTime = 0.35f;

    internal SceneObject Bowl { get; set; } = null!;

    internal Image RedGoal { get; set; } = null!;

    internal Image BlueGoal { get; set; } = null!;

    internal Label Number { get; set; } = null!;

    /// <summary>The side that nearly has it.</summary>
    public Side? LeansTo
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Show(RedGoal.Owner, value == Side.Red);
            Show(BlueGoal.Owner, value == Side.Blue);
            TarselTween.RuotaZ(Bowl, value switch { Side.Red => Lean, Side.Blue => -Lean, _ => 0 }, LeaningTime)
                .SetIgnoreTimeScale().SetCancellaTweenSimili().SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        }
    }

    /// <summary>A match begins, whatever the cup was doing when the last one was left.</summary>
    internal void StandStraight()
    {
        LeansTo = null;
        TarselTween.Cancella(Bowl);
        Bowl.Transform.LocalAngle = 0;
    }

    private static void Show(SceneObject goal, bool show)
    {
        if (show) goal.Appari();
        else goal.Active = false;
    }
}
