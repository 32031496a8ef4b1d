using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Calls the hooks of all running components, in the order in which they started to run.</summary>
internal static class Hooks
{
    /// <summary>Those that override a hook, by its name.</summary>
    private static readonly Dictionary<string, HookList> Lists = [];

    private static readonly HookList Frames = AddList(nameof(Component.OnFrame));
    private static readonly HookList LateFrames = AddList(nameof(Component.OnLateFrame));
    private static readonly HookList PhysicsSteps = AddList(nameof(Component.OnPhysicsStep));
    private static readonly HookList AppPauses = AddList(nameof(Component.OnAppPaused));
    private static readonly HookList LeftViews = AddList(nameof(Component.OnLeftView));

    private static readonly HookList FirstFrames = new();
    private static readonly ConcurrentDictionary<Type, HookList[]> ListsByType = new();

    public static void Register(Component component)
    {
        if (!component.FirstFrameDone) FirstFrames.Add(component);
        foreach (var list in ListsOf(component)) list.Add(component);
    }

    public static void Unregister(Component component)
    {
        if (!component.FirstFrameDone) FirstFrames.Remove(component);
        foreach (var list in ListsOf(component)) list.Remove(component);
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
        if (paused) AppPauses.ForEach(static c => c.OnAppPaused(true), evenStopped: true);
        else AppPauses.ForEach(static c => c.OnAppPaused(false), evenStopped: true);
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

    private static HookList AddList(string hook) => Lists[hook] = new HookList();

    private static HookList[] ListsOf(Component component) =>
        ListsByType.GetOrAdd(component.GetType(), static type => [.. Lists.Where(list => Overrides(type, list.Key)).Select(list => list.Value)]);

    private static bool Overrides(Type type, string hook)
    {
        const BindingFlags flags = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        return type.GetMethod(hook, flags)!.DeclaringType != typeof(Component);
    }
}
