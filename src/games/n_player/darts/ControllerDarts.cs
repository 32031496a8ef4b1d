using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Darts;

/// <summary>Players throw in turns and count down. Whoever comes to exactly 0 wins; a dart that is too much does not count.</summary>
public sealed class ControllerDarts : LevelController
{
    private const float PressPause = 0.15f;
    private const float ThrowPause = 0.2f;
    private const float FlyInTime = 0.25f;
    private const float RuleTime = 1.2f;

    /// <summary>Nobody likes to wait for the computer, and it hits as well on faster lines.</summary>
    private const float ComputersHaste = 2.2f;

    /// <summary>What each dart that could have won leaves of the difficulty, and the least that remains.</summary>
    private const float Ease = 0.85f;
    private const float LeastDifficulty = 0.4f;

    /// <summary>A hit's score is read where it was made, and then flies to what is left.</summary>
    private const float ReadTime = 0.35f;
    private const float CountTime = 0.3f;
    private const float AboveHit = 0.85f;
    private const float HighestScore = 2.2f;

    private const float WinnersHeight = 1.6f;
    private const float SignDistance = 1.3f;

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
    private readonly int[] missedWins = new int[2];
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

    /// <summary>Where red's kiwi waits, then where blue's does.</summary>
    public Transform[] _dartSpawnPoints { get; set; } = [];

    /// <summary>Lies over the field that was hit, and lights up.</summary>
    public PolygonRenderer HitField { get; set; } = null!;

    public TextRenderer HitScore { get; set; } = null!;

    /// <summary>Takes the thrower's colour, and keeps the score legible over the board's fields and numbers.</summary>
    public LineRenderer ScorePlate { get; set; } = null!;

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

    public AudioClip Cheers { get; set; } = null!;

    public Player _currentPlayer { get; private set; }

    private bool IsComputersTurn => _currentPlayer.Side.IsComputer;

    /// <summary>
    /// The last points get easier with each try, from 1 on: a person's lines become slower, and the computer errs less.
    /// </summary>
    public float LastPointsDifficulty => MathF.Max(LeastDifficulty, MathF.Pow(Ease, missedWins[Index]));

    private float Haste => IsComputersTurn ? ComputersHaste : LastPointsDifficulty;

    private int Index => _currentPlayer - Player.RED;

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

    /// <summary>Whoever waits may have the pupils on their side cheer.</summary>
    public void Cheer(Side side)
    {
        Cheers.Play(randomPitch: 0.08f);
        var half = Pupils.Length / 2;
        foreach (var pupil in side == Side.Red ? Pupils[..half] : Pupils[half..])
        {
            pupil.Squash();
            pupil.Eyes.Show(Mood.Hooray);
        }
    }

    protected override Goal goal => new(GoalKind.GetRid, _targetScore);

    protected override void Initialize()
    {
        base.Initialize();
        canTap = false;
        _currentPlayer = gameView.GetNextStartingPlayer();
        foreach (var player in gameView.GetPlayersPlaying()) gameView.UpdateScore(player, _targetScore);
        Effects.Announce(Board.Transform.Position, DownToZero, Palette.Grape);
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
        var start = _dartSpawnPoints[Index].Position;
        _currentDart = DartTemplates[Index].Instantiate(start - new Vector3(0, 2, 0), Owner).Get<Dart>()!;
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
        if (left == 0) FeedWorm(dart);
        else ShowWord(score, multiplier, counts);
        if (left != 0 && worms.Count > 0) missedWins[Index]++;
        StopHighlights();
        if (counts) Run(Count(dart.Transform.Position, score, left));
        if (left > 0 || !counts) TarselTween.DelayedCall(Owner, NextPlayer, _delayAfterThrow);
    }

    private void NextPlayer()
    {
        _currentPlayer = PlayerMethods.Invert(_currentPlayer);
        ChangePlayer();
    }

    private void LightUp(Vector2 place, Color color)
    {
        TinyFeet.Play();
        HitField.Outlines = DartsTarget.GetOutlines(place);
        HitField.Color = color;
        TarselTween.Alpha(HitField, 0, 0.4f).SetDelay(ReadTime + CountTime);
    }

    private void FeedWorm(Dart dart)
    {
        var prize = worms.MinBy(worm => Vector3.Distance(worm.Transform.Position, dart.Transform.Position))!;
        worms.Remove(prize);
        dart.Eat(prize);
    }

    /// <summary>The score flies to the thrower's points, and those become less.</summary>
    private IEnumerator Count(Vector3 place, int score, int left)
    {
        var player = _currentPlayer;
        var colors = player.Side.Colors;
        var number = HitScore.Owner;
        (HitScore.Text, ScorePlate.Color) = ($"−{score}", colors.Base);
        number.Transform.Position = place with { Y = MathF.Min(place.Y + AboveHit, HighestScore) };
        number.Active = true;
        TarselTween.Punch(number, 1.3f);
        yield return Wait.Seconds(ReadTime);
        TarselTween.Muovi(number, FindPoints(player), CountTime).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
        yield return Wait.Seconds(CountTime);
        number.Active = false;
        gameView.UpdateScore(player, left);
        if (left > 0) yield break;
        Effects.Confetti(Board.Transform.Position);

        // The winner hangs down from its place and has to be seen.
        var free = Board.Transform.Position + new Vector3(0, place.Y > WinnersHeight / 2 ? -SignDistance : SignDistance, 0);
        Effects.Announce(free, Zero, colors, 0.75f);
        GameFinished(player, 1);
    }

    private Vector3 FindPoints(Player player)
    {
        var points = player == Player.RED ? Controller.Instance.scrittaPuntiROSSO : Controller.Instance.scrittaPuntiBLU;
        return _camera.ScreenToWorld(Screen.PlaceOf(points.Owner) ?? default);
    }

    private void ShowWord(int score, int multiplier, bool counts)
    {
        var word = score > 0 && !counts ? TooMuch : (score, multiplier) switch
        {
            (50, _) => Bullseye,
            (25, _) => Bull,
            (_, 0) => Miss,
            (_, 2) => Double,
            (_, 3) => Triple,
            _ => null,
        };

        // Where the kiwi was, there is room now.
        var room = _dartSpawnPoints[Index].Position - Vector3.UnitY;
        if (word is not null) Effects.FloatingText(room, word, counts ? _currentPlayer.Side.Colors : Palette.Plum, 0.55f);
    }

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
