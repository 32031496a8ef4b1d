namespace Corvane.NPlayers.DriveAhead;

/// <summary>Who sits in a car: an enormous head below a hard hat that is far too small.</summary>
public sealed class Driver : Component
{
    public Eyes Eyes { get; set; } = null!;

    public void Suffer() => Eyes.Mood = Mood.Ouch;
}
