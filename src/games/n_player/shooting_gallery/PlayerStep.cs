namespace Corvane.NPlayers.ShootingGallery;

/// <summary>What a sight does. Each tap leads to the next step.</summary>
public enum PlayerStep
{
    Idle,

    /// <summary>Its horizontal line flies up.</summary>
    Horizontal,

    /// <summary>Its vertical line flies across.</summary>
    Vertical,

    Shoot,
}
