namespace Corvane.FerrowShared;

/// <summary>How a toast is shown.</summary>
public sealed record ToastOptions
{
    /// <summary>Makes the bubble higher, in canvas units.</summary>
    public float extendHeight { get; init; }

    public float yOffset { get; init; }

    public SceneObject? pointAt { get; init; }

    public PointDir pointAtDir { get; init; }

    public Action? onHide { get; init; }

    public int minTimeBeforeCanCloseWithTouchMs { get; init; } = 330;

    public bool landscape { get; init; }

    /// <summary>A tap does not close it.</summary>
    public bool userHidingDisabled { get; init; }

    /// <summary>For a game that shows its toasts itself.</summary>
    public float opacity { get; init; } = 1;

    /// <summary>Shows the text as it is, in every language.</summary>
    public bool preventAutoTranslate { get; init; }

    /// <summary>Keeps the bubble below the screen's close button.</summary>
    public bool limitYOffsetToNotBeTooHigh { get; init; }

    /// <summary>Comes even shortly after the last toast.</summary>
    public bool ignoreTimeSinceLastHid { get; init; }

    public override string ToString() =>
        $"[extendHeight:{extendHeight}, yOff:{yOffset}, pointAt:{pointAt?.Name}, pointAtDir:{pointAtDir}, "
        + $"minTime:{minTimeBeforeCanCloseWithTouchMs}, landscape:{landscape}, "
        + $"userHidingDisabled:{userHidingDisabled}, opacity:{opacity}, limitYOff:{limitYOffsetToNotBeTooHigh}, "
        + $"ignoreTimeSinceLastHid:{ignoreTimeSinceLastHid}]";
}
