namespace Corvane.FerrowShared;

/// <summary>Shortcuts on a component. What is delayed ends with its object.</summary>
public static class BehaviourExtensions
{
    public static void DoAfterDelay(this Component me, Action callback, float delayInSeconds, bool doInstantlyIfNoDelay = false) =>
        Utils.DoAfterDelay(me, callback, delayInSeconds, doInstantlyIfNoDelay);

    public static void DoAfterDelay(this Component me, float delayInSeconds, Action callback, bool doInstantlyIfNoDelay = false) =>
        Utils.DoAfterDelay(me, callback, delayInSeconds, doInstantlyIfNoDelay);

    public static Vector3 GetLocalPos(this Component me) => Utils.GetLocalPos(me.Owner);

    public static Vector3 GetWorldPos(this Component me) => Utils.GetWorldPos(me.Owner);

    public static void FaceDir(this Component obj, Vector2 dir) => obj.Transform.FaceDir(dir);

    public static void FaceDir(this Component obj, Vector3 dir) => obj.Transform.FaceDir(dir);

    public static void SetSortingOrder(this Component obj, int sortingOrderValue) => obj.Owner.SetSortingOrder(sortingOrderValue);

    public static void DoHeavyHaptic(this Component me, float delay = 0) => me.DoAfterDelay(Haptic.HeavyFeedback, delay, doInstantlyIfNoDelay: true);

    public static void DoMediumHaptic(this Component me, float delay = 0) => me.DoAfterDelay(Haptic.MediumFeedback, delay, doInstantlyIfNoDelay: true);

    public static void DoLightHaptic(this Component me, float delay = 0) => me.DoAfterDelay(Haptic.LightFeedback, delay, doInstantlyIfNoDelay: true);

    public static void PlayAudio(
        this Component me, AudioClipWithVolume? clip, float pitch = 1, float randomPitch = 0, float volume = 1, int channel = 0,
        bool waitForComplete = false, bool playOnEmptyChannel = true, float delay = 0) =>
        me.DoAfterDelay(
            () => Utils.PlayAudio(clip, pitch, randomPitch, volume, channel, waitForComplete, playOnEmptyChannel),
            delay, doInstantlyIfNoDelay: true);

    public static AudioSource? PlayAudioReturningSource(
        this Component me, AudioClipWithVolume? clip, float pitch = 1, float randomPitch = 0, float volume = 1, int channel = 0,
        bool waitForComplete = false, bool playOnEmptyChannel = true) =>
        Utils.PlayAudio(clip, pitch, randomPitch, volume, channel, waitForComplete, playOnEmptyChannel);
}
