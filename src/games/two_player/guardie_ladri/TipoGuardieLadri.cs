/*
 * Names the two roles, whose values 0 and 1 pick the matching figure from
 * PersonaggioGuardieLadri.Looks.
 */
namespace Corvane.Lumira.GuardieLadri;

public enum TipoGuardieLadri
{
    Guardia,
    Ladro,
}
