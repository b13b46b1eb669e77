namespace Zor.Desktop;

/// <summary>
/// Both pictures of a match, in 3D and from above. Each is made when it is first shown, so that the user can switch between them at any
/// time.
/// </summary>
public sealed class MatchScenes(WatchedMatch match)
{
    private StadiumMatchScene? stadium;
    private FlatMatchScene? flat;

    /// <summary>Whether a match can be shown in 3D. Where it cannot, the choice is not offered.</summary>
    public static bool Has3D => Stage.Current is { Scene.WhyFlat: null };

    public IMatchScene Show(MatchViewType view)
    {
        if (Has3D && view == MatchViewType.View_3D)
        {
            stadium ??= new StadiumMatchScene(match, Stage.Current!.Scene);
            stadium.Show();
            return stadium;
        }
        stadium?.Hide();
        return flat ??= new FlatMatchScene();
    }

    /// <summary>Called when the page no longer needs the pictures.</summary>
    public void Close()
    {
        stadium?.Close();
        flat?.Close();
        // Also frees the memory of a match that was only seen from above.
        Stage.Current?.Scene.Hide();
    }
}
