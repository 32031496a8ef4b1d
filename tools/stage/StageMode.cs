internal enum StageMode
{
    Cpu,
    Two,
    Solo,

    /// <summary>Against a rival "around the world".</summary>
    World,
}
