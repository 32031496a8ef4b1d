namespace Corvane.Shared;

/// <summary>
/// Opens the popups, one over the other. A popup that is asked for while it is still open comes again after
/// it has closed.
/// </summary>
public sealed class PopupManager : SingletonBaseView<PopupManager>
{
    private readonly List<PopupView> open = [];
    private readonly List<(PopupView View, Action Open)> queued = [];
    private List<PopupView>? views;

    public PopupView? topmostPopupView => open.LastOrDefault();

    public bool hasOpenPopups => open.Count > 0;

    public bool hasQueuedPopups => queued.Count > 0;

    /// <summary>Finds the popups of the loaded scenes and hides them.</summary>
    public void Initialize()
    {
        if (views is not null) throw new InvalidOperationException("Already initialized");
        views = Scenes.FindAll<PopupView>(includeInactive: true);
        foreach (var view in views)
        {
            view.Owner.Active = false;
            view.Closed += OnClosed;
        }
    }

    /// <param name="preOpen">Prepares the popup just before it opens.</param>
    public T OpenPopup<T>(Action<T>? preOpen = null) where T : PopupView
    {
        var view = views?.OfType<T>().FirstOrDefault() ?? throw new InvalidOperationException($"There is no popup {typeof(T).Name}.");
        if (view.state == PopupState.Closed) Open();
        else queued.Add((view, Open));
        return view;

        void Open()
        {
            preOpen?.Invoke(view);
            open.Add(view);
            view.Transform.SiblingIndex = int.MaxValue;
            view.Open();
        }
    }

    private void OnClosed(PopupView view)
    {
        open.Remove(view);
        var next = queued.FindIndex(waiting => waiting.View == view);
        if (next < 0) return;
        var openAgain = queued[next].Open;
        queued.RemoveAt(next);
        openAgain();
    }
}
