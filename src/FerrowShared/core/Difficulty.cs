/*
 * Fixes each difficulty's number, so reordering names changes no value.
 */
namespace Corvane.FerrowShared;

public enum Difficulty
{
    Easy = 0,
    Medium = 1,
    Hard = 2,
    Online = 3,
    ExtraHard = 4,
    UltraHard = 5,
}
