/// <summary>A <see cref="Singleton{T}"/> that makes itself when it is first asked for.</summary>
public abstract class SingletonIstanziabile<T> : Singleton<T> where T : SingletonIstanziabile<T>, new()
{
    public static new T Instance
    {
        get
        {
            if (IsCreato) return Singleton<T>.Instance!;
            return Scenes.Find<T>(includeInactive: true) ?? new SceneObject(typeof(T).Name).Add<T>();
        }
    }
}
