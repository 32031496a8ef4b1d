using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws meshes together: their triangles from the farthest to the nearest, each cut where the tone of the light changes.
/// </summary>
internal static class MeshPainter
{
    /// <summary>Towards the light, as the viewer sees it: upper left, before the bodies.</summary>
    private static readonly Vector3 Light = Vector3.Normalize(new Vector3(-0.5f, 0.75f, -0.75f));

    private static readonly TriangleBatch Batch = new();
    private static readonly List<Tones> Palette = [];
    private static Vector3[] places = [];
    private static Face[] faces = [];
    private static Piece[] pieces = new Piece[1024];
    private static long[] order = new long[1024];
    private static int count;

    public static void Draw(in DrawContext context, params ReadOnlySpan<MeshRenderer> renderers)
    {
        count = 0;
        var projection = new Projection(context.Camera);
        var light = Vector3.Transform(Light, context.Camera.Transform.Rotation);
        foreach (var renderer in renderers)
        {
            if (renderer.Mesh is { } mesh) Gather(mesh, renderer, projection, light);
        }

        Array.Sort(order, 0, count);
        Batch.Begin(context.Canvas);
        foreach (var renderer in renderers) MeshShadow.Draw(Batch, renderer, projection, light);
        for (var i = 0; i < count; i++) Draw(pieces[(int)order[i]], projection.IsPerspective);
        Batch.Draw(context.Canvas);
    }

    /// <summary>Takes the triangles of a mesh that face the viewer.</summary>
    private static void Gather(Mesh mesh, MeshRenderer renderer, in Projection projection, Vector3 light)
    {
        var toWorld = renderer.Transform.LocalToWorld;
        if (places.Length < mesh.Points.Length) places = new Vector3[mesh.Points.Length];
        for (var i = 0; i < mesh.Points.Length; i++) places[i] = projection.Project(Vector3.Transform(mesh.Points[i], toWorld));

        Palette.Clear();
        foreach (var color in mesh.Palette) Palette.Add(Tones.Of(color * renderer.Color));
        light = Vector3.Transform(light, Quaternion.Conjugate(renderer.Transform.Rotation));
        if (faces.Length < mesh.Paints.Length) faces = new Face[mesh.Paints.Length];
        for (var i = 0; i < mesh.Paints.Length; i++) faces[i] = Look(mesh, i, projection.IsPerspective, light);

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
        var turn = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
        if (downward ? turn <= 0 : turn >= 0) return default;

        // The bits of a number sort like the number, once the negative ones are turned round.
        var bits = BitConverter.SingleToInt32Bits(-(a.Z + b.Z + c.Z));
        var nearness = bits ^ ((bits >> 31) & int.MaxValue);
        var middle = (mesh.Normals[3 * face] + mesh.Normals[3 * face + 1] + mesh.Normals[3 * face + 2]) / 3;
        return new Face(true, nearness, Palette[mesh.Paints[face]], Vector3.Dot(middle, light));
    }

    private static Corner3D Corner(Mesh mesh, int corner, Vector3 light)
    {
        var (face, other) = (corner / 3, mesh.Neighbours[corner]);
        var place = places[mesh.Corners[corner]];
        var result = new Corner3D(new Vector2(place.X, place.Y), Vector3.Dot(mesh.Normals[corner], light), Seam.None, default);
        if (other < 0 || !faces[other].Seen) return result with { Seam = Seam.Fade };
        // Where two surfaces meet, the one that is drawn later blends them.
        if (mesh.Continues[corner] || (faces[other].Nearness, other).CompareTo((faces[face].Nearness, face)) > 0) return result;
        return result with { Seam = Seam.Blend, Beyond = faces[other].Tones[Tones.StepOf(faces[other].Light)] };
    }

    private static void Draw(in Piece piece, bool downward)
    {
        Span<Corner3D> outline = [piece.A, piece.B, piece.C, default, default];
        var corners = 3;
        var step = Tones.StepOf(MathF.Min(piece.A.Light, MathF.Min(piece.B.Light, piece.C.Light)));
        while (true)
        {
            Fill(outline[..corners], piece.Tones[step], downward);
            if (step == Tones.Thresholds.Length) return;
            corners = KeepLighter(outline, corners, Tones.Thresholds[step]);
            if (corners == 0) return;
            step++;
        }
    }

    /// <summary>Cuts off the part that gets less light than that.</summary>
    private static int KeepLighter(Span<Corner3D> outline, int corners, float light)
    {
        Span<Corner3D> kept = stackalloc Corner3D[outline.Length];
        var next = 0;
        for (var i = 0; i < corners; i++)
        {
            var (start, end) = (outline[i], outline[(i + 1) % corners]);
            if (start.Light >= light) kept[next++] = start;
            if (start.Light >= light == end.Light >= light) continue;
            var cut = Vector2.Lerp(start.Place, end.Place, (light - start.Light) / (end.Light - start.Light));
            // Where the outline leaves the light, the cut itself becomes an edge.
            kept[next++] = start with { Place = cut, Light = light, Seam = start.Light >= light ? Seam.Fade : start.Seam };
        }

        kept[..next].CopyTo(outline);
        return next;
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

    /// <param name="Seam">Of the edge from here to the next corner.</param>
    private readonly record struct Corner3D(Vector2 Place, float Light, Seam Seam, SKColor Beyond);

    private readonly record struct Piece(Corner3D A, Corner3D B, Corner3D C, Tones Tones);
}
