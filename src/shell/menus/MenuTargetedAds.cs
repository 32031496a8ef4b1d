/// <summary>Asks whether ads may follow the person's interests.</summary>
public sealed class MenuTargetedAds : MenuOverCover
{
    public void PlayPressed() => Close(user => user.targetedAds = true);

    public void PlayRejectPressed() => Close(user => user.targetedAds = false);
}
