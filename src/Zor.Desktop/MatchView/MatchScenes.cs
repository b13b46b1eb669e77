namespace Zor.Desktop;

/// <summary>Which picture of a match there is for what the user has chosen.</summary>
public static class MatchScenes
{
    /// <summary>Whether a match can be shown in 3D. Where it cannot, the choice is not offered.</summary>
    public static bool Has3D => false;

    public static IMatchScene Create(WatchedMatch match, MatchViewType view)
    {
        _ = (match, view);
        return new FlatMatchScene();
    }
}
