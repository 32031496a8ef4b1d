namespace Corvane.Shared;

/// <summary>A view or controller of which there is one. A second copy switches itself off.</summary>
public abstract class SingletonBaseView<T> : Component where T : SingletonBaseView<T>
{
    public static T? instance { get; private set; }

    protected override void OnCreated()
    {
        if (instance is null) instance = (T)this;
        else Enabled = false;
    }

    protected override void OnDestroyed()
    {
        if (instance == this) instance = null;
    }
}
