/// <summary>What stands behind a <see cref="Tocco"/>.</summary>
public enum TouchType
{
    Touch = 0,
    Mouse = 1,

    /// <summary>A script.</summary>
    Virtuale = 2,
}
