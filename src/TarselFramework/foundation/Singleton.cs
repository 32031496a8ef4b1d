/// <summary>
/// A component of which there is one. A later copy destroys its own object. On a root object it outlives
/// its scene; on a child it lives and dies with the parent.
/// </summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    private static T? instance;

    public static T? Instance
    {
        get
        {
            if (!IsCreato) Log.Warning("Singleton not found! I'm continuing anyway.");
            return instance.OrNone();
        }
    }

    public static bool IsCreato => instance.Exists();

    /// <summary>Overrides go on only when this copy is not <see cref="Component.Destroyed"/>.</summary>
    protected override void OnCreated()
    {
        if (IsCreato)
        {
            Owner.Destroy();
            return;
        }

        instance = (T)this;
        if (Owner.RootOf is not null) Scenes.Keep(Owner);
    }

    protected override void OnDestroyed()
    {
        if (instance == this) instance = null;
    }
}
