using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws meshes together by the painter's algorithm: the farthest triangle first, and each cut where its tone changes.
/// </summary>
internal static class MeshPainter
{
    /// <summary>Towards the light, as the viewer sees it: upper left, in front of the bodies.</summary>
    private static readonly Vector3 Light = Vector3.Normalize(new Vector3(-0.5f, 0.75f, -0.75f));

    private static readonly List<MeshRenderer> Waiting = [];
    private static readonly List<MeshRenderer> Together = [];
    private static readonly MeshGroups Groups = new();
    private static readonly TriangleBatch Batch = new();
    private static readonly List<Tones> Palette = [];
    private static Vector4[] places = [];
    private static Face[] faces = [];
    private static Piece[] pieces = new Piece[1024];
    private static long[] order = new long[1024];
    private static int count;

    /// <summary>Notes down a mesh. Those that follow each other at one order are drawn as one.</summary>
    public static void Add(in DrawContext context, MeshRenderer renderer)
    {
        if (Waiting.Count > 0 && !Waiting[0].Sorting.IsBeside(renderer.Sorting)) Finish(context);
        Waiting.Add(renderer);
    }

    /// <summary>Draws the meshes that were noted down.</summary>
    public static void Finish(in DrawContext context)
    {
        if (Waiting.Count == 0) return;
        var projection = new Projection(context);
        var light = Vector3.Transform(Light, context.Camera.Transform.Rotation);
        Batch.Begin(context.Canvas);
        var groups = Groups.Find(Waiting, projection, light, Batch.Pixel);
        for (var i = 0; i < Waiting.Count; i++)
        {
            if (groups[i] != i) continue;
            Together.Clear();
            var look = default(HashCode);
            for (var j = i; j < Waiting.Count; j++)
            {
                if (groups[j] != i) continue;
                Together.Add(Waiting[j]);
                look.Add(HashCode.Combine(Waiting[j], Waiting[j].Appearance));
            }

            if (DrawnParts.Enter(context.Canvas, Waiting[i], look.ToHashCode()) is not { } canvas) continue;
            DrawTogether(canvas, projection, light);
            DrawnParts.Leave(canvas);
        }

        Waiting.Clear();
    }

    private static void DrawTogether(SKCanvas canvas, in Projection projection, Vector3 light)
    {
        count = 0;
        foreach (var renderer in Together)
        {
            if (renderer.Mesh is { } mesh) Gather(mesh, renderer, projection, light);
        }

        Array.Sort(order, 0, count);
        Batch.Begin(canvas, isPainted: DrawnParts.IsPart(canvas));
        foreach (var renderer in Together) MeshShadow.Draw(Batch, renderer, projection, light);
        for (var i = 0; i < count; i++) Draw(pieces[(int)order[i]], projection.IsDownward);
        Batch.Finish();
    }

    /// <summary>Takes the triangles of a mesh that face the viewer, which is back-face culling.</summary>
    private static void Gather(Mesh mesh, MeshRenderer renderer, in Projection projection, Vector3 light)
    {
        var toWorld = renderer.Transform.LocalToWorld;
        if (places.Length < mesh.Points.Length) places = new Vector4[mesh.Points.Length];
        for (var i = 0; i < mesh.Points.Length; i++) places[i] = projection.See(Vector3.Transform(mesh.Points[i], toWorld));

        Palette.Clear();
        foreach (var color in mesh.Palette) Palette.Add(Tones.Of(color * renderer.Color));
        light = Vector3.Transform(light, Quaternion.Conjugate(renderer.Transform.Rotation));
        if (faces.Length < mesh.Paints.Length) faces = new Face[mesh.Paints.Length];
        for (var i = 0; i < mesh.Paints.Length; i++) faces[i] = Look(mesh, i, projection.IsDownward, light);

        for (var i = 0; i < mesh.Paints.Length; i++)
        {
            if (!faces[i].Seen) continue;
            if (count == pieces.Length)
            {
                Array.Resize(ref pieces, 2 * count);
                Array.Resize(ref order, 2 * count);
            }

            pieces[count] = new Piece(Corner(mesh, 3 * i, light), Corner(mesh, 3 * i + 1, light), Corner(mesh, 3 * i + 2, light), faces[i].Tones);
            order[count] = ((long)faces[i].Nearness << 32) | (uint)count;
            count++;
        }
    }

    private static Face Look(Mesh mesh, int face, bool downward, Vector3 light)
    {
        var (a, b, c) = (places[mesh.Corners[3 * face]], places[mesh.Corners[3 * face + 1]], places[mesh.Corners[3 * face + 2]]);
        // Which way round the corners appear, even if some lie behind the viewer. What is seen edge on does not count.
        var (ab, ac) = (b - a, c - a);
        var turn = a.X * (ab.Y * ac.W - ab.W * ac.Y) + a.Y * (ab.W * ac.X - ab.X * ac.W) + a.W * (ab.X * ac.Y - ab.Y * ac.X);
        var least = 1e-4f * (MathF.Abs(ab.X) + MathF.Abs(ab.Y)) * (MathF.Abs(ac.X) + MathF.Abs(ac.Y)) * MathF.Abs(a.W);
        if ((downward ? turn : -turn) <= least) return default;

        // The bits of a number sort like the number, once the negative ones are turned round.
        var bits = BitConverter.SingleToInt32Bits(-(a.Z + b.Z + c.Z));
        var nearness = bits ^ ((bits >> 31) & int.MaxValue);
        var middle = (mesh.Normals[3 * face] + mesh.Normals[3 * face + 1] + mesh.Normals[3 * face + 2]) / 3;
        return new Face(true, nearness, Palette[mesh.Paints[face]], Vector3.Dot(middle, light));
    }

    private static Corner3D Corner(Mesh mesh, int corner, Vector3 light)
    {
        var (face, other) = (corner / 3, mesh.Neighbours[corner]);
        var result = new Corner3D(places[mesh.Corners[corner]], Vector3.Dot(mesh.Normals[corner], light), Seam.None, default);
        if (other < 0 || !faces[other].Seen) return result with { Seam = Seam.Fade };
        // Where two surfaces meet, the one that is drawn later blends them.
        if (mesh.Continues[corner] || (faces[other].Nearness, other).CompareTo((faces[face].Nearness, face)) > 0) return result;
        return result with { Seam = Seam.Blend, Beyond = faces[other].Tones[Tones.StepOf(faces[other].Light)] };
    }

    private static void Draw(in Piece piece, bool downward)
    {
        Span<Corner3D> outline = [piece.A, piece.B, piece.C, default, default, default];
        var corners = 3;
        if (MathF.Min(piece.A.Seen.W, MathF.Min(piece.B.Seen.W, piece.C.Seen.W)) < Projection.Nearest)
        {
            corners = Cut(outline, corners, Projection.Nearest, static corner => corner.Seen.W, Seam.None);
        }

        var (darkest, lightest) = (MathF.Min(piece.A.Light, MathF.Min(piece.B.Light, piece.C.Light)), MathF.Max(piece.A.Light, MathF.Max(piece.B.Light, piece.C.Light)));
        // A hair's breadth of a darker tone would only leave specks.
        for (var (step, last) = (Tones.StepOf(darkest + 0.01f), Tones.StepOf(lightest)); corners > 0; step++)
        {
            Fill(outline[..corners], piece.Tones[step], downward);
            if (step >= last) return;
            corners = Cut(outline, corners, Tones.Thresholds[step], static corner => corner.Light, Seam.Fade);
        }
    }

    /// <summary>Clips a polygon where a measure is below a limit. Returns how many corners are left.</summary>
    private static int Cut(Span<Corner3D> outline, int corners, float limit, Func<Corner3D, float> measure, Seam seam)
    {
        Span<Corner3D> kept = stackalloc Corner3D[outline.Length];
        var left = 0;
        for (var i = 0; i < corners; i++)
        {
            var (start, end) = (outline[i], outline[(i + 1) % corners]);
            var (from, to) = (measure(start) - limit, measure(end) - limit);
            if (from >= 0) kept[left++] = start;
            if (from >= 0 == to >= 0) continue;
            // Where the outline leaves what is kept, the cut itself becomes an edge.
            kept[left++] = start.Towards(end, from / (from - to)) with { Seam = from >= 0 ? seam : start.Seam };
        }

        kept[..left].CopyTo(outline);
        return left;
    }

    private static void Fill(ReadOnlySpan<Corner3D> outline, SKColor color, bool downward)
    {
        for (var i = 2; i < outline.Length; i++) Batch.Add(outline[0].Place, outline[i - 1].Place, outline[i].Place, color);
        for (var i = 0; i < outline.Length; i++)
        {
            var (start, end) = (outline[i].Place, outline[(i + 1) % outline.Length].Place);
            if (outline[i].Seam == Seam.None || start == end) continue;
            var along = Vector2.Normalize(end - start);
            var outward = downward ? new Vector2(along.Y, -along.X) : new Vector2(-along.Y, along.X);
            if (outline[i].Seam == Seam.Fade) Batch.AddSeam(start, end, outward, color);
            else Batch.AddSeam(start, end, outward, color, outline[i].Beyond);
        }
    }

    /// <summary>How an edge is softened.</summary>
    private enum Seam
    {
        None,
        Fade,
        Blend,
    }

    /// <summary>A triangle of the mesh at hand, as the viewer sees it.</summary>
    private readonly record struct Face(bool Seen, int Nearness, Tones Tones, float Light);

    /// <param name="Seen">Its place on the canvas, still to be flattened.</param>
    /// <param name="Seam">Of the edge from here to the next corner.</param>
    private readonly record struct Corner3D(Vector4 Seen, float Light, Seam Seam, SKColor Beyond)
    {
        public Vector2 Place => Projection.Flatten(Seen);

        public Corner3D Towards(in Corner3D end, float share) =>
            this with { Seen = Vector4.Lerp(Seen, end.Seen, share), Light = float.Lerp(Light, end.Light, share) };
    }

    private readonly record struct Piece(Corner3D A, Corner3D B, Corner3D C, Tones Tones);
}
