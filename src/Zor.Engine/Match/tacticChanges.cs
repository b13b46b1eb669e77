namespace ME;

/// <summary>Kinds of change a team asks for; each has a decimal digit of its own, so that several add up to one number.</summary>
public static class tacticChanges
{
    public const int CONST_TACTIC_CHANGE_NONE = 0;
    public const int CONST_TACTIC_CHANGE_DEFENSIVE = 1;
    public const int CONST_TACTIC_CHANGE_ATTACKING = 10;
    public const int CONST_TACTIC_CHANGE_SWAPPLAYER = 100;
    public const int CONST_TACTIC_CHANGE_SUB = 1000;
    public const int CONST_TACTIC_CHANGE_HUMAN_INITIATED = 10000;
}
