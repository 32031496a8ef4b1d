using System.Text.RegularExpressions;

/// <summary>
/// Until it is disposed of, nothing is seen of the interface that all matches share, and nothing that people of another
/// language couldn't read, nor the bubble or sign that shows nothing else. A button stays, with a tick instead of its word.
/// </summary>
internal sealed partial class GameAlone : IDisposable
{
    private const string Tick = "<size=200%>✓</size>";

    private readonly List<Component> hidden = [];
    private readonly List<(Label Label, string Word)> ticked = [];

    public GameAlone()
    {
        var labels = Scenes.FindAll<Label>().Where(label => Letters().IsMatch(label.Text)).ToLookup(label => label.Owner.GetInParents<Button>() is not null);
        foreach (var label in labels[true])
        {
            ticked.Add((label, label.Text));
            label.Text = Tick;
        }

        var words = labels[false].Select(label => label.Owner)
            .Concat(Scenes.FindAll<TextRenderer>().Where(text => Letters().IsMatch(text.Text)).Select(text => text.Owner));
        var parts = words.SelectMany(FindParts).Distinct().Concat<Component>(Scenes.FindAll<Canvas>().Where(canvas => canvas.BelongsToWindow));
        foreach (var part in parts.Where(part => part.Enabled).ToList())
        {
            part.Enabled = false;
            hidden.Add(part);
        }
    }

    public void Dispose()
    {
        foreach (var part in hidden) part.Enabled = true;
        foreach (var (label, word) in ticked) label.Text = word;
    }

    private static List<Visible> FindParts(SceneObject words)
    {
        var holder = words;
        while (holder.Transform.Parent is { Children.Count: 1 } parent) holder = parent.Owner;
        return (words.GetInParents<Announcement>()?.Owner ?? holder).GetAllInChildren<Visible>();
    }

    [GeneratedRegex(@"\p{L}{2}")]
    private static partial Regex Letters();
}
