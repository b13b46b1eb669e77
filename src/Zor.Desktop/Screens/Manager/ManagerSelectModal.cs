/*
 * Lets the user pick one of three manager types, in a 3D room or, where the scene host reports a
 * reason in WhyFlat, on flat cards. Open swaps the stage's page for this panel, and attaching it
 * puts the office into the scene and takes over the back key. A press runs Pick and then Approach,
 * which moves the man and the camera before the panel opens; GoBack undoes that. Draw rebuilds the
 * children from the host, open and office.Acting, so a change to these needs a new Draw to be
 * seen. The chosen callback saves the type and leaves the room.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A room with three managers, each of another kind. The user presses one to read about him, and chooses his own kind.</summary>
public sealed class ManagerSelectModal : Panel
{
    /// <summary>
    /// Seconds to wait. The panel opens a full second after the press: .5 until the camera is sent,
    /// then .5 more. Rest begins when the panel is closed.
    /// </summary>
    private const double BeforeZoom = .5,
        BeforePanel = .5,
        Rest = 3;

    private readonly ManagersOffice office;
    private readonly Action<ManagerType> chosen;
    private readonly bool compact;
    private readonly Action? leave;
    /// <summary>
    /// The type whose panel is shown, and the type whose panel was closed less than Rest seconds
    /// ago. On flat cards open is set while office.Acting stays null, so open alone tells whether
    /// there is a panel to close.
    /// </summary>
    private ManagerType? open,
        resting;
    /// <summary>
    /// Null until the panel is attached; Draw treats a missing host like one without 3D.
    /// </summary>
    private SceneHost? host;

    private ManagerSelectModal(ManagersOffice office, Action<ManagerType> chosen, Action? leave, bool compact)
    {
        (this.office, this.chosen, this.leave, this.compact) = (office, chosen, leave, compact);
        Node.SetId(this, "ManagerSelect");
        Background = Paint.None;
    }

    /// <summary>Shows the room in place of the page, which comes back when the user has chosen.</summary>
    /// <param name="leave">Called by the back key. Without it the user cannot leave the room before he has chosen.</param>
    /// <param name="stays">
    /// Whether the room stays until <paramref name="done"/> opens another page, so that the page before does not flash up.
    /// </param>
    /// <param name="ahead">The room, if it has been prepared in advance.</param>
    public static void Open(Action done, Action? leave = null, bool stays = false, Task<ManagersOffice>? ahead = null)
    {
        // The page shown now has to be remembered before Show replaces it, because the callback
        // below puts it back.
        var stage = Stage.Current!;
        var page = stage.Page.Shown;
        // The prepared room can be handed out once: Exchange takes the task and leaves null, so a
        // further run of this factory builds a new office instead of sharing one. Result blocks
        // until a task that is still running has finished.
        stage.Page.Show(
            new StagePage(compact => new ManagerSelectModal(
                Interlocked.Exchange(ref ahead, null)?.Result ?? new ManagersOffice(),
                type =>
                {
                    // The type is stored before the page returns and before done runs, so both
                    // already find the new type.
                    UserManagerProfileController.SetUserManagerType(type);
                    AnalyticsController.LogEvent("startPickManagerType", ("managerType", type));
                    if (!stays)
                        stage.Page.Show(page);
                    done();
                },
                leave,
                compact
            ))
        );
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        // Kept in a field so that detaching unsubscribes from the same host. Changed leads to Draw
        // because the host may switch between 3D and flat while the room is open.
        host = Stage.Current!.Scene;
        host.Changed += Draw;
        if (host.WhyFlat == null)
            host.Show(office);
        Stage.Current.Back = GoBack;
        Draw();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        host!.Changed -= Draw;
        host.Hide();
        // Back is cleared only while it still holds this panel's handler; if another page has set
        // its own by now, that one stays.
        if (Stage.Current is { } stage && stage.Back == GoBack)
            stage.Back = null;
    }

    protected override void OnPointerPressed(PointerPressedEventArgs e)
    {
        base.OnPointerPressed(e);
        // Presses on the picture count only in 3D and while no manager is acting. The size check
        // also keeps the divisions below from dividing by zero.
        if (host is not { WhyFlat: null, Bounds: { Width: > 0, Height: > 0 } picture } || office.Acting != null)
            return;
        // ManAt gets the place as a share of the width, and the picture's aspect ratio. A press at
        // X 480 in a picture of 1920 by 1080 gives .25 and about 1.78. A press beside the men
        // gives null and does nothing.
        if (office.ManAt(e.GetPosition(host).X / picture.Width, (float)(picture.Width / picture.Height)) is { } type)
            Pick(type);
    }

    private void Draw()
    {
        Children.Clear();
        // The flat case comes first, since it must also work when the host turns flat during a
        // visit; the scene is then hidden, and an open panel stays open in its flat form.
        if (host is not { WhyFlat: null })
        {
            host?.Hide();
            Children.Add(open is { } read ? PanelOf(read, isFlat: true) : Cards());
            return;
        }
        if (open is { } type)
        {
            Children.Add(PanelOf(type));
            return;
        }
        // During the approach neither title nor names are drawn, which leaves the view free and
        // offers nothing to press.
        if (office.Acting != null)
            return;
        Children.Add(Title());
        // Below each manager is his name, which can be pressed like the man himself.
        var names = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("6*,29*,30*,29*,6*"),
            VerticalAlignment = VerticalAlignment.Bottom,
            Margin = new Thickness(0, 0, 0, compact ? 20 : 36),
        };
        // The outer columns are margins, so place 0 goes into column 1. The shares add up to 100:
        // at a width of 1000 the names are centred at 205, 500 and 795.
        foreach (var (place, (kind, _)) in ManagerTypeWords.Types.Index())
        {
            var name = Pose.Button(UserManagerProfileController.GetManagerTypeName(kind), () => Pick(kind), "large").Id($"{kind}");
            name.HorizontalAlignment = HorizontalAlignment.Center;
            Grid.SetColumn(name, place + 1);
            names.Children.Add(name);
        }
        Children.Add(names);
    }

    private Border Title() =>
        new()
        {
            Classes = { "overScene" },
            Padding = new Thickness(28, 14),
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Top,
            Margin = new Thickness(0, compact ? 20 : 40, 0, 0),
            Child = Pose.Column(
                4,
                Pose.Text(Translation.GetText("choose-manager-type"), compact ? "title" : "xl"),
                Pose.Text(Translation.GetText("choose-manager-type-text"), "t2")
            ),
        };

    private void Pick(ManagerType type)
    {
        // A manager who is still sitting down is refused, but another one may be picked meanwhile.
        if (type != resting && office.Acting == null)
            Routines.Current.Start(Approach(type), this);
    }

    // First the manager moves, then the camera approaches him, then his panel opens.
    private IEnumerable<Wait> Approach(ManagerType type)
    {
        // Acting is set before the first wait, so that a second press is refused from the start;
        // the Draw after it removes the title and the names.
        office.Acting = type;
        Draw();
        yield return Wait.RealSeconds(BeforeZoom);
        office.Watched = type;
        yield return Wait.RealSeconds(BeforePanel);
        open = type;
        Draw();
    }

    private void GoBack()
    {
        // Three cases: an open panel is closed; during an approach the key does nothing; otherwise
        // leave is called, if the opener gave one.
        if (open is not { } type)
        {
            if (office.Acting == null)
                leave?.Invoke();
            return;
        }
        (office.Acting, office.Watched, open, resting) = (null, null, null, type);
        Draw();
        Routines.Current.Start(LetRest(), this);
    }

    // He has to sit down again before he can be pressed again.
    private IEnumerable<Wait> LetRest()
    {
        // Nothing is redrawn afterwards, because resting is read when a name or a man is pressed
        // and does not change the picture.
        yield return Wait.RealSeconds(Rest);
        resting = null;
    }

    /// <param name="isFlat">Whether no room with the manager himself is to be seen, so that the panel has the place to itself.</param>
    private Border PanelOf(ManagerType type, bool isFlat = false)
    {
        var select = Pose.Button(Translation.GetText("manager-type-choose"), () => chosen(type), "primary", "large").Id("SelectBtn");
        select.HorizontalAlignment = HorizontalAlignment.Stretch;
        var back = Pose.Button(Translation.GetText("back"), GoBack, "quiet").Id("BackBtn");
        back.HorizontalAlignment = HorizontalAlignment.Stretch;
        var words = Pose.Column(20, new ManagerTypeWords(type), select, back);
        // Without the room the face would be missing, so it is put in front of the words at index
        // 0.
        if (isFlat)
            words.Children.Insert(0, FaceOf(type));
        return new Border
        {
            Classes = { "overScene" },
            Padding = new Thickness(28),
            Width = compact ? 400 : 480,
            HorizontalAlignment = isFlat ? HorizontalAlignment.Center : HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Center,
            Margin = isFlat ? default : new Thickness(0, 0, compact ? 60 : 160, 0),
            Child = words,
        };
    }

    private Panel FaceOf(ManagerType type) =>
        new()
        {
            Height = compact ? 200 : 232,
            Children =
            {
                new PitchLines
                {
                    Ground = Paint.Club,
                    Stripes = 6,
                    StripeStrength = .05,
                    LineStrength = .2,
                },
                new Picture(ManagersOffice.FaceOf(type), compact ? 192 : 224)
                {
                    HorizontalAlignment = HorizontalAlignment.Center,
                    VerticalAlignment = VerticalAlignment.Bottom,
                },
            },
        };

    /// <summary>The three managers as cards, for computers without 3D.</summary>
    private StackPanel Cards()
    {
        var cards = new UniformGrid
        {
            Rows = 1,
            ColumnSpacing = 16,
            Width = compact ? 1100 : 1240,
        };
        foreach (var (type, _) in ManagerTypeWords.Types)
        {
            var card = new Button
            {
                Classes = { "bare", "card" },
                Background = Paint.Raise,
                HorizontalAlignment = HorizontalAlignment.Stretch,
                VerticalAlignment = VerticalAlignment.Stretch,
                Content = Pose.Column(0, FaceOf(type), new ManagerTypeWords(type) { Margin = new Thickness(20, 16, 20, 20) }),
            }.Id($"{type}");
            // The card's content is a picture and a column of words, so assistive tools are given
            // the plain type name.
            AutomationProperties.SetName(card, UserManagerProfileController.GetManagerTypeName(type));
            // Opens the panel at once, without Approach, as there is no man or camera to move.
            // Since Pick is bypassed, resting does not hold back a card either.
            card.OnPress(() =>
            {
                open = type;
                Draw();
            });
            cards.Children.Add(card);
        }
        var column = Pose.Column(24, Title(), cards);
        column.VerticalAlignment = VerticalAlignment.Center;
        column.HorizontalAlignment = HorizontalAlignment.Center;
        return column;
    }
}
