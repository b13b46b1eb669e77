using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Who has won a domestic cup; or one season of the past with its final and its best players.</summary>
[Screen(Constants.DOMESTICCUP_HISTORY_SCREEN)]
public sealed class CupHistoryPage : CupGamePage
{
    private readonly SeasonChoices season = new();

    protected override int PageWithGroups => Constants.CONTINENTALCUP_HISTORY_SCREEN;

    protected override Control Draw(Cup cup, bool compact)
    {
        var trophy = new TrophyRecipe(TrophyKind.Cup, cup.CupDataID);
        var past = PastSeason.Of(cup.AssocID).FindAll(one => WinnerOf(cup, one) != 0);
        var choices = Choices(cup);
        season.AddTo(choices, past.ConvertAll(one => one.Id), Redraw);
        return new DockPanel
        {
            VerticalSpacing = FrameSizes.Of(compact).Gap,
            Children =
            {
                choices,
                past.Find(one => one.Id == season.Chosen) is { } chosen
                    ? new PastCupView(
                        chosen.Id,
                        CompetitionType.Cup,
                        cup.CupDataID,
                        (WinnerOf(cup, chosen), chosen.RunnerUpOf(cup.CupDataID)),
                        trophy,
                        compact
                    )
                    : new HonoursView(
                        cup.Honours,
                        trophy,
                        Looks.KnownClub,
                        compact,
                        year => season.Choose(year, CompetitionType.Cup, cup.CupDataID)
                    ),
            },
        };
    }

    private static short WinnerOf(Cup cup, PastSeason past) =>
        cup.Honours.GetValueOrDefault(PastSeason.YearOf(past.Id, CompetitionType.Cup, cup.CupDataID));
}
