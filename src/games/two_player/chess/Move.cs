/*
 * Carries ComputerPlayer's choice of piece and goal to ControllerScacchi.MossaCPU.
 */
namespace Corvane.Lumira.Scacchi;

public readonly record struct Move(PezzoScacchi Piece, Casella Goal);
