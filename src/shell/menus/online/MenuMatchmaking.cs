using System.Collections;

/// <summary>Looks for a rival somewhere in the world, whom the computer then plays.</summary>
public sealed class MenuMatchmaking : MenuInterfaccia
{
    private const float SecondsUntilHidden = 1;

    private Action? _onCompletedCallback;
    private bool _startMatchmaking;
    private float _matchmakingTimer;

    public SceneObject _player2Flag { get; set; } = null!;
    public SceneObject _playerSearchAnimation { get; set; } = null!;
    public AudioSource _searchingAudio { get; set; } = null!;
    public AudioSource _matchFoundAudio { get; set; } = null!;

    /// <summary>Bounds of the search, in seconds.</summary>
    public Vector2 _searchMinDurationRange { get; set; } = new(1.6f, 5);

    public float _searchStartDelay { get; set; } = 0.3f;

    /// <summary>Seconds in which the rival is shown before the match begins.</summary>
    public float _foundOpponentDelay { get; set; } = 1.6f;

    public void SetActive(bool active) => Owner.Active = active;

    public void StartMatchmaking(Action completedCallback)
    {
        CountriesManager.instance!.UpdateCountryRival();
        _onCompletedCallback = completedCallback;
        _startMatchmaking = true;
        _matchmakingTimer = 0;
        _player2Flag.Active = false;
        _playerSearchAnimation.Active = true;
        Entra();
        Run(PlaySearchSound());
    }

    /// <summary>There is a connection: the search may end.</summary>
    public void FoundOpponent()
    {
        if (Owner.ActiveInHierarchy) Run(FoundOpponentRoutine());
        else Log.Info("Menu_Matchmaking is not active in the scene");
    }

    public void StopMatchmaking()
    {
        StopSequences();
        _searchingAudio.Stop();
        Esci();
    }

    public override void Chiudi() => StopMatchmaking();

    protected override void OnFrame()
    {
        if (_startMatchmaking) _matchmakingTimer += Clock.Delta;
    }

    private IEnumerator PlaySearchSound()
    {
        yield return Wait.Seconds(_searchStartDelay);
        _searchingAudio.Play();
    }

    private IEnumerator FoundOpponentRoutine()
    {
        // A new bound in every frame: mostly a short search, now and then a long one.
        while (_matchmakingTimer < Randomness.Range(_searchMinDurationRange)) yield return null;

        _playerSearchAnimation.Active = false;
        _player2Flag.Appari();
        _searchingAudio.Stop();
        _matchFoundAudio.Play();
        _startMatchmaking = false;
        _matchmakingTimer = 0;
        yield return Wait.Seconds(_foundOpponentDelay);

        ThreadUtil.CallLater(SecondsUntilHidden, () => Owner.Active = false);
        _onCompletedCallback?.Invoke();
    }
}
