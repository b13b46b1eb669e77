namespace Zor.Desktop;

/// <summary>Which picture of a match there is for what the user has chosen.</summary>
public static class MatchScenes
{
    /// <summary>Whether a match can be shown in 3D. Where it cannot, the choice is not offered.</summary>
    public static bool Has3D => Stage.Current is { Scene.WhyFlat: null };

    public static IMatchScene Create(WatchedMatch match, MatchViewType view) =>
        Has3D && view == MatchViewType.View_3D ? new StadiumMatchScene(match, Stage.Current!.Scene) : new FlatMatchScene();
}
