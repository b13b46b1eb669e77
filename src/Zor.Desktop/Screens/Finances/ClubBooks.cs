namespace Zor.Desktop;

/// <summary>The user's club with its money and its judges, as they stood on a day.</summary>
public sealed record ClubBooks(Club Club, ManagedClub User, ManagedClubProfile Board, FinanceReport Report, DateTime Today, int Place)
{
    public IReadOnlyList<ObjectiveView> Objectives { get; } = Board.ObjectivesList.ClubObjectives.ConvertAll(objective => new ObjectiveView(objective));

    /// <summary>Those of the open career. Objectives are counted anew.</summary>
    public static ClubBooks Now()
    {
        var game = Game.GetInstance();
        var club = Game.CurrentUserClubData!;
        game.ManagedClubProfile.UpdateCurrentObjectiveProgress();
        return new(club, game.CurrentManagedClub, game.ManagedClubProfile, new FinanceReport(null), game.CurrentDate, LeagueList.GetPlayedPosition(club.ID));
    }
}
