/*
 * Puts a sleeping snake's head on the patch where its board item starts, and hides the mouth and
 * one bulge for each side until they are needed. SnakeLaddersPlayer later awaits Swallow on the
 * finished snake.
 */
namespace Corvane.NPlayers.SnakeLadders;

/// <summary>A snake's head, and what can be seen of those inside. Its body belongs to the picture of the board.</summary>
internal static class SnakeTemplate
{
    private const string Folder = "snake_ladders";

    private static readonly Vector2 MouthPlace = new(0, -0.15f);

    public static Snake Add(SceneObject board, BoardItem item)
    {
        var place = SnakeLaddersBoard.PlaceOf(item.BoardSlotFrom);
        var head = board.AddItem(place.X, place.Y);
        return head.Add<Snake>(snake =>
        {
            snake.Item = item;
            snake.Head = head.AddFigure($"{Folder}/head", Layers.Snakes + 1, face: new Vector2(0, 0.06f), faceSize: 0.5f);
            snake.Head.Eyes.Mood = Mood.Asleep;
            snake.Head.Eyes.Head = null;
            snake.Mouth = snake.Head.Owner.AddItem(MouthPlace.X, MouthPlace.Y);
            snake.Mouth.AddPicture($"{Folder}/gulp", 1);
            snake.Mouth.Active = false;
            foreach (var side in Enum.GetValues<Side>())
            {
                // Bulges hang from the board and not from the head, so they can travel down the
                // body without it. They are drawn one layer below the head and slip out from under
                // it.
                var bulge = snake.Bulges[side] = board.AddItem(0, 0);
                bulge.AddPicture($"{Folder}/bulge-{side.Name}", Layers.Snakes);
                bulge.Active = false;
            }

            snake.GulpSound = Voices.Gulp();
            snake.SlideSound = Things.SlideWhistle();
            snake.BurpSound = Voices.Burp();
        });
    }
}
