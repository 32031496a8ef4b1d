using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Archery2;

/// <content>A level match goes on, one arrow each. Of two that count alike, the one nearer to the middle wins.</content>
public sealed partial class ControllerArchery2
{
    /// <summary>Two who always miss get an end, too.</summary>
    private const int MostDeciders = 5;

    private static readonly StringaTradotta NearestWins = new("Nearest\nwins!");

    private bool IsDeciding => _currentRound >= _numberOfRounds;

    /// <summary>Once both have shot.</summary>
    private bool IsDecided => IsDeciding && (GetDifferenceInScores() != 0 || _currentRound == _numberOfRounds + MostDeciders);

    /// <summary>The arrows of a decider hang there together, for everybody to see.</summary>
    private void RewardNearest()
    {
        if (GetDifferenceInScores() != 0 || _arrowsOnTarget.Count == 0) return;
        var middle = Target.Transform.Position2D;
        var nearest = _arrowsOnTarget.MinBy(arrow => Vector2.Distance(arrow.Transform.Position2D, middle))!;
        AddPoints(nearest.Side);
        Effects.Sparkles(nearest.Transform.Position, nearest.Side.Colors.Light);
        Effects.FloatingText(nearest.Transform.Position + 0.5f * Vector3.UnitY, "+1", nearest.Side.Colors, 0.85f);
    }
}
