namespace Engine;

/// <summary>There is no network.</summary>
public sealed class NoWeb : IWeb
{
    public bool HasNetwork => false;

    public void Ask(WebQuestion question, Action<WebAnswer> answered) => answered(WebAnswer.Failed("There is no network."));
}
