namespace Corvane.FerrowShared;

/// <summary>What must hold in the program itself: a broken expectation is an error.</summary>
public sealed class Enforce : Checks<Enforce>, ICheckKind
{
    private Enforce()
    {
    }

    public static string Name => nameof(Enforce);

    public static void Write(string line) => Log.Error(line);
}
