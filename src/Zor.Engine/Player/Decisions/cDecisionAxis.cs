namespace ME;

/// <summary>Along which axis a line is measured.</summary>
public enum cDecisionAxis
{
    X = 0,
    Y = 1,
}
