namespace Corvane.FerrowShared;

public static class MemoryStreamExtensions
{
    /// <summary>A byte as a character; U+FFFF at the end.</summary>
    public static char ReadChar(this MemoryStream m) => (char)m.ReadByte();
}
