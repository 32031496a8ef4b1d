public sealed class AnimationTests
{
    private readonly TestWorld world = new();
    private readonly List<string> log = [];
    private readonly SceneObject item = new("figure");

    [Fact]
    public void ALoopCallsItsActionsOncePerRoundAndAClipTellsItsEnd()
    {
        var player = item.Add<ClipPlayer>();
        player.Add(new AnimationClip("walk", 0.5f) { Loops = true }.At(0, () => log.Add("left")).At(0.25f, () => log.Add("right")));
        player.Add(new AnimationClip("jump", 0.5f).X(item.Transform, Curve.Through((0, 0), (0.5f, 5))).At(0.5f, () => log.Add("landed")));
        player.Finished += clip => log.Add($"{clip.Name} over");
        player.Play("walk");
        world.Play(0.9f);
        player.Play("jump");
        player.Speed = 2;
        world.Play(0.1f);
        Assert.Equal(2, item.Transform.Position.X, 3);
        world.Play(1);
        Assert.Equal(["left", "right", "left", "right", "landed", "jump over"], log);
        player.NormalizedTime = 0.2f;
        Assert.Equal(1, item.Transform.Position.X, 3);
    }

    [Fact]
    public void AnAnimatorFollowsItsParametersAndFadesTheShortWay()
    {
        var body = item.Transform;
        var animator = item.Add<Animator>(a =>
        {
            a.Add(new AnimationClip("Idle", 1) { Loops = true }.Angle(body, Curve.Through((0, 350))));
            a.Add(new AnimationClip("Walk", 1) { Loops = true }.Angle(body, Curve.Through((0, 10))));
            a.Add(new AnimationClip("Jump", 0.5f).Angle(body, Curve.Through((0, 90))));
            a.Connect("Idle", "Walk", fade: 0.2f).When("IsWalking");
            a.Connect("Walk", "Idle").Unless("IsWalking");
            a.Connect(Animator.AnyState, "Jump").When("Leap");
            a.Connect("Jump", "Idle").AtEnd();
        });
        animator.StateEnded += state => log.Add($"{state} ended");
        world.Play(0.1f);
        Assert.Equal("Idle", animator.CurrentState());

        animator.Set("IsWalking", true);
        world.PlayFrames(1 + 6);
        Assert.Equal("Walk", animator.CurrentState());
        Assert.Equal(0, Rotations.Difference(0, body.Angle), 0.01f);

        animator.Trigger("Leap");
        world.PlayFrames(1);
        Assert.Equal("Jump", animator.CurrentState());
        world.Play(0.25f);
        Assert.Equal(0.5f, animator.NormalizedTime(), 3);
        animator.Set("IsWalking", false);
        world.Play(0.3f);
        Assert.Equal("Idle", animator.CurrentState());
        Assert.Equal(["Jump ended"], log);
    }

    [Fact]
    public void AParameterCanTakeThePlaceOfTime()
    {
        var animator = item.Add<Animator>();
        animator.Add(new AnimationClip("Rest", 1));
        animator.Add(new AnimationClip("Bend", 2).X(item.Transform, Curve.Through((0, 0), (2, 8))), timeParameter: "Blend");
        animator.Set("Blend", 0.25f);
        animator.CrossFade("Bend", 0.1f);
        world.Play(0.05f);
        Assert.Equal(1, item.Transform.Position.X, 3);
        world.Play(1);
        Assert.Equal(2, item.Transform.Position.X, 3);
    }

    [Fact]
    public void ATimelineShowsAnyMomentAndPlaysFromMarkerToMarker()
    {
        var body = item.Transform;
        var timeline = item.Add<Timeline>();
        timeline.Add(2, new AnimationClip("back", 1).X(body, Curve.Through((0, 5), (1, 0))));
        timeline.Add(0, new AnimationClip("forth", 1).X(body, Curve.Through((0, 0), (1, 5))).At(0.5f, () => log.Add("half")));
        timeline.Mark("second", 2).Mark("first", 0).At(2.5f, () => log.Add("late"));
        timeline.Finished += () => log.Add("finished");

        foreach (var (time, x) in new[] { (2.5f, 2.5f), (1.5f, 5f), (3f, 0f), (0.2f, 1f) })
        {
            timeline.Time = time;
            Assert.Equal(x, body.Position.X, 3);
        }

        timeline.Play(timeline.Markers[0], timeline.Markers[1]);
        world.Play(2.5f);
        Assert.Equal(["half", "finished"], log);
        Assert.Equal(2, timeline.Time);
        Assert.Equal(["first", "second"], timeline.Markers.Select(marker => marker.Name));

        timeline.Loops = true;
        timeline.Play(timeline.Markers[1]);
        world.Play(2);
        Assert.Equal(["late", "late"], log[2..]);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void EvenStepsAlongAPathAreEquallyLong(bool closed)
    {
        var path = new SplinePath([new(0, 0, 0), new(1, 0, 0), new(9, 1, 0), new(8, 7, 0), new(1, 5, 0)], closed);
        var steps = Enumerable.Range(0, 200)
            .Select(i => Vector3.Distance(path.PointAlong(i / 200f), path.PointAlong((i + 1) / 200f)))
            .ToList();
        Assert.InRange(steps.Max() / steps.Min(), 1, 1.05f);
        Assert.Equal(path.Length, steps.Sum(), path.Length * 0.001f);

        var ahead = Vector3.Normalize(path.PointAlong(0.301f) - path.PointAlong(0.299f));
        Assert.True(Vector3.Dot(ahead, path.TangentAlong(0.3f)) > 0.999f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void APathKnowsWhatLiesBesideItAndWhereAPointIsNearest(bool closed)
    {
        var path = new SplinePath([new(-4, 0, 0), new(0, 3, 0), new(4, 0, 0), new(0, -3, 0)], closed);
        for (var share = 0.05f; share < 1; share += 0.1f)
        {
            Assert.Equal(0.5f, Vector3.Distance(path.PointAlong(share), path.Beside(share, -0.5f)), 4);
            Assert.Equal(share, path.NearestTo(path.Beside(share, 0.5f)), 0.005f);
            Assert.Equal(share, path.NearestTo(path.Beside(share, -0.5f)), 0.005f);
        }
    }
}
