namespace Corvane.Lumira.TapMatch;

/// <summary>Comes with a certain level, until that is won.</summary>
public abstract class EnterLevelTutorialView : TutorialView
{
    public TutorialLevel level { get; set; }
}
