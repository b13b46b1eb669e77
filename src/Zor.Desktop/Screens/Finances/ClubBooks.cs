namespace Zor.Desktop;

/// <summary>The finances of the user's club and what its board thinks of him, on one day.</summary>
public sealed record ClubBooks(Club Club, ManagedClub User, ManagedClubProfile Board, FinanceReport Report, DateTime Today, int Place)
{
    /// <summary>Whether the season is over.</summary>
    public bool IsClosed { get; init; }

    /// <summary>Whether a board judged the user. At a club that he has founded, nobody does at first.</summary>
    public bool HasBoard { get; init; } = true;

    public ClubConfidence Confidence { get; init; } = Board.CurrentClubConfidence;

    public IReadOnlyList<ObjectiveView> Objectives { get; init; } =
        Board.ObjectivesList.ClubObjectives.ConvertAll(objective => new ObjectiveView(objective));

    /// <summary>The expected result of each month to come. The first one includes the rest of the current month.</summary>
    public IEnumerable<double> MonthsToCome =>
        Report
            .Forecast.Months.Where(month => month.Start >= TimeDateHelpers.GetStartOfMonth(Today).AddMonths(1))
            .Select((month, place) => month.Result + (place == 0 ? Report.Forecast.RestOfMonth : 0));

    /// <summary>The balance that is expected at the end of the season.</summary>
    public double ExpectedBalance => User.Balance + Report.Forecast.ToCome;

    /// <summary>The books of the open career today. This also updates the progress of the objectives.</summary>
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

    /// <summary>The books of a season that is over, with the club's place and the objectives of that time.</summary>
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
            HasBoard = season.HadBoard,
            Confidence = season.Confidence,
            Objectives = [.. season.Objectives.Select(objective => new ObjectiveView(objective, isSeasonOver: true))],
        };
    }
}
