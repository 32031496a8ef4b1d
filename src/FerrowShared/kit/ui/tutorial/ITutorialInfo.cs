namespace Corvane.FerrowShared;

/// <summary>What a game tells of its tutorial.</summary>
public interface ITutorialInfo
{
    string id { get; }

    bool tutorialIsPaged { get; }

    int tutorialNumPages { get; }

    /// <summary>For each page, the number of the marker in the tutorial's timeline at which it starts.</summary>
    int[] tutorialPagesMarkerIndexes { get; }
}
