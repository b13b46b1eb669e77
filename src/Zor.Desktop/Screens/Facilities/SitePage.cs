using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A page over the club's site, which fills all the room that the bars leave. From one to the next only the eye travels.</summary>
public abstract class SitePage : GamePage
{
    /// <summary>Until then the graphics card may still be getting ready.</summary>
    private const double RestAfter = 1.5;

    /// <summary>The next page of this kind lets the eye go on from where it is, as long as the window has the scene.</summary>
    private static readonly WeakReference<SiteScene?> lastShown = new(null);

    private SiteScene? scene;
    private (SiteSection Focus, double Covered) seen;
    private (SiteSection Focus, double Covered)? from;
    private SceneHost? host;
    private Routine? rest;

    /// <summary>Told before the page is shown in place of another of its kind.</summary>
    public void ComeFrom(SitePage last) => from = last.seen;

    /// <summary>The eye has moved; what stands over the buildings goes with them.</summary>
    protected virtual void Follow(SiteScene site) { }

    /// <summary>Somebody has pressed one of the buildings.</summary>
    protected virtual void Enter(SiteSection section) { }

    /// <param name="covered">How much of the width panels cover at the right.</param>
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
        // A machine that draws with its processor has better things to do than to turn the site.
        scene.TurnsItself = !Motion.Less && SceneController.CurrentQualityLevel != QualityLevel.LOW;
        host!.Show(scene);
        Wake();
    }

    private void Show(SiteSection focus, double covered, Control map)
    {
        if (scene == null || host is not { Bounds: { Width: > 0, Height: > 0 } } || map.TransformToVisual(host) is not { } way)
            return;
        // The picture goes on behind the bars and the panels.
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

    // A picture that never changes needs no further frames.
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
