/// <summary>Starts an animated tutorial at one of its steps.</summary>
public sealed class TutorialStepsScript : Component
{
    private Timeline playableDirector = null!;

    /// <param name="tutorialStep">Counts the timeline's markers from 0.</param>
    public void loop(int tutorialStep)
    {
        var marker = playableDirector.Markers[tutorialStep];
        playableDirector.Play();
        playableDirector.Time = marker.Time;
    }

    protected override void OnCreated() => playableDirector = Get<Timeline>()!;
}
