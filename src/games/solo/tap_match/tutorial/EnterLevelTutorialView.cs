namespace Corvane.Lumira.TapMatch;

/// <summary>Comes with a certain level, until that is won.</summary>
public abstract class EnterLevelTutorialView : TutorialView
{
    public TutorialLevel level { get; set; }

    /// <summary>A glove.</summary>
    public SceneObject pointerHolder { get; set; } = null!;

    /// <summary>What the glove points to, wherever a changed window takes it.</summary>
    protected Transform? Target { get; set; }

    protected override void OnLateFrame()
    {
        if (Target is not null) pointerHolder.Transform.Position = Target.Position;
    }
}
