internal enum StageMode
{
    Cpu,
    Two,
    Solo,
}
