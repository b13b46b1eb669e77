using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// A page over the club's site, which fills the room between the bars. From one such page to the next the camera travels.
/// </summary>
public abstract class SitePage : GamePage
{
    /// <summary>For how many seconds the scene is drawn at least, because the graphics card may still be getting ready.</summary>
    private const double RestAfter = 1.5;

    /// <summary>The last scene, as long as it is in memory. The next page of this kind goes on from its camera position.</summary>
    private static readonly WeakReference<SiteScene?> lastShown = new(null);

    private SiteScene? scene;
    private (SiteSection Focus, double Covered) seen;
    private (SiteSection Focus, double Covered)? from;
    private SceneHost? host;
    private Routine? rest;

    /// <summary>Called before this page replaces another page of the site.</summary>
    public void ComeFrom(SitePage last) => from = last.seen;

    /// <summary>Called when the camera has moved, so that labels can follow their buildings.</summary>
    protected virtual void Follow(SiteScene site) { }

    /// <summary>Called when the user presses one of the buildings.</summary>
    protected virtual void Enter(SiteSection section) { }

    /// <param name="covered">The width that panels cover at the right.</param>
    protected Panel OverSite(SiteSection focus, double covered, bool compact, Control content)
    {
        bool has3D = host is { WhyFlat: null };
        Control map = has3D ? new SiteStage(Turn, Approach, Press) : new SiteMap(focus, from, covered);
        (seen, from) = ((focus, covered), null);
        if (has3D)
            map.LayoutUpdated += (_, _) => Show(focus, covered, map);
        return new Panel { Margin = new Thickness(-FrameSizes.Of(compact).Margin), Children = { map, content } };
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        host = Stage.Current!.Scene;
        host.Changed += Redraw;
        base.OnAttachedToVisualTree(e);
        if (host.WhyFlat == null)
            Open();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        host!.Changed -= Redraw;
        host.Hide();
        (host, scene) = (null, null);
    }

    private void Open()
    {
        var site = SiteMap.Site();
        lastShown.TryGetTarget(out scene);
        if (scene?.Site != site)
            scene = new SiteScene(site, GroundLook.Of(Game.GetCurrentUserClubID()), scene?.Site.Club.Id == site.Club.Id ? scene : null);
        lastShown.SetTarget(scene);
        // On slow computers the site does not turn by itself.
        scene.TurnsItself = !Motion.Less && SceneController.CurrentQualityLevel != QualityLevel.LOW;
        host!.Show(scene);
        Wake();
    }

    private void Show(SiteSection focus, double covered, Control map)
    {
        if (scene == null || host is not { Bounds: { Width: > 0, Height: > 0 } } || map.TransformToVisual(host) is not { } way)
            return;
        // The 3D picture also lies behind the bars and panels, so the middle of the free part is converted to its coordinates.
        double middle = new Point((map.Bounds.Width - covered) / 2, 0).Transform(way).X / host.Bounds.Width;
        float share = (float)(1 - 2 * middle),
            aspect = (float)(host.Bounds.Width / host.Bounds.Height);
        if (scene.Focus == focus && scene.Covered == share && scene.Aspect == aspect)
            return;
        (scene.Focus, scene.Covered, scene.Aspect) = (focus, share, aspect);
        Wake();
    }

    private void Press(Control map, Point place)
    {
        if (host == null || map.TransformToVisual(host) is not { } way)
            return;
        var seen = place.Transform(way);
        if (scene?.SectionAt(new Point(seen.X / host.Bounds.Width, seen.Y / host.Bounds.Height)) is { } section)
            Enter(section);
    }

    private void Turn(double degrees)
    {
        scene?.Turn((float)degrees);
        Wake();
    }

    private void Approach(double steps)
    {
        scene?.Approach((float)steps);
        Wake();
    }

    private void Wake()
    {
        host!.IsPlaying = true;
        rest?.Stop();
        rest = Routines.Current.Start(Watch(), this);
    }

    // Lets the scene play until it is still, because further frames would all look the same.
    private IEnumerable<Wait> Watch()
    {
        double until = Routines.Current.RealTime + RestAfter;
        while (!scene!.IsStill || Routines.Current.RealTime < until)
        {
            Follow(scene);
            yield return Wait.NextFrame;
        }
        Follow(scene);
        host!.IsPlaying = false;
        host.Redraw();
    }
}
