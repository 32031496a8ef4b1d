namespace Engine;

/// <summary>Takes the tags out of a text. What is no tag, or makes no sense as one, stays text.</summary>
internal static class TextTags
{
    /// <summary>The parts of the text between the tags.</summary>
    public static List<(string Text, TextStyle Style)> Read(string text)
    {
        var parts = new List<(string, TextStyle)>();
        var open = new List<(string Name, TextStyle Before)>();
        var (style, start, at) = (new TextStyle(), 0, 0);
        while ((at = text.IndexOf('<', at)) >= 0)
        {
            var end = text.IndexOf('>', at);
            if (end < 0) break;
            if (Apply(text[(at + 1)..end], style, open) is not { } next)
            {
                at++;
                continue;
            }

            if (at > start) parts.Add((text[start..at], style));
            (style, start, at) = (next, end + 1, end + 1);
        }

        if (start < text.Length) parts.Add((text[start..], style));
        return parts;
    }

    /// <summary>The style after a tag, or none when it is no tag.</summary>
    private static TextStyle? Apply(string tag, in TextStyle style, List<(string Name, TextStyle Before)> open)
    {
        if (tag.StartsWith('/'))
        {
            var opened = open.FindLastIndex(item => item.Name == tag[1..]);
            if (opened < 0) return null;
            var before = open[opened].Before;
            open.RemoveRange(opened, open.Count - opened);
            return before;
        }

        var (name, value) = tag.IndexOf('=') is var sign and >= 0 ? (tag[..sign], tag[(sign + 1)..].Trim('"')) : (tag, "");
        var hasMeasure = TextMeasure.TryParse(value, out var measure);
        TextStyle? changed = name switch
        {
            "b" => style with { Bold = true },
            "link" => style with { Link = value },
            "color" when TryReadColor(value, out var color) => style with { Color = color },
            "size" when hasMeasure => style with { Size = measure },
            "voffset" when hasMeasure => style with { Rise = measure },
            "line-height" when hasMeasure => style with { LineHeight = measure },
            _ => null,
        };
        if (changed is not null) open.Add((name, style));
        return changed;
    }

    private static bool TryReadColor(string value, out Color color)
    {
        color = default;
        if (value is not ['#', .. { Length: 6 or 8 } digits] || !digits.All(char.IsAsciiHexDigit)) return false;
        color = Color.Hex(value);
        return true;
    }
}
