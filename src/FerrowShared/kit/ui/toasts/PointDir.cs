namespace Corvane.FerrowShared;

/// <summary>Where a toast's finger points.</summary>
public enum PointDir
{
    DownRight = 0,
    UpLeft = 1,
    UpRight = 2,
    DownLeft = 3,
}
