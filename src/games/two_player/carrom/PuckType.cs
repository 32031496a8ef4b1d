/*
 * Numbers the kinds of puck; Build casts 0 and 1 to the colours, so these values must stay.
 */
namespace Corvane.Lumira.Carrom;

public enum PuckType
{
    RED_PUCK = 0,
    BLUE_PUCK = 1,
    QUEEN_PUCK = 2,
}
