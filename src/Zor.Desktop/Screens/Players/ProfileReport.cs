using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The scout's report on a player of another club. Until there is one, the user can send a scout or sees when he returns.
/// </summary>
public sealed class ProfileReport : Panel
{
    private readonly PlayerData player;
    private readonly bool compact;
    private readonly Action changed;

    /// <param name="changed">Called when a scout has been sent to the player or called back.</param>
    public ProfileReport(PlayerData player, double gap, bool compact, Action changed)
    {
        (this.player, this.compact, this.changed) = (player, compact, changed);
        Children.Add(
            World.Scouting.HasPlayerBeenScouted(player.Id) ? Known(gap)
            : World.Scouting.FindCurrentPlayerSearch(player.Id) is { } search ? UnderWay(search)
            : Unknown()
        );
    }

    private Border Unknown()
    {
        int days = World.Scouting.GetScoutReportReturnTime(Facilities.GetFacilityLevel(Facility.Scouting));
        var note = new EmptyNote
        {
            Title = Translation.GetText("not-scouted"),
            Advice = Translation.GetText("not-scouted-advice", ("Player Name", player.ShortName), ("Days", Counted.Days(days))),
        };
        note.With(Translation.GetText("request-scout-report"), Send);
        note.Button.Classes.Add("primary");
        note.Button.Id("RequestReport").IsEnabled = Game.CurrentUserClub != null;
        return new Border { Classes = { "panel" }, Child = note };
    }

    private void Send()
    {
        if (!World.Scouting.CreateScoutPlayerReport(player.Id))
            return;
        TasklistManager.RemoveTask(TaskType.ScoutAvailable);
        TasklistManager.RemoveTask(TaskType.ScoutReturned);
        player.AddToShortList();
        AnalyticsController.LogEvent("scoutingPlayer");
        changed();
    }

    private Border UnderWay(ScoutSearch search)
    {
        var scout = Game.GetInstance().g_scoutManager.g_Scouts[search.staffid];
        var face = new Border
        {
            Width = 120,
            Height = 120,
            CornerRadius = new CornerRadius(60),
            ClipToBounds = true,
            Background = Paint.ClubWash,
            Child = new Picture { Recipe = Looks.Scout(scout) },
        };
        var panel = new ScoutPanel(scout, 0, compact, changed) { Width = 420 };
        return new Border
        {
            Classes = { "panel" },
            Child = new StackPanel
            {
                Spacing = 8,
                HorizontalAlignment = HorizontalAlignment.Center,
                VerticalAlignment = VerticalAlignment.Center,
                Children = { face, panel },
            },
        };
    }

    private Grid Known(double gap)
    {
        var report = World.Scouting.FindPlayerReportWithinScoutReports(player.Id);
        var columns = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*,*"), ColumnSpacing = gap };
        string network = Translation.GetText("scouting-network-level", ("Level", $"{Facilities.GetFacilityLevel(Facility.Scouting)}"));
        Put(
            0,
            "scouted-character",
            KeyPoints
                .OfReport(player)
                .Append((Icon: "Binoculars", Text: network))
                .Select(point => Line(point.Icon, Paint.ClubLine, point.Text))
        );
        Put(1, "scouted-future", Future(report));
        Put(2, "scouted-move", Move());
        return columns;

        void Put(int column, TextKey title, IEnumerable<Control> rows)
        {
            var list = new UniformGrid { Columns = 1 };
            list.Children.AddRange(
                rows.Select(row => new Border
                {
                    BorderBrush = Paint.Raise,
                    BorderThickness = new Thickness(0, 1, 0, 0),
                    Child = row,
                })
            );
            var panel = Pose.Filled(Translation.GetText(title), list);
            Grid.SetColumn(panel, column);
            columns.Children.Add(panel);
        }
    }

    /// <summary>How useful the player would be for the user's club, and how he may develop.</summary>
    private IEnumerable<Control> Future(ScoutSearchPlayer? report)
    {
        if (report != null)
            yield return Line("AccountGroupOutline", Paint.ClubLine, ScoutVerdicts.Verdict(report));
        if (report != null && player.RatingState == PlayerRatingState.INCREASING)
            yield return new RatingPair
            {
                OldRating = report.lowerPotential,
                NewRating = report.higherPotential,
                Size = compact ? 56 : 88,
                HorizontalAlignment = HorizontalAlignment.Center,
                VerticalAlignment = VerticalAlignment.Center,
            }.Id("Potential");
        foreach (var (icon, colour, text) in ScoutVerdicts.Outlook(player))
            yield return Line(icon, colour, text);
        if (ScoutVerdicts.Chemistry(player) is var (lowest, highest))
            yield return Line(
                "AccountMultipleCheckOutline",
                Paint.ClubLine,
                Translation.GetText("chemistry-to-expect", ("Lowest", $"{lowest}"), ("Highest", $"{highest}"))
            );
    }

    private IEnumerable<Control> Move()
    {
        if (!player.HasClub)
            yield return Line("AccountOff", Paint.ClubLine, Translation.GetText("free-agent"));
        else if (Game.CurrentUserClub is { } user)
            yield return Line("Handshake", Paint.ClubLine, KeyPoints.Outlook(player, user.ClubID));
        foreach (var fact in ScoutVerdicts.Price(player))
            yield return new StackPanel
            {
                VerticalAlignment = VerticalAlignment.Center,
                Spacing = 2,
                Children = { Pose.Text(fact.Title, "t2"), Pose.Text(fact.Value, compact ? "heading" : "title", "name") },
            };
    }

    private DockPanel Line(string icon, Avalonia.Media.IBrush colour, string text) =>
        new()
        {
            HorizontalSpacing = compact ? 12 : 18,
            Children =
            {
                new GameIcon
                {
                    Icon = icon,
                    Size = compact ? 22 : 30,
                    Foreground = colour,
                    VerticalAlignment = VerticalAlignment.Center,
                },
                new TextBlock
                {
                    Classes = { compact ? "bold" : "sub", "wrap" },
                    Text = text,
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };
}
