using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

/// <summary>Gives a body of the solver its mass, its inertia and their centre.</summary>
internal static class BodyWeight
{
    public static void MakeInfinite(Body solid)
    {
        solid.FixedRotation = true;
        solid.ResetMassData();
        solid.LocalCenter = default;
        solid.Mass = float.PositiveInfinity;
    }

    /// <summary>Spreads the mass that the owner wants over the shapes of its colliders.</summary>
    public static void Make(Body solid, Body2D owner)
    {
        solid.FixedRotation = owner.FreezeRotation;
        solid.ResetMassData();
        var (mass, center) = (solid.Mass, solid.LocalCenter.ToEngine());
        var inertia = solid.Inertia - mass * center.LengthSquared();
        if (owner.ChosenCenterOfMass is { } chosen)
        {
            center = chosen * owner.Transform.Scale.AsVector2();
            solid.LocalCenter = center.ToSolver();
        }

        solid.Mass = owner.Mass;
        if (inertia > 0) solid.Inertia = (inertia / mass + center.LengthSquared()) * owner.Mass;

        // A body pinned in place may still turn.
        if (owner is { FreezeX: true, FreezeY: true }) solid.Mass = float.PositiveInfinity;
    }
}
