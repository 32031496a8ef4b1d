namespace Corvane.FerrowShared;

/// <summary>Keeps one writer, so that its text need not be allocated again.</summary>
public struct Base64ReusableWriter
{
    private Base64Writer? writer;

    public void Allocate(int capacity)
    {
        if (Enforce.Null(writer)) writer = new Base64Writer(capacity);
    }

    public Base64Writer GetAndResetWriter()
    {
        writer ??= new Base64Writer();
        writer.Reset();
        return writer;
    }
}
