using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Who won a cup in a season, and who were its best players.</summary>
public sealed class PastCupView : Grid
{
    /// <param name="final">The winner and the losing finalist; 0 where they are not known.</param>
    public PastCupView(
        string season,
        CompetitionType type,
        int competition,
        (short Winner, short Loser) final,
        TrophyRecipe trophy,
        bool compact
    )
    {
        ColumnDefinitions = new ColumnDefinitions("*,2*");
        ColumnSpacing = FrameSizes.Of(compact).Gap;
        string beaten = Looks.KnownClub(final.Loser) is { } loser ? Translation.GetText("final-lost-by", ("Club", loser.Name)) : "";
        Children.Add(
            HonoursView.Holders(PastSeason.YearOf(season, type, competition), Looks.KnownClub(final.Winner), trophy, compact, beaten)
        );
        Children.Add(new StatsSections(PastSeason.PlayersOf(season, type, competition), compact, columns: 2) { [ColumnProperty] = 1 });
    }
}
