using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>Letters that stand together in one font and style.</summary>
/// <param name="Start">Index of the first letter in the text between its tags.</param>
/// <param name="EndsWord">The line may break behind it.</param>
internal sealed record TextPiece(Glyph[] Glyphs, FontFace Face, TextStyle Style, int Start, bool EndsWord, bool EndsLine)
{
    private const string EndsNoLine = "「『（〈《【";
    private const string EndsPhrase = "、。，！？：；を";
    private const string EndsStem = "きぎしちびみりけげせねべめれっ";
    private const string BeginsNoLine = " 、。，．！？：；」』）〉》】ー〜…ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ";

    /// <summary>How many glyphs are left without the spaces at its end.</summary>
    public int InkCount { get; private init; }

    /// <summary>Cuts a text wherever its font, its style or a word ends.</summary>
    public static List<TextPiece> Cut(string text, bool hasTags, FontWeight weight)
    {
        var pieces = new List<TextPiece>();
        if (!hasTags) Cut(text, new TextStyle(), weight, pieces);
        else foreach (var (part, style) in TextTags.Read(text)) Cut(part, style, weight, pieces);
        if (pieces.Count == 0 || pieces[^1].EndsLine) pieces.Add(new TextPiece([], Fonts.Get(weight), new TextStyle(), text.Length, true, true));
        return pieces;
    }

    /// <summary>Width in a font of size 1, with space between the letters.</summary>
    public float Width(int glyphCount, float spacing)
    {
        var width = glyphCount * spacing;
        for (var i = 0; i < glyphCount; i++) width += Glyphs[i].Advance;
        return width;
    }

    private static void Cut(string text, TextStyle style, FontWeight weight, List<TextPiece> pieces)
    {
        if (style.Bold) weight = FontWeight.Bold;
        var start = 0;
        while (start < text.Length)
        {
            var first = Rune.GetRuneAt(text, start);
            var face = Fonts.Get(weight, first);
            var end = start;
            while (end < text.Length && text[end] != '\n')
            {
                var letter = Rune.GetRuneAt(text, end);
                if (end > start && (IsBreak(text, end) || (!Joins(letter) && Fonts.Get(weight, letter) != face))) break;
                end += letter.Utf16SequenceLength;
            }

            var letters = text.AsSpan(start, end - start);
            var glyphs = face.Shape(letters);
            var spaces = letters.Length - letters.TrimEnd(' ').Length;
            var endsLine = end < text.Length && text[end] == '\n';
            pieces.Add(new TextPiece(glyphs, face, style, start, endsLine || (end > start && IsBreak(text, end)), endsLine)
            {
                InkCount = glyphs.Length - spaces,
            });
            start = endsLine ? end + 1 : end;
        }
    }

    /// <summary>A word ends before that letter. Chinese has no visible words: any letter may begin a line.</summary>
    private static bool IsBreak(string text, int index)
    {
        var before = text[index - 1];
        if (before is ' ' or '-') return index == text.Length || text[index] != ' ';
        if (index == text.Length || !IsEastAsian(before) || EndsNoLine.Contains(before) || BeginsNoLine.Contains(text[index])) return false;
        return EndsPhrase.Contains(before) || (IsJapanese(text) ? BeginsJapanesePhrase(text.AsSpan(0, index), text[index]) : IsEastAsian(text[index]));
    }

    /// <summary>Chinese and Japanese letters and signs. Korean puts spaces between its words.</summary>
    private static bool IsEastAsian(char letter) => letter is >= '\u3001' and <= '\u9FFF' or >= '\uFF01' and <= '\uFF5E';

    private static bool IsJapanese(string text) => text.AsSpan().IndexOfAnyInRange('ぁ', 'ヺ') >= 0;

    /// <summary>Phrases end in hiragana and begin with other letters, but for お or ど before a word.</summary>
    private static bool BeginsJapanesePhrase(ReadOnlySpan<char> before, char letter) =>
        IsHiragana(before[^1]) && !IsHiragana(letter) && before[^1] is not ('お' or 'ど') && !(IsKanji(letter) && EndsWithinWord(before));

    /// <summary>A verb's stem goes with the verb behind it, as in 取り出す.</summary>
    private static bool EndsWithinWord(ReadOnlySpan<char> text) =>
        text.EndsWith("真ん") || (EndsStem.Contains(text[^1]) && !text.EndsWith("だけ"));

    private static bool IsHiragana(char letter) => letter is >= 'ぁ' and <= 'ゖ';

    private static bool IsKanji(char letter) => letter is >= '\u4E00' and <= '\u9FFF';

    /// <summary>Marks and joiners belong to the letter before them.</summary>
    private static bool Joins(Rune letter) =>
        Rune.GetUnicodeCategory(letter) is UnicodeCategory.NonSpacingMark or UnicodeCategory.Format or UnicodeCategory.EnclosingMark;
}
