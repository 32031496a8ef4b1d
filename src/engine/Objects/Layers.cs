namespace Engine;

/// <summary>
/// Named layers of scene objects. A name gets its number when it is first used, and keeps it until the match ends; masks
/// have one bit a layer.
/// </summary>
public static class Layers
{
    public const int Count = 64;
    public const ulong All = ulong.MaxValue;

    public const int Default = 0;

    /// <summary>Objects here are skipped by rays that name no mask.</summary>
    public const int IgnoreRaycast = 1;

    private static readonly string[] Lasting = [nameof(Default), nameof(IgnoreRaycast)];
    private static readonly List<string> Names = [.. Lasting];

    public static int Get(string name)
    {
        var index = Names.IndexOf(name);
        if (index >= 0) return index;
        if (Names.Count == Count) throw new InvalidOperationException($"No room for the layer {name}: all {Count} are named.");
        Names.Add(name);
        return Names.Count - 1;
    }

    public static ulong Mask(params ReadOnlySpan<string> names)
    {
        ulong mask = 0;
        foreach (var name in names) mask |= 1ul << Get(name);
        return mask;
    }

    /// <summary>Gives the numbers back that a match took.</summary>
    public static void RestoreDefaults() => Names.RemoveRange(Lasting.Length, Names.Count - Lasting.Length);

    public static bool Contains(ulong mask, int layer) => (mask & (1ul << layer)) != 0;
}
