using Corvane.Shared.Ads.Admob;
using Corvane.Shared.Ads.AdMob;
using static Corvane.Shared.Ads.Admob.IABTCFUtil.PurposeConsent;

public sealed class ConsentTests
{
    private readonly TestWorld world = new();
    private readonly ScriptedService service = new();
    private readonly List<string> steps = [];

    [Theory]
    [InlineData("", "", "ump_update ump_load_and_show")]
    [InlineData("", "closed", "ump_update ump_load_and_show")]
    [InlineData("offline", "", "ump_update")]
    [InlineData(null, "", "ump_update")]
    [InlineData("", null, "ump_update ump_load_and_show")]
    public void TheStartGoesOnWhateverTheServiceAnswers(string? update, string? form, string expectedSteps)
    {
        (service.UpdateAnswer, service.FormAnswer) = (update, form);
        var start = ThreadUtil.StartCoroutine(new UMPManager(service).ShowOnStartCo((key, _) => steps.Add(key)));
        world.Play(301);
        Assert.True(start.Finished);
        Assert.Equal(expectedSteps, string.Join(' ', steps));
        Assert.Equal((update, form) == ("", ""), world.LoggedLines.Contains("UMPManager: ConsentInformation shown"));
    }

    [Theory]
    [InlineData("1111111111", ConsentStatus.Obtained, true)]
    [InlineData("1011111111", ConsentStatus.Obtained, false)]
    [InlineData("11", ConsentStatus.Obtained, false)]
    [InlineData("", ConsentStatus.NotRequired, true)]
    [InlineData("", ConsentStatus.Required, false)]
    public void SilenceIsARefusalWhereConsentIsNeeded(string stored, ConsentStatus status, bool expected)
    {
        service.Status = status;
        new OutsideServices { Consent = service }.Connect();
        Preferences.SetString("IABTCF_PurposeConsents", stored);
        Assert.Equal(expected, IABTCFUtil.hasConsentsOrNotSet(
            [SELECT_BASIC_ADS, CREATE_PERSONALIZED_ADS_PROFILE, SELECT_PERSONALIZED_ADS]));
    }

    [Fact]
    public void WithoutAServiceNoAdsAreRequestedAndNobodyIsAsked()
    {
        var inert = UMPManager.instance;
        Assert.Equal((true, false, false), (inert.consentNotRequired, inert.umpApplies, inert.canRequestAds));
        var start = ThreadUtil.StartCoroutine(inert.ShowOnStartCo((_, _) => { }));
        world.Play(0.1f);
        Assert.True(start.Finished);
    }

    /// <summary>Answers with an error's text, with an empty one when all is well, or never.</summary>
    private sealed class ScriptedService : IConsentService
    {
        public string? UpdateAnswer { get; set; }

        public string? FormAnswer { get; set; }

        public ConsentStatus Status { get; set; }

        public bool CanRequestAds => true;

        public void Update(bool underAgeOfConsent, Action<string?> done) => Answer(UpdateAnswer, done);

        public void LoadAndShowFormIfRequired(Action<string?> dismissed) => Answer(FormAnswer, dismissed);

        public void ShowPrivacyOptionsForm(Action<string?> dismissed) => dismissed(null);

        private static void Answer(string? answer, Action<string?> handler)
        {
            if (answer is not null) handler(answer.Length > 0 ? answer : null);
        }
    }
}
