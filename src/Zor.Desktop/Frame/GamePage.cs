using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>A page of a career. It is drawn anew whenever it is opened, the calendar has run, or the window has become narrow or wide.</summary>
public abstract class GamePage : Panel
{
    /// <summary>What the page was opened for: a match, a club, a message. Null for the page as such.</summary>
    protected object? Subject { get; private set; }

    /// <summary>The club or country that it was opened for, whichever kind of number its id came as.</summary>
    protected short? SubjectTeam =>
        Subject switch
        {
            short id => id,
            int id => checked((short)id),
            _ => null,
        };

    /// <summary>The number it was opened by, for pages with several.</summary>
    protected int ScreenID { get; private set; }

    protected static UI Hub => UI.GetInstance();

    private bool isCompact;

    /// <summary>Reads the world and makes what is shown. Nobody else touches the world meanwhile; what is shown must not read it later by itself.</summary>
    protected abstract Control Draw(bool compact);

    /// <summary>Takes over what the page was opened for, before it is drawn.</summary>
    protected virtual void OnOpened() { }

    /// <summary>What the user has chosen on the page, for when he comes back to it.</summary>
    public virtual object? Choice
    {
        get => null;
        set { }
    }

    /// <summary>What Continue does here before it moves time; nothing on most pages.</summary>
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

    /// <summary>Shows the world as it is now, or as it will be when the calendar stands still again.</summary>
    public void Redraw() =>
        Change(() =>
        {
            isCompact = Stage.GetCompact(this);
            Children.Clear();
            Children.Add(Hub.Registry.IsShut(ScreenID) ? OutOfWork() : TryDraw());
        });

    /// <summary>Shows a part of the page anew, which takes less time than all of it.</summary>
    /// <param name="part">If the page has been drawn anew since it was made, all of it is once more.</param>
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

    /// <summary>Lets go of what is shown when the user leaves. It is drawn anew when he comes back, and would be put into the window once more only to be thrown away.</summary>
    public void Clear()
    {
        Children.Clear();
        LetGo();
    }

    /// <summary>
    /// Forgets the parts that the page would change or use again as long as it is shown. The page itself stays, and one part is enough to
    /// keep all that has stood round it in memory, with its pictures.
    /// </summary>
    protected virtual void LetGo() { }

    /// <summary>A button that fills its place. When it has done its work, the page shows what has come of it.</summary>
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

    /// <summary>What goes wrong while a page is put into the window would leave the window half way between two pages.</summary>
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
            Stage.FollowCompact(this, () => isCompact, Redraw);
    }
}
