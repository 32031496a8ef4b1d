using System.Text.RegularExpressions;

/// <summary>
/// Until it is disposed of, nothing is seen that people of another language couldn't read, nor the bubble or sign that shows
/// nothing else.
/// </summary>
internal sealed partial class HiddenWords : IDisposable
{
    private readonly List<Visible> hidden = [];

    public HiddenWords()
    {
        var words = Scenes.FindAll<Label>().Where(label => Letters().IsMatch(label.Text)).Select(label => label.Owner)
            .Concat(Scenes.FindAll<TextRenderer>().Where(text => Letters().IsMatch(text.Text)).Select(text => text.Owner));
        foreach (var part in words.SelectMany(FindParts).Distinct().Where(part => part.Enabled))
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
        var holder = words.Transform.Parent is { Children.Count: 1 } parent ? parent.Owner : words;
        return (words.GetInParents<Announcement>()?.Owner ?? holder).GetAllInChildren<Visible>();
    }

    [GeneratedRegex(@"\p{L}{2}")]
    private static partial Regex Letters();
}
