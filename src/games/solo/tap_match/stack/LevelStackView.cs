namespace Corvane.Lumira.TapMatch;

/// <summary>Where the tray's tiles lie.</summary>
public sealed class LevelStackView : SingletonBaseView<LevelStackView>
{
    /// <summary>Holds the tiles in the tray, as large as they are there.</summary>
    public SceneObject itemHolderChild { get; set; } = null!;

    public IReadOnlyList<Transform> slots { get; set; } = [];

    /// <summary>The row goes on behind the last slot, for tiles that leave at once.</summary>
    public Vector3 GetSlotPosition(int index) => slots[0].Position + index * (slots[1].Position - slots[0].Position);
}
