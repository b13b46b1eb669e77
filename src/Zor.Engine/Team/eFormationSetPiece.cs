namespace ME;

/// <summary>The restart that both shapes are waiting for.</summary>
public enum eFormationSetPiece
{
    NONE,
    THROW_IN,
    KEEPER_KICK,
    GOAL_KICK,
    FREE_KICK,
}
