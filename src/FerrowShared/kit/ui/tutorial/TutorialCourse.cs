namespace Corvane.FerrowShared;

/// <summary>What moves through a tutorial's pages.</summary>
internal abstract class TutorialCourse
{
    /// <summary>Finds what the tutorial is made of: a timeline with markers, or an animator with the states "Step1", "Step2" and so on.</summary>
    public static TutorialCourse? Of(SceneObject tutorial, int[] markerIndexes, int pages)
    {
        if (tutorial.GetInChildren<Timeline>() is { } timeline)
        {
            Enforce.Equal(markerIndexes.Length, pages);
            return new TimelineCourse(timeline, markerIndexes);
        }

        var animator = tutorial.GetInChildren<Animator>();
        return Enforce.NotNullEngine(animator, "Neither director nor animator found?") ? new AnimatorCourse(animator) : null;
    }

    public abstract void Show(int step);

    /// <summary>The page's animation began anew since the last time that was asked.</summary>
    public abstract bool HasStartedOver();

    private sealed class AnimatorCourse(Animator animator) : TutorialCourse
    {
        private int rounds;

        public override void Show(int step)
        {
            animator.Play($"Step{step + 1}");
            rounds = 0;
        }

        public override bool HasStartedOver()
        {
            // A little early, so that the eye is drawn before the next round begins.
            var before = rounds;
            rounds = (int)(animator.NormalizedTime() + 0.06f);
            return rounds > before;
        }
    }

    private sealed class TimelineCourse(Timeline timeline, int[] markerIndexes) : TutorialCourse
    {
        private float lastTime;

        public override void Show(int step)
        {
            if (!Enforce.LessThan(step, markerIndexes.Length)) return;
            var (index, markers) = (markerIndexes[step], timeline.Markers);
            if (!Enforce.LessThan(index, markers.Count)) return;
            timeline.Play(markers[index], index + 1 < markers.Count ? markers[index + 1] : null);
            lastTime = timeline.Time;
        }

        public override bool HasStartedOver()
        {
            var before = lastTime;
            lastTime = timeline.Time;
            return lastTime < before;
        }
    }
}
