/// <summary>A football: twelve dark pentagons on a light sphere.</summary>
public static class FootballMesh
{
    public static Mesh Create(float radius) => SpottedBallMesh.Create(radius, Palette.Shell.Base, Palette.Plum.Base);
}
