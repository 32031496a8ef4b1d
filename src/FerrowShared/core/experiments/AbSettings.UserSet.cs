namespace Corvane.FerrowShared;

public sealed partial class AbSettings
{
    /// <summary>Whom a change concerns.</summary>
    public enum UserSet
    {
        /// <summary>Users whose variants were drawn at this start.</summary>
        OnlyNewUsers = 0,

        /// <summary>Everyone who has a variant.</summary>
        AllUsersWithValueSet = 1,

        AllUsers = 2,
    }
}
