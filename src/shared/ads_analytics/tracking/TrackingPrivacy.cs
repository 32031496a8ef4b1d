using System.Collections;

namespace Corvane.Shared;

/// <summary>The platform's permission to track, asked for once a run. The desktop has no such question and grants it.</summary>
public sealed class TrackingPrivacy
{
    private bool trackingAuthorizationRequestedInThisSession;

    public static TrackingPrivacy instance { get; internal set; } = new();

    public bool trackingAuthorized { get; private set; }

    public IEnumerator RequestTrackingAuthorizationCo()
    {
        if (trackingAuthorizationRequestedInThisSession)
        {
            throw new InvalidOperationException("RequestTrackingAuthorization called twice in this session!");
        }

        trackingAuthorizationRequestedInThisSession = true;
        trackingAuthorized = true;
        yield break;
    }
}
