/// <summary>What a person plays with.</summary>
internal enum HandKind
{
    /// <summary>A touch screen or a mouse.</summary>
    Finger,
    Keys,
}
