namespace Corvane.Lumira.TapMatch;

/// <summary>Which twenty toys each chapter plays with: two of every colour, told apart at a glance.</summary>
internal static class ToySets
{
    /// <summary>How many at the head of a set are in all of the chapter's levels.</summary>
    public const int MandatoryCount = 5;

    public static readonly IReadOnlyList<string[]> OfChapters =
    [
        .. new[]
        {
            // The nursery. Its first toy teaches the game.
            "duck frog pig robot octopus star carrot fish whale car grapes elephant cat penguin heart bear owl sheep snowman cactus",

            // In the garden, in the sky, in the kitchen, at night.
            "bee snail butterfly mole carrot duck fox pear clover turtle teapot aubergine cloud mouse cat bunny acorn hedgehog mushroom sheep",
            "cloud rocket umbrella bat star bee cone lion dino fir gem whale butterfly tophat heart icecream owl monkey ghost egg",
            "teapot spoon cheese aubergine doughnut bell pumpkin carrot pear cactus mitten grapes mouse cat penguin pig gingerbread acorn egg mushroom",
            "star bat ghost hat owl crown pumpkin fox fir frog gem car octopus robot rocket bomb heart bunny hedgehog snowman",

            // At the baker's, in the circus, under water, on the beach.
            "icecream gingerbread crown clover butterfly bee lion carrot pear teapot gem grapes spoon elephant tophat penguin doughnut bear egg panda",
            "lion elephant tophat monkey bell star cone frog dino car whale umbrella hat robot bomb pig icecream owl panda egg",
            "whale fish octopus duck penguin crown carrot frog cactus turtle grapes cloud robot bomb snail heart bear acorn egg sheep",
            "icecream umbrella car fish cactus star cheese cone dino turtle aubergine rocket mouse cat tophat snail monkey gingerbread panda mushroom",

            // Winter, forest, autumn, and a party for everybody.
            "snowman mitten fir penguin gingerbread bell star carrot fox clover gem hat grapes cloud elephant cat bunny doughnut bear sheep",
            "hedgehog fox frog mushroom mole bee duck pumpkin pear turtle teapot butterfly aubergine mouse cloud bat snail pig owl ghost",
            "pumpkin acorn umbrella mole crown cheese lion dino clover car gem grapes elephant rocket tophat heart icecream monkey ghost panda",
            "crown robot gem bomb doughnut bell cone fish cactus frog whale hat octopus spoon cat pig bear gingerbread snowman ghost",
        }.Select(names => names.Split(' ')),
    ];
}
