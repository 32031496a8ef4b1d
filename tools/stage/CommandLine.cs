using System.Globalization;

/// <summary>The words of a command. Where one is wrong, a <see cref="FormatException"/> says what.</summary>
internal sealed class CommandLine(IEnumerable<string> arguments)
{
    private readonly Queue<string> words = new(arguments);

    /// <summary>The word whose value is read.</summary>
    private string option = "";

    /// <summary>Lets each word that has a meaning do what it says.</summary>
    /// <param name="other">Takes the words that have none and aren't options.</param>
    public void Read<T>(T options, IReadOnlyDictionary<string, Action<T, CommandLine>> meanings, Action<string> other)
    {
        while (words.TryDequeue(out var word))
        {
            option = word;
            if (meanings.TryGetValue(word, out var apply)) apply(options, this);
            else if (word.StartsWith('-')) throw new FormatException($"There is no option {word}.");
            else other(word);
        }
    }

    public string Read() => words.TryDequeue(out var value) ? value : throw new FormatException($"{option} needs a value.");

    /// <summary>Nothing where the next word is another option, or there is none.</summary>
    public string ReadUnlessOption() => words.TryPeek(out var next) && !next.StartsWith('-') ? words.Dequeue() : "";

    public float ReadNumber()
    {
        var text = Read();
        return float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && number >= 0
            ? number
            : throw new FormatException($"{option} needs a number, not {text}.");
    }

    public Vector2 ReadSize()
    {
        var text = Read();
        var sides = text.Split('x');
        return sides.Length == 2 && int.TryParse(sides[0], out var width) && int.TryParse(sides[1], out var height) && width > 0 && height > 0
            ? new Vector2(width, height)
            : throw new FormatException($"{option} needs a size like 1920x1080, not {text}.");
    }

    public T ReadChoice<T>() where T : struct, Enum
    {
        var text = Read();
        return Enum.TryParse<T>(text, ignoreCase: true, out var value) && Enum.IsDefined(value)
            ? value
            : throw new FormatException($"{option} is one of {string.Join(", ", Enum.GetNames<T>()).ToLowerInvariant()}, not {text}.");
    }
}
