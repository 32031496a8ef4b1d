namespace Corvane.Shared;

/// <summary>Answers to clicks on the links of its label.</summary>
public abstract class AbstractHyperlinkHandler : Component, IPointerHandler
{
    void IPointerHandler.OnClicked(PointerEvent pointer)
    {
        if (Get<Label>()?.LinkAt(pointer.Position) is { } linkID) OnLinkIDClick(linkID);
    }

    protected abstract void OnLinkIDClick(string linkID);
}
