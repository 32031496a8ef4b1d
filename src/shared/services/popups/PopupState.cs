/*
 * Names a popup's stages; a new popup starts as Closed, the default.
 */
namespace Corvane.Shared;

public enum PopupState
{
    Closed,
    Opening,
    Open,
    Closing,
}
