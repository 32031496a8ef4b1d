namespace Engine;

/// <summary>Everything below the object is sorted among itself and drawn as one, at this order.</summary>
public sealed class SortingGroup : Component
{
    public SortingGroup() => Sorting = new DrawPlace(this);

    public int SortingOrder { get => Sorting.Order; set => Sorting.Order = value; }

    internal DrawPlace Sorting { get; }

    internal override void OnRunningChanged() => DrawOrder.GroupsChanged();
}
