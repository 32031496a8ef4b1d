namespace Corvane.Lumira.Duell;

/// <summary>Plays the blue saber: it may take a fruit for something else, or the other way round, and needs time to react.</summary>
public sealed class SaberCPU : Component
{
    private Difficulty _difficulty;
    private float _difficultyCalculated;
    private Vector2 _difficultyRange;
    private float _reactionTimer;
    private float _currentReactionTime;
    private bool _startReactionTime;
    private bool _cpuActive;

    /// <summary>How often it knows an item, at the lower and the upper end of the difficulty's range.</summary>
    public Vector2 _recognitionPercentageOnEasy { get; set; }

    public Vector2 _recognitionPercentageOnMedium { get; set; }

    public Vector2 _recognitionPercentageOnHard { get; set; }

    /// <summary>Whatever it takes an item for, a mistake makes it swing, and as fast as ever.</summary>
    public bool _cutAnythingWhenIncorrect { get; set; }

    public float _slowestReactionTime { get; set; } = 1;

    public float _fastestReactionTime { get; set; }

    public float _randomReactionTimeInterval { get; set; } = 0.1f;

    public SaberController _saberController { get; set; } = null!;

    public DuellController Game { get; set; } = null!;

    public void SetActive(bool value) => _cpuActive = value;

    public void SetDifficulty(Difficulty difficulty, float difficultyCalculated, Vector2 difficultyRange)
    {
        _difficulty = difficulty;
        _difficultyCalculated = difficultyCalculated;
        _difficultyRange = difficultyRange;
    }

    /// <summary>A new item is there.</summary>
    public void SetItemRecognition(bool itemIsCuttable)
    {
        _startReactionTime = false;
        if (!_cpuActive) return;
        var isCorrect = Randomness.Value <= GetRecognitionPercentageValue();
        var isLate = !isCorrect && itemIsCuttable && !_cutAnythingWhenIncorrect;
        if (isCorrect ? !itemIsCuttable : isLate && _difficulty is Difficulty.Easy or Difficulty.Medium) return;
        _startReactionTime = true;
        _reactionTimer = 0;
        _currentReactionTime = isLate ? _slowestReactionTime : GetReactionTime();
    }

    protected override void OnFrame()
    {
        if (!_startReactionTime) return;
        _reactionTimer += Clock.Delta;
        if (_reactionTimer < _currentReactionTime) return;
        _startReactionTime = false;
        Game.Tap(_saberController);
    }

    private float GetRecognitionPercentageValue()
    {
        var band = _difficulty.Pick(_recognitionPercentageOnEasy, _recognitionPercentageOnMedium, _recognitionPercentageOnHard);
        var (low, high) = (_difficultyRange.X, _difficultyRange.Y);
        return float.Lerp(band.X, band.Y, high > low ? Math.Clamp((_difficultyCalculated - low) / (high - low), 0, 1) : 0);
    }

    private float GetReactionTime() =>
        float.Lerp(_slowestReactionTime, _fastestReactionTime, Math.Clamp(_difficultyCalculated, 0, 1))
        + Randomness.Range(-_randomReactionTimeInterval, _randomReactionTimeInterval);
}
