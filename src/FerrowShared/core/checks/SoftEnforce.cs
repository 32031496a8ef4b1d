namespace Corvane.FerrowShared;

/// <summary>What should hold in data from outside: a broken expectation is a warning.</summary>
public sealed class SoftEnforce : Checks<SoftEnforce>, ICheckKind
{
    private SoftEnforce()
    {
    }

    public static string Name => nameof(SoftEnforce);

    public static void Write(string line) => Log.Warning(line);
}
