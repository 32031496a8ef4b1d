namespace Corvane.Lumira.Duell;

public enum SaberType
{
    None = 0,
    RedSaber = 1,
    BlueSaber = 2,
}
