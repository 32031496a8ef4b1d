public static partial class TarselFramework
{
    public static bool IsInside(Vector3 point, Box box) => box.IsPositionInside(point);

    public static bool IsInside(Vector3 posizione, Vector3 centroSfera, float raggioSfera, bool superficieConsiderataInterno = true)
    {
        var distance = Vector3.Distance(posizione, centroSfera);
        return distance < raggioSfera || (superficieConsiderataInterno && distance == raggioSfera);
    }

    public static Vector3 ClampBox(Vector3 point, Box box) => new(
        Clamp(point.X, box.xMinima, box.xMassima),
        Clamp(point.Y, box.yMinima, box.yMassima),
        Clamp(point.Z, box.zMinima, box.zMassima));

    public static Vector3 ClampBox(Box box, Vector3 point) => ClampBox(point, box);

    /// <summary>The object of the nearest component.</summary>
    public static SceneObject? TrovaPiuVicino(Vector3 point, IReadOnlyList<Component> components)
    {
        if (components.Count > 0) return components.MinBy(component => Vector3.DistanceSquared(point, component.Transform.Position))!.Owner;
        Log.Warning("TROVA PIU VICINO: hai passato un array vuoto");
        return null;
    }

    /// <summary>Stops a body.</summary>
    public static void Blocca(Body3D body, bool zeroVelocity = true, bool zeroAngularVelocity = true, bool resetRotation = false)
    {
        if (zeroVelocity) body.Velocity = Vector3.Zero;
        if (zeroAngularVelocity) body.AngularVelocity = Vector3.Zero;
        if (resetRotation) body.Transform.Rotation = Quaternion.Identity;
    }
}
