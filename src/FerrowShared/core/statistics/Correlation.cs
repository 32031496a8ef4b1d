namespace Corvane.FerrowShared;

/// <summary>How closely two variables go together: 1 for a rising line, -1 for a falling one.</summary>
public sealed class Correlation
{
    private double sumX;
    private double sumY;
    private double sumXY;
    private double sumXX;
    private double sumYY;
    private int n;

    public void Add(double x, double y)
    {
        n++;
        sumX += x;
        sumY += y;
        sumXY += x * y;
        sumXX += x * x;
        sumYY += y * y;
    }

    public void Add(Correlation other)
    {
        n += other.n;
        sumX += other.sumX;
        sumY += other.sumY;
        sumXY += other.sumXY;
        sumXX += other.sumXX;
        sumYY += other.sumYY;
    }

    /// <summary>0 when one of them never changes.</summary>
    public double Calculate()
    {
        if (!Enforce.GreaterThan(n, 0, "Can't calculate correlation as haven't been passed any values!")) return 0;
        var spread = (n * sumXX - sumX * sumX) * (n * sumYY - sumY * sumY);
        return spread == 0 ? 0 : (n * sumXY - sumX * sumY) / Math.Sqrt(spread);
    }
}
