using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.TapMatch;

/// <summary>Explains something with a speech bubble, while fingers can do nothing else.</summary>
public abstract class TutorialView : Component
{
    private const float FaintAlpha = 0.21f;
    private const float FadeTime = 0.4f;

    private int buttonLocks;

    /// <summary>All that is seen of it.</summary>
    public SceneObject step { get; set; } = null!;

    protected static LevelView levelView => LevelView.instance;

    public abstract void Activate();

    public override string ToString() => Owner.Name;

    protected void Done() => TutorialsView.instance!.Deactivate(this);

    protected IEnumerator FadeInStepCo()
    {
        LevelController.gameView.ShowUIScore(false);
        step.Active = true;
        yield return GameObjectUtil.CrossFadeAlphaCo(step, FaintAlpha, 1, FadeTime);
    }

    protected IEnumerator FadeOutStepCo()
    {
        yield return GameObjectUtil.CrossFadeAlphaCo(step, 1, FaintAlpha, FadeTime);
        step.Active = false;
        LevelController.gameView.ShowUIScore(true);
    }

    /// <summary>Only the buttons on and below the object go on working.</summary>
    protected void LockButtons(SceneObject? except = null)
    {
        if (except is null) ButtonExtension.DisableButtons();
        else ButtonExtension.WhitelistButtons(except);
        buttonLocks++;
    }

    protected void RestoreButtons()
    {
        ButtonExtension.RestoreButtons();
        buttonLocks--;
    }

    /// <summary>Whoever leaves in the middle finds working buttons next time.</summary>
    protected override void OnDestroyed()
    {
        while (buttonLocks > 0) RestoreButtons();
    }
}
