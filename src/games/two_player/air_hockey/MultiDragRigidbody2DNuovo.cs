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
        dragger = [.. Enumerable.Range(1, maxTouch).Select(CreaDragger)];
    }

    protected override void OnFrame()
    {
        foreach (var touch in InputUtil.touches)
        {
            if (touch.Phase == TouchPhase.Began && touch.FingerId < maxTouch) Prendi(touch);
        }
    }

    private static Touch? Trova(int dito)
    {
        foreach (var touch in InputUtil.touches)
        {
            if (touch.FingerId == dito && touch.Phase is not (TouchPhase.Ended or TouchPhase.Canceled)) return touch;
        }

        return null;
    }

    private SpringJoint2D CreaDragger(int numero)
    {
        var item = new SceneObject($"Dragger{numero}", Owner);
        item.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
        return item.Add<SpringJoint2D>(spring => spring.Enabled = false);
    }

    private void Prendi(Touch touch)
    {
        var ray = telecamera.ScreenRay(touch.Position);
        var punto = telecamera.ScreenToWorld(touch.Position);
        var lontananza = Vector3.Distance(ray.Origin, punto);
        if (lontananza > lunghezzaRaycast) return;
        var corpo = Physics2D.OverlapPoint(punto.ToVector2(), layerMask)?.Body;
        if (corpo is null || corpo.Kind == BodyKind.Kinematic) return;

        var molla = dragger[touch.FingerId];
        molla.Transform.Position = punto;
        molla.ConnectedBody = corpo;
        molla.ConnectedAnchor = centerOfMass ? corpo.CenterOfMass : corpo.Transform.ToLocal(punto).ToVector2();
        Run(Trascina(touch.FingerId, molla, corpo, lontananza));
    }

    private IEnumerator Trascina(int dito, SpringJoint2D molla, Body2D corpo, float lontananza)
    {
        var (drag, angular) = forzaValoriDrag ? (dragNormale, angularDragNormale) : (corpo.Drag, corpo.AngularDrag);
        molla.Distance = distance;
        molla.Damping = dampingRatio;
        molla.Frequency = frequency;
        molla.Enabled = true;
        corpo.Drag = linearDrag;
        corpo.AngularDrag = angularDrag;
        while (corpo.Exists() && Trova(dito) is { } touch)
        {
            molla.Transform.Position = telecamera.ScreenRay(touch.Position).At(lontananza);
            yield return null;
        }

        corpo.Drag = drag;
        corpo.AngularDrag = angular;
        molla.ConnectedBody = null;
        molla.Enabled = false;
    }
}
