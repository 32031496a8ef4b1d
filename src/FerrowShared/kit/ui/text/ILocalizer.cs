namespace Corvane.FerrowShared;

/// <summary>A component that shows texts, and shows them anew when the language changes.</summary>
public interface ILocalizer
{
    void Relocalize();
}
