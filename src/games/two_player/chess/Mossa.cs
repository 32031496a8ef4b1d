/*
 * Pairs a piece with the square GiocatoreComputer picks for it.
 */
namespace Corvane.Lumira.Scacchi;

public readonly record struct Mossa(PezzoScacchi pezzo, Casella destinazione);
