/// <summary>Counts laps past numbered marks: none may be left out, and driving back gains nothing.</summary>
public sealed class Laps(int marks)
{
    /// <summary>The mark passed last; 0 is start and finish.</summary>
    public int Last { get; private set; }

    /// <summary>The mark that counts next.</summary>
    public int Next => Last + 1 < marks ? Last + 1 : 0;

    /// <summary>True when the mark completes a lap.</summary>
    public bool Pass(int mark)
    {
        if (mark == Last || mark != Next) return false;
        Last = mark;
        return mark == 0;
    }
}
