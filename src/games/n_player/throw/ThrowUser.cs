namespace Corvane.NPlayers.Throw;

/// <summary>Counts the matches, as the first ones show more of how a ball is thrown.</summary>
public sealed class ThrowUser : ModelBase
{
    private static ThrowUser? loaded;

    static ThrowUser() => UserData.Reloaded += () => loaded = null;

    private ThrowUser() => Load();

    public static ThrowUser instance => loaded ??= new ThrowUser();

    public int numberOfMatches { get; set; }

    protected override string storageName => "Throw.ThrowUser";

    public override void Load()
    {
        base.Load();
        numberOfMatches = GetPrefInt(nameof(numberOfMatches));
    }

    public override void Save()
    {
        SetPrefInt(nameof(numberOfMatches), numberOfMatches);
        base.Save();
    }
}
