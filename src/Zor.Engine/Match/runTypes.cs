namespace ME;

/// <summary>Whether a run is given its speed or its time.</summary>
public enum runTypes
{
    SPEED = 1,
    TIME = 2,
}
