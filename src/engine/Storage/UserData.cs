namespace Engine;

/// <summary>Files in the user's data folder. A write that is cut off anywhere leaves the old content or the new.</summary>
public static class UserData
{
    /// <summary>Where everything is kept. Tests and the stage set a folder of their own.</summary>
    public static string Folder { get; set; } = "";

    /// <summary>The file's bytes, or none when it is missing.</summary>
    public static byte[]? Read(string relativePath) => throw new NotImplementedException();

    /// <summary>False, with a log line, when the disk refused; the old content then still stands.</summary>
    public static bool Write(string relativePath, ReadOnlySpan<byte> content) => throw new NotImplementedException();

    public static void Delete(string relativePath) => throw new NotImplementedException();

    /// <summary>Renames a damaged file so that it can be looked at, and logs it.</summary>
    public static void SetAside(string relativePath) => throw new NotImplementedException();
}
