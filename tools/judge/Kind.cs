/// <summary>Kinds of people.</summary>
internal enum Kind
{
    /// <summary>Presses everything at random and fast, and looks at nothing.</summary>
    Blind,
    Beginner,
    Average,
    Good,

    /// <summary>Each does one dull thing all the time.</summary>
    Tricks,
}
