using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Darts;

/// <summary>Players throw in turns and count down. Whoever comes to exactly 0 wins; a dart that is too much does not count.</summary>
public sealed class ControllerDarts : LevelController
{
    private const float PressPause = 0.15f;
    private const float ThrowPause = 0.2f;
    private const float FlyInTime = 0.5f;

    /// <summary>Seconds for which a word is read before the score comes, and by which the next dart is later.</summary>
    private const float WordTime = 1;

    /// <summary>Where a hit's score stands.</summary>
    private const float AboveHit = 0.85f;
    private const float HighestScore = 2.1f;
    private const float ScoreReach = 1.5f;

    private const float WinnersHeight = 1.6f;
    private const float SignDistance = 1.3f;

    private static readonly StringaTradotta Zero = new("Zero!");
    private static readonly StringaTradotta Bullseye = new("BULLSEYE!");
    private static readonly StringaTradotta Bull = new("BULL!");
    private static readonly StringaTradotta Triple = new("TRIPLE!");
    private static readonly StringaTradotta Double = new("DOUBLE!");

    private readonly Queue<Dart> _darts = [];
    private readonly List<SceneObject> worms = [];
    private Dart? _currentDart;
    private float? _x;
    private bool _zoomedIn;

    public Camera _camera { get; set; } = null!;

    /// <summary>The board, which spins at a bull's eye.</summary>
    public SceneObject Board { get; set; } = null!;

    public float BoardRadius { get; set; }

    /// <summary>How far from the middle a line's value of 1 is.</summary>
    public float _targetRadius { get; set; }

    public DartsSlider _horizontalSlider { get; set; } = null!;

    public DartsSlider _verticalSlider { get; set; } = null!;

    public PerSide<Template> DartTemplates { get; set; } = null!;

    /// <summary>Waits wherever the next dart would win.</summary>
    public Template Worm { get; set; } = null!;

    /// <summary>Those who watch every throw.</summary>
    public Figure[] Pupils { get; set; } = [];

    /// <summary>Where a side's kiwi waits.</summary>
    public PerSide<Transform> _dartSpawnPoints { get; set; } = null!;

    /// <summary>Lies over the field that was hit, and lights up.</summary>
    public PolygonRenderer HitField { get; set; } = null!;

    public HitScore HitScore { get; set; } = null!;

    /// <summary>Stops the lines, and shows what is worth aiming at.</summary>
    public Transizione _zoomInButton { get; set; } = null!;

    public float ZoomButtonRadius { get; set; }

    /// <summary>The button shows this cross while the lines stand still.</summary>
    public SceneObject ZoomOutSign { get; set; } = null!;

    public Transizione _hintsContainer { get; set; } = null!;

    public DartsBot _bot { get; set; } = null!;

    public int _targetScore { get; set; } = 301;

    public int _maxDartsOnBoard { get; set; } = 2;

    public float _dartThrowTime { get; set; } = 0.5f;

    public float _delayAfterThrow { get; set; } = 1.5f;

    public AudioClip ReticleLockIn { get; set; } = null!;

    public AudioClip DartLaunch { get; set; } = null!;

    public AudioClip BoardHit { get; set; } = null!;

    public AudioClip WallHit { get; set; } = null!;

    public AudioClip TinyFeet { get; set; } = null!;

    /// <summary>For a field that counts once, twice (also for the ring around the middle) and three times, and for the bull's eye.</summary>
    public AudioClip[] ScoringSounds { get; set; } = [];

    public Player _currentPlayer => Turn.Player;

    private bool IsComputersTurn => Turn.IsComputer;

    /// <param name="value">Of both lines.</param>
    public int GetScoreAt(Vector2 value) => DartsTarget.GetScore(value * _targetRadius / BoardRadius);

    /// <summary>A person stops the next line, or takes a closer look, which any press ends.</summary>
    public void OnPress(Vector2 pixel)
    {
        if (!canTap || IsComputersTurn) return;
        var place = _camera.ScreenToWorld(pixel).ToVector2();
        if (_zoomedIn || Vector2.Distance(place, _zoomInButton.Transform.Position2D) < ZoomButtonRadius) ZoomButtonClicked();
        else OnInputDirection(_currentPlayer);
    }

    public void ZoomButtonClicked()
    {
        ZoomOutSign.Active = _zoomedIn = !_zoomedIn;
        (_x is null ? _horizontalSlider : _verticalSlider).SetEnabled(!_zoomedIn);
        if (_zoomedIn)
        {
            StopHighlights();
            _hintsContainer.Appari();
        }
        else
        {
            HighlightPlays();
            _hintsContainer.Scompari();
        }
    }

    public void OnInputDirection(Player player)
    {
        if (_currentDart is null || _zoomedIn || player != _currentPlayer || gameWon) return;
        canTap = false;
        ReticleLockIn.Play(pitch: _x is null ? 1 : 1.25f);
        if (_x is null)
        {
            _horizontalSlider.StopMoving();
            _x = _horizontalSlider.Value;
            TarselTween.DelayedCall(Owner, () =>
            {
                _verticalSlider.StartMoving();
                canTap = !IsComputersTurn;
            }, PressPause);
        }
        else
        {
            _verticalSlider.StopMoving();
            TarselTween.DelayedCall(Owner, ThrowDart, PressPause + ThrowPause);
        }
    }

    protected override Goal goal => new(GoalKind.GetRid, _targetScore);

    protected override void Initialize()
    {
        base.Initialize();
        canTap = false;
        StartTurn(ChooseWhoBegins(computerToo: true));
    }

    private void StartTurn(Side side)
    {
        BeginTurn(side);
        Run(ReadyDart());
    }

    private IEnumerator ReadyDart()
    {
        HitScore.Owner.Active = false;
        if (_darts.Count >= _maxDartsOnBoard) _darts.Dequeue().Hide();

        // Until it flies, it goes where its cloud does when the window changes.
        var cloud = _dartSpawnPoints[Turn];
        _currentDart = DartTemplates[Turn].Instantiate(cloud.Position - new Vector3(0, 2, 0), cloud.Owner).Get<Dart>()!;
        _darts.Enqueue(_currentDart);
        foreach (var pupil in Pupils) pupil.Eyes.Target = _currentDart.Transform;
        TarselTween.Muovi(_currentDart.Owner, Vector3.Zero, FlyInTime).SetLocalCoordinate().SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
        yield return Wait.Seconds(FlyInTime);
        _x = null;
        HighlightPlays();
        _horizontalSlider.StartMoving();
        canTap = !IsComputersTurn;
        if (canTap) _zoomInButton.Appari();
        else Run(_bot.PlayRoutine((int)GetPlayerScore(Player.BLUE)));
    }

    private void HighlightPlays()
    {
        foreach (var place in DartsTarget.GetPlaces((int)GetPlayerScore(_currentPlayer)))
        {
            var worm = Worm.Instantiate(Board.Transform.Position + (place * BoardRadius).ToVector3(), Board);
            worm.Transform.LocalScale = Vector3.Zero;
            TarselTween.Scala(worm, 1, FlyInTime);
            worms.Add(worm);
        }
    }

    private void StopHighlights()
    {
        foreach (var worm in worms) TarselTween.Scala(worm, 0, FlyInTime).SetOnComplete(worm.Destroy);
        worms.Clear();
    }

    private void ThrowDart()
    {
        var value = new Vector2(_horizontalSlider.Value, _verticalSlider.Value);
        var dart = _currentDart!;
        _currentDart = null;
        _zoomInButton.Scompari();
        DartLaunch.Play(randomPitch: 0.05f);
        dart.Transform.SetParent(Transform);
        dart.ThrowAnimation(Board.Transform.Position + (value * _targetRadius).ToVector3(), _dartThrowTime, () => Hit(dart, value));
    }

    private void Hit(Dart dart, Vector2 value)
    {
        _horizontalSlider.Owner.Active = _verticalSlider.Owner.Active = false;
        var place = value * _targetRadius / BoardRadius;
        var (sector, multiplier) = DartsTarget.GetHit(place);
        var score = sector * multiplier;
        var left = (int)GetPlayerScore(_currentPlayer) - score;
        var counts = score > 0 && left >= 0;
        dart.Stick(multiplier == 3);
        (score > 0 ? BoardHit : WallHit).Play(randomPitch: 0.04f);
        if (score == 50) TarselTween.RuotaZ(Board, 360, 0.8f).SetAdditivo().SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        if (score > 0) LightUp(place, counts ? Palette.Sun.Light : Palette.Plum.Glint);
        else dart.Fall();
        ShowFeelings(isStrong: multiplier == 3 || score == 50, counts);
        if (counts)
        {
            ScoringSounds[score switch { 50 => 3, 25 => 1, _ => multiplier - 1 }].Play(volume: 0.4f);
            DecreasePlayerScore(_currentPlayer, score);
        }

        if (left == 0) FeedWorm(dart);
        StopHighlights();
        var word = counts ? FindWord(score, multiplier) : null;
        var (x, y) = (dart.Transform.Position.X, dart.Transform.Position.Y + AboveHit);
        var above = new Vector3(Math.Clamp(x, -ScoreReach, ScoreReach), MathF.Min(y, HighestScore), 0);
        var scoreDelay = word is null ? 0 : WordTime;
        if (word is not null) HitScore.Show(above, word, Turn);
        if (score > 0) TarselTween.DelayedCall(Owner, () => HitScore.Show(above, sector, multiplier, counts ? Turn : null), scoreDelay);
        if (left == 0) Win(place);
        else TarselTween.DelayedCall(Owner, () => StartTurn(Turn.Other), _delayAfterThrow + scoreDelay);
    }

    private void LightUp(Vector2 place, Color color)
    {
        TinyFeet.Play();
        HitField.Outlines = DartsTarget.GetOutlines(place);
        HitField.Color = color;
        TarselTween.Alpha(HitField, 0, 0.4f).SetDelay(0.65f);
    }

    private void FeedWorm(Dart dart)
    {
        var prize = worms.MinBy(worm => Vector3.Distance(worm.Transform.Position, dart.Transform.Position))!;
        worms.Remove(prize);
        dart.Eat(prize);
    }

    /// <summary>Whoever has counted down to 0 first has won.</summary>
    /// <param name="place">Of the last hit, from the board's middle.</param>
    private void Win(Vector2 place)
    {
        Effects.Confetti(Board.Transform.Position);

        // The winner hangs down from its place and has to be seen.
        var free = Board.Transform.Position + new Vector3(0, place.Y * BoardRadius > WinnersHeight / 2 ? -SignDistance : SignDistance, 0);
        Effects.Announce(free, Zero, Turn.Colors, 0.75f);
        EndMatch(1);
    }

    private static StringaTradotta? FindWord(int score, int multiplier) => (score, multiplier) switch
    {
        (50, _) => Bullseye,
        (25, _) => Bull,
        (_, 2) => Double,
        (_, 3) => Triple,
        _ => null,
    };

    private void ShowFeelings(bool isStrong, bool counts)
    {
        foreach (var pupil in Pupils)
        {
            pupil.Squash();
            pupil.Eyes.Show(counts ? Mood.Hooray : Mood.Ouch);
        }

        _camera.Shake(isStrong ? 1 : 0.4f);
    }
}
