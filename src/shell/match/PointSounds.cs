/// <summary>What a point sounds like to those in front of the screen: whoever plays against the computer loses what it gets.</summary>
public static class PointSounds
{
    private static readonly AudioClip[] Points = [Signals.Point(Side.Red), Signals.Point(Side.Blue)];
    private static readonly AudioClip[] LastPoints = [Signals.LastPoint(Side.Red), Signals.LastPoint(Side.Blue)];
    private static readonly AudioClip Lost = Signals.PointLost();
    private static readonly AudioClip LastLost = Signals.LastPointLost();

    extension(Side side)
    {
        /// <summary>The side gets a point.</summary>
        public AudioClip PointSound => side.IsComputer ? Lost : Points[(int)side];

        /// <summary>With the next points the side wins.</summary>
        internal AudioClip LastPointSound => side.IsComputer ? LastLost : LastPoints[(int)side];
    }
}
