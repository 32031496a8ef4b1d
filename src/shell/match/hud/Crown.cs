/// <summary>Hops to whoever leads.</summary>
public sealed class Crown : Component
{
    private const float FlightTime = 0.4f;

    private (SideScore? Side, bool Waits) worn;

    public void GoTo(SideScore? leader)
    {
        if (worn == (leader, leader?.Waits ?? false)) return;
        var isNew = worn.Side is null;
        worn = (leader, leader?.Waits ?? false);
        TarselTween.Cancella(Owner);
        Owner.Active = leader is not null;
        if (leader is null) return;
        var (stand, angle) = leader.FindCrownPlace();
        Transform.SetParent(leader.Figure.Transform, keepWorldPose: !isNew);
        if (isNew)
        {
            this.Rect().AnchoredPosition = stand.Place + new Vector2(0, 60);
            Transform.LocalAngle = 0;
            Transform.LocalScale = new Vector3(0.3f);
        }

        TarselTween.Muovi(Owner, new Vector3(stand.Place, 0), FlightTime).SetLocalCoordinate().SetIgnoreTimeScale().SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        TarselTween.Scala(Owner, stand.Scale, FlightTime).SetIgnoreTimeScale();
        TarselTween.RuotaZ(Owner, angle, FlightTime).SetIgnoreTimeScale();
    }
}
