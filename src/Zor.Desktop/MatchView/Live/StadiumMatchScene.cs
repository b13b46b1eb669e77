using Avalonia.Controls;
using ME;

namespace Zor.Desktop;

/// <summary>
/// The user's match in 3D. The picture lies behind the page; the page itself only shows what covers it when a replay begins or ends.
/// </summary>
public sealed class StadiumMatchScene : IMatchScene
{
    private readonly SceneHost host;
    private readonly MatchScene scene;
    private readonly ReplayCover cover;
    private readonly SafeZone safeZone = new();
    private readonly GoalReplay replay;

    public StadiumMatchScene(WatchedMatch match, SceneHost host)
    {
        this.host = host;
        replay = match.Controller.Replay;
        scene = match.Stadium;
        cover = new ReplayCover(match.Home, match.Away, match.Colours);
        replay.OnTransition += cover.Wipe;
        View = new Panel { Children = { safeZone, cover } };
    }

    public Control View { get; }

    public void Show() => host.Show(scene);

    public void Hide() => host.Hide();

    public void Draw(WatchedMatch match, double seconds)
    {
        match.Controller.picture.currentCameraMode = (CameraMode)PlayCamera.Chosen;
        (scene.Names.Mode, scene.Names.ShowsFitness) = (MatchSettings.PlayerNames, MatchSettings.ShowsFitness);
        (scene.Notes, scene.Lines) = (match.Notes, match.Lines);
        scene.Trophy = match.Controller.Trophy;
        scene.IsHurried = match.Controller is { timeScale: > 1, IsInReplay: false };
        scene.IsHeld = match.Controller.IsMatchPaused;
        safeZone.IsVisible = match.ShowsSafeZone;
        cover.IsReplay = match.Controller.IsInReplay;
    }

    /// <summary>Gives a developer a free camera over the pitch; null returns it to the match.</summary>
    public void Edit(Camera? camera)
    {
        scene.OwnCamera = camera;
        if (camera == null)
            scene.Marks?.Hide();
        else
            scene.Marks?.ShowGoals();
    }

    /// <summary>Draws a ring round a place for a developer.</summary>
    public void Circle(System.Numerics.Vector3 place) => scene.Marks?.Circle(place);

    public void Close() => replay.OnTransition -= cover.Wipe;
}
