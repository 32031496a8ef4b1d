namespace Corvane.FerrowShared.Typing;

/// <summary>Letters to tap on the screen, in the order that the player's language is used to.</summary>
public sealed class Keyboard : Component
{
    private const string Qwerty = "QWERTYUIOPASDFGHJKLZXCVBNM";
    private const string Qwertz = "QWERTZUIOPASDFGHJKLYXCVBNM";
    private const string Azerty = "AZERTYUIOPQSDFGHJKLMWXCVBN";

    /// <summary>This key stands in the second row of a French keyboard, and in the third of any other.</summary>
    private const int WanderingKey = 19;

    private const float HintEffectTime = 10;

    private string letters = Qwerty;
    private Language previousLanguage;

    /// <summary>Row after row: at least one for each letter.</summary>
    public IReadOnlyList<KeyBase> Keys { get; private set; } = [];

    /// <summary>Off, the last key goes.</summary>
    public bool hasBackspace { get; set; } = true;

    /// <summary>Appears at a key that a hint is about.</summary>
    public Template? hintEffect { get; set; }

    public float initialHintDelay { get; set; } = 0.3f;

    /// <summary>Seconds between two hints.</summary>
    public float hintStaggering { get; set; } = 0.5f;

    /// <summary>Puts the letters on the keys. The callbacks come on top of former ones.</summary>
    /// <param name="useLanguageNativeKeyboard">Off, they are in the English order.</param>
    public void Init(
        Language lang, bool useLanguageNativeKeyboard, Action<KeyBase>? OnKeyTapped = null, Action<KeyBase>? OnKeyPressed = null,
        Action<KeyBase>? OnDisabledKeyTapped = null)
    {
        if (Keys.Count == 0) CollectKeys();
        SetLetters(lang, useLanguageNativeKeyboard);
        foreach (var key in Keys)
        {
            key.SetInteractable(true);
            key.Tapped += OnKeyTapped;
            key.Pressed += OnKeyPressed;
            key.TappedWhenDisabled += OnDisabledKeyTapped;
        }
    }

    /// <summary>For another word, perhaps in another language.</summary>
    public void Reset(Language lang, bool useLanguageNativeKeyboard)
    {
        foreach (var key in Keys) key.ResetState();
        Init(lang, useLanguageNativeKeyboard);
    }

    public void SetInteractable(bool interactable)
    {
        foreach (var key in Keys) key.SetInteractable(interactable);
    }

    public void SetRaycastingEnabled(bool enabled)
    {
        foreach (var key in Keys) key.SetRaycastingEnabled(enabled);
    }

    public KeyBase? GetKey(char c) => Keys.FirstOrDefault(key => key.KeyCode == c.ToLowerSafe());

    /// <summary>
    /// Shows, one after another, letters that the word doesn't have, and says how many seconds that takes. The last key is
    /// never among them.
    /// </summary>
    /// <param name="parent">The effects stand below it.</param>
    public float GiveHints(string word, int nHints, Action<KeyBase> showIncorrectHint, SceneObject parent)
    {
        var (delay, language) = (initialHintDelay, previousLanguage);
        var wrong = Keys.SkipLast(1).Where(key => !word.ToLowerSafe().Contains(key.Text.ToLowerSafe()));
        foreach (var key in wrong.Shuffled().Take(nHints))
        {
            this.DoAfterDelay(delay, () => Show(key));
            delay += hintStaggering;
        }

        return delay;

        void Show(KeyBase key)
        {
            var log = new PrefixedLog(nameof(GiveHints));
            if (previousLanguage != language)
            {
                log.Warning(
                    "Language changed since queued this hint showing, so not showing hint, as presumably the user very quickly "
                    + $"changed language back+forth - newLang:{previousLanguage}, oldLang:{language}");
                return;
            }

            showIncorrectHint(key);
            if (hintEffect is null)
            {
                log.Warning("No hintEffect set, so no hint effect shown!");
                return;
            }

            var effect = hintEffect.Instantiate(key.Transform.Position, parent);
            TarselTween.DelayedCall(effect, effect.Destroy, HintEffectTime);
        }
    }

    private void CollectKeys()
    {
        Keys = Owner.GetAllInChildren<KeyBase>(includeInactive: true);
        if (hasBackspace || Keys.Count <= Qwerty.Length) return;
        Keys[^1].Owner.Destroy();
        Keys = [.. Keys.SkipLast(1)];
    }

    private void SetLetters(Language lang, bool useLanguageNativeKeyboard)
    {
        previousLanguage = lang;
        var former = letters;
        letters = (useLanguageNativeKeyboard ? lang : Language.English) switch
        {
            Language.French => Azerty,
            Language.German => Qwertz,
            _ => Qwerty,
        };
        if (letters == Azerty && former != Azerty) Keys[WanderingKey].Transform.SetParent(Keys[WanderingKey - 1].Transform.Parent);
        if (letters != Azerty && former == Azerty)
        {
            Keys[WanderingKey].Transform.SetParent(Keys[WanderingKey + 1].Transform.Parent);
            Keys[WanderingKey].Transform.SiblingIndex = 0;
        }

        foreach (var (i, key) in Keys.Index())
        {
            if (i < letters.Length) key.SetKey(letters[i].ToLowerSafe(), letters[i].ToString());
            else key.SetKey(KeyBase.Backspace, "");
        }
    }
}
