namespace Corvane.FerrowShared;

/// <content>How fast to play a sound for each note, if the sound itself is the C in the middle. A sharp and the flat above it are one.</content>
public sealed partial class SoundAscender
{
    public const float c4 = 1, d4 = c4 * Semitone * Semitone, e4 = d4 * Semitone * Semitone, f4 = e4 * Semitone;
    public const float g4 = f4 * Semitone * Semitone, a4 = g4 * Semitone * Semitone, b4 = a4 * Semitone * Semitone;
    public const float cs4 = 1.059463f, ds4 = 1.189207f, fs4 = 1.414214f, gs4 = 1.587401f, as4 = 1.781797f;
    public const float db4 = cs4, eb4 = ds4, gb4 = fs4, ab4 = gs4, bb4 = as4;

    public const float c2 = c4 / 4, d2 = d4 / 4, e2 = e4 / 4, f2 = f4 / 4, g2 = g4 / 4, a2 = a4 / 4, b2 = b4 / 4;

    public const float c3 = c4 / 2, d3 = d4 / 2, e3 = e4 / 2, f3 = f4 / 2, g3 = g4 / 2, a3 = a4 / 2, b3 = b4 / 2;
    public const float cs3 = cs4 / 2, ds3 = ds4 / 2, fs3 = fs4 / 2, gs3 = gs4 / 2, as3 = as4 / 2;
    public const float db3 = cs3, eb3 = ds3, gb3 = fs3, ab3 = gs3, bb3 = as3;

    public const float c5 = c4 * 2, d5 = d4 * 2, e5 = e4 * 2, f5 = f4 * 2, g5 = g4 * 2, a5 = a4 * 2, b5 = b4 * 2;
    public const float cs5 = cs4 * 2, ds5 = ds4 * 2, fs5 = fs4 * 2;
    public const float db5 = cs5, eb5 = ds5, gb5 = fs5;

    public const float c6 = c4 * 4, d6 = d4 * 4, e6 = e4 * 4, f6 = f4 * 4, g6 = g4 * 4, a6 = a4 * 4, b6 = b4 * 4;

    public const float c7 = c4 * 8, d7 = d4 * 8, e7 = e4 * 8, f7 = f4 * 8, g7 = g4 * 8, a7 = a4 * 8, b7 = b4 * 8;

    public const float c8 = c4 * 16;

    private const float Semitone = 1.05946f;
}
