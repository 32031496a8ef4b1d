namespace Engine;

internal sealed record AnimatorState(AnimationClip Clip, string? TimeParameter)
{
    public string Name => Clip.Name;
}
