public sealed class LookTests
{
    private readonly TestWorld world = new();
    private readonly SceneObject root = new("game");

    /// <summary>The burst is drawn 120 pixels wide.</summary>
    [Theory]
    [InlineData(10, 120)]
    [InlineData(16, 120)]
    public void APictureIsAsLargeOnThePlayfieldAsItIsDrawn(float height, float pixels)
    {
        var camera = root.AddCamera(Palette.Floors.Mint, height);
        var later = new Template("piece", piece => piece.AddPicture("effects/burst", 0)).Instantiate(new SceneObject("pieces", root));
        world.Play(0.1f);
        var bounds = later.Get<SpriteRenderer>()!.Bounds;
        Assert.Equal(pixels, camera.WorldToScreen(new(bounds.Right, 0, 0)).X - camera.WorldToScreen(new(bounds.X, 0, 0)).X, 1);
    }

    [Fact]
    public void ARolledDieShowsAllNumbersAndStopsOnTheLast()
    {
        var die = root.AddDie(1, 0);
        var roll = root.Add<DiceUIBehavior>(item => (item.dice, item.rollDiceSpeed, item.animateDiceRoll) = (die, 0.1f, true));
        var seen = new HashSet<int>();
        for (var i = 0; i < 100; i++)
        {
            world.Play(0.1f);
            seen.Add(die.Value);
        }

        var last = die.Value;
        roll.animateDiceRoll = false;
        world.Play(0.5f);
        Assert.Equal((6, last), (seen.Count, die.Value));
    }

    /// <summary>A game asks for them while it is built, when nothing on it is there yet.</summary>
    [Fact]
    public void LidsHangOnTheirEyes()
    {
        var owl = new Template("owl", owl => owl.AddFace().Lids = Palette.Leaf.Shade).Instantiate(Vector3.Zero, root);
        world.Play(0.1f);
        Assert.Equal(Palette.Leaf.Shade, Assert.Single(owl.GetAllInChildren<SpriteRenderer>(), picture => picture.Owner.Name == "Lids").Color);
    }

    [Fact]
    public void FeetStayWhereTheyAreWhileTimeStandsStill()
    {
        root.AddCamera(Palette.Floors.Mint);
        var figure = root.AddFigure("effects/burst", 0, face: null);
        var feet = figure.AddFeet("effects/burst", Vector2.UnitX, feet => feet.Stride = 1);
        Clock.TimeScale = 0;
        world.Play(0.1f);
        Assert.All(feet.Soles, sole => Assert.Equal(0, sole.LocalPosition.Y));
    }

    [Fact]
    public void AShakeIsSeenAndFadesAndMovesNothingUnderAFinger()
    {
        var camera = root.AddCamera(Palette.Floors.Mint);
        world.Play(0.1f);
        var finger = new Vector2(200, 300);
        var place = camera.ScreenToWorld(finger);
        camera.Push(Vector2.UnitY);
        world.Play(0.1f);
        Assert.NotEqual(0, camera.Sway.Y);
        Assert.Equal(place, camera.ScreenToWorld(finger));
        camera.Shake();
        world.Play(1);
        Assert.Equal(Vector2.Zero, camera.Sway);
    }

    /// <summary>Both bats are at the same place of the world, a quarter of a view to the right of the middle.</summary>
    [Theory]
    [InlineData(Side.Red, -5)]
    [InlineData(Side.Blue, 5)]
    public void ASideHasAViewOfItsOwnAndEffectsFindTheirPlaceInFrontOfIt(Side side, float height)
    {
        var views = root.AddSplitScreen(Palette.Floors.Mint, Palette.Ink, height: 10, Layers.Mask("red"), Layers.Mask("blue"));
        world.Play(0.1f);
        var bat = new SceneObject("bat", root) { Layer = Layers.Get(side == Side.Red ? "red" : "blue") };
        var place = new Vector3(views[side].View.Width / 4, 0, 0);
        bat.Transform.Position = place;
        Assert.Equal(new Vector2(0.75f * Screen.Width, Screen.Height * (side == Side.Red ? 0.25f : 0.75f)), Screen.PlaceOf(bat));
        Assert.Equal(place with { Y = height }, views.InFront(side, place));
    }

    /// <summary>Two units to the right in the window, and one up. Where the playfield lies, its top is at the right.</summary>
    [Theory]
    [InlineData(false, 2, 1)]
    [InlineData(true, -1, 2)]
    public void InAWideWindowSomeStandElsewhere(bool fieldLies, float x, float y)
    {
        root.AddCamera(Palette.Floors.Mint).LiesDown = fieldLies;
        Display.WindowSize = new Vector2(1920, 1080);
        var pupil = root.AddItem(0, -4).InWideWindow(2, 1);
        world.Play(0.1f);
        Assert.Equal(new Vector2(x, y), pupil.Transform.Position2D);
        Display.WindowSize = Screen.Size;
        world.Play(0.1f);
        Assert.Equal(new Vector2(0, -4), pupil.Transform.Position2D);
    }

    /// <summary>What leaves red's place on the right comes into blue's in a wide window, and is out of sight in an upright one.</summary>
    [Theory]
    [InlineData(1920, 1080, true)]
    [InlineData(720, 1280, false)]
    public void TwoPlacesAreOneSceneryInAWideWindowAndTwoInAnUprightOne(int width, int height, bool areJoined)
    {
        Display.WindowSize = new Vector2(width, height);
        var places = root.AddTwoPlaces(Palette.Floors.Mint, Palette.Ink, height: 5);
        world.Play(0.1f);
        var halfAView = new Vector3(places.Distance / 2, 0, 0);
        var edge = places.Views.Red.WorldToScreen(places.Red.Transform.Position + halfAView);
        var blueEdge = places.Views.Blue.WorldToScreen(places.Blue.Transform.Position - halfAView);
        Assert.Equal(areJoined, Vector2.Distance(edge, blueEdge) < 0.01f);
        Assert.Equal(areJoined, Layers.Contains(places.Views.Red.LayerMask, places.Blue.Layer));
        Assert.Equal(Screen.MiddleOf(Side.Blue), Screen.PlaceOf(places.Blue));
    }

    [Fact]
    public void ARingRunsOutInTimeAndSaysSo()
    {
        var ended = false;
        var ring = root.AddRing(2, Palette.Sun, 0);
        ring.RunOut(2, () => ended = true);
        world.Play(1);
        Assert.Equal(0.5f, ring.Value, 1);
        Assert.False(ended);
        world.Play(1.1f);
        Assert.Equal((0, true), (ring.Value, ended));
    }

    [Fact]
    public void WhatIsLostAtStakeComesBackOnlyWhenItIsWonBack()
    {
        var lives = root.AddStakes("effects/burst", 3, 1, 0);
        lives.Left = 1;
        lives.Left--;
        lives.Left = 2;
        world.Play(0.5f);
        Assert.Equal([1, 1, 0.25f], lives.Items.Select(life => life.Get<SpriteRenderer>()!.Color.A));
    }

    [Fact]
    public void AFigureFeelsWithItsWholeBody()
    {
        var figure = root.AddFigure("effects/burst", 0);
        world.Play(0.1f);
        figure.Grieve();
        world.Play(0.1f);
        Assert.Equal(Mood.Ouch, figure.Eyes.Shown);
        Assert.True(figure.Transform.LocalScale.Y < 1);
        figure.Rejoice();
        world.Play(2);
        Assert.Equal((Mood.Hooray, 0, 1), (figure.Eyes.Shown, figure.Transform.LocalPosition.Y, figure.Transform.LocalScale.Y));
    }

    /// <summary>A wide window shows more than the playfield beside it.</summary>
    [Fact]
    public void AFingerBesideThePlayfieldBelongsToTheSideOfItsHalf()
    {
        var touched = new List<Side>();
        root.AddCamera(Palette.Floors.Mint);
        foreach (var side in Enum.GetValues<Side>()) root.AddHalf(side).eventiTocco.onPress += _ => touched.Add(side);
        world.Play(0.1f);
        Fingers.Press(1, new Vector2(-300, 630));
        Fingers.Press(2, new Vector2(1000, 650));
        world.Play(0.1f);
        Assert.Equal([Side.Red, Side.Blue], touched.Order());
    }
}
