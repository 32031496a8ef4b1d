/*
 * Draws the water and the far reef, which hang on the view, and lays the near rock, which stands
 * in the world and stops the fish. AddWater sets bands of colour side by side, darker to the
 * right, and hands them to Distance, which shifts them left as the course gets harder. AddReef
 * serves both the blocks and the stretch at the start.
 */
namespace Corvane.Lumira.Sottacqua;

/// <content>Water and rock.</content>
internal static partial class SottacquaTemplate
{
    /// <summary>From the middle of the view to the end of the widest window.</summary>
    private const float WidestView = 24;

    /// <summary>How far the dark comes nearer.</summary>
    private const float DarkWay = 16;

    private static readonly string[] Depths = ["#5B4AA8", "#4D3D90", "#3F307C", "#2F2364", "#241A4F", "#1C1340"];

    private static void AddWater(SceneObject view, ControllerSottacqua game)
    {
        var water = new SceneObject("Water", view);
        for (var depth = 0; depth < Depths.Length; depth++)
        {
            // Each reaches under the next one, and the outer ones to the end of the widest window.
            var from = depth == 0 ? -WidestView : Edge(depth);
            // The last band is longer by DarkWay, so that it still reaches 24 after moving 16 to
            // the left. The others run 2 units under their neighbour, more than its wavy edge
            // swings.
            var to = depth == Depths.Length - 1 ? WidestView + DarkWay : Edge(depth + 1) + 2;
            AddDepth(water, depth, from, to);
        }

        var reef = new SceneObject("Far reef", view);
        for (var piece = -2; piece <= 2; piece++)
        {
            reef.AddItem(piece * BlockLength, HalfCanyon + 0.3f).AddPicture($"{Folder}/reef-far", FarReefOrder, new Vector2(0.5f, 1));
            var below = reef.AddItem((piece + 0.4f) * BlockLength, -HalfCanyon - 0.3f);
            below.Transform.LocalScale = new Vector3(1, -1, 1);
            below.AddPicture($"{Folder}/reef-far", FarReefOrder, new Vector2(0.5f, 1));
        }

        view.Add<Distance>(distance =>
        {
            distance.controller = game;
            distance.Water = water.Transform;
            distance.DarkWay = DarkWay;
            distance.Reef = reef.Transform;
            // Must equal the spacing of the pieces above, or the reef visibly jumps when Distance
            // starts over.
            distance.ReefLength = BlockLength;
        });

        static float Edge(int depth) => -11 + 6.4f * depth;
    }

    private static void AddDepth(SceneObject water, int depth, float from, float to) => new SceneObject("Depth", water).Add<PolygonRenderer>(band =>
    {
        const float height = HalfCanyon + 0.5f;
        const int steps = 12;
        var edge = Enumerable.Range(0, steps + 1).Select(step =>
        {
            var share = (float)step / steps;
            return new Vector2(from + 0.7f * MathF.Sin(5 * share + 2 * depth), height * (1 - 2 * share));
        });
        // The wavy left edge runs from top to bottom, so the right side has to follow from bottom
        // to top to close the outline without crossing itself.
        band.Outlines = [[.. edge, new(to, -height), new(to, height)]];
        band.Color = Color.Hex(Depths[depth]);
        // From -36 to -31: each band covers the overlap of the one before, and all stay behind the
        // far reef.
        band.SortingOrder = WaterOrder + depth - Depths.Length;
    });

    private static void AddReef(SceneObject piece)
    {
        AddRock("reef-top", 1, 270 / 300f);
        AddRock("reef-bottom", -1, 30 / 300f);

        // What is drawn of the rock begins that far from its picture's end.
        void AddRock(string picture, int side, float edge)
        {
            var rock = piece.AddItem(0, side * HalfCanyon);
            rock.AddPicture($"{Folder}/{picture}", ReefOrder, new Vector2(0.5f, 1 - edge));
            rock.Add<BoxCollider2D>(box =>
            {
                box.Size = new Vector2(BlockLength, 4);
                // The box is 4 high, so moving it by 2 puts its inner face right at HalfCanyon and
                // the rest outside.
                box.Offset = new Vector2(0, side * 2);
                box.Material = new Material2D(friction: 0);
            });
        }
    }
}
