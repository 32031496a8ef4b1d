using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Darts;

/// <summary>Players throw in turns and count down. Whoever comes to exactly 0 wins; a dart that is too much does not count.</summary>
public sealed class ControllerDarts : LevelController
{
    /// <summary>How far out and how high a hit's score is shown, so that all of it can be seen.</summary>
    private const float ScoreReach = 1.8f;
    private const float ScoreTop = 3.3f;

    private const float PressPause = 0.15f;
    private const float ThrowPause = 0.2f;
    private const float FlyInTime = 0.25f;
    private const float RuleTime = 1.2f;

    /// <summary>Nobody likes to wait for the computer, and it hits as well on faster lines.</summary>
    private const float ComputersHaste = 1.7f;

    /// <summary>Where nothing else is while a kiwi sticks in the board.</summary>
    private static readonly Vector3 BelowBoard = new(0, -3.1f, 0);

    private static readonly Vector3 SignPlace = new(0, -2.7f, 0);

    private static readonly StringaTradotta DownToZero = new("Down to 0!");
    private static readonly StringaTradotta Zero = new("Zero!");
    private static readonly StringaTradotta Bullseye = new("Bullseye!");
    private static readonly StringaTradotta Bull = new("Bull!");
    private static readonly StringaTradotta Triple = new("Triple!");
    private static readonly StringaTradotta Double = new("Double!");
    private static readonly StringaTradotta Miss = new("Miss!");
    private static readonly StringaTradotta TooMuch = new("Too much!");

    private readonly Queue<Dart> _darts = [];
    private readonly List<SceneObject> worms = [];
    private Dart? _currentDart;
    private float? _x;

    public Camera _camera { get; set; } = null!;

    /// <summary>The board, which spins at a bull's eye.</summary>
    public SceneObject Board { get; set; } = null!;

    public float BoardRadius { get; set; }

    /// <summary>How far from the middle a line's value of 1 is.</summary>
    public float _targetRadius { get; set; }

    public DartsSlider _horizontalSlider { get; set; } = null!;

    public DartsSlider _verticalSlider { get; set; } = null!;

    /// <summary>Red's kiwi, then blue's.</summary>
    public Template[] DartTemplates { get; set; } = [];

    /// <summary>Waits wherever the next dart would win.</summary>
    public Template Worm { get; set; } = null!;

    /// <summary>They watch every throw.</summary>
    public Figure[] Pupils { get; set; } = [];

    public Transform _dartSpawnPoint { get; set; } = null!;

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

    public Player _currentPlayer { get; private set; }

    private bool IsComputersTurn => _currentPlayer.Side.IsComputer;

    private float Haste => IsComputersTurn ? ComputersHaste : 1;

    /// <param name="value">Of both lines.</param>
    public int GetScoreAt(Vector2 value) => DartsTarget.GetScore(value * _targetRadius / BoardRadius);

    /// <summary>A person stops the next line.</summary>
    public void OnInputDirection()
    {
        if (canTap && !IsComputersTurn) OnInputDirection(_currentPlayer);
    }

    public void OnInputDirection(Player player)
    {
        if (_currentDart is null || player != _currentPlayer || gameWon) return;
        canTap = false;
        ReticleLockIn.Play(pitch: _x is null ? 1 : 1.25f);
        if (_x is null)
        {
            _horizontalSlider.StopMoving();
            _x = _horizontalSlider.Value;
            TarselTween.DelayedCall(Owner, () =>
            {
                _verticalSlider.StartMoving(Haste);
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
        _currentPlayer = gameView.GetNextStartingPlayer();
        foreach (var player in gameView.GetPlayersPlaying()) gameView.UpdateScore(player, _targetScore);
        Effects.Announce(SignPlace, DownToZero, Palette.Tangerine, 0.62f);
        TarselTween.DelayedCall(Owner, ChangePlayer, RuleTime);
    }

    private void ChangePlayer()
    {
        BeginTurn(_currentPlayer.Side);
        Run(ReadyDart());
    }

    private IEnumerator ReadyDart()
    {
        if (_darts.Count >= _maxDartsOnBoard) _darts.Dequeue().Hide();
        var start = _dartSpawnPoint.Position;
        _currentDart = DartTemplates[_currentPlayer - Player.RED].Instantiate(start - new Vector3(0, 2, 0), Owner).Get<Dart>()!;
        _darts.Enqueue(_currentDart);
        foreach (var pupil in Pupils) pupil.Eyes.Target = _currentDart.Transform;
        TarselTween.Muovi(_currentDart.Owner, start, FlyInTime).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
        yield return Wait.Seconds(FlyInTime);
        _x = null;
        HighlightPlays();
        _horizontalSlider.StartMoving(Haste);
        if (IsComputersTurn) Run(_bot.PlayRoutine((int)GetPlayerScore(Player.BLUE)));
        else canTap = true;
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
        DartLaunch.Play(randomPitch: 0.05f);
        dart.ThrowAnimation(Board.Transform.Position + (value * _targetRadius).ToVector3(), _dartThrowTime, () => Hit(dart, value));
    }

    private void Hit(Dart dart, Vector2 value)
    {
        _horizontalSlider.Owner.Active = _verticalSlider.Owner.Active = false;
        var (sector, multiplier) = DartsTarget.GetHit(value * _targetRadius / BoardRadius);
        var score = sector * multiplier;
        var left = (int)GetPlayerScore(_currentPlayer) - score;
        var isTooMuch = left < 0;
        dart.Stick(multiplier == 3);
        (score > 0 ? BoardHit : WallHit).Play(randomPitch: 0.04f);
        if (score > 0) TinyFeet.Play();
        else dart.Fall();
        ShowHitEffect(dart.Transform.Position, score, multiplier, isTooMuch);
        if (!isTooMuch) gameView.UpdateScore(_currentPlayer, left);
        if (left == 0)
        {
            Effects.Confetti(dart.Transform.Position);
            Effects.Announce(SignPlace, Zero, _currentPlayer.Side.Colors, 0.6f);
            var prize = worms.MinBy(worm => Vector3.Distance(worm.Transform.Position, dart.Transform.Position))!;
            worms.Remove(prize);
            dart.Eat(prize);
            StopHighlights();
            GameFinished(_currentPlayer, 1);
            return;
        }

        StopHighlights();
        TarselTween.DelayedCall(Owner, () =>
        {
            _currentPlayer = PlayerMethods.Invert(_currentPlayer);
            ChangePlayer();
        }, _delayAfterThrow);
    }

    private void ShowHitEffect(Vector3 place, int score, int multiplier, bool isTooMuch)
    {
        var word = isTooMuch ? TooMuch : (score, multiplier) switch
        {
            (50, _) => Bullseye,
            (25, _) => Bull,
            (_, 0) => Miss,
            (_, 2) => Double,
            (_, 3) => Triple,
            _ => null,
        };
        var colors = isTooMuch || score == 0 ? Palette.Plum : Palette.Tangerine;
        var scorePlace = new Vector3(Math.Clamp(place.X, -ScoreReach, ScoreReach), Math.Min(place.Y + 0.7f, ScoreTop), 0);
        if (word is not null) Effects.FloatingText(BelowBoard, word, colors, 1.1f);
        if (score > 0 && !isTooMuch) Effects.FloatingText(scorePlace, $"-{score}", _currentPlayer.Side.Colors, 1.2f);
        foreach (var pupil in Pupils)
        {
            pupil.Squash();
            pupil.Eyes.Show(score == 0 || isTooMuch ? Mood.Ouch : Mood.Hooray);
        }

        _camera.Shake(multiplier == 3 || score == 50 ? 1 : 0.4f);
        if (score == 50) TarselTween.RuotaZ(Board, 360, 0.8f).SetAdditivo().SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
    }
}
