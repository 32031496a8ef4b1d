/// <summary>Exponential moving average: older values count ever less.</summary>
public sealed class WeightedAverage
{
    private readonly double decay;
    private double sum;
    private double weight;

    public WeightedAverage(double decay, double initialValue = 0, int initialCount = 0)
    {
        this.decay = decay;
        for (; initialCount > 0; initialCount--) Add(initialValue);
    }

    public bool HaveAverage => weight > 0;

    public double Average => sum / weight;

    public void Add(double value)
    {
        sum = sum * decay + value;
        weight = weight * decay + 1;
    }
}
