namespace Engine;

/// <summary>Everything below the object is sorted among itself and drawn as one, at this layer and order.</summary>
public sealed class SortingGroup : Component
{
    public int SortingLayer { get; set; }

    public int SortingOrder { get; set; }
}
