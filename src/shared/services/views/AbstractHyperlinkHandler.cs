namespace Corvane.Shared;

/// <summary>Answers to clicks on the links of its label, and to keys, which go from one link to the next.</summary>
public abstract class AbstractHyperlinkHandler : Selectable
{
    private int chosen;

    protected override Rect FocusedArea => Links.ElementAtOrDefault(chosen).Area;

    private List<(string Id, Rect Area)> Links => Get<Label>()?.FindLinks() ?? [];

    public override void OnClicked(PointerEvent pointer)
    {
        if (Get<Label>()?.LinkAt(pointer.Position) is { } linkID) OnLinkIDClick(linkID);
    }

    protected abstract void OnLinkIDClick(string linkID);

    protected override void Confirm()
    {
        if (Links.ElementAtOrDefault(chosen).Id is { } linkID) OnLinkIDClick(linkID);
    }

    protected override bool TakeArrow(MenuKey key)
    {
        var links = Links;
        var next = chosen + (key is MenuKey.Right or MenuKey.Down ? 1 : key is MenuKey.Left or MenuKey.Up ? -1 : 0);
        if (next == chosen || next < 0 || next >= links.Count) return false;

        // Up and down lead out of a line, and on only if the other link stands in another one.
        if (key is MenuKey.Up or MenuKey.Down && links[next].Area.Y == links[chosen].Area.Y) return false;
        chosen = next;
        Display.Invalidate();
        return true;
    }
}
