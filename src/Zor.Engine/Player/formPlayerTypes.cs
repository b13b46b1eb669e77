namespace ME;

/// <summary>The part of a team that a player belongs to; the members form a mask.</summary>
[Flags]
public enum formPlayerTypes
{
    keeper = 1,
    defender = 2,
    midfield = 4,
    forward = 8,
}
