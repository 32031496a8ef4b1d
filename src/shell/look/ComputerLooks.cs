/// <summary>Nobody takes the computer for a friend, wherever blue is seen.</summary>
internal static class ComputerLooks
{
    public static void ForComputer(this SceneObject part, Action<bool> change) => part.Add<ComputerLook>(look => look.Change = change);

    /// <summary>On a picture of Box, from its middle.</summary>
    public static void AddAntenna(this SceneObject box, float x, float y, float scale, float angle)
    {
        var part = box.AddPart("Antenna", x, y, 36 * scale, 112 * scale);
        part.Transform.LocalAngle = angle;
        var picture = part.AddPicture(FigureLook.Find("antenna"));
        picture.IsTouchTarget = false;
        part.ForComputer(isComputer => picture.Enabled = isComputer);
    }
}
