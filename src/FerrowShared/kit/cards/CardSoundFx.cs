using System.Collections;
using SoundParameters = JTransition.SoundParameters;

namespace Corvane.FerrowShared.Cards;

/// <summary>The sounds of cards. Many that move together are heard one after another, but never for long.</summary>
public sealed class CardSoundFx : Component
{
    private int nQueuedMoveSfx;
    private Sequence? train;

    public SoundParameters? cardMoveSfx { get; set; }

    public SoundParameters? cardMoveToTargetSfx { get; set; }

    public SoundParameters? cardUndoSfx { get; set; }

    public SoundParameters? cardJiggleSfx { get; set; }

    public SoundParameters? cardFlipSfx { get; set; }

    public int maxConcurrentSounds { get; set; } = 12;

    /// <summary>Seconds from one to the next.</summary>
    public float concurrentSoundDelay { get; set; } = 0.05f;

    /// <summary>How loud all but the first are in comparison.</summary>
    public float concurrentSoundVolumeWeight { get; set; } = 0.8f;

    public void PlayCardMoveSfx(int nCards) => PlayCardMovingSfx(cardMoveSfx, nCards);

    public void PlayCardMoveToTargetSfx(int nCards) => PlayCardMovingSfx(cardMoveToTargetSfx, nCards);

    public void PlayCardUndoSfx(int nCards) => PlayCardMovingSfx(cardUndoSfx, nCards);

    public void PlayJiggleSfx() => PlayCardSfx(cardJiggleSfx);

    public void PlayCardFlipSfx() => PlayCardSfx(cardFlipSfx);

    public static void PlayCardSfx(SoundParameters? cardSfx)
    {
        if (cardSfx is null) Log.Warning("Can't play card SFX is no Sfx settings");
        else if (!AudioManager.IsCreato) Log.Warning("Can't play card SFX before AudioManager IsCreato.");
        else cardSfx.Play();
    }

    public void PlayCardMovingSfx(SoundParameters? cardSfx, int nCards)
    {
        if (!AudioManager.IsCreato)
        {
            Log.Warning("Can't play moving card SFX before AudioManager IsCreato.");
            return;
        }

        if (nCards < 1)
        {
            Log.Warning($"PlayCardMoveSfx called with nCards = {nCards}");
            return;
        }

        if (cardSfx is null) return;
        nQueuedMoveSfx = Math.Min(nQueuedMoveSfx + nCards, maxConcurrentSounds);
        if (train is null or { Finished: true }) train = Run(PlayMoveSfxCo(cardSfx));
    }

    private IEnumerator PlayMoveSfxCo(SoundParameters cardSfx)
    {
        for (var volume = cardSfx.volume; nQueuedMoveSfx > 0; nQueuedMoveSfx--)
        {
            cardSfx.sound.Play(cardSfx.pitch, cardSfx.randomPitch, volume);
            volume = cardSfx.volume * concurrentSoundVolumeWeight;
            yield return Wait.Seconds(concurrentSoundDelay);
        }
    }
}
