using System.Collections;

namespace Corvane.NPlayers.Darts;

/// <summary>Throws for the computer: it knows what each place of the board is worth, and presses when the line is there.</summary>
public sealed class DartsBot : Component
{
    private const float Step = 0.05f;
    private const float Edge = 0.9f;

    private static readonly Vector2[] Points =
        [.. from y in Enumerable.Range(0, 40) from x in Enumerable.Range(0, 40) select new Vector2(x * Step - 1, y * Step - 1)];

    public ControllerDarts _controller { get; set; } = null!;

    /// <summary>Seconds before each press.</summary>
    public float _delay { get; set; } = 1;

    /// <summary>Its greatest error, which grows with the difficulty's value: the best computer has the lowest.</summary>
    public float _variance { get; set; } = 0.1f;

    public IEnumerator PlayRoutine(int currentScore)
    {
        var x = GetPoint(currentScore).X + GetError();
        yield return Wait.Seconds(_delay);
        yield return PressAt(_controller._horizontalSlider, x);
        yield return Wait.Seconds(_delay);
        yield return PressAt(_controller._verticalSlider, GetBestY(_controller._horizontalSlider.Value, currentScore) + GetError());
    }

    /// <summary>Where the best score is that does not go too far; on Easy just anywhere.</summary>
    private Vector2 GetPoint(int currentScore)
    {
        var wanted = DartsTarget.Scores.Where(score => score <= currentScore).DefaultIfEmpty().Max();
        var good = _controller.difficultySetting == Difficulty.Easy ? [] : Points.Where(point => _controller.GetScoreAt(point) == wanted).ToList();
        return TarselFramework.RandomElemento<Vector2>(good.Count > 0 ? good : Points);
    }

    private float GetBestY(float x, int currentScore)
    {
        var column = Points.Where(point => MathF.Abs(point.X - x) < Step && _controller.GetScoreAt(point) <= currentScore).ToList();
        var best = column.Select(_controller.GetScoreAt).DefaultIfEmpty().Max();
        return best == 0 ? 0 : TarselFramework.RandomElemento(column.FindAll(point => _controller.GetScoreAt(point) == best)).Y;
    }

    private float GetError() => Randomness.Range(-_variance, _variance) * _controller.difficultyCalculated;

    /// <summary>On the sweep after the line has turned round.</summary>
    private IEnumerator PressAt(DartsSlider slider, float value)
    {
        value = Math.Clamp(value, -Edge, Edge);
        var direction = slider.Direction;
        while (slider.Direction == direction || (slider.Value - value) * slider.Direction < 0) yield return null;
        slider.Value = value;
        _controller.OnInputDirection(_controller._currentPlayer);
    }
}
