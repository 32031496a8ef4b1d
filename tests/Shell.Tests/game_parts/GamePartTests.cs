public sealed class GamePartTests
{
    private readonly TestWorld world = new();

    [Theory]
    [InlineData(0.5f, 0, 0.5f, 0)]
    [InlineData(3, 0, 1, 0)]
    [InlineData(0, -4, 0, -1)]
    public void TheStickPointsToItsFingerButNoFartherThanOne(float x, float y, float directionX, float directionY)
    {
        var joystick = AddJoystick(out var area);
        var finger = area.CreaToccoVirtuale(new Vector3(x, y, 0), usaPosizioneWorld: true)!;
        world.Play(0.1f);
        Assert.Equal(new Vector2(directionX, directionY), joystick.direzione);
        Assert.Equal(directionX, joystick.manopola.Transform.Position.X, 0.05f);

        var other = area.CreaToccoVirtuale(new Vector3(-1, 1, 0), usaPosizioneWorld: true)!;
        world.Play(0.1f);
        Assert.Equal(new Vector2(directionX, directionY), joystick.direzione);
        area.DistruggiTocco(finger);
        area.DistruggiTocco(other);
        world.Play(0.5f);
        Assert.Equal((Vector2.Zero, 0f), (joystick.direzione, joystick.manopola.Transform.Position.X));

        joystick.direzione = Vector2.UnitX;
        world.Play(0.5f);
        Assert.Equal((Vector2.UnitX, 1f), (joystick.direzione, joystick.manopola.Transform.Position.X));
    }

    [Fact]
    public void AButtonIsClickedPressedAndReleasedAfterTheStart()
    {
        var told = new List<string>();
        var button = new SceneObject("Button").Add<Bottone>(bottone =>
        {
            bottone.callback.onTap.AddRuntimeListener(() => told.Add("tap"));
            bottone.callback.onPress.AddRuntimeListener(() => told.Add("press"));
            bottone.callback.onRelease.AddRuntimeListener(() => told.Add("release"));
        });
        new SceneObject("Start").Add<InizializzaEventSystem>(start => start.bottone = button.Owner);
        world.Play(0.5f);
        Assert.Equal(["tap", "press", "release"], told);
    }

    /// <summary>Leaving out a mark, or driving over some of them again, completes nothing.</summary>
    [Theory]
    [InlineData(4, "0 1 2 3 0 1 2 3 0", 2)]
    [InlineData(4, "1 2 0 3 0", 1)]
    [InlineData(4, "1 3 0", 0)]
    [InlineData(4, "1 2 3 2 1 2 3 0", 1)]
    [InlineData(4, "3 2 1 0", 0)]
    [InlineData(1, "0 0", 0)]
    public void ALapCountsWhenAllMarksWerePassedInTheirOrder(int marks, string way, int completed)
    {
        var laps = new Laps(marks);
        Assert.Equal(completed, way.Split(' ').Count(mark => laps.Pass(int.Parse(mark))));
    }

    [Fact]
    public void ATutorialStepIsFoundByTimeWhateverTheOrderOfItsMarkers()
    {
        var tutorial = new SceneObject("Tutorial");
        var timeline = tutorial.Add<Timeline>();
        timeline.Mark("last", 4).Mark("first", 1).Mark("second", 2);
        tutorial.Add<TutorialStepsScript>().loop(1);
        Assert.Equal((2f, true), (timeline.Time, timeline.IsPlaying));
    }

    [Fact]
    public void ATutorialsTextSaysWhatBelongsToTheMoment()
    {
        var tutorial = new SceneObject("Tutorial");
        var text = tutorial.Add<TextRenderer>();
        var timeline = tutorial.Add<Timeline>();
        timeline.Mark("aim", 0).Mark("throw", 2);
        timeline.AddText(text).Say(0, 1, "Aim!", Color.White).Say(2, 3, "Now!", Palette.Red.Base);
        var steps = tutorial.Add<TutorialStepsScript>();
        foreach (var (step, said) in new[] { (1, "Now!"), (0, "Aim!") })
        {
            steps.loop(step);
            Assert.Equal(said, text.Text);
        }

        world.Play(1.5f);
        Assert.Equal("", text.Text);
        world.Play(1);
        Assert.Equal(("Now!", Palette.Red.Base), (text.Text, text.Color));
    }

    [Fact]
    public void AFlashEndsInTheColourOfTheSide()
    {
        var sprite = new SceneObject("Part").Add<SpriteRenderer>();
        var parts = new SceneObject("Parts").Add<PartiDaColorare>(parts => parts.listaSprite.Add(sprite));
        parts.ColoraBlu();
        parts.Lampeggia();
        Assert.Equal(Color.White, sprite.Color);
        world.Play(0.5f);
        Assert.Equal(Palette.Blue.Base.R, sprite.Color.R, 0.001f);
        Assert.Equal(Vector3.One, sprite.Transform.LocalScale);
    }

    [Fact]
    public void ASoundFollowsTheSpeedAndFadesAtRestButKeepsItsPitch()
    {
        var ball = new SceneObject("Ball");
        var source = ball.Add<AudioSource>();
        ball.Add<SuonoInBaseAVelocita>(sound => (sound.myAudioSource, sound.target, sound.pitch) = (source, ball.Transform, true));
        for (var i = 0; i < 120; i++)
        {
            ball.Transform.Position += Vector3.UnitX;
            world.Play(Clock.FrameLength);
        }

        Assert.Equal(0.5f, source.Volume, 0.01f);
        Assert.Equal(1.1f, source.Pitch, 0.01f);
        world.Play(2);
        Assert.Equal(0, source.Volume, 0.01f);
        Assert.InRange(source.Pitch, 1, 1.1f);
    }

    private static Joystick AddJoystick(out Touchable area)
    {
        new SceneObject("Camera").Add<Camera>();
        var stick = new SceneObject("Stick");
        stick.Add<CircleCollider2D>(circle => circle.Radius = 5);
        area = stick.Add<Touchable>();
        var joystick = stick.Add<Joystick>(joystick => (joystick.manopola, joystick.orientatoSuAsseY) = (new SceneObject("Knob"), false));
        area.eventiTocco.onPress += joystick.OnPress;
        area.eventiTocco.onKeep += joystick.OnKeep;
        area.eventiTocco.onRelease += joystick.OnRelease;
        return joystick;
    }
}
