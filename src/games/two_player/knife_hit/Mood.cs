namespace Corvane.Lumira.KnifeHit;

/// <summary>What a <see cref="Face"/> can show.</summary>
public enum Mood
{
    Awake = 0,
    Asleep = 1,
    Hurt = 2,
    Happy = 3,
}
