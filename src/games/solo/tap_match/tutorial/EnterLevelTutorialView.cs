namespace Corvane.Lumira.TapMatch;

/// <summary>Comes with a certain level, until that is won.</summary>
public abstract class EnterLevelTutorialView : TutorialView
{
    public TutorialLevel level { get; set; }

    /// <summary>A glove.</summary>
    public SceneObject pointerHolder { get; set; } = null!;

    protected void PointTo(Vector3 position) => pointerHolder.Transform.Position = position;
}
