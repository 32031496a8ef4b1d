namespace Engine;

/// <summary>One side of a box, with its part of the round edges.</summary>
public readonly record struct BoxSide(Vector3 Across, Vector3 Up, Vector3 Outward, Vector3 HalfSize, float Rounding)
{
    /// <summary>A crossing of the lines on it: 0 and 1 bound the flat middle, the others lie on the round edges.</summary>
    internal Vector3 At(int column, int row)
    {
        var (x, y) = (Bend(column), Bend(row));
        var middle = AtMiddle(new Vector2(column > 0 ? 1 : -1, row > 0 ? 1 : -1));
        return middle + Rounding * (Vector3.Normalize(Across * x + Up * y + Outward) - Outward);
    }

    /// <summary>A point of the flat middle, which reaches from -1 to 1.</summary>
    public Vector3 AtMiddle(Vector2 place)
    {
        var inner = HalfSize - new Vector3(Rounding);
        return Across * Vector3.Dot(Vector3.Abs(Across), inner) * place.X
            + Up * Vector3.Dot(Vector3.Abs(Up), inner) * place.Y
            + Outward * Vector3.Dot(Vector3.Abs(Outward), HalfSize);
    }

    /// <summary>How far a line leans outwards: up to 45 degrees, where the next side goes on.</summary>
    private static float Bend(int line)
    {
        var steps = line > 0 ? line - 1 : line;
        return MathF.Tan(steps * MathF.PI / 4 / MeshShapes.BendSteps);
    }
}
