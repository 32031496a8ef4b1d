namespace Corvane.NPlayers.Throw;

public enum ThrowBodyPartType
{
    Head = 0,
    Torso = 1,
    UpperArm = 2,
    LowerArm = 3,
    UpperLeg = 4,
    LowerLeg = 5,
}
