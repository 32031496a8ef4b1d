/*
 * Tells gestures apart by plain numbers, not flags: Swipe | Tap gives 1, not SwipeOrTap.
 */
namespace Corvane.FerrowShared;

public enum SwipeType
{
    Swipe = 0,
    Tap = 1,
    SwipeOrTap = 2,
}
