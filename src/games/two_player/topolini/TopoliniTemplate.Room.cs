/*
 * Builds the surroundings: the floor with four invisible walls, the sofas, the cats and the loose
 * boards below the paws. Half gives the inner edge of the floor, and walls, sofas and cats are
 * placed outwards from it, so they move with it if it changes. Pictures drawn for a wide window
 * are turned by Lying. Drawing order counts up from SofaOrder: wall, then a cat behind the sofa,
 * then the sofa, then a cat lying on it.
 */
namespace Corvane.Lumira.Topolini;

/// <content>Where they run.</content>
internal static partial class TopoliniTemplate
{
    private const float SofaDepth = 1.2f;
    private const float SofaThickness = 0.14f;
    private const float WallThickness = 2;

    /// <summary>Behind a sofa. It hides the paws' other ends.</summary>
    private const float WallDepth = 12;

    private static void AddFloor(SceneObject room)
    {
        room.AddFloor($"{Folder}/floor").Transform.Angle = Lying;
        // Each pass adds one wall across an end and one along a side. Their centres lie half a
        // thickness outside, so the inner faces fall exactly on Half: the side walls reach from 4
        // to 6.
        foreach (var end in new[] { -1, 1 })
        {
            AddWall(room, new Vector2(0, end * (Half.Y + WallThickness / 2)), new Vector2(2 * Half.X, WallThickness));
            AddWall(room, new Vector2(end * (Half.X + WallThickness / 2), 0), new Vector2(WallThickness, 2 * Half.Y));
        }
    }

    /// <summary>
    /// Just a collider; what is seen there is drawn by AddFloor and AddSofa.
    /// </summary>
    private static void AddWall(SceneObject room, Vector2 place, Vector2 size) =>
        room.AddItem(place.X, place.Y).Add<BoxCollider2D>(box => box.Size = size);

    /// <param name="side">-1 for the one that stands above the floor in a wide window.</param>
    private static void AddSofa(SceneObject room, int side)
    {
        var sofa = room.AddItem(side * (Half.X + SofaDepth / 2 + SofaThickness), 0);
        sofa.Transform.Angle = side * -Lying;
        sofa.AddThickPicture($"{Folder}/sofa", SofaOrder + 4, SofaThickness);
        // Starts at half the sofa's depth, 4.6 from the middle, and reaches to 16.6. The sofa,
        // drawn above it, covers that edge.
        var wall = room.AddItem(side * (Half.X + (SofaDepth + WallDepth) / 2), 0).AddPicture($"{Folder}/wall", SofaOrder);
        wall.Size = new Vector2(WallDepth, 4 * Half.Y);
    }

    /// <summary>Looks over the sofa's back, or lies on the sofa where an upright window leaves no room behind it.</summary>
    private static Figure AddCat(SceneObject room, Transform cheese, string color, float place)
    {
        var item = room.AddItem(0, place);
        item.Transform.LocalScale = new Vector3(0.66f);
        item.Add<StaysUpright>();
        var cat = item.AddFigure($"{Folder}/cat-{color}", SofaOrder, face: new Vector2(0, 0.02f), faceSize: 1.2f);
        cat.Eyes.Target = cheese;

        // It is heard as a cat.
        cat.Eyes.Head = null;
        // Place and order have to change together. In a wide window the cat is at -5.65, above the
        // wall (+0) but below the sofa (+4); otherwise it is at -4.6, on the sofa, and needs +5 to
        // be seen.
        room.LayOut(isWide =>
        {
            item.Transform.Position2D = new Vector2(-Half.X - (isWide ? SofaDepth + 0.45f : SofaDepth / 2), place);
            cat.SortingOrder = SofaOrder + (isWide ? 1 : 5);
        });
        return cat;
    }

    /// <summary>
    /// Call it after both mice have been made and given to the game, as it reads their Look.Figure.
    /// </summary>
    private static LooseBoards AddBoards(SceneObject room, ControllerTopolini game)
    {
        var item = new SceneObject("Boards", room) { Active = false };
        var look = item.AddItem(0, 0);
        look.Transform.Angle = Lying;
        look.AddPicture($"{Folder}/gap", BoardOrder);
        return item.Add<LooseBoards>(boards =>
        {
            // The two planks lie over the gap and hide it. Their parent is turned by 90 degrees,
            // so they are side by side along the floor's length.
            boards.Planks = Array.ConvertAll([-1.78f, 1.78f], place => look.AddItem(place, 0).AddPicture($"{Folder}/plank", BoardOrder + 1));
            // A child of the room, so it doesn't depend on whether Boards is active.
            boards.Crash = new SceneObject("Crash", room).AddCrash(4.6f, ShadowOrder);
            boards.Clatter = Things.ThudNow()
                .And(Things.Knock().Pitched(0.8f), after: 0.14f, volume: 0.6f)
                .And(Things.Knock().Pitched(0.95f), after: 0.24f, volume: 0.35f);
            boards.WordOrder = WordOrder;
            boards.Figures = [game.topoRosso.Look.Figure, game.topoBlu.Look.Figure];
        });
    }
}
