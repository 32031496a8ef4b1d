using nkast.Aether.Physics2D.Dynamics;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Engine;

/// <summary>Between the engine's vectors and angles in degrees and those of the solver.</summary>
internal static class Planar
{
    private const float ToDegreesFactor = 180 / MathF.PI;

    public static SolverVector ToSolver(this Vector2 vector) => new(vector.X, vector.Y);

    public static Vector2 ToEngine(this SolverVector vector) => new(vector.X, vector.Y);

    public static float ToDegrees(float radians) => radians * ToDegreesFactor;

    public static float ToRadians(float degrees) => degrees / ToDegreesFactor;

    /// <summary>Sets the pose without looking for contacts there.</summary>
    public static void Put(this Body body, Vector2 position, float angle)
    {
        var solverPosition = position.ToSolver();
        body.SetTransformIgnoreContacts(ref solverPosition, angle);
    }
}
