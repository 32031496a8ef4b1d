namespace Corvane.FerrowShared;

public static class RewardedAdReasonExtensions
{
    public static string ToTitleString(this RewardedAdReason reason)
    {
        switch (reason)
        {
            case RewardedAdReason.Hint: return "Hint";
            case RewardedAdReason.Undo: return "Undo";
            case RewardedAdReason.ExtraLife: return "Extra Life";
            case RewardedAdReason.UnlockBonusCell: return "Unlock";
            case RewardedAdReason.RemoveObjects: return "Sweep";
            case RewardedAdReason.Shuffle: return "Shuffle";
            case RewardedAdReason.Erase: return "Erase";
            case RewardedAdReason.Rainbow: return "Rainbow";
            case RewardedAdReason.ReRoll: return "Re-Roll";
            default:
                Log.Error($"RewardedAdReason.ToTitleString() - Unexpected reason: {reason}");
                return "Hint";
        }
    }
}
