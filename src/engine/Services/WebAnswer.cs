namespace Engine;

/// <summary>What a web server said, or why it could not.</summary>
/// <param name="Status">0 when there was no answer.</param>
public readonly record struct WebAnswer(int Status, string Text, string? Error)
{
    /// <summary>The bytes of <see cref="Text"/>, as they came.</summary>
    public byte[] Content { get; init; } = [];

    public bool Succeeded => Status is >= 200 and < 300;

    public static WebAnswer Failed(string error) => new(0, "", error);
}
