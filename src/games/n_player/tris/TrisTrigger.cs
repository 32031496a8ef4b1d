/*
 * Turns a tap on a cell into a move for whoever's turn it is, and ignores it while the turn can't
 * act.
 */
namespace Corvane.NPlayers.Tris;

/// <summary>The tap area of a cell.</summary>
public sealed class TrisTrigger : Component
{
    public ControllerTris controllerTris { get; set; } = null!;

    public int numeroCella { get; set; }

    public void OnTap()
    {
        if (controllerTris.Turn.CanAct) controllerTris.RiempiCella(numeroCella, (TipoTris)controllerTris.turno);
    }
}
