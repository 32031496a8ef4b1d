/*
 * Sends its three buttons through one private Close, which tracks 0, 1 or 5 stars and answers once
 * per opening. The flag it sets also ends ShowRoutine; Open clears it again.
 */
using System.Collections;

/// <summary>Asks for stars: five, fewer, or none.</summary>
public sealed class MenuRateAppV5 : MenuRateAppBase
{
    private bool closing;

    public override void Open()
    {
        base.Open();
        closing = false;
    }

    /// <summary>Opens and waits for the answer.</summary>
    public IEnumerator ShowRoutine()
    {
        Open();
        while (!closing) yield return null;
    }

    public void ClosePressed() => Close(0);

    /// <summary>
    /// One button stands for one to four stars, and 1 is what gets tracked.
    /// </summary>
    public void Pressed1To4() => Close(1);

    public void Pressed5() => Close(5);

    private void Close(int stars)
    {
        if (closing) return;
        closing = true;
        SharedTracking.instance.TrackRating(stars);
        if (stars == 5) YesPressed();
        else Close();
    }
}
