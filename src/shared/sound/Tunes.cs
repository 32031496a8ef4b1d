using static Instruments;

/// <summary>The collection's own music.</summary>
public static class Tunes
{
    /// <summary>Menu: 36 bars of C, a whistled middle and a break on tiptoe.</summary>
    [Music("Musiche/MainMenu")]
    public static Song Menu() =>
        new Song(110, """
            C | Em | F | C | Am | Dm | G7 | C |
            C | Em | F | D7 | G | Em | Dm G7 | C |
            F | G | Em | Am | F | G7 | C | G7 |
            Am | Em | F | G7 |
            C | Em | F | C | Am | Dm | Dm G7 | C G7
            """) { Swing = 0.12f, Echo = 0.14f }
        .Add(Marimba, """
            E5 . G5 . E5 C5 . D5 | E5 - . B4 G4 - . . | A4 . C5 . F5 E5 . D5 | C5 - . G4 E4 - . . |
            E5 . A5 . E5 C5 . B4 | A4 - . D5 F5 - . . | F5 E5 D5 . B4 . G4 . | C5 - - . . . . . |
            E5 . G5 . E5 C5 . D5 | E5 - . B4 G4 - . . | A4 . C5 . F5 G5 . A5 | F#5 - . D5 A4 - . . |
            G4 . B4 . D5 B4 . D5 | E5 - . B4 G4 - . . | F5 . D5 . B4 . D5 . | C5 - - . . . . . |
            . | . | . | . | . | . | . . . . E4 G4 C5 . | . . . . D5 B4 G4 . |
            . . . . C5 . E5 . | . . . . B4 . E5 . | . . . . A4 C5 F5 . | . . . . . G4 A4 B4 |
            E5 . G5 . E5 C5 . D5 | E5 - . B4 G4 - . . | A4 . C5 . F5 E5 . D5 | C5 - . G4 E4 - . . |
            E5 . A5 . E5 C5 . E5 | D5 - . F5 A5 - . . | F5 . D5 . B4 . D5 . | C5 - - . . . . .
            """, volume: 1.25f, side: -0.15f)
        .Add(Whistle, """
            . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . |
            A4 C5 F5 - | D5 - B4 - | G4 B4 E5 - | C5 - A4 - | A4 C5 F5 A5 | G5 F5 D5 B4 | E5 - - - | D5 - - . |
            . | . | . | . |
            C5 - - - | B4 - - - | A4 - - - | G4 - - - | A4 - C5 - | A4 - - - | F4 - G4 - | E4 - . .
            """, volume: 0.3f, side: 0.15f)
        .Add(Glockenspiel, """
            . | . | . | . | . | . | . | . . . . . G5 . C6 | . | . | . | . | . | . | . | . . . . . E6 . C6 |
            . | . | . | . | . | . | . | . | C6 . E6 . . . . . | B5 . E6 . . . . . | A5 . C6 . . . . . | . |
            . | . . . . . B5 E6 . | . | . . . . . G5 C6 . | . | . | . | . . . . . . . .
            """, volume: 0.3f, side: 0.4f)
        .Add(Ukulele, "1+3+5 . 3+5+8 3+5 . 3+5 3+5+8 3", "C4", volume: 0.32f, side: 0.3f)
        .Add(Bass, "1 . 5 . | 1 . 5 5", "E2", volume: 0.55f)
        .Add(Kick, "x . x .", volume: 0.46f)
        .Add(Snare, ". x . x", volume: 0.14f, side: -0.2f)
        .Add(Instruments.Shaker, "x x x x x x x x", volume: 0.12f, side: -0.4f)
        .Add(WoodBlock, """
            . | . . . . . . x . | . | . . . x . . x . | . | . . . . . . x . | . | . . . x x . . . |
            . | . . . . . . x . | . | . . . x . . x . | . | . . . . . . x . | . | . . . x x . . . |
            . | . | . | . | . | . | . | . | x . x . . . . . | x . x . . . . . | x . x . . . . . | x . x x . . . . |
            . | . . . . . . x . | . | . . . x . . x . | . | . . . . . . x . | . | . . . x x . . .
            """, volume: 0.2f, side: 0.5f);

    /// <summary>Quiet, to think by.</summary>
    [Music("Musiche/Evening")]
    public static Song Evening() =>
        new Song(88, """
            G | Em | C | D | G | Em | Am7 | D7 |
            C | D | Bm | Em | C | G | Am7 D7 | G
            """) { Swing = 0.1f, Echo = 0.25f }
        .Add(Marimba, """
            D5 - . B4 G4 - . . | . . B4 . G4 - E4 . | E4 - . G4 C5 - . . | B4 . A4 . . . . . |
            D5 - . B4 G4 - . . | . . B4 . E5 - D5 . | C5 - . B4 A4 - . . | F#4 . A4 . . . . . |
            E5 - . D5 C5 - . . | D5 - . C5 A4 - . . | D5 - . B4 F#4 - . . | G4 - . . E4 . . . |
            E4 . G4 . C5 - . . | B4 - . G4 D4 - . . | C5 . B4 . A4 . F#4 . | G4 - - . . . . .
            """, volume: 0.75f, side: -0.2f)
        .Add(Guitar, "1 . 5 3 . 5 8 .", "D3", volume: 0.5f, side: 0.3f)
        .Add(Strings, "1+3+5", "G3", volume: 0.07f)
        .Add(Bass, "1 - . 1 | 5 - . .", "E2", volume: 0.6f)
        .Add(Brush, ". x . x", volume: 0.07f, side: -0.3f)
        .Add(WoodBlock, ". | . . . . . x . .", volume: 0.15f, side: 0.5f);

    /// <summary>The song of the rhythm game: question and answer, then a refrain twice. Every four bars an instrument joins.</summary>
    [Music("Musiche/Rhythm")]
    public static Song Rhythm() =>
        new Song(128, """
            Em | Em | C | C | Am | Am | D7 | D7 |
            G | Em | C | D7 | G | Em | Am D7 | G |
            G | Em | C | D7 | G | Em | Am D7 | G
            """) { Swing = 0, Echo = 0.1f }
        .Add(Marimba, """
            E4 . G4 . B4 . B4 . | . | E4 . G4 . C5 C5 C5 . | . | A4 A4 C5 . A4 A4 C5 . | . | D5 . . A4 F#4 . D4 . | . |
            D5 - B4 - D5 E5 D5 - | B4 - G4 - . . . . | E5 - C5 - E5 G5 E5 - | D5 - A4 - . . . . |
            D5 - B4 - D5 E5 D5 - | B4 - E5 - G5 - . . | E5 - C5 - A4 - F#4 - | G4 - - - . . . . |
            D5 - B4 - D5 E5 D5 - | B4 - G4 - . . . . | E5 - C5 - E5 G5 E5 - | D5 - A4 - . . . . |
            D5 - B4 - D5 E5 D5 - | B4 - E5 - G5 - . . | E5 - C5 - A4 - F#4 - | G4 - - - . . . .
            """, volume: 1.1f, side: -0.1f)
        .Add(Xylophone, """
            . | E5 . G5 . B5 . B5 . | . | E5 . G5 . C6 C6 C6 . | . | A5 A5 C6 . A5 A5 C6 . | . | D6 . . A5 F#5 . D5 . |
            . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | .
            """, volume: 1.3f, side: 0.3f)
        .Add(Kick, """
            x x x x | x x x x | x x x x | x x x x | x x x x | x x x x | x x x x | x x x x |
            x x x x | x x x x | x x x x | x x x x | x x x x | x x x x | x x x x | x x x x |
            x x x x | x x x x | x x x x | x x x x | x x x x | x x x x | x x x x | x . . .
            """, volume: 1f)
        .Add(WoodBlock, """
            x x x x | x x x x | x x x x | x x x x | x x x x | x x x x | x x x x | x x x x |
            x x x x | x x x x | x x x x | x x x x | x x x x | x x x x | x x x x | x x x x |
            x x x x | x x x x | x x x x | x x x x | x x x x | x x x x | x x x x | x . . .
            """, volume: 0.3f, side: 0.1f)
        .Add(Bass, """
            . | . | . | . | 1 . 1 5 | 1 . 1 5 | 1 . 1 5 | 1 . 1 5 |
            1 . 1 5 | 1 . 1 5 | 1 . 1 5 | 1 . 1 5 | 1 . 1 5 | 1 . 1 5 | 1 . 1 5 | 1 . 1 5 |
            1 . 1 5 | 1 . 1 5 | 1 . 1 5 | 1 . 1 5 | 1 . 1 5 | 1 . 1 5 | 1 . 1 5 | 1 . . .
            """, "G2", volume: 0.75f)
        .Add(Ukulele, """
            . | . | . | . | . | . | . | . |
            1+3+5+8 . 3+5+8 3+5 1+3+5+8 . 3+5+8 3+5 | 1+3+5+8 . 3+5+8 3+5 1+3+5+8 . 3+5+8 3+5 | 1+3+5+8 . 3+5+8 3+5 1+3+5+8 . 3+5+8 3+5 | 1+3+5+8 . 3+5+8 3+5 1+3+5+8 . 3+5+8 3+5 |
            1+3+5+8 . 3+5+8 3+5 1+3+5+8 . 3+5+8 3+5 | 1+3+5+8 . 3+5+8 3+5 1+3+5+8 . 3+5+8 3+5 | 1+3+5+8 . 3+5+8 3+5 1+3+5+8 . 3+5+8 3+5 | 1+3+5+8 . 3+5+8 3+5 1+3+5+8 . 3+5+8 3+5 |
            1+3+5+8 . 3+5+8 3+5 1+3+5+8 . 3+5+8 3+5 | 1+3+5+8 . 3+5+8 3+5 1+3+5+8 . 3+5+8 3+5 | 1+3+5+8 . 3+5+8 3+5 1+3+5+8 . 3+5+8 3+5 | 1+3+5+8 . 3+5+8 3+5 1+3+5+8 . 3+5+8 3+5 |
            1+3+5+8 . 3+5+8 3+5 1+3+5+8 . 3+5+8 3+5 | 1+3+5+8 . 3+5+8 3+5 1+3+5+8 . 3+5+8 3+5 | 1+3+5+8 . 3+5+8 3+5 1+3+5+8 . 3+5+8 3+5 | 1+3+5+8 . . . . . . .
            """, "D4", volume: 0.32f, side: 0.35f)
        .Add(Clap, """
            . | . | . | . | . | . | . | . | . | . | . | . |
            . x . x | . . x x | . x . x | . . x x | . x . x | . . x x | . x . x | . . x x | . x . x | . . x x | . x . x | x . . .
            """, volume: 0.35f)
        .Add(Whistle, """
            . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . |
            B4 G4 B4 B4 | G4 E4 . . | C5 G4 C5 C5 | A4 F#4 . . | B4 G4 B4 B4 | G4 B4 E5 . | C5 A4 F#4 D4 | B4 - . .
            """, volume: 0.45f, side: 0.2f)
        .Add(Glockenspiel, """
            . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . |
            D6 B5 D6 . | B5 E6 G6 . | E6 C6 A5 F#5 | G5 . . .
            """, volume: 0.5f, side: 0.3f);
}
