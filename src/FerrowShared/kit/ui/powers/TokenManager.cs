namespace Corvane.FerrowShared;

/// <summary>The tokens that the person has, each good for one power in any game.</summary>
public sealed class TokenManager
{
    private const string TokenCountField = "tokenCount";
    private const string EverPurchasedField = "everPurchased";

    private static TokenManager? instance;

    private readonly Model model = new("FS_TokenManager");
    private int tokenCount;
    private bool everPurchased;

    static TokenManager() => UserData.Reloaded += () => instance = null;

    internal TokenManager() => Load();

    public static TokenManager Instance => instance ??= new TokenManager();

    public int TokenCount
    {
        get => tokenCount;
        set
        {
            if (value > 0) EverPurchased = true;
            tokenCount = value;
            model.SetInt(TokenCountField, value);
            model.Save();
        }
    }

    public bool EverPurchased
    {
        get => everPurchased;
        set
        {
            if (everPurchased == value) return;
            everPurchased = value;
            model.SetBool(EverPurchasedField, value);
            model.Save();
        }
    }

    public bool ShownTokensPopupThisSession { get; set; }

    public void SpendToken(RewardedAdReason reason)
    {
        if (!Enforce.GreaterThan(tokenCount, 0, () => reason.ToTitleString())) return;
        TokenCount--;
        if (tokenCount == 0) ShownTokensPopupThisSession = false;
    }

    /// <param name="reason">Why the person gets them; nobody asks for it yet.</param>
    /// <param name="packId">What they bought; nobody asks for it yet.</param>
    public void AddTokens(int tokens, string reason = "", string packId = "") => TokenCount += tokens;

    public void Load()
    {
        tokenCount = model.GetInt(TokenCountField);
        everPurchased = model.GetBool(EverPurchasedField);
        if (tokenCount <= 0 || everPurchased) return;
        Log.Error("tokenCount is non-zero, but everPurchased is false - setting everPurchased to true!");
        EverPurchased = true;
    }
}
