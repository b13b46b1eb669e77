using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What the club's place in each of its competitions is worth, and what the winners get.</summary>
public sealed class PrizesPanel : Border
{
    private readonly Grid table;
    private readonly double trophyWidth;

    public PrizesPanel(PrizeMoneyDetail prizes, bool compact)
    {
        // When the competitions don't all fit, they scroll and have small trophies.
        bool isLong = 1 + prizes.DomesticCupBox.CupsInfo.Count + prizes.ContinentalCompetitions.Count > (compact ? 3 : 6);
        trophyWidth =
            isLong ? 24
            : compact ? 44
            : 120;
        Classes.Add("panel");
        Padding = new Thickness(compact ? 12 : 16, compact ? 10 : 14);
        table = new Grid { ColumnDefinitions = new ColumnDefinitions("Auto,*,Auto,Auto"), ColumnSpacing = compact ? 10 : 16 };
        Child = isLong ? new ScrollViewer { Content = table } : new SnugBlock { Child = table };
        if (isLong)
            (table.RowSpacing, table.Margin) = (4, new Thickness(0, 0, 14, 0));
        var title = Pose.Text(Translation.GetText("prize-money"), "panelTitle", "name");
        Grid.SetColumnSpan(title, 2);
        Row(
            GridLength.Auto,
            title,
            null,
            Pose.Text(Translation.GetText("so-far"), "caption"),
            Pose.Text(Translation.GetText("prize-for-winner"), "caption")
        );
        var league = prizes.LeagueBox;
        // The prize depends on the club's place when the season ends, and the forecast may count on another than today's.
        string remark =
            Economy.IsLeaguePrizePaid(Game.CurrentUserClubData!) ? ""
            : HasPlayed ? Translation.GetText("prize-as-it-stands")
            : Translation.GetText("expected-prize");
        Competition(
            (CompetitionType.League, league.LeagueID),
            TrophyImageController.GetLeagueTrophyImage(league.LeagueID),
            LeagueData.GetName(league.LeagueID),
            PlaceIn(league),
            league.CurrentPrize,
            league.WinPrize,
            remark
        );
        foreach (var cup in prizes.DomesticCupBox.CupsInfo)
        {
            int earned = prizes.DomesticCupBox.PrizeMoney.GetValueOrDefault(cup.CupID);
            Competition(
                (CompetitionType.Cup, cup.CupID),
                PackagedPictures.Find(cup.CupImage),
                CupData.GetName(cup.CupID),
                cup.CupRound,
                earned,
                Math.Max(cup.Total, earned)
            );
        }
        foreach (var competition in prizes.ContinentalCompetitions)
        {
            int earned = prizes.ContinentalPrizeMoney.GetValueOrDefault(competition.ID);
            Competition(
                (CompetitionType.Continental, competition.ID),
                TrophyImageController.GetContiTrophyImage(competition.ID),
                competition.Name,
                competition.IsStillIn(Game.GetCurrentUserClubID())
                    ? competition.GetRoundName(Game.GetCurrentUserClubID())
                    : Translation.GetText("knocked-out"),
                earned,
                Math.Max(Math.Max(Economy.GetTotalContCompWinnings(competition.ID), Economy.GetPrizeOfWinner(competition.ID)), earned)
            );
        }
    }

    private static bool HasPlayed => LeagueList.GetPlayedPosition(Game.GetCurrentUserClubID()) > 0;

    /// <summary>Before its first match the club is listed at the place that is expected of it, which is not always what the board asks for.</summary>
    private static string PlaceIn(LeagueBox league)
    {
        string place = league.CurrentPos > 0 ? Helpers.GetOrdinalString(league.CurrentPos, false) : "";
        return place == "" || HasPlayed ? place : Written.Named(Translation.GetText("expected-place"), place);
    }

    private void Competition(
        (CompetitionType Type, int Id) competition,
        PictureRecipe? trophy,
        string name,
        string stage,
        double now,
        double most,
        string remark = ""
    )
    {
        var picture = new Picture
        {
            Recipe = trophy,
            Width = trophyWidth,
            MaxHeight = trophyWidth * 1.25,
        };
        var button = new Button { Classes = { "bare" }, Content = picture };
        Avalonia.Automation.AutomationProperties.SetName(button, name);
        UI.GetInstance().LinkToCompetition(button, competition.Type, competition.Id);
        var amount = Pose.Text(MonetaryHelpers.GetValueTextPrecise(now, true), "bold");
        Row(
            new GridLength(1, GridUnitType.Star),
            button,
            Pose.Column(0, Pose.Text(name, "bold", "name"), Pose.Text(stage, "small", "t2", "wrap")),
            remark == "" ? amount : Pose.Column(0, amount, Pose.Text(remark, "small", "t2")),
            Pose.Text(MonetaryHelpers.GetValueTextPrecise(most, true), "t2")
        );
        // The trophy fills the height of its row, so it shrinks when there are many competitions.
        (button.VerticalAlignment, button.Margin) = (VerticalAlignment.Stretch, new Thickness(0, 4));
    }

    private void Row(GridLength height, params Control?[] cells)
    {
        table.RowDefinitions.Add(new RowDefinition(height));
        table.FillLine(table.RowDefinitions.Count - 1, 2, cells);
    }
}
