namespace Engine;

/// <summary>What a text says at which time of a <see cref="Timeline"/>. In between it is empty.</summary>
public sealed class TextTrack
{
    private static readonly Line Nothing = new(0, 0, "", Color.White);

    private readonly List<Line> lines = [];
    private readonly Timeline timeline;
    private readonly TextRenderer text;
    private Line? shown;

    internal TextTrack(Timeline timeline, TextRenderer text)
    {
        this.timeline = timeline;
        this.text = text;
    }

    public TextTrack Say(float from, float to, string text, Color color)
    {
        lines.Add(new Line(from, to, text, color));
        timeline.Reach(to);
        return this;
    }

    internal void Show(float time)
    {
        var line = Nothing;
        foreach (var candidate in lines)
        {
            if (time >= candidate.From && time < candidate.To) line = candidate;
        }

        if (line == shown) return;
        shown = line;
        (text.Text, text.Color) = (line.Text, line.Color);
    }

    private sealed record Line(float From, float To, string Text, Color Color);
}
