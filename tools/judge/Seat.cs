/// <summary>Who sits at a side of the screen, with which hand on what.</summary>
internal sealed record Seat(Side Side, Skill Skill, Hand Hand, Random Random);
