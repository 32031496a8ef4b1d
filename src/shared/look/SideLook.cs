/// <summary>How a side looks, sounds and faces, alike in every game.</summary>
public static class SideLook
{
    extension(Side side)
    {
        public ColorRamp Colors => side == Side.Red ? Palette.Red : Palette.Blue;

        /// <summary>The end of the names of its pictures.</summary>
        public string Name => side == Side.Red ? "red" : "blue";

        /// <summary>Whose voice its people have.</summary>
        public Head Head => side == Side.Red ? Head.Middle : Head.Big;

        public Side Other => 1 - side;

        /// <summary>From its own end towards the rival's: 1 for red, which plays upwards or to the right, and -1 for blue.</summary>
        public int Forward => side == Side.Red ? 1 : -1;

        /// <summary>What turns a picture that is drawn for red towards the rival: 0 for red, 180 for blue.</summary>
        public float Angle => side == Side.Red ? 0 : 180;
    }
}
