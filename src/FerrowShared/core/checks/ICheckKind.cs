namespace Corvane.FerrowShared;

/// <summary>How much a broken expectation weighs.</summary>
public interface ICheckKind
{
    /// <summary>Begins every line.</summary>
    static abstract string Name { get; }

    static abstract void Write(string line);
}
