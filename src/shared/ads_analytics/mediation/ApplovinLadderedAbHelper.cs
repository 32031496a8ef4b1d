namespace Corvane.Shared.Ads.Applovin;

/// <summary>The ladders that were once tried against each other. That trial is over: nobody takes part.</summary>
public static class ApplovinLadderedAbHelper
{
    public static IReadOnlyList<IReadOnlyList<double>> DefaultLadders { get; } =
    [
        [1.22, 1.18, 1.12, 1.06],
        [1.5, 1.25, 1.15, 1.1],
        [1.35, 1.26, 1.16, 1.09],
        [1.4, 1.3, 1.2, 1.13],
    ];

    public static bool LadderingEnabled => false;

    public static LadderedBiddingOption LadderedAdBiddingOption => LadderedBiddingOption.Disabled;

    public static IReadOnlyList<double> LadderRateMultipliers => [];

    public static double EscalationStepSize => 0;

    public static bool SelfEscalationEnabled => false;
}
