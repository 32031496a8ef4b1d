namespace Corvane.Shared;

public static class EventSystemUtil
{
    /// <summary>Every part that was put on no other layer is on this one.</summary>
    private const string UsualLayer = "UI";

    /// <summary>Whether a part of the user interface on that layer lies under the point.</summary>
    public static bool IsOverUI(string uiLayerName, Vector2 screenPosition)
    {
        var layer = Layers.Get(uiLayerName);
        return UserInterface.ObjectsAt(screenPosition)
            .Exists(item => item.Layer == layer || (uiLayerName == UsualLayer && item.Layer == Layers.Default));
    }
}
