namespace Corvane.Lumira.Bowling;

/// <summary>The lane's measures. It lies along the z axis, its top at height 0.</summary>
internal static class Lane
{
    public const float Start = -5.2f;

    /// <summary>The foul line; behind it begin the gutters.</summary>
    public const float FoulLine = -3;

    /// <summary>Behind the boards lies a pit, which keeps the fallen pins.</summary>
    public const float PitStart = 4.75f;

    public const float End = 6;

    /// <summary>Half the width of the boards.</summary>
    public const float HalfBoards = 1.56f;

    public const float GutterWidth = 0.74f;

    /// <summary>Half the width of the track on which balls come back.</summary>
    public const float HalfReturn = 0.55f;

    /// <summary>The pit is as deep.</summary>
    public const float GutterDepth = 0.25f;

    /// <summary>Half the width up to the rims beyond the gutters.</summary>
    public const float HalfWidth = HalfBoards + GutterWidth;

    /// <summary>From the lane's middle to a gutter's.</summary>
    public const float GutterMiddle = HalfBoards + GutterWidth / 2;

    /// <summary>Height of the floor around the lane.</summary>
    public const float FloorHeight = -0.5f;

    /// <summary>The ground's height at a place.</summary>
    public static float HeightAt(Vector3 place)
    {
        var x = MathF.Abs(place.X);
        if (place.Z < Start && x < HalfReturn) return 0;
        if (place.Z is < Start or > End || x > HalfWidth) return FloorHeight;
        return place.Z > PitStart || (x > HalfBoards && place.Z > FoulLine) ? -GutterDepth : 0;
    }
}
