using System.Collections;

namespace Corvane.Shared.Loader;

/// <summary>Shows how far the start has come. It never goes back.</summary>
public sealed class LoaderProgressBar : Component
{
    private static readonly string[] dots = ["", ".", "..", "..."];

    private float currentTargetValue;
    private string stepDescription = "";
    private int dotIndex;
    private Sequence? animatingProgressCo;
    private Sequence? animatingDotsCo;

    public Slider progressSlider { get; set; } = null!;

    /// <summary>Per cent.</summary>
    public Label? progressLabel { get; set; }

    public Label? stepDescriptionLabel { get; set; }

    /// <summary>Glides to new values instead of jumping there.</summary>
    public bool interpolateValues { get; set; }

    /// <summary>Dots run behind the step's text.</summary>
    public bool useDots { get; set; } = true;

    public float dotUpdateInterval { get; set; } = 0.5f;

    /// <summary>A frame.</summary>
    public float maxSpeed { get; set; } = 0.025f;

    /// <summary>Share of the way that is left, a frame.</summary>
    public float inscreaseTowardsTargetSpeed { get; set; } = 0.015f;

    public float currentValue { get; private set; }

    public void SetProgress(float value, string stepDescription = "")
    {
        if (value < currentValue)
        {
            Log.Warning(
                $"Trying to set progress to {value} but is lower than current: {currentValue} - StepText: {stepDescription} - IGNORING");
            return;
        }

        if (value is < 0 or > 1)
        {
            Log.Warning($"Trying to set progress to {value} - StepText: {stepDescription} - CLAMPING ");
            value = Math.Clamp(value, 0, 1);
        }

        this.stepDescription = stepDescription;
        if (interpolateValues)
        {
            currentTargetValue = value;
            if (animatingProgressCo is null or { Finished: true }) animatingProgressCo = Run(AnimateProgressCo(slowDown: true));
        }
        else
        {
            currentValue = value;
            UpdateVisuals();
        }

        if (useDots) animatingDotsCo ??= Run(AnimateDotsCo());
    }

    public void ResetProgress(bool updateVisuals = true)
    {
        StopSequences();
        animatingProgressCo = animatingDotsCo = null;
        currentTargetValue = currentValue = dotIndex = 0;
        stepDescription = "";
        if (updateVisuals) UpdateVisuals();
    }

    /// <summary>Runs to the end.</summary>
    public IEnumerator SetCompleteProgress()
    {
        animatingProgressCo?.Stop();
        currentTargetValue = 1;
        if (interpolateValues)
        {
            yield return AnimateProgressCo(slowDown: false);
            ResetProgress(updateVisuals: false);
        }
        else
        {
            currentValue = 1;
            UpdateVisuals();
        }
    }

    public void UpdateVisuals()
    {
        progressSlider.Value = currentValue;
        if (progressLabel is not null) progressLabel.Text = $"{currentValue * 100:0}";
        UpdateStepText();
    }

    public void UpdateStepText()
    {
        if (stepDescriptionLabel is not null) stepDescriptionLabel.Text = stepDescription + dots[dotIndex];
    }

    protected override void OnDisabled() => animatingProgressCo = animatingDotsCo = null;

    private IEnumerator AnimateProgressCo(bool slowDown)
    {
        while (currentTargetValue > currentValue)
        {
            var step = slowDown ? MathF.Min((currentTargetValue - currentValue) * inscreaseTowardsTargetSpeed, maxSpeed) : maxSpeed;
            currentValue = MathF.Min(currentValue + step, 1);
            UpdateVisuals();
            yield return null;
        }
    }

    private IEnumerator AnimateDotsCo()
    {
        dotIndex = 0;
        while (currentValue > 0)
        {
            dotIndex = (dotIndex + 1) % dots.Length;
            UpdateStepText();
            yield return Wait.Seconds(dotUpdateInterval);
        }
    }
}
