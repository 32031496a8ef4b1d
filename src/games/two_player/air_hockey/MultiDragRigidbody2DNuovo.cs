using System.Collections;

namespace Corvane.Lumira.AirHockey;

/// <summary>Lets several fingers drag the 2D bodies they go down on, each on a spring.</summary>
public sealed class MultiDragRigidbody2DNuovo : Component
{
    private Camera telecamera = null!;
    private SpringJoint2D[] dragger = [];

    public int maxTouch { get; set; } = 2;

    public float lunghezzaRaycast { get; set; } = 100;

    public ulong layerMask { get; set; } = Physics2D.DefaultMask;

    public float distance { get; set; } = 0.2f;

    public float dampingRatio { get; set; } = 1;

    public float frequency { get; set; } = 1.8f;

    /// <summary>The drag of a body that is held.</summary>
    public float linearDrag { get; set; } = 1;

    public float angularDrag { get; set; } = 5;

    /// <summary>Holds bodies by their centre of mass, not where the finger met them.</summary>
    public bool centerOfMass { get; set; }

    /// <summary>Bodies let go get <see cref="dragNormale"/> and <see cref="angularDragNormale"/>, not what they had.</summary>
    public bool forzaValoriDrag { get; set; }

    public float dragNormale { get; set; }

    public float angularDragNormale { get; set; }

    protected override void OnCreated()
    {
        telecamera = Camera.Main!;
        dragger = [.. Enumerable.Range(1, maxTouch).Select(AddDragger)];
    }

    protected override void OnFrame()
    {
        foreach (var touch in InputUtil.touches)
        {
            if (touch.Phase == TouchPhase.Began) Prendi(touch);
        }
    }

    private static Touch? Find(int dito)
    {
        foreach (var touch in InputUtil.touches)
        {
            if (touch.FingerId == dito && touch.Phase is not (TouchPhase.Ended or TouchPhase.Canceled)) return touch;
        }

        return null;
    }

    private SpringJoint2D AddDragger(int number)
    {
        var item = new SceneObject($"Dragger{number}", Owner);
        item.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
        return item.Add<SpringJoint2D>(spring => spring.Enabled = false);
    }

    private void Prendi(Touch touch)
    {
        var ray = telecamera.ScreenRay(touch.Position);
        var punto = telecamera.ScreenToWorld(touch.Position);
        var depth = Vector3.Distance(ray.Origin, punto);
        if (depth > lunghezzaRaycast) return;
        var corpo = Physics2D.OverlapPoint(punto.ToVector2(), layerMask)?.Body;
        if (corpo is null || corpo.Kind == BodyKind.Kinematic || Array.Find(dragger, static spring => !spring.Enabled) is not { } spring) return;
        spring.Transform.Position = punto;
        spring.ConnectedBody = corpo;
        spring.ConnectedAnchor = centerOfMass ? corpo.CenterOfMass : corpo.Transform.ToLocal(punto).ToVector2();
        Run(Drag(touch.FingerId, spring, corpo, depth));
    }

    private IEnumerator Drag(int dito, SpringJoint2D spring, Body2D corpo, float depth)
    {
        var (drag, angular) = forzaValoriDrag ? (dragNormale, angularDragNormale) : (corpo.Drag, corpo.AngularDrag);
        spring.Distance = distance;
        spring.Damping = dampingRatio;
        spring.Frequency = frequency;
        spring.Enabled = true;
        corpo.Drag = linearDrag;
        corpo.AngularDrag = angularDrag;
        while (corpo.Exists() && Find(dito) is { } touch)
        {
            spring.Transform.Position = telecamera.ScreenRay(touch.Position).At(depth);
            yield return null;
        }

        corpo.Drag = drag;
        corpo.AngularDrag = angular;
        spring.ConnectedBody = null;
        spring.Enabled = false;
    }
}
