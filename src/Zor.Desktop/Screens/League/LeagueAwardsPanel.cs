using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The players of the month of a league's season, the latest first, each with the way to the best eleven of his month.</summary>
public sealed class LeagueAwardsPanel : Border
{
    private const int Months = 12;

    public LeagueAwardsPanel(ChosenLeague league, bool compact)
    {
        Classes.Add("panel");
        // Late in the season the list is long, but the champions below need their height.
        MaxHeight = compact ? 336 : 532;
        string season = Association.GetCurrentSeasonID(league.AssocID);
        var awards = SQLiteService
            .Current.playerAwardTbl.GetLeagueSeasonAwards(league.LeagueDataID, (int)CompetitionType.League, season)
            .FindAll(award => award.awardType == AwardType.LeaguePlayerMonth);
        var start = Association.GetSeasonStartDate(league.AssocID, season);
        var list = new StackPanel();
        for (int i = Months - 1; i >= 0; i--)
            if (awards.Find(award => award.month == start.AddMonths(i).Month) is { } winner)
                list.Children.Add(Row(league.LeagueDataID, winner, start.AddMonths(i), compact));
        IsVisible = list.Children.Count > 0;
        var title = new TextBlock
        {
            Classes = { "panelTitle", "name" },
            Text = Translation.GetText("award-potm"),
            Margin = new Thickness(16, 14, 16, 10),
            [DockPanel.DockProperty] = Dock.Top,
        };
        Child = new DockPanel
        {
            Children =
            {
                title,
                new ScrollViewer { Content = list },
            },
        };
    }

    private static Border Row(short league, PlayerAwardContainer winner, DateTime month, bool compact)
    {
        var player = Game.playerData(winner.playerId);
        var words = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock { Classes = { "bold", "name" }, Text = player.ShortName },
                new TextBlock { Classes = { "small", "t2", "name" }, Text = TimeDateHelpers.WriteHeading(month, "MMMM yyyy") },
            },
        };
        var who = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Left,
            Content = new StackPanel
            {
                Orientation = Orientation.Horizontal,
                Spacing = 12,
                Children = { new Picture(Looks.Player(player), compact ? 36 : 46), words },
            },
        };
        AutomationProperties.SetName(who, player.FullName);
        who.OnPress(() => Links.Player(player.Id));
        var team = new Button
        {
            Classes = { "small" },
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
            Content = Translation.GetText(compact ? "team" : "award-totm"),
        };
        ToolTip.SetTip(team, Translation.GetText("award-totm"));
        team.OnPress(() => ModalController.Instance.ShowTeamOfMonth(month.Month, league, winner.seasonID));
        return new Border
        {
            Height = compact ? 46 : 58,
            Padding = new Thickness(16, 0),
            BorderBrush = Paint.Raise,
            BorderThickness = new Thickness(0, 1, 0, 0),
            Child = new DockPanel { Children = { team, who } },
        };
    }
}
