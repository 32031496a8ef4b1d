/// <summary>What <see cref="Eyes"/> show.</summary>
public enum Mood
{
    /// <summary>The eyes follow their target.</summary>
    Awake,

    Asleep,
    Ouch,
    Hooray,
}
