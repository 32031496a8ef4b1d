/// <summary>What <see cref="Eyes"/> show.</summary>
public enum Mood
{
    /// <summary>They follow their target.</summary>
    Awake,

    Asleep,
    Ouch,
    Hooray,
}
