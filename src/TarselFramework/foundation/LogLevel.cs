public enum LogLevel
{
    Debug,
    Info,
    Warning,
    Error,
}
