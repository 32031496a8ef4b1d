namespace Corvane.FerrowShared;

/// <summary>What a person can earn by watching an ad.</summary>
public enum RewardedAdReason
{
    Hint = 0,
    Undo = 1,
    ExtraLife = 2,
    Unknown = 3,
    UnlockBonusCell = 4,
    RemoveObjects = 5,
    Shuffle = 6,
    Erase = 7,
    Rainbow = 8,
    ReRoll = 9,
}
