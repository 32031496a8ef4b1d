using System.Collections;

public sealed class TweenTests
{
    private readonly TestWorld world = new();
    private readonly SceneObject item = new("item");

    public static TheoryData<string, Func<SceneObject, Tween>, Func<SceneObject, float>, float, float> Tweens => new()
    {
        { "linear", o => TarselTween.MuoviX(o, 10, 1), X, 5, 10 },
        { "eased", o => TarselTween.MuoviX(o, 10, 1).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica), X, 7.5f, 10 },
        { "a falling name still arrives", o => TarselTween.MuoviX(o, 10, 1).SetCurvaAnimazione(TipoCurvaAnimazione.LogaritmicaInversa), X, 7.5f, 10 },
        { "overshoots", o => TarselTween.MuoviX(o, 10, 1).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut), X, 10.877f, 10 },
        { "bounces", o => TarselTween.MuoviX(o, 10, 1).SetCurvaAnimazione(TipoCurvaAnimazione.BounceOut), X, 7.656f, 10 },
        { "delayed", o => TarselTween.MuoviX(o, 10, 0.5f).SetDelay(0.25f), X, 5, 10 },
        { "from", o => TarselTween.MuoviX(o, 10, 1).SetFrom(20), X, 15, 10 },
        { "added", o => TarselTween.Muovi(o, 4, 0, 0, 1).SetFrom(new Vector3(3, 0, 0)).SetAdditivo(), X, 5, 7 },
        { "at once", o => TarselTween.MuoviX(o, 10, 0), X, 10, 10 },
        { "out and back", o => TarselTween.Salta(o, new Vector3(2, 0, 0), 1), X, 2, 0 },
        { "shorter way round", o => TarselTween.RuotaZ(o, 340, 1), Angle, 350, 340 },
        { "full turn", o => TarselTween.RuotaZ(o, 360, 1).SetAdditivo(), Angle, 180, 0 },
        { "punch", o => TarselTween.Punch(o, 1.5f, 1, 1), o => o.Transform.LocalScale.Y, 1.5f, 1 },
        { "one axis", o => TarselTween.ScalaY(o, 3, 1), o => o.Transform.LocalScale.Y, 2, 3 },
        { "one axis leaves the others", o => TarselTween.ScalaY(o, 3, 1).SetFrom(0), o => o.Transform.LocalScale.X, 1, 1 },
        { "a turn from an angle leaves the others", o => TarselTween.RuotaZ(o, 90, 1).SetFrom(30), o => o.Transform.LocalAngles.X, 0, 0 },
    };

    [Theory]
    [MemberData(nameof(Tweens))]
    public void GoesItsWay(string what, Func<SceneObject, Tween> start, Func<SceneObject, float> read, float halfway, float end)
    {
        var tween = start(item);
        world.Play(0.5f);
        Assert.True(MathF.Abs(halfway - read(item)) < 0.02f, $"{what}: {read(item)} is not {halfway}.");
        world.Play(0.5f);
        Assert.True(MathF.Abs(end - read(item)) < 0.001f, $"{what}: {read(item)} is not {end}.");
        world.PlayFrames(1);
        Assert.False(TarselTween.IsTweening(tween));
    }

    [Fact]
    public void QueuedMovesJoinUpWhateverTheirOrder()
    {
        TarselTween.MuoviX(item, 0, 0.2f).SetDelay(0.3f);
        TarselTween.MuoviX(item, 10, 0.3f);
        var last = 0f;
        var turned = false;
        for (var frame = 0; frame < 31; frame++)
        {
            world.PlayFrames(1);
            turned |= X(item) == 10;
            Assert.True(MathF.Abs(X(item) - last) < 0.9f, "The object jumped.");
            last = X(item);
        }

        Assert.True(turned);
        Assert.Equal(0, X(item));
    }

    /// <summary>As a bird flies past: it dips and rises again.</summary>
    [Fact]
    public void AxesMoveAlone()
    {
        item.Transform.LocalPosition = new Vector3(0, 10, 3);
        TarselTween.MuoviX(item, 10, 1);
        TarselTween.MuoviY(item, 2, 0.5f);
        TarselTween.MuoviY(item, 8, 0.5f).SetDelay(0.5f);
        world.Play(0.5f);
        Assert.Equal(new Vector3(5, 2, 3), item.Transform.LocalPosition);
        world.Play(0.6f);
        Assert.Equal(new Vector3(10, 8, 3), item.Transform.LocalPosition);
    }

    [Fact]
    public void AStepSequenceThatWaitsAsLongFindsTheTweenDone()
    {
        var seen = 0f;
        item.Add<Host>().Run(Flow());
        world.Play(2);
        Assert.Equal(10, seen);

        IEnumerator Flow()
        {
            yield return null;
            TarselTween.MuoviX(item, 10, 0.7f);
            yield return Wait.Seconds(0.7f);
            seen = X(item);
        }
    }

    [Fact]
    public void TheFirstPictureAlreadyShowsTheStart()
    {
        TarselTween.MuoviX(item, 1, 1);
        world.PlayFrames(2);
        item.Add<Host>().Run(Flow());
        world.PlayFrames(1);
        Assert.Equal(20, X(item));

        IEnumerator Flow()
        {
            yield return null;
            TarselTween.Cancella(item);
            TarselTween.MuoviX(item, 10, 0.7f).SetFrom(20);
        }
    }

    [Fact]
    public void ATweenThatACallbackMakesAlreadyShowsItsStart()
    {
        item.Transform.LocalScale = Vector3.Zero;
        TarselTween.DelayedCall(item, () => TarselTween.Scala(item, 1, 1).SetFrom(0.25f), 0.1f);
        TarselTween.MuoviX(item, 10, 0.05f);
        world.PlayFrames(5);
        item.Transform.LocalScale = Vector3.One;
        while (item.Transform.LocalScale.X == 1) world.PlayFrames(1);
        Assert.Equal(0.25f, item.Transform.LocalScale.X);
    }

    [Fact]
    public void APausedTweenGoesOnWhereItStood()
    {
        var tween = TarselTween.MuoviX(item, 10, 1);
        world.Play(0.5f);
        tween.PauseTween();
        world.Play(2);
        Assert.Equal(5, X(item), 3);
        tween.PlayTween();
        world.Play(0.25f);
        Assert.Equal(7.5f, X(item), 3);
    }

    [Fact]
    public void ATweenThatIsPausedAtOnceLeavesItsObjectAloneAndEndsWithIt()
    {
        world.PlayFrames(1);
        var tween = TarselTween.MuoviX(item, 10, 1).SetFrom(20);
        tween.PauseTween();
        world.PlayFrames(2);
        Assert.Equal((0, true), (X(item), TarselTween.IsTweening(tween)));
        item.Destroy();
        world.PlayFrames(1);
        Assert.False(TarselTween.IsTweening(tween));
    }

    [Fact]
    public void OnlyUnscaledTweensRunWhileTheGameStandsStill()
    {
        var unscaled = new SceneObject("unscaled");
        var called = false;
        Clock.TimeScale = 0;
        TarselTween.MuoviX(item, 10, 0.5f);
        TarselTween.MuoviX(unscaled, 10, 0.5f).SetIgnoreTimeScale();
        TarselTween.DelayedCall(item, () => called = true, 0.5f);
        world.Play(1);
        Assert.Equal((0, 10, false), (X(item), X(unscaled), called));

        Clock.TimeScale = 2;
        world.Play(0.25f);
        Assert.Equal((10, true), (X(item), called));
    }

    [Fact]
    public void AFixedUpdateTweenMovesWithThePhysicsSteps()
    {
        TarselTween.MuoviX(item, 10, 1).SetRunOnFixedUpdate();
        world.Play(0.5f);
        Assert.Equal(Clock.PhysicsSteps * Clock.PhysicsStep * 10, X(item), 3);
    }

    [Fact]
    public void CancellingByObjectAndKindLeavesTheOthers()
    {
        var calls = new List<string>();
        TarselTween.MuoviX(item, 10, 1).SetOnComplete(() => calls.Add("moved")).SetOnCancel(() => calls.Add("cancelled"));
        var scaling = TarselTween.Scala(item, 2, 1).SetOnCancel(() => calls.Add("scaling cancelled"));
        var kept = TarselTween.RuotaZ(item, 90, 1).SetCancelable(false);
        TarselTween.DelayedCall(item, () => calls.Add("called"), 0.5f);
        world.PlayFrames(2);

        TarselTween.Cancella(item, TweenKind.Muovi);
        TarselTween.Cancella(item, TweenKind.DelayedCall);
        TarselTween.Cancella(scaling);
        TarselTween.CancellaTutti();
        world.Play(1);
        Assert.Equal(["scaling cancelled"], calls);
        Assert.Equal(1, kept.percentualeProgresso);
        Assert.False(TarselTween.IsTweening(item));
    }

    [Fact]
    public void ADestroyedObjectDropsItsTweensAndCalls()
    {
        var called = false;
        TarselTween.DelayedCall(item, () => called = true, 0.1f);
        var tween = TarselTween.MuoviX(item, 1, 0.1f).SetOnComplete(() => called = true).SetCancelable(false);
        item.Destroy();
        world.Play(1);
        Assert.False(called);
        Assert.False(TarselTween.IsTweening(tween));
    }

    [Fact]
    public void CallbacksMayStartAndCancelTweensAndFail()
    {
        var other = new SceneObject("other");
        var ticks = 0;
        TarselTween.DelayedCall(item, Tick, 0);
        TarselTween.DelayedCall(item, () => throw new InvalidOperationException("A callback that fails stops no other."), 0);
        TarselTween.MuoviX(item, 5, 0.2f).SetOnComplete(() =>
        {
            TarselTween.Cancella(other);
            TarselTween.MuoviX(item, 10, 0.2f);
        });
        TarselTween.MuoviX(other, 10, 1);
        world.Play(0.5f);
        Assert.Equal(10, X(item));
        Assert.InRange(X(other), 1.9f, 2.2f);
        Assert.Equal(30, ticks);

        void Tick()
        {
            ticks++;
            TarselTween.DelayedCall(item, Tick, 0);
        }
    }

    [Fact]
    public void ANewPunchEndsTheFormerOnes()
    {
        var running = TarselTween.Punch(item, tempo: 1);
        var waiting = TarselTween.Punch(item, tempo: 1).SetDelay(5);
        world.PlayFrames(10);
        var newest = TarselTween.Punch(item, new Vector3(1, 2, 1), 0.1f);
        world.PlayFrames(2);
        Assert.Equal((false, false, true), (TarselTween.IsTweening(running), TarselTween.IsTweening(waiting), TarselTween.IsTweening(newest)));
        world.Play(0.2f);
        Assert.Equal(Vector3.One, item.Transform.LocalScale);
    }

    [Fact]
    public void AShakenObjectComesBackToItsPlaceEvenWhenShakenAgain()
    {
        item.Transform.LocalPosition = new Vector3(1, 2, 3);
        TarselTween.Shake(item, 0.5f, 1);
        world.Play(0.2f);
        Assert.NotEqual(new Vector3(1, 2, 3), item.Transform.LocalPosition);
        TarselTween.Shake(item, 10, 0.03f, 0.2f, modificatoreAssi: new Vector3(1, 0, 0));
        world.Play(0.1f);
        Assert.Equal((2, 3), (item.Transform.LocalPosition.Y, item.Transform.LocalPosition.Z));
        world.Play(1);
        Assert.Equal(new Vector3(1, 2, 3), item.Transform.LocalPosition);
    }

    [Fact]
    public void AColourFadeReachesOnlyItsListener()
    {
        var shown = Color.Clear;
        TarselTween.Colore(item, Color.Black, Color.White, 0.5f)
            .SetCurvaAnimazione(TipoCurvaAnimazione.BackOut)
            .SetOnUpdate((Color color) => shown = color);
        world.Play(0.4f);
        Assert.Equal(Color.White, shown);
    }

    [Fact]
    public void RunningTweensAllocateNothing()
    {
        for (var i = 0; i < 200; i++)
        {
            var moving = new SceneObject("moving");
            TarselTween.Muovi(moving, Vector3.One, 10).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth).SetOnUpdate(static (float _) => { });
        }

        world.PlayFrames(100);
        var before = GC.GetAllocatedBytesForCurrentThread();
        world.PlayFrames(100);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    private static float X(SceneObject item) => item.Transform.Position.X;

    private static float Angle(SceneObject item) => item.Transform.Angle;

    private sealed class Host : Component;
}
