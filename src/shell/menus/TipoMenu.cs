/// <summary>
/// Tells the kinds of screen apart, with Other as the start value in MenuInterfaccia. The numbers
/// are written out, so moving a name changes no value.
/// </summary>
public enum TipoMenu
{
    GiocoSelezionato = 0,
    Opzioni = 1,
    Other = 2,

    /// <summary>Only the catalogue.</summary>
    ScrollView = 3,
    SelettoreDifficolta = 4,
    Suggerimento = 5,
}
