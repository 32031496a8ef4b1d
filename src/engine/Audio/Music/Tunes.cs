using static Engine.Instruments;

namespace Engine;

/// <summary>The collection's own music: one tune to start with and two to think by.</summary>
internal static class Tunes
{
    [Music("Musiche/MainMenu")]
    private static Song MainMenu() =>
        new Song(108, """
            C | Am | F | G | C | Am | Dm G | C |
            C | Am | F | G | Em | Am | Dm G7 | C |
            F | C | G | Am | F | C | D7 | G7 |
            C | Am | F | G | C | F | Dm G7 | C
            """)
        .Add(Marimba, """
            G4 . C5 . E5 . D5 C5 | E5 - . C5 A4 - . . | A4 . C5 . F5 . E5 D5 | D5 - . B4 G4 - . . |
            G4 . C5 . E5 . D5 C5 | E5 - . A5 G5 - E5 . | F5 . D5 . B4 . D5 . | C5 - - . . . . . |
            G4 . C5 . E5 . D5 C5 | E5 - . C5 A4 - . . | A4 . C5 . F5 . E5 D5 | G5 - . D5 B4 - . . |
            B4 . E5 . G5 . E5 . | A4 - C5 . E5 - . . | F5 E5 D5 . B4 . G4 . | C5 - - . . . . . |
            . | . | . | . | . | . | . . . . F#5 . D5 . | B4 . D5 . G5 . . . |
            G4 . C5 . E5 . D5 C5 | E5 - . C5 A4 - . . | A4 . C5 . F5 . E5 D5 | D5 - . E5 D5 B4 G4 . |
            E5 . G5 . E5 . C5 . | A5 - . F5 C5 - . . | D5 . F5 . B4 . D5 . | C5 - - . . . . .
            """, volume: 0.9f, side: -0.15f)
        .Add(Whistle, """
            . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . |
            A4 - C5 F5 | E5 - - G4 | B4 - D5 G5 | E5 - - . | F5 - E5 C5 | E5 - D5 C5 | A4 - . . | . |
            . | . | . | . | . | . | . | .
            """, volume: 0.3f, side: 0.2f)
        .Add(Bell, """
            . | . | . | . | . | . | . | . . . . . G5 C6 . | . | . | . | . | . | . | . | . . . . . G5 E5 . |
            . | . . . . . G5 C6 . | . | . . . . . E5 A5 . | . | . . . . . G5 C6 . | . | . |
            . | . | . | . | . | . | . | . . . . . G5 C6 .
            """, volume: 0.25f, side: 0.4f)
        .Add(Guitar, ". 3+5 . 1+3+5 . 3+5 . 3+5 | . 3+5 . 1+3+5 . 3+5 3 5", "E3", volume: 0.4f, side: 0.3f)
        .Add(Bass, "1 . 5 . | 1 . 5 5", "E2", volume: 0.7f)
        .Add(Kick, "x . x .", volume: 0.35f)
        .Add(Brush, ". x . x", volume: 0.16f, side: -0.2f)
        .Add(Shaker, "x x x x x x x x", volume: 0.12f, side: -0.4f)
        .Add(WoodBlock, ". | . . . . . . x . | . | . . . x . . x .", volume: 0.25f, side: 0.5f);

    [Music("Musiche/Puzzle")]
    private static Song Puzzle() =>
        new Song(76, """
            Fmaj7 | Em7 | Dm7 | Cmaj7 | Fmaj7 | Em7 | Dm7 | G7 |
            Am7 | Em7 | Fmaj7 | Cmaj7 | Dm7 | Em7 | Fmaj7 | G7
            """) { Swing = 0, Echo = 0.3f }
        .Add(Bell, """
            A4 - - C5 | B4 - G4 - | F4 - - A4 | G4 - - - | A4 - - C5 | D5 - B4 - | A4 - - F4 | G4 - - . |
            E5 - - C5 | B4 - - - | A4 - C5 E5 | D5 - C5 - | D5 - - A4 | B4 - - G4 | A4 - C5 A4 | B4 - - .
            """, volume: 0.6f, side: -0.2f)
        .Add(Guitar, "1 5 7 3 5 7 3 5", "C3", volume: 0.45f, side: 0.25f)
        .Add(Strings, "3+5+7", "G3", volume: 0.1f)
        .Add(Bass, "1 - - . | 1 - 5 -", "E2", volume: 0.5f)
        .Add(Shaker, ". . x . . . x .", volume: 0.06f, side: 0.4f);

    [Music("Musiche/Evening")]
    private static Song Evening() =>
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
}
