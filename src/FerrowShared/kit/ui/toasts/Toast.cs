using System.Text.RegularExpressions;

namespace Corvane.FerrowShared;

/// <summary>One message of a game, and how often it has been shown. Words between ** and ** stand out.</summary>
public sealed partial class Toast(
    ToastModel model, string key, string message, float duration, float extendHeight = 0, float yOffset = 0,
    bool landscape = false, float opacity = 1, bool limitYOffsetToNotBeTooHigh = false)
{
    public ToastModel Model => model;

    public string Key => key;

    public string Text { get; } = FormatToastMessage(message);

    /// <summary>Since it was made, or its count reset.</summary>
    public int ShowsThisGame { get; private set; }

    /// <summary>Milliseconds since it was last shown in this run.</summary>
    public long LastShowMsOrMax => GetLastShow()?.Ms ?? long.MaxValue;

    public static string FormatToastMessage(string message)
    {
        var count = message.Count(letter => letter == '*');
        Enforce.Equal(count % 4, 0, () => $"Found {count} asterisks in message: {message}");
        return MarkedWords().Replace(message, "<color=#DF1B00>$1</color>");
    }

    /// <param name="reasonForDebugLog">Why it comes. Nobody logs it.</param>
    public bool Show(
        string reasonForDebugLog, string textOverride = "", SceneObject? pointAt = null, PointDir pointAtDir = PointDir.DownRight,
        Action? onHide = null, bool userHidingDisabled = false, float? yOffsetOverride = null, bool preventAutoTranslate = false,
        bool ignoreTimeSinceLastHid = false)
    {
        var text = textOverride.Length > 0 ? FormatToastMessage(textOverride) : Text;
        var shown = model.ShowToast(key, text, duration, new ToastOptions
        {
            extendHeight = extendHeight,
            yOffset = yOffsetOverride ?? yOffset,
            pointAt = pointAt,
            pointAtDir = pointAtDir,
            onHide = onHide,
            landscape = landscape,
            opacity = opacity,
            userHidingDisabled = userHidingDisabled,
            preventAutoTranslate = preventAutoTranslate,
            limitYOffsetToNotBeTooHigh = limitYOffsetToNotBeTooHigh,
            ignoreTimeSinceLastHid = ignoreTimeSinceLastHid,
        });
        if (shown) ShowsThisGame++;
        return shown;
    }

    public void ResetCount()
    {
        model.ResetCount(key);
        ShowsThisGame = 0;
    }

    public int GetNumShows() => model.GetNumShows(key);

    public void AddToShowCount() => model.AddToShowCount(key);

    public Timer? GetLastShow() => model.GetLastShow(key);

    [GeneratedRegex(@"\*\*(.*?)\*\*", RegexOptions.Singleline)]
    private static partial Regex MarkedWords();
}
