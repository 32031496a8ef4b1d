/*
 * Derives a screen from MenuInterfaccia, which brings the opening, closing and input lock, and
 * adds a routine in the shape of a coroutine.
 */
using System.Collections;

public sealed class MenuRateAppV5 : MenuInterfaccia
{
    public IEnumerator ShowRoutine() => throw new NotImplementedException();
}
