using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// The bar over every page: the user's team and its place, the name and the tabs of the page, his money, his level, and the date.
/// </summary>
public sealed class TopBar : Border
{
    /// <summary>For how many seconds the bar names the other team after it has come to the front.</summary>
    private const double Turn = 4;

    private readonly UI hub;
    private readonly Picture badge = new Picture { Width = 46, Height = 46 }.Id("ClubLogo");
    private readonly TextBlock team = new TextBlock
    {
        Classes = { "name", "clubOn" },
        FontSize = 14,
        LineHeight = 17,
        FontWeight = FontWeight.SemiBold,
        TextWrapping = TextWrapping.Wrap,
        MaxLines = 2,
    }.Id("TeamName");
    private readonly TextBlock place = new TextBlock
    {
        Classes = { "name", "clubOn" },
        FontSize = 12,
        LineHeight = 16,
    }.Id("Place");
    private readonly TextBlock page = new TextBlock
    {
        FontWeight = FontWeight.ExtraBold,
        LetterSpacing = -.5,
        VerticalAlignment = VerticalAlignment.Center,
    }.Id("PageName");

    /// <summary>The team that the page belongs to, for narrow windows, where the club's badge has no words beside it.</summary>
    private readonly TextBlock whose = new TextBlock
    {
        Classes = { "name", "bold" },
        FontSize = 12,
        LineHeight = 16,
        Foreground = Paint.ClubText,
        MaxWidth = 168,
        HorizontalAlignment = HorizontalAlignment.Left,
    }.Id("Whose");
    private readonly DockPanel head;

    /// <summary>Lies over the page's name and tabs for a moment, and names the team that has come to the front.</summary>
    private readonly Border turn;
    private readonly TextBlock turned = new TextBlock
    {
        Classes = { "name", "clubOn" },
        FontWeight = FontWeight.ExtraBold,
        LetterSpacing = -.5,
        VerticalAlignment = VerticalAlignment.Center,
    }.Id("Turned");
    private Routine? turning;
    private int ownTeam;
    private readonly AccountBar account = new();
    private readonly TextBlock date = new TextBlock
    {
        FontSize = 15,
        LineHeight = 18,
        FontWeight = FontWeight.Bold,
    }.Id("date-text");
    private readonly TextBlock time = new TextBlock
    {
        Classes = { "t3" },
        FontSize = 12,
        LineHeight = 16,
    }.Id("Time-text");
    private readonly Tabs tabs = new();
    private readonly Button dateButton,
        managerButton;
    private readonly ModeButton mode;
    private readonly Picture face = new Picture { VerticalAlignment = VerticalAlignment.Center }.Id("ManagerFace");
    private readonly Picture rank = new() { VerticalAlignment = VerticalAlignment.Center };
    private readonly TextBlock level = new TextBlock { FontWeight = FontWeight.SemiBold, VerticalAlignment = VerticalAlignment.Center }.Id(
        "ManagerLevel"
    );
    private IReadOnlyList<int> pages = [];
    private bool isFilling;

    public TopBar(UI hub, bool compact)
    {
        (this.hub, IsCompact) = (hub, compact);
        var sizes = FrameSizes.Of(compact);
        Node.SetId(this, "TopBar");
        Classes.Add("chrome");
        Padding = new Thickness(0, 0, sizes.Continue, 0);
        page.FontSize = compact ? 20 : 24;
        turned.FontSize = page.FontSize;
        var title = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Margin = compact ? new Thickness(20, 0, 14, 0) : new Thickness(24, 0),
            Children = { whose, page },
        };

        account.IsTight = compact;
        dateButton = Quiet(new StackPanel { VerticalAlignment = VerticalAlignment.Center, Children = { date, time } }, "GameCalendar");
        managerButton = Quiet(
            new StackPanel
            {
                Orientation = Orientation.Horizontal,
                Spacing = compact ? 4 : 8,
                Children = { face, rank, level },
            },
            "Manager"
        );
        mode = new ModeButton(hub, compact);
        (rank.Width, rank.Height) = compact ? (24, 24) : (30, 30);
        (face.Width, face.Height) = compact ? (32, 32) : (42, 42);
        var right = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Margin = new Thickness(0, 0, compact ? 12 : 16, 0),
            Children = { new ToolTipButton(Explain), account, mode, managerButton, dateButton },
        };
        var club = ClubBlock(sizes.Rail);
        DockPanel.SetDock(club, Dock.Left);
        DockPanel.SetDock(title, Dock.Left);
        DockPanel.SetDock(right, Dock.Right);
        head = new DockPanel { Children = { title, tabs } };
        turn = new Border
        {
            Classes = { "club" },
            Padding = new Thickness(compact ? 12 : 24, 0, 24, 0),
            HorizontalAlignment = HorizontalAlignment.Left,
            IsHitTestVisible = false,
            IsVisible = false,
            Child = turned,
        };
        Child = new DockPanel
        {
            Children =
            {
                club,
                right,
                new Panel { Children = { head, turn } },
            },
        };
        tabs.HorizontalAlignment = HorizontalAlignment.Left;
        tabs.SelectionChanged += (_, _) =>
        {
            if (!isFilling && tabs.SelectedIndex >= 0)
                hub.ChangeScreen(pages[tabs.SelectedIndex]);
        };
    }

    public bool IsCompact { get; }

    /// <summary>Brings the bar up to date with the world and the page in front.</summary>
    public void Refresh()
    {
        var game = Game.GetInstance();
        ShowDate(game.CurrentDate);
        ShowPages();
        if (Game.LastUserClub is not { ClubID: not 0 } office)
            return;
        var own = Looks.Own();
        bool isOut = UI.IsClubMode && Game.CurrentUserClub == null;
        badge.Recipe = isOut ? new PlaceholderRecipe(PlaceholderKind.Person) : own.Badge;
        team.Text = isOut ? Translation.GetText("without-club") : own.Name;
        int position = isOut || !UI.IsClubMode ? 0 : LeagueList.GetPlayedPosition(office.ClubID);
        place.Text =
            position > 0 ? Translation.GetText("place-in-league", ("Place", Helpers.GetOrdinalString(position, false)))
            : UI.IsClubMode ? ""
            : Translation.GetText("national-team");
        place.IsVisible = place.Text != "";
        whose.Text = IsCompact ? Whose.Page : "";
        whose.IsVisible = whose.Text != "";
        FollowTeam(own);
        mode.Refresh();
        SetWaiting(Constants.INTERNATIONAL_INBOX_SCREEN, InboxRules.OfCountry().Count(message => !message.Read));
        SetWaiting(Constants.TRAINING_DRILLS_SCREEN, World.Training.GetNumTraingingBlobs());
        SetWaiting(Constants.SCOUT_REPORTS_SCREEN, World.Scouting.GetUnviewedScoutReports().Count);
        account.Refresh();
        ShowManager();
        hub.Link(managerButton, Constants.MANAGER_SCREEN);
        hub.Link(dateButton, Constants.SCHEDULE_GRID_SCREEN);
    }

    /// <summary>Whether another team has come to the front while the bar was hidden and could not say so.</summary>
    public bool IsTurnUntold => ownTeam != 0 && Looks.Own().Id is var now && now != 0 && now != ownTeam;

    /// <summary>Removes the notice about the team in front.</summary>
    public void EndTurn()
    {
        turning?.Stop();
        (turn.IsVisible, head.Opacity) = (false, 1);
    }

    /// <summary>Tells a user who leads two teams that the other one has come to the front, as soon as the bar can be seen.</summary>
    private void FollowTeam(ClubLook own)
    {
        if (own.Id == ownTeam || own.Id == 0 || !IsEffectivelyVisible)
            return;
        bool isFirst = ownTeam == 0;
        ownTeam = own.Id;
        if (isFirst)
            return;
        EndTurn();
        turned.Text = Translation.GetText("team-now", ("Team", own.Name));
        // The tabs below the notice can still be pressed.
        (turn.IsVisible, head.Opacity) = (true, 0);
        turning = Routines.Current.After(Turn, EndTurn, this);
    }

    /// <summary>Shows the user's face, his badge and his level.</summary>
    private void ShowManager()
    {
        var profile = UserManagerProfileController.GetUserManagerProfileCurrent();
        face.Recipe = Looks.User();
        rank.Recipe = RankRecipe.Of(profile.CurManagerBadge);
        level.Text = $"{profile.ManagerLevel}";
        string progress = Translation.GetText(
            "manager-level-number",
            ("Level", level.Text),
            ("Progress", ManagerXPSlider.Describe(profile.ManagerLevel, profile.ManagerXP))
        );
        string tip = $"{ManagerLine.NameOf(ManagerController.UserManagerID)}\n{progress}";
        AutomationProperties.SetName(managerButton, tip);
        ToolTip.SetTip(managerButton, tip);
    }

    public void ShowDate(DateTime now)
    {
        date.Text = TimeDateHelpers.FormatDayAndMonth(now);
        ToolTip.SetTip(dateButton, TimeDateHelpers.FullDate(now));
        time.Text = IsCompact
            ? TimeDateHelpers.FormatTimeOnly(now)
            : $"{TimeDateHelpers.FormatTimeOnly(now)} · {TimeDateHelpers.FormatYearOnly(now)}";
    }

    /// <summary>Shows on the tab of a page how many things wait there.</summary>
    public void SetWaiting(int screenID, int count)
    {
        if (pages.ToList().IndexOf(screenID) is >= 0 and var at && at < tabs.Items.Count)
            ((Tab)tabs.Items[at]!).Waiting = count > 0 ? count.ToString(AppState.Culture) : null;
    }

    private void ShowPages()
    {
        int now = hub.g_currentscreen;
        var row = SideBarRow.Now.SelectMany(block => block).FirstOrDefault(row => row.IsLitOn(now));
        var beside = hub.Registry.TabsOf(now);
        page.Text = beside.Count > 1 && row != null ? Translation.GetText(row.Name) : ScreenNames.Of(now) ?? page.Text;
        if (now is Constants.CLUB_OVERVIEW_SCREEN or Constants.INTERNATIONAL_OVERVIEW_SCREEN)
            page.Text = Translation.GetText("home");
        isFilling = true;
        if (!pages.SequenceEqual(beside))
        {
            pages = beside;
            tabs.Items.Clear();
            if (pages.Count > 1)
                foreach (int id in pages)
                    tabs.Items.Add(
                        new Tab
                        {
                            Content = ScreenNames.Of(id),
                            Height = FrameSizes.Of(IsCompact).Bar,
                            Padding = new Thickness(IsCompact ? 10 : 14, 0),
                        }
                    );
        }
        tabs.SelectedIndex = pages.Count > 1 ? pages.ToList().IndexOf(now) : -1;
        isFilling = false;
        SetWaiting(Constants.INBOX_SCREEN, World.Messages.UnreadMessageCount);
    }

    /// <summary>Explains the page with its tutorial. Pages that need none open the handbook.</summary>
    private void Explain()
    {
        if (Tutorials.Of(hub.g_currentscreen) is { } tutorial)
            TutorialController.Show(tutorial);
        else
            ManagerHandbookModal.Open();
    }

    private Button ClubBlock(double width)
    {
        var words = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Margin = new Thickness(12, 0, 0, 0),
            IsVisible = !IsCompact,
            Children =
            {
                team,
                new Snug { Child = place },
            },
        };
        DockPanel.SetDock(badge, Dock.Left);
        var button = new Button
        {
            Classes = { "bare" },
            Width = width,
            CornerRadius = default,
            VerticalAlignment = VerticalAlignment.Stretch,
            Content = new Border
            {
                Classes = { "club" },
                Padding = new Thickness(IsCompact ? 9 : 16, 0),
                Child = new DockPanel { VerticalAlignment = VerticalAlignment.Center, Children = { badge, words } },
            },
        }.Id("ClubButton");
        AutomationProperties.SetName(button, Translation.GetText("home"));
        button.OnPress(() => hub.ChangeScreen(UI.IsClubMode ? Constants.CLUB_OVERVIEW_SCREEN : Constants.INTERNATIONAL_OVERVIEW_SCREEN));
        return button;
    }

    private Button Quiet(Control content, string id) =>
        new Button
        {
            Classes = { "bare" },
            Padding = new Thickness(IsCompact ? 6 : 12, 0),
            VerticalAlignment = VerticalAlignment.Stretch,
            Content = content,
        }.Id(id);
}
