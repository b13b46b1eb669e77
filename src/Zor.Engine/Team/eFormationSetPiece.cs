namespace ME;

/// <summary>The restart for which both teams take up their places.</summary>
public enum eFormationSetPiece
{
    NONE,
    THROW_IN,
    KEEPER_KICK,
    GOAL_KICK,
    FREE_KICK,
}
