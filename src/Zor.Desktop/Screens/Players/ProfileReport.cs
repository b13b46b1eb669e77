using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What the scouts know of another club's player: nothing yet, something soon, or all of it.</summary>
public sealed class ProfileReport : Panel
{
    private readonly PlayerData player;
    private readonly bool compact;
    private readonly Action changed;

    /// <param name="changed">Somebody has been sent to look at him, or is back.</param>
    public ProfileReport(PlayerData player, double gap, bool compact, Action changed)
    {
        (this.player, this.compact, this.changed) = (player, compact, changed);
        Children.Add(World.Scouting.HasPlayerBeenScouted(player.Id) ? Known(gap)
            : World.Scouting.FindCurrentPlayerSearch(player.Id) is { } search ? UnderWay(search)
            : Unknown());
    }

    private Border Unknown()
    {
        int days = World.Scouting.GetScoutReportReturnTime(Facilities.GetFacilityLevel(Facility.Scouting));
        var note = new EmptyNote { Title = Translation.GetText("not-scouted"), Advice = Translation.GetText("not-scouted-advice", ("Player Name", player.ShortName), ("Days", ScoutTexts.Days(days))) };
        note.With(Translation.GetText("request-scout-report"), Send);
        note.Button.Classes.Add("primary");
        note.Button.Id("RequestReport").IsEnabled = !Game.GetInstance().CurrentManagedClub.sacked;
        return new Border { Classes = { "panel" }, Child = note };
    }

    private void Send()
    {
        if (!World.Scouting.CreateScoutPlayerReport(player.Id))
            return;
        TasklistManager.RemoveTask(TaskType.ScoutAvailable);
        TasklistManager.RemoveTask(TaskType.ScoutReturned);
        player.AddToShortList();
        AnalyticsController.LogEvent("scoutingPlayer", player.FullName);
        changed();
    }

    private Border UnderWay(ScoutSearch search)
    {
        var scout = Game.GetInstance().g_scoutManager.g_Scouts[search.staffid];
        var face = new Border { Width = 120, Height = 120, CornerRadius = new CornerRadius(60), ClipToBounds = true, Background = Paint.ClubWash, Child = new Picture { Recipe = Looks.Scout(scout) } };
        var panel = new ScoutPanel(scout, 0, compact, changed) { Width = 420 };
        return new Border { Classes = { "panel" }, Child = new StackPanel { Spacing = 8, HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center, Children = { face, panel } } };
    }

    private Grid Known(double gap)
    {
        var report = World.Scouting.FindPlayerReportWithinScoutReports(player.Id);
        var points = Pose.Column(compact ? 10 : 18);
        points.Children.AddRange(KeyPoints.OfReport(player).Select(point => new DockPanel
        {
            HorizontalSpacing = 12,
            Children = { new GameIcon { Icon = "CircleSmall", Size = 22, Foreground = Paint.ClubLine, VerticalAlignment = VerticalAlignment.Top }, Pose.Text(point, "wrap") },
        }));
        var future = Pose.Column(compact ? 10 : 20);
        if (report != null)
            future.Children.Add(Pose.Text(ScoutVerdicts.Verdict(report), "sub", "wrap"));
        future.Children.Add(new ScoutOutlook(player, report, compact));
        var market = Pose.Column(compact ? 10 : 20, new TitleValueList { RowHeight = compact ? 32 : 44, Facts = ScoutVerdicts.Price(player) });
        if (player.HasClub)
            market.Children.Insert(0, Pose.Text(KeyPoints.Outlook(player, Game.GetCurrentUserClubID()), "sub", "wrap"));
        var columns = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*,*"), ColumnSpacing = gap };
        foreach (var (column, (title, content)) in new (string, Control)[] { ("scouted-character", points), ("scouted-future", future), ("scouted-move", market) }.Index())
        {
            var panel = Pose.Filled(Translation.GetText(title), new ScrollViewer { Content = content });
            Grid.SetColumn(panel, column);
            columns.Children.Add(panel);
        }
        return columns;
    }
}
