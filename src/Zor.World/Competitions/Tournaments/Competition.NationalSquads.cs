namespace Zor.World;

/// <remarks>The squads of a tournament are fixed a week before it, and the players leave their clubs the day before.</remarks>
public partial class Competition
{
    public DateTime InternationalSquadSelectionDeadline =>
        StartDate.Date.AddDays(-InternationalConfig.NumDaysBeforeMatchSquadLock).AddHours(InternationalConfig.SquadSelectionDeadlineHour);

    public DateTime OnInternationalDutyDate => StartDate.Date.AddDays(-InternationalConfig.NumDaysBeforeOnInternationalDuty);

    public static void ProcessInternationalCompSquadSelection()
    {
        var game = Game.GetInstance();
        foreach (
            var competition in game.g_competitions.Values.Where(competition =>
                competition is { IsInternationalMode: true, Status: ContinentalCompStatus.GroupStage }
            )
        )
        {
            if (competition.InternationalSquadSelectionDeadline.Date == game.CurrentDate.Date)
                competition.ConfirmAIInternationalSquadSelection();
            if (competition.OnInternationalDutyDate == game.CurrentDate.Date)
                foreach (short team in competition.ClubIDs)
                    game.g_InternationalTeam[team].InternationalDutyEnd = competition.EndDate.AddDays(1);
        }
    }

    /// <summary>On the first day of a month, writes the news of tournaments that begin in the following month.</summary>
    public static void ProcessInternationalChecksForFirstDayOfCurrentMonth(DateTime currentDate)
    {
        foreach (var competition in Game.GetInstance().g_competitions.Values.Where(competition => competition.IsInternationalMode))
        {
            if (competition.StartDate <= currentDate.AddMonths(1) || competition.StartDate >= currentDate.AddMonths(2))
                continue;
            MessageManager.InternationalSquadsNamed(competition.ID);
            if (competition.IsManagedAssociationInCompetition)
                MessageManager.PickYourInternationalSquad(competition.ID);
        }
    }

    private void ConfirmAIInternationalSquadSelection()
    {
        var game = Game.GetInstance();
        foreach (var team in ClubIDs.Select(id => game.g_InternationalTeam[id]))
        {
            team.NameSquad();
            team.SquadSelectionLockedEnd = EndDate.AddDays(1);
        }
    }
}
