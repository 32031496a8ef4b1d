using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Calls the hooks of all running components, in the order in which they started to run.</summary>
internal static class Hooks
{
    [Flags]
    private enum Kinds
    {
        None = 0,
        Frame = 1,
        LateFrame = 2,
        PhysicsStep = 4,
        AppPaused = 8,
        LeftView = 16,
    }

    private static readonly ConcurrentDictionary<Type, Kinds> KindsByType = new();
    private static readonly HookList FirstFrames = new();
    private static readonly HookList Frames = new();
    private static readonly HookList LateFrames = new();
    private static readonly HookList PhysicsSteps = new();
    private static readonly HookList AppPauses = new();
    private static readonly HookList LeftViews = new();

    public static void Register(Component component)
    {
        if (!component.FirstFrameDone) FirstFrames.Add(component);
        var kinds = KindsByType.GetOrAdd(component.GetType(), FindKinds);
        if (kinds.HasFlag(Kinds.Frame)) Frames.Add(component);
        if (kinds.HasFlag(Kinds.LateFrame)) LateFrames.Add(component);
        if (kinds.HasFlag(Kinds.PhysicsStep)) PhysicsSteps.Add(component);
        if (kinds.HasFlag(Kinds.AppPaused)) AppPauses.Add(component);
        if (kinds.HasFlag(Kinds.LeftView)) LeftViews.Add(component);
    }

    public static void Unregister(Component component)
    {
        if (!component.FirstFrameDone) FirstFrames.Remove(component);
        var kinds = KindsByType.GetOrAdd(component.GetType(), FindKinds);
        if (kinds.HasFlag(Kinds.Frame)) Frames.Remove(component);
        if (kinds.HasFlag(Kinds.LateFrame)) LateFrames.Remove(component);
        if (kinds.HasFlag(Kinds.PhysicsStep)) PhysicsSteps.Remove(component);
        if (kinds.HasFlag(Kinds.AppPaused)) AppPauses.Remove(component);
        if (kinds.HasFlag(Kinds.LeftView)) LeftViews.Remove(component);
    }

    public static void RunFirstFrames()
    {
        FirstFrames.TakeAll(static c =>
        {
            c.FirstFrameDone = true;
            c.OnFirstFrame();
        });
    }

    public static void RunFrames() => Frames.ForEach(static c => c.OnFrame());

    public static void RunLateFrames() => LateFrames.ForEach(static c => c.OnLateFrame());

    public static void RunPhysicsSteps() => PhysicsSteps.ForEach(static c => c.OnPhysicsStep());

    /// <summary>Tells those whose picture no camera sees any more.</summary>
    public static void RunLeftViews() => LeftViews.ForEach(static c =>
    {
        var wasInView = c.InView;
        c.InView = Views.Contain(c.Owner);
        if (wasInView && !c.InView) c.OnLeftView();
    });

    public static void RunAppPaused(bool paused)
    {
        if (paused) AppPauses.ForEach(static c => c.OnAppPaused(true));
        else AppPauses.ForEach(static c => c.OnAppPaused(false));
    }

    /// <summary>A hook that throws is logged and stops nothing else.</summary>
    public static void Call(Component component, Action<Component> hook)
    {
        try
        {
            hook(component);
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception);
        }
    }

    private static Kinds FindKinds(Type type)
    {
        var kinds = Kinds.None;
        if (Overrides(type, nameof(Component.OnFrame))) kinds |= Kinds.Frame;
        if (Overrides(type, nameof(Component.OnLateFrame))) kinds |= Kinds.LateFrame;
        if (Overrides(type, nameof(Component.OnPhysicsStep))) kinds |= Kinds.PhysicsStep;
        if (Overrides(type, nameof(Component.OnAppPaused))) kinds |= Kinds.AppPaused;
        if (Overrides(type, nameof(Component.OnLeftView))) kinds |= Kinds.LeftView;
        return kinds;
    }

    private static bool Overrides(Type type, string hook)
    {
        const BindingFlags flags = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        return type.GetMethod(hook, flags)!.DeclaringType != typeof(Component);
    }
}
