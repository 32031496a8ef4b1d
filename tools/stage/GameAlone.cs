using System.Text.RegularExpressions;

/// <summary>
/// Until it is disposed of, nothing is seen of the interface that all matches share, and nothing that people of another
/// language couldn't read, nor the bubble or sign that shows nothing else. Buttons stay, as people press them.
/// </summary>
internal sealed partial class GameAlone : IDisposable
{
    private readonly List<Component> hidden = [];

    public GameAlone()
    {
        var words = Scenes.FindAll<Label>().Where(label => Letters().IsMatch(label.Text)).Select(label => label.Owner)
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
    }

    private static List<Visible> FindParts(SceneObject words)
    {
        var holder = words.Transform.Parent is { Children.Count: 1 } parent && parent.Owner.Get<Button>() is null ? parent.Owner : words;
        return (words.GetInParents<Announcement>()?.Owner ?? holder).GetAllInChildren<Visible>();
    }

    [GeneratedRegex(@"\p{L}{2}")]
    private static partial Regex Letters();
}
