namespace Corvane.FerrowShared;

public static class StringReaderExtensions
{
    /// <summary>U+FFFF at the end.</summary>
    public static char ReadChar(this StringReader sr) => (char)sr.Read();
}
