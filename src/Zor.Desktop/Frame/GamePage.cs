using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.LogicalTree;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>
/// A page of a career. It is drawn anew whenever it is opened, the calendar has run, or the window has become narrow or wide.
/// </summary>
public abstract class GamePage : Panel
{
    /// <summary>What the page was opened for: a match, a club, a message. Null for the page as such.</summary>
    protected object? Subject { get; private set; }

    /// <summary>The id of the club or country that the page was opened for, whichever type of number it came as.</summary>
    protected short? SubjectTeam =>
        Subject switch
        {
            short id => id,
            int id => checked((short)id),
            _ => null,
        };

    /// <summary>The number that the page was opened by, for pages with several.</summary>
    protected int ScreenID { get; private set; }

    protected static UI Hub => UI.GetInstance();

    private bool isCompact;

    /// <summary>
    /// Reads the world and makes the content of the page. Nothing changes the world meanwhile; the content must not read it later.
    /// </summary>
    protected abstract Control Draw(bool compact);

    /// <summary>Called before the page is drawn, so that it can take over what it was opened for.</summary>
    protected virtual void OnOpened() { }

    /// <summary>What the user has chosen on the page, for when he comes back to it.</summary>
    public virtual object? Choice
    {
        get => null;
        set { }
    }

    /// <summary>What Continue does on this page before it lets time pass; null on most pages.</summary>
    public virtual PageStep? NextStep => null;

    /// <param name="place">How the user left the page, when he comes back to it.</param>
    public void Open(int screenID, object? subject, PagePlace? place = null)
    {
        (ScreenID, Subject) = (screenID, subject);
        OnOpened();
        if (place != null)
            Choice = place.Choice;
        if (this.IsAttachedToVisualTree())
            Redraw();
    }

    /// <summary>Draws the page anew: at once, or as soon as the calendar stands still.</summary>
    public void Redraw() =>
        Change(() =>
        {
            isCompact = Stage.GetCompact(this);
            var before = Tables();
            Children.Clear();
            Children.Add(Hub.Registry.IsShut(ScreenID) ? OutOfWork() : TryDraw());
            foreach (var (old, table) in before.Zip(Tables()))
                table.SortLike(old);
        });

    /// <summary>Draws the page anew and leaves the user where he was, with everything that he has chosen on it.</summary>
    public void RedrawInPlace() =>
        Hub.Look(() =>
        {
            var (place, typing) = (new PagePlace(this, null), TypingPlace.On(this));
            Redraw();
            place.Restore();
            typing?.Restore(this);
        });

    private List<Table> Tables() => [.. this.GetLogicalDescendants().OfType<Table>()];

    /// <summary>Shows a part of the page anew, which takes less time than all of it.</summary>
    /// <param name="part">If it is no longer on the page, the whole page is drawn anew.</param>
    protected void Renew(Visual part, Action draw) =>
        Hub.Look(() =>
        {
            if (part.IsAttachedToVisualTree())
                Change(draw);
            else
                Redraw();
        });

    private void Change(Action draw) =>
        Hub.Look(() =>
        {
            var keys = KeyPlace.On(this);
            draw();
            keys?.Restore(this);
        });

    /// <summary>
    /// Drops the content when the user leaves the page. It is drawn anew when he comes back, so the old content would only be attached to
    /// be thrown away.
    /// </summary>
    public void Clear()
    {
        Children.Clear();
        LetGo();
    }

    /// <summary>
    /// Drops the controls that the page keeps in order to change or reuse them while it is shown. The page itself stays in memory, and a
    /// single control would keep all others around it there, with their pictures.
    /// </summary>
    protected virtual void LetGo() { }

    /// <summary>A button that fills its place. After its action, the page is drawn anew.</summary>
    protected Button Act(string text, Action press, params string[] classes)
    {
        var button = Pose.Button(
            text,
            () =>
                Hub.WhenFree(() =>
                {
                    press();
                    Redraw();
                }),
            classes
        );
        button.HorizontalAlignment = HorizontalAlignment.Stretch;
        button.HorizontalContentAlignment = HorizontalAlignment.Center;
        return button;
    }

    /// <summary>
    /// Makes the content, or a note if that fails. An error while a page is put into the window would leave the window half way between two
    /// pages.
    /// </summary>
    private Control TryDraw()
    {
        try
        {
            return Draw(isCompact);
        }
        catch (Exception fault)
        {
            Debug.LogException(fault);
            return new FaultNote();
        }
    }

    private static EmptyNote OutOfWork() =>
        new EmptyNote { Title = Translation.GetText("out-of-work"), Advice = Translation.GetText("no-club-to-run") }.With(
            Translation.GetText("joboffers"),
            () => Hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN)
        );

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Redraw();
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == Stage.CompactProperty && Children.Count > 0)
            Stage.FollowCompact(this, () => isCompact, RedrawInPlace);
    }
}
