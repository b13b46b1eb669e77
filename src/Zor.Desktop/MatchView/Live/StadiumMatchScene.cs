using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The user's match in 3D. The picture lies behind the page, which only has what covers it while a replay begins or ends.</summary>
public sealed class StadiumMatchScene : IMatchScene
{
    private readonly SceneHost host;
    private readonly MatchScene scene;
    private readonly ReplayCover cover;
    private readonly GoalReplay replay;

    public StadiumMatchScene(WatchedMatch match, SceneHost host)
    {
        this.host = host;
        replay = match.Controller.Replay;
        scene = match.Stadium;
        cover = new ReplayCover(match.Home, match.Colours);
        replay.OnTransition += cover.Wipe;
    }

    public Control View => cover;

    public void Show() => host.Show(scene);

    public void Hide() => host.Hide();

    public void Draw(WatchedMatch match, double seconds)
    {
        match.Controller.picture.currentCameraMode = (int)MatchSettings.Camera;
        (scene.Names.Mode, scene.Names.ShowsFitness) = (MatchSettings.PlayerNames, MatchSettings.ShowsFitness);
        scene.Names.Note = match.Note;
        scene.Trophy = match.Controller.Trophy;
        scene.IsHeld = match.Controller.IsMatchPaused;
        cover.IsReplay = match.Controller.IsInReplay;
    }

    public void Close()
    {
        replay.OnTransition -= cover.Wipe;
        host.Hide();
    }
}
