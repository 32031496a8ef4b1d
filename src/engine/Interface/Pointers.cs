namespace Engine;

/// <summary>Pointer capture: leads each finger to the object where it went down, until it lifts or a scroll view takes it.</summary>
internal static class Pointers
{
    /// <summary>A finger that moved farther is dragging.</summary>
    private const float DragDistance = 16;

    private static readonly List<Pointer> Down = [];

    public static void Follow(IReadOnlyList<Touch> touches)
    {
        for (var i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            switch (touch.Phase)
            {
                case TouchPhase.Began:
                    Press(touch);
                    break;
                case TouchPhase.Moved:
                    Find(touch.FingerId)?.Move(touch);
                    break;
                case TouchPhase.Ended or TouchPhase.Canceled:
                    if (Find(touch.FingerId) is not { } pointer) break;
                    Down.Remove(pointer);
                    pointer.Lift(touch);
                    break;
            }
        }
    }

    public static void Reset() => Down.Clear();

    private static void Press(Touch touch)
    {
        var target = ObjectAt(touch.Position);
        Focus.Take(target);
        if (target is null) return;
        var pointer = new Pointer(touch, target);
        Down.Add(pointer);
        pointer.Press();
    }

    private static Pointer? Find(int fingerId)
    {
        foreach (var pointer in Down)
        {
            if (pointer.Id == fingerId) return pointer;
        }

        return null;
    }

    private static SceneObject? ObjectAt(Vector2 screenPoint) => HitTest.Find(screenPoint) ?? WorldObjectAt(screenPoint);

    private static SceneObject? WorldObjectAt(Vector2 screenPoint)
    {
        for (var i = Camera.All.Count - 1; i >= 0; i--)
        {
            if (Camera.All[i].Covers(screenPoint) && WorldObjectAt(screenPoint, Camera.All[i]) is { } found) return found;
        }

        return null;
    }

    /// <summary>The object with a 2D collider whose picture lies in front there.</summary>
    private static SceneObject? WorldObjectAt(Vector2 screenPoint, Camera camera)
    {
        var point = camera.ScreenToWorld(screenPoint);
        var colliders = Physics2D.OverlapPointAll(point.AsVector2(), Physics2D.DefaultMask & camera.LayerMask);
        if (colliders.Count < 2) return colliders.FirstOrDefault()?.Owner;
        var front = colliders[0];
        foreach (var renderer in DrawOrder.SeenAlong(camera.Transform.Forward))
        {
            if (renderer.Owner.GetInParents<Collider2D>() is { } shown && colliders.Contains(shown)) front = shown;
        }

        return front.Owner;
    }

    /// <summary>The nearest object, from there up, that wants to be told of fingers.</summary>
    private static SceneObject? HandlerAbove(SceneObject? item)
    {
        for (var at = item?.Transform; at is not null; at = at.Parent)
        {
            foreach (var component in at.Owner.Components)
            {
                if (component is IPointerHandler && component.Running) return at.Owner;
            }
        }

        return null;
    }

    private sealed class Pointer(Touch touch, SceneObject target)
    {
        private readonly Vector2 start = touch.Position;
        private SceneObject? handler = HandlerAbove(target);
        private ScrollView? scrolling;
        private bool dragged;

        public int Id => touch.FingerId;

        public void Press()
        {
            for (var at = target.Transform; at is not null; at = at.Parent) at.Owner.Get<ScrollView>()?.StopMoving();
            Tell(touch, static (handler, pointer) => handler.OnPointerDown(pointer));
        }

        public void Move(Touch moved)
        {
            dragged |= Vector2.Distance(start, moved.Position) > DragDistance;
            if (scrolling is null && dragged) GiveToScrollView(moved);
            if (scrolling is not null) scrolling.Drag(moved.Delta);
            else Tell(moved, static (handler, pointer) => handler.OnPointerMoved(pointer));
        }

        public void Lift(Touch lifted)
        {
            if (scrolling is not null)
            {
                scrolling.LetGo();
                return;
            }

            if (lifted.Phase == TouchPhase.Canceled)
            {
                Tell(lifted, static (handler, pointer) => handler.OnPointerUp(pointer, true));
                return;
            }

            var isOnHandler = handler is not null && HandlerAbove(ObjectAt(lifted.Position)) == handler;
            Tell(lifted, static (handler, pointer) => handler.OnPointerUp(pointer, false));
            if (!isOnHandler) return;

            // Nobody drags a control, so a finger that slides a little on it still clicks.
            if (dragged) Tell(lifted, static (handler, pointer) => (handler as Selectable)?.OnClicked(pointer));
            else Tell(lifted, static (handler, pointer) => handler.OnClicked(pointer));
        }

        private void GiveToScrollView(Touch moved)
        {
            var way = moved.Position - start;
            for (var at = target.Transform; at is not null; at = at.Parent)
            {
                if (at.Owner.Get<ScrollView>() is not { Running: true } view || !view.CanMove(way)) continue;
                scrolling = view;
                Tell(moved, static (handler, pointer) => handler.OnPointerUp(pointer, true));
                handler = null;
                view.Take();
                return;
            }
        }

        private void Tell(Touch touch, Action<IPointerHandler, PointerEvent> what)
        {
            if (handler is null) return;
            var pointer = new PointerEvent(touch.FingerId, touch.Position);
            var components = handler.Components;
            for (var i = 0; i < components.Count; i++)
            {
                if (components[i] is not IPointerHandler listener || !components[i].Running) continue;
                try
                {
                    what(listener, pointer);
                }
                catch (Exception exception)
                {
                    EngineLog.Exception(exception);
                }
            }
        }
    }
}
