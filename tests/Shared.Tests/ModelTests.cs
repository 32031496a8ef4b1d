using System.Globalization;

public sealed class ModelTests
{
    private static readonly DateTime Evening = new(2024, 2, 29, 18, 30, 5);

    private readonly TestWorld world = new();

    [Theory]
    [InlineData("en-US", "it-IT")]
    [InlineData("it-IT", "en-US")]
    [InlineData("ar-SA", "ar-SA")]
    public void EveryKindOfFieldComesBackInAnyLanguage(string written, string read)
    {
        CultureInfo.CurrentCulture = new CultureInfo(written);
        var model = new Sample("7") { Whole = -3, Half = 0.5f, Text = "a, b", Flag = true, Exact = 1234.1 / 3, Time = Evening };
        model.Save();

        world.Restart();
        CultureInfo.CurrentCulture = new CultureInfo(read);
        var again = new Sample("7");
        again.Load();
        Assert.Equal((-3, 0.5f, "a, b", true, 1234.1 / 3, Evening), (again.Whole, again.Half, again.Text, again.Flag, again.Exact, again.Time));
        Assert.Equal(DateTimeKind.Unspecified, again.Time.Kind);
        Assert.Null(again.Choice);
        Assert.Equal("2024-02-29 18:30:05Z", Preferences.GetString("Sample.7.Time"));
    }

    [Fact]
    public void FormerTextsAndDamagedOnesAreRead()
    {
        Preferences.SetString("Sample.Time", "29/02/2024 18:30:05");
        Preferences.SetInt("Sample.Exact", 42);
        Preferences.SetInt("Sample.Choice", 0);
        var model = new Sample(null);
        model.Load();
        Assert.Equal((Evening, 42, false), (model.Time, model.Exact, model.Choice));

        Preferences.SetString("Sample.Time", "yesterday");
        Preferences.SetString("Sample.Exact", "lots");
        model.Load();
        Assert.Equal((default, 1.5), (model.Time, model.Exact));
        Assert.Contains("Couldn't parse yesterday", world.LoggedLines);
    }

    [Fact]
    public void TheUserKeepsOneNameAndAnOpenChoice()
    {
        var user = LumiraUser.instance;
        Assert.Equal((true, null, false), (user.hapticFeedbackEnabled, user.targetedAds, user.startConsentGiven));
        (user.hapticFeedbackEnabled, user.countrySelected, user.startConsentGivenAt) = (false, "IT", world.Calendar.Utc);
        user.Save();

        world.Restart();
        var again = new LumiraUser();
        Assert.Equal((user.id, false, null, true, "IT"),
            (again.id, again.hapticFeedbackEnabled, again.targetedAds, again.startConsentGiven, again.countrySelected));
    }

    [Fact]
    public void HighscoresGoByLocalDays()
    {
        var scores = TemporalHighscores.FindOrInitialize("game", 1);
        scores.TrackScore(50);
        world.Calendar.Utc = new DateTime(2024, 5, 10, 22, 30, 0, DateTimeKind.Utc);
        Assert.Equal((0, 50, 50), (scores.GetToday(), scores.GetWeek(), scores.GetAllTime()));
        scores.TrackScore(20.5);
        scores.TrackScore(10);

        world.Restart();
        scores = TemporalHighscores.FindOrInitialize("game", 1);
        Assert.Equal((20.5, 50), (scores.GetTodayAsDouble(), scores.GetWeekAsDouble()));
        world.Calendar.Utc += TimeSpan.FromDays(6);
        Assert.Equal((0, 20.5, 50), (scores.GetToday(), scores.GetWeekAsDouble(), scores.GetMonth()));
        world.Calendar.Utc += TimeSpan.FromDays(40);
        scores.TrackScore(1);
        Assert.Equal((1, 1, 50), (scores.GetToday(), scores.GetMonth(), scores.GetAllTime()));
    }

    [Fact]
    public void ScoresOfAClockThatWasAheadLeaveTodayOpen()
    {
        var scores = TemporalHighscores.FindOrInitialize("game", 1);
        scores.TrackScore(30);
        world.Calendar.Utc += TimeSpan.FromDays(10);
        scores.TrackScore(90);
        world.Calendar.Utc -= TimeSpan.FromDays(9);
        Assert.Equal((0, 90, 90), (scores.GetToday(), scores.GetWeek(), scores.GetAllTime()));

        scores.TrackScore(20);
        Assert.Equal((20, 90), (scores.GetToday(), scores.GetWeek()));
        world.Calendar.Utc += TimeSpan.FromDays(6);
        Assert.Equal((0, 20, 90), (scores.GetToday(), scores.GetWeek(), scores.GetMonth()));
    }

    private sealed class Sample(string? id) : ModelBase(id)
    {
        public int Whole { get; set; }

        public float Half { get; set; }

        public string Text { get; set; } = "";

        public bool Flag { get; set; }

        public bool? Choice { get; set; }

        public double Exact { get; set; }

        public DateTime Time { get; set; }

        public override void Save()
        {
            SetPrefInt(nameof(Whole), Whole);
            SetPrefFloat(nameof(Half), Half);
            SetPrefString(nameof(Text), Text);
            SetPrefBool(nameof(Flag), Flag);
            SetPrefDouble(nameof(Exact), Exact);
            SetPrefDateTime(nameof(Time), Time);
            base.Save();
        }

        public override void Load()
        {
            Whole = GetPrefInt(nameof(Whole));
            Half = GetPrefFloat(nameof(Half));
            Text = GetPrefString(nameof(Text));
            Flag = GetPrefBool(nameof(Flag));
            Choice = GetPrefBoolNull(nameof(Choice));
            Exact = GetPrefDoubleWithIntFallback(nameof(Exact), 1.5);
            Time = GetPrefDateTime(nameof(Time));
        }
    }
}
