namespace ME;

/// <summary>The three strengths of the test players.</summary>
public enum mmTeamSkill
{
    Excellent,
    Good,
    Terrible,
}
