using Corvane.Shared.NPlayers;

namespace Corvane.Lumira;

/// <summary>A bar that shrinks during a timed turn.</summary>
public sealed class TurnTimer : Component
{
    public void StartTurnTimer(Player player, float turnDuration, Action? onCompleted, Action? onStartWarning) => throw new NotImplementedException();

    public void StopTurnTimer() => throw new NotImplementedException();

    public void PrepareTurnTimer() => throw new NotImplementedException();
}
