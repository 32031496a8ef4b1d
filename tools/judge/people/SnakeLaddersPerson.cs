using Corvane.NPlayers.SnakeLadders;

/// <summary>Throws the die when it is there.</summary>
[Plays("59_SNAKELADDERS")]
internal sealed class SnakeLaddersPerson(Seat seat) : Person(seat)
{
    protected override void Choose() => Tap(Pixel(Game.Get<SnakeLaddersController>()!.gameDice));
}
