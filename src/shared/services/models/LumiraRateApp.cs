namespace Corvane.Shared;

/// <summary>Asks at the second good moment of a session, every tenth session from the second on.</summary>
public sealed class LumiraRateApp : RateApp
{
    protected override int maximumAskedCount => 10;

    protected override bool ShouldAsk(int session, int triggersInSession) =>
        session >= askedCount * 10 + 2 && triggersInSession == 2;
}
