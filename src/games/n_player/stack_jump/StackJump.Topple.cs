namespace Corvane.NPlayers.StackJump;

/// <content>The end of whoever loses.</content>
public sealed partial class StackJump
{
    /// <summary>Books that fall, and how fast they fly off and turn.</summary>
    private const int FallingBooks = 4;
    private const float FallingSpeed = 5;
    private const float FallingTurn = 200;

    /// <summary>Seconds for which the librarian is awake then.</summary>
    private const float AnnoyedTime = 5;

    /// <summary>The upper books fly off, and the worm falls onto what is left.</summary>
    public void Topple()
    {
        var books = read.TakeLast(FallingBooks).ToList();
        var left = books[0].Transform.LocalPosition.Y;
        character.Drop(height - left);
        height = left;
        if (lastBrick is { } book) books.Add(book.Owner);
        lastBrick = null;
        foreach (var (i, item) in books.Index())
        {
            var side = i % 2 == 0 ? 1 : -1;
            item.Add<Body2D>(body =>
            {
                body.Velocity = new Vector2(side * Randomness.Range(0.4f, 1), Randomness.Range(0.6f, 1)) * FallingSpeed;
                body.AngularVelocity = -side * FallingTurn;
            });
        }

        ToppleSound.Play();
        Effects.Dust(Views.InFront(player, character.Transform.Position), Color.White, size: 2);
        stackJumpController.Librarian.Shush(character, AnnoyedTime);
    }
}
