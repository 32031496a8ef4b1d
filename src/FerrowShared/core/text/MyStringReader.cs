namespace Corvane.FerrowShared;

/// <summary>Goes through a text, forward only.</summary>
public sealed class MyStringReader(string s)
{
    public int pos;

    public string s { get; } = s;

    public bool Finished => pos >= s.Length;

    public char Read() => s[pos++];

    public char ReadChar() => Read();

    public char Peek() => s[pos];

    public char PeekChar() => Peek();

    /// <summary>The text up to the next separator, or all that is left.</summary>
    public string ReadToSeparator(char separator = ' ', bool consumeSeparator = true)
    {
        var end = s.IndexOf(separator, pos);
        if (end < 0) return ReadToEnd();
        var result = s[pos..end];
        pos = consumeSeparator ? end + 1 : end;
        return result;
    }

    /// <summary>False when no separator was left; the result is the rest then.</summary>
    public bool TryReadToSeparator(out string result, char separator = ' ', bool consumeSeparator = true)
    {
        result = "";
        if (Finished) return false;
        var hasSeparator = s.IndexOf(separator, pos) >= 0;
        result = ReadToSeparator(separator, consumeSeparator);
        return hasSeparator;
    }

    public string ReadToEnd()
    {
        var rest = s[pos..];
        pos = s.Length;
        return rest;
    }
}
