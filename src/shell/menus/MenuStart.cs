/// <summary>Greets the person at the first start, who accepts the terms by going on.</summary>
public sealed class MenuStart : MenuOverCover
{
    public void PlayPressed() => Close(user => user.startConsentGivenAt = WallClock.UtcNow);
}
