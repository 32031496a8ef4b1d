/// <summary>
/// What tells people of different kinds apart, whatever they play. Times are in seconds, ways in the playfield's pixels.
/// </summary>
internal sealed record Skill
{
    private static readonly Skill Average = new()
    {
        Reaction = 0.25f,
        Choice = 0.45f,
        Timing = 0.06f,
        Misjudges = 0.08f,
        HandSpeed = 2400,
        AimedWidth = 55,
        SecondsPerBit = 0.08f,
        Notices = 0.8f,
        Absent = 0.03f,
    };

    private static readonly Skill Beginner = new()
    {
        Reaction = 0.32f,
        Choice = 0.7f,
        Timing = 0.09f,
        Misjudges = 0.13f,
        HandSpeed = 1700,
        AimedWidth = 70,
        SecondsPerBit = 0.1f,
        Notices = 0.5f,
        Absent = 0.07f,
    };

    private static readonly Skill Good = new()
    {
        Reaction = 0.21f,
        Choice = 0.35f,
        Timing = 0.03f,
        Misjudges = 0.05f,
        HandSpeed = 3200,
        AimedWidth = 40,
        SecondsPerBit = 0.065f,
        Notices = 0.97f,
        Absent = 0.01f,
    };

    /// <summary>From something that is seen to the hand that answers it.</summary>
    public required float Reaction { get; init; }

    /// <summary>
    /// The time from something that is seen to the hand when there is something to choose. Games in which one thinks add their
    /// own.
    /// </summary>
    public required float Choice { get; init; }

    /// <summary>Standard deviation of a moment that was foreseen.</summary>
    public required float Timing { get; init; }

    /// <summary>Standard deviation of a judged speed, in each direction, as a share of it.</summary>
    public required float Misjudges { get; init; }

    /// <summary>How far a finger that steers goes in a second.</summary>
    public required float HandSpeed { get; init; }

    /// <summary>How wide a thing is that the person hits nearly always: hits scatter over it.</summary>
    public required float AimedWidth { get; init; }

    /// <summary>What each halving of the target, or doubling of the way, costs a hand that goes there.</summary>
    public required float SecondsPerBit { get; init; }

    /// <summary>The share of threats and chances that they see.</summary>
    public required float Notices { get; init; }

    /// <summary>The share of the time in which they look elsewhere.</summary>
    public required float Absent { get; init; }

    /// <summary>Standard deviation of a hit in each direction, so that 96% lie within the aimed width.</summary>
    public float Scatter => AimedWidth / 4.13f;

    public static Skill Of(Kind kind) => kind switch
    {
        Kind.Good => Good,
        Kind.Average => Average,
        _ => Beginner,
    };

    /// <summary>Fitts's law: how long a hand takes to a thing that far away. One that already hovers over it only goes down.</summary>
    public float TravelTime(float way) => way < AimedWidth ? 0 : SecondsPerBit * MathF.Log2(way / AimedWidth + 1);
}
