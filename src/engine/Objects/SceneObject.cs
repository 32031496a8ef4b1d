using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>A named thing of the scene: a pose, components and children.</summary>
public sealed class SceneObject
{
    private readonly List<Component> components = [];
    private bool active = true;
    private bool parentsActive;

    /// <summary>
    /// Creates an object under a parent, or as a root of the active scene. Below a <see cref="RectTransform"/>
    /// its place is one, too.
    /// </summary>
    public SceneObject(string name, SceneObject? parent = null)
        : this(name, parent?.Transform, parent?.Transform is RectTransform ? new RectTransform() : new Transform())
    {
    }

    internal SceneObject(string name, Transform? parent, Transform transform)
    {
        Name = name;
        Transform = transform;
        transform.Owner = this;
        if (parent is null)
        {
            Scenes.Active.Add(this);
            parentsActive = true;
        }
        else
        {
            transform.AttachTo(parent);
            parentsActive = parent.Owner.ActiveInHierarchy;
            Layer = parent.Owner.Layer;
        }

        if (Construction.IsOpen) Wait();
    }

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>One of <see cref="Layers"/>; a new object takes its parent's.</summary>
    public int Layer { get; set => Display.Set(ref field, value); }

    public Transform Transform { get; }

    /// <summary>The scene of a root object; none for a child.</summary>
    public Scene? RootOf { get; internal set; }

    public bool Destroyed { get; private set; }

    /// <summary>What it is a copy of, or none.</summary>
    public Template? Template { get; internal set; }

    public IReadOnlyList<Component> Components => components;

    /// <summary>Its own switch; the object is active only when all its parents are, too.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value || Destroyed) return;
            active = value;
            if (parentsActive) RefreshTree();
        }
    }

    public bool ActiveInHierarchy => active && parentsActive && !Destroyed;

    /// <summary>It lives in a scene in which nothing is played in this frame.</summary>
    public bool IsStopped
    {
        get
        {
            if (!Clock.IsStopped) return false;
            var root = Transform;
            while (root.Parent is { } parent) root = parent;
            return root.Owner.RootOf is { StopsWithTime: true };
        }
    }

    /// <summary>Hooks below it still have to run, when the template that is being built stands.</summary>
    internal bool Waits { get; private set; }

    /// <summary>Adds a component. Values set by <paramref name="configure"/> are there before its hooks run.</summary>
    public T Add<T>(Action<T>? configure = null) where T : Component, new()
    {
        var component = new T { Owner = this };
        components.Add(component);
        configure?.Invoke(component);
        if (Construction.IsOpen) Wait();
        else component.RefreshRunning();
        return component;
    }

    public void Remove(Component component)
    {
        if (!components.Remove(component)) return;
        component.MarkDestroyed();
    }

    public T? Get<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T found) return found;
        }

        return null;
    }

    public bool TryGet<T>([NotNullWhen(true)] out T? component) where T : class
    {
        component = Get<T>();
        return component is not null;
    }

    /// <summary>The first on the object itself, then depth first below it.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !ActiveInHierarchy) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in Transform.Children)
        {
            if (child.Owner.GetInChildren<T>(includeInactive) is { } found) return found;
        }

        return null;
    }

    /// <summary>The first on the object itself, then up through its parents.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var at = Transform; at is not null; at = at.Parent)
        {
            if (at.Owner.Get<T>() is { } found) return found;
        }

        return null;
    }

    /// <summary>Every one on the object and below it, parents before children.</summary>
    public List<T> GetAllInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, includeInactive);
        return found;
    }

    /// <summary>The first object of that name below this one, inactive ones included.</summary>
    public SceneObject? Find(string name)
    {
        foreach (var child in Transform.Children)
        {
            if (child.Owner.Name == name) return child.Owner;
            if (child.Owner.Find(name) is { } found) return found;
        }

        return null;
    }

    /// <summary>Ends the object with everything on and below it, at once.</summary>
    public void Destroy()
    {
        if (Destroyed) return;
        DestroyTree();
        Transform.Detach();
        RootOf?.Drop(this);
    }

    /// <summary>Brings the whole tree's components in line with what is active now.</summary>
    internal void RefreshTree()
    {
        if (Construction.IsOpen)
        {
            Wait();
            return;
        }

        Waits = false;
        for (var i = 0; i < components.Count; i++) components[i].RefreshRunning();
        var children = Transform.Children;
        for (var i = 0; i < children.Count; i++)
        {
            var child = children[i].Owner;
            child.parentsActive = ActiveInHierarchy;
            child.RefreshTree();
        }
    }

    internal void SetParentsActive(bool value)
    {
        if (parentsActive == value && !Construction.IsOpen) return;
        parentsActive = value;
        RefreshTree();
    }

    internal void Collect<T>(List<T> found, bool includeInactive) where T : class
    {
        if (!includeInactive && !ActiveInHierarchy) return;
        foreach (var component in components)
        {
            if (component is T match) found.Add(match);
        }

        foreach (var child in Transform.Children) child.Owner.Collect(found, includeInactive);
    }

    private void Wait()
    {
        Waits = true;
        if (Transform.Parent is not { Owner.Waits: true }) Construction.Note(this);
    }

    private void DestroyTree()
    {
        Destroyed = true;
        while (components.Count > 0)
        {
            var last = components[^1];
            components.RemoveAt(components.Count - 1);
            last.MarkDestroyed();
        }

        var children = Transform.Children;
        for (var i = children.Count - 1; i >= 0 && i < children.Count; i--) children[i].Owner.DestroyTree();
    }
}
