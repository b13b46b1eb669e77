namespace Zor.Desktop;

/// <summary>The user's club with its money and its judges, as they stood on a day.</summary>
public sealed record ClubBooks(Club Club, ManagedClub User, ManagedClubProfile Board, FinanceReport Report, DateTime Today, int Place)
{
    /// <summary>Whether the season is over.</summary>
    public bool IsClosed { get; init; }

    public ClubConfidence Confidence { get; init; } = Board.CurrentClubConfidence;

    public IReadOnlyList<ObjectiveView> Objectives { get; init; } =
        Board.ObjectivesList.ClubObjectives.ConvertAll(objective => new ObjectiveView(objective));

    /// <summary>What should come in until the end of each month that is left of the season.</summary>
    public IEnumerable<double> MonthsToCome =>
        Report
            .Forecast.Months.Where(month => month.Start >= TimeDateHelpers.GetStartOfMonth(Today).AddMonths(1))
            .Select((month, place) => month.Result + (place == 0 ? Report.Forecast.RestOfMonth : 0));

    /// <summary>What should be there when the season ends.</summary>
    public double ExpectedBalance => User.Balance + Report.Forecast.ToCome;

    /// <summary>Those of the open career. Objectives are counted anew.</summary>
    public static ClubBooks Now()
    {
        var game = Game.GetInstance();
        var club = Game.CurrentUserClubData!;
        game.ManagedClubProfile.UpdateCurrentObjectiveProgress();
        return new(
            club,
            game.CurrentManagedClub,
            game.ManagedClubProfile,
            new FinanceReport(null),
            game.CurrentDate,
            LeagueList.GetPlayedPosition(club.ID)
        );
    }

    /// <summary>Those of a season that is over, with its place in the table and the objectives of that time.</summary>
    public static ClubBooks Of(EndOfSeasonData season)
    {
        var game = Game.GetInstance();
        return new(
            Game.CurrentUserClubData!,
            game.CurrentManagedClub,
            game.ManagedClubProfile,
            season.Books ?? new FinanceReport(null),
            game.CurrentDate,
            season.LeaguePosition
        )
        {
            IsClosed = true,
            Confidence = season.Confidence,
            Objectives = [.. season.Objectives.Select(objective => new ObjectiveView(objective, isSeasonOver: true))],
        };
    }
}
