using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What the season has brought and cost, and what the club was paid for its places.</summary>
public sealed class SeasonBooks : Grid
{
    public SeasonBooks(EndOfSeasonData season, bool compact)
    {
        if (season.Books == null)
        {
            Children.Add(
                new Border
                {
                    Classes = { "panel" },
                    Child = new EmptyNote { Title = Translation.GetText("no-season-books") },
                }
            );
            return;
        }
        var books = ClubBooks.Of(season);
        double gap = FrameSizes.Of(compact).Gap;
        ColumnDefinitions = new ColumnDefinitions("*,*,*");
        RowDefinitions = new RowDefinitions("*,Auto");
        ColumnSpacing = RowSpacing = gap;
        var outgoings = BooksPanel.OfOutgoings(books, compact);
        SetColumn(outgoings, 1);
        bool hasSponsor = books.User.CurrentSponsor.ID != 0;
        var side = new Grid
        {
            RowDefinitions = new RowDefinitions(hasSponsor ? "Auto,*,Auto" : "Auto,*"),
            RowSpacing = gap,
            Children = { Result(season.Books, compact), Prizes(season.Books, compact) },
            [ColumnProperty] = 2,
        };
        if (hasSponsor)
            side.Children.Add(new SponsorCard(books.User.CurrentSponsor, true, compact) { [RowProperty] = 2 });
        Children.AddRange([
            BooksPanel.OfIncome(books, compact),
            outgoings,
            side,
            new ClubZonePanel(season.Books.ClubZoneDetail, compact) { [RowProperty] = 1, [ColumnSpanProperty] = 3 },
        ]);
    }

    private static Border Result(FinanceReport books, bool compact)
    {
        double result = books.IncomeDetail.SeasonIncome - books.OutgoingsDetail.SeasonOutgoings;
        var words = Pose.Column(
            compact ? 2 : 6,
            Pose.Text(Translation.GetText(result < 0 ? "season-loss" : "season-profit"), "panelTitle"),
            Pose.Text(MonetaryHelpers.GetValueTextPrecise(Math.Abs(result), true), compact ? "title" : "xl", result < 0 ? "neg" : "pos")
        );
        // Explains why the new season begins with less money than this.
        if (result > 0)
            words.Children.Add(Pose.Text(Translation.GetText("season-profit-shared"), "small", "t2", "wrap"));
        return new Border { Classes = { "panel", "padded" }, Child = words };
    }

    /// <summary>The prize money that was paid, the largest amount first.</summary>
    private static Border Prizes(FinanceReport books, bool compact)
    {
        var details = books.PrizeMoneyDetail;
        List<(CompetitionType Type, int Id, double Amount)> prizes =
        [
            (CompetitionType.League, details.LeagueBox.LeagueID, details.LeagueBox.CurrentPrize),
        ];
        prizes.AddRange(details.DomesticCupBox.PrizeMoney.Select(cup => (CompetitionType.Cup, cup.Key, (double)cup.Value)));
        prizes.AddRange(details.ContinentalPrizeMoney.Select(cup => (CompetitionType.Continental, cup.Key, (double)cup.Value)));
        var table = new Grid { ColumnDefinitions = new ColumnDefinitions("Auto,*,Auto"), ColumnSpacing = compact ? 10 : 16 };
        double trophy = compact ? 44 : 88;
        foreach (var (type, id, amount) in prizes.Where(prize => prize.Amount > 0).OrderByDescending(prize => prize.Amount))
        {
            var picture = new Picture
            {
                Recipe = TrophyImageController.GetTrophySprite(id, type),
                Width = trophy,
                MaxHeight = trophy,
            };
            table.AddLine(
                2,
                picture,
                Pose.Text(Helpers.GetCompetitionName((int)type, id), "bold", "name"),
                Pose.Text(MonetaryHelpers.GetValueTextPrecise(amount, true), "bold")
            );
            // The trophy fills the height of its line, so it shrinks when there are many prizes.
            picture.VerticalAlignment = VerticalAlignment.Stretch;
        }
        var panel = Pose.Filled(
            Translation.GetText("prize-money"),
            table.Children.Count > 0 ? table : new EmptyNote { Title = Translation.GetText("no-prize-money") }
        );
        SetRow(panel, 1);
        return panel;
    }
}
