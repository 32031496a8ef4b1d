namespace Corvane.Shared;

/// <summary>A game's button that can be moved to the front.</summary>
public interface IFeaturedGame
{
    Transform Transform { get; }

    string? GetGameId();

    int GetOriginalPosition();

    /// <summary>-1 when the game is not featured.</summary>
    void SetFeaturedTopPosition(int position);
}
