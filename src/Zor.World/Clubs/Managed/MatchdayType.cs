namespace Zor.World;

/// <summary>How the matches of a managed club are played.</summary>
public enum MatchdayType
{
    EngineQuick = 0,
    Full3D = 1,
}
