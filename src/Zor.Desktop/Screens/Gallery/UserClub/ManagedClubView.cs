using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Templates;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The club's money at the left, the judgement of board and fans at the right, all in the colours of the club.</summary>
public sealed class ManagedClubView : DockPanel
{
    private readonly bool compact;
    private readonly ComboBox leagues = Choice<LeagueData>(league => league.Name);
    private readonly ComboBox clubs = Choice<Club>(club => club.Name);
    private readonly Panel page = new();
    private ClubTheme? before;

    public ManagedClubView(bool compact)
    {
        this.compact = compact;
        Margin = new Thickness(compact ? 16 : 24);
        leagues.Width = clubs.Width = compact ? 220 : 260;
        leagues.SelectionChanged += (_, _) => ShowClubs();
        clubs.SelectionChanged += (_, _) => ShowClub();
        var title = Pose.Text("Managed club", "title");
        title.VerticalAlignment = VerticalAlignment.Center;
        title.Margin = new Thickness(20, 0, 0, 0);
        var choices = Pose.Row(8, leagues, clubs);
        SetDock(choices, Dock.Right);
        var head = new DockPanel
        {
            Height = 40,
            Margin = new Thickness(0, 0, 0, compact ? 12 : 16),
            Children = { choices, title },
        };
        SetDock(head, Dock.Top);
        Children.Add(head);
        Children.Add(page);
        leagues.ItemsSource = Game.GetInstance()
            .g_LeagueData.Values.Where(league => league.ClubIDs.Count > 2)
            .OrderBy(league => league.Name, StringComparer.Create(AppState.Culture, true))
            .ToList();
    }

    public void Open(Club club)
    {
        leagues.SelectedItem = club.League;
        clubs.SelectedItem = club;
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        before = ZorTheme.Current.Club;
        WearColours();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        if (before is { } colours)
            ZorTheme.Current.Club = colours;
        before = null;
    }

    private void ShowClubs()
    {
        if (leagues.SelectedItem is LeagueData league)
            clubs.ItemsSource = league.Clubs.OrderBy(club => club.Name, StringComparer.Create(AppState.Culture, true)).ToList();
    }

    private void ShowClub()
    {
        if (clubs.SelectedItem is not Club club)
            return;
        WearColours();
        page.Children.Clear();
        page.Children.Add(Page(ManagedSeason.Of(club)));
    }

    private void WearColours()
    {
        if (before != null && clubs.SelectedItem is Club club)
            ZorTheme.Current.Club = ClubTheme.Of(Looks.Club(club.ID));
    }

    private Grid Page(ClubBooks season)
    {
        double gap = compact ? 12 : 16;
        var books = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,*"),
            ColumnSpacing = gap,
            Children = { BooksPanel.OfIncome(season, compact), At(1, BooksPanel.OfOutgoings(season, compact)) },
        };
        var money = new Grid
        {
            RowDefinitions = new RowDefinitions(compact ? "*,296,Auto" : "*,400,Auto"),
            RowSpacing = gap,
            Children = { new BalancePanel(season, compact), Below(1, books), Below(2, new SponsorStrip(season, compact)) },
        };
        var judges = new Grid
        {
            RowDefinitions = new RowDefinitions(compact ? "Auto,*" : "Auto,*,Auto"),
            RowSpacing = gap,
            Children =
            {
                new ConfidencePanel(season.Board.CurrentClubConfidence, compact),
                Below(
                    1,
                    new ObjectivesPanel(
                        Translation.GetText("objectives"),
                        season.Objectives,
                        compact,
                        ClubAmbition.GetExpectedLeagueObjective(season.Club.League, season.User.expectedLeaguePos)
                    )
                ),
            },
        };
        if (!compact)
            judges.Children.Add(Below(2, new OutlookPanel(season, compact)));
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "*,352" : "*,560"),
            ColumnSpacing = gap,
            Children = { money, At(1, judges) },
        };
    }

    private static Control At(int column, Control control)
    {
        Grid.SetColumn(control, column);
        return control;
    }

    private static Control Below(int row, Control control)
    {
        Grid.SetRow(control, row);
        return control;
    }

    private static ComboBox Choice<T>(Func<T, string> name)
        where T : class =>
        new() { ItemTemplate = new FuncDataTemplate<T>((item, _) => item == null ? null : Pose.Text(name(item), "name")) };
}
