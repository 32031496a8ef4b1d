/// <summary>Every colour of the collection.</summary>
public static class Palette
{
    /// <summary>Stands where others would put black.</summary>
    public static readonly Color Ink = Color.Hex("#2A1E4B");

    /// <summary>Lies flat on the ground, whatever that is.</summary>
    public static readonly Color Shadow = Ink.WithAlpha(0.2f);

    /// <summary>Belongs to the red player only.</summary>
    public static readonly ColorRamp Red = new("#FFB3A3", "#FF6B5E", "#EF3D4A", "#CF2647", "#9C1740");

    /// <summary>Belongs to the blue player only.</summary>
    public static readonly ColorRamp Blue = new("#BCEBFF", "#5CC4FF", "#2FA4FF", "#1A80E6", "#0F57B0");

    public static readonly ColorRamp Sun = new("#FFF3B8", "#FFDD57", "#FFC02B", "#F29A1F", "#C06A12");
    public static readonly ColorRamp Tangerine = new("#FFD7B0", "#FFA65C", "#FF8336", "#E5612A", "#A93F22");
    public static readonly ColorRamp Leaf = new("#D6F7A8", "#86DC74", "#4FC06A", "#2F9E62", "#1C6E52");
    public static readonly ColorRamp Lagoon = new("#C4F7EE", "#5FDDCF", "#2DC0BC", "#1A9BA3", "#0E6C7C");
    public static readonly ColorRamp Grape = new("#DCCBFF", "#A98BFF", "#8765F2", "#6846CF", "#472C99");
    public static readonly ColorRamp Shell = new("#FFFFFF", "#FFFFFF", "#FFF0DA", "#EBD3BC", "#B8977F");
    public static readonly ColorRamp Steel = new("#FFFFFF", "#E9E5F7", "#CFC8E6", "#A9A0C9", "#756C9C");
    public static readonly ColorRamp Plum = new("#8C7BC8", "#6B5AB5", "#3F307C", "#2A1E4B", "#191030");

    /// <summary>Play happens on the first five; the others are for tiles and surroundings.</summary>
    public static class Floors
    {
        public static readonly FloorColors Shell = new("#FFF4E0", "#F6E3C6", "#E3CDB8");
        public static readonly FloorColors Ice = new("#EEF9FE", "#A9DCF1", "#5FB6D9");
        public static readonly FloorColors Butter = new("#FFD25E", "#F7C043", "#E5A42B");
        public static readonly FloorColors Mint = new("#7FDDB4", "#66CDA0", "#43B488");
        public static readonly FloorColors Night = new("#3F307C", "#4D3D90", "#191030");
        public static readonly FloorColors Peach = new("#FFB98A", "#FBA871", "#E98A52");
        public static readonly FloorColors Lilac = new("#B9A5FF", "#AD97FA", "#8C74E6");
        public static readonly FloorColors Rose = new("#FFA9BF", "#F994AE", "#E87699");
        public static readonly FloorColors Sky = new("#7FD9EE", "#66C9E3", "#46AFD0");
        public static readonly FloorColors Lagoon = new("#34BEBD", "#28B0B6", "#158B9C");

        private static readonly FloorColors[] All = [Shell, Ice, Butter, Mint, Night, Peach, Lilac, Rose, Sky, Lagoon];

        /// <summary>The floor of that base colour; one is made up for other colours.</summary>
        public static FloorColors Of(Color surface) => Array.Find(All, floor => floor.Base == surface)
            ?? new FloorColors(surface, Color.Lerp(surface, Ink, 0.08f), Color.Lerp(surface, Ink, 0.3f));
    }
}
