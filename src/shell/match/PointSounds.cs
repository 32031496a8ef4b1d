/// <summary>What a point sounds like to those in front of the screen: whoever plays against the computer loses what it gets.</summary>
public static class PointSounds
{
    private static readonly PerSide<AudioClip> Points = new(side => Signals.Point(side));
    private static readonly PerSide<AudioClip> LastPoints = new(side => Signals.LastPoint(side));
    private static readonly AudioClip Lost = Signals.PointLost();
    private static readonly AudioClip LastLost = Signals.LastPointLost();

    extension(Side side)
    {
        /// <summary>The side gets a point.</summary>
        public AudioClip PointSound => side.IsComputer ? Lost : Points[side];

        /// <summary>With the next points the side wins.</summary>
        internal AudioClip LastPointSound => side.IsComputer ? LastLost : LastPoints[side];
    }
}
