namespace Corvane.Lumira.Cornhole;

/// <summary>What is heard of the bags.</summary>
public sealed class CornholeAudioClips : Component
{
    public AudioClip GrabBag { get; set; } = null!;

    public AudioClip ThrowBag { get; set; } = null!;

    public AudioClip CancelDrag { get; set; } = null!;

    public AudioClip BagMoveToCenter { get; set; } = null!;

    public AudioClip BagLandInBoard { get; set; } = null!;

    public AudioClip BagLandOutside { get; set; } = null!;

    /// <summary>Down the hole.</summary>
    public PerSide<AudioClip> Score { get; set; } = null!;

    /// <summary>One bag pushes another.</summary>
    public AudioClip Push { get; set; } = null!;
}
