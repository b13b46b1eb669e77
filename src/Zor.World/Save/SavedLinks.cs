namespace Zor.World;

/// <summary>Rebuilds what a save does not contain, and joins objects again that were saved in several places.</summary>
internal static class SavedLinks
{
    public static void Restore(Game game)
    {
        // Only the first day of a career needs these.
        game.g_playerDataIDLookup = null;
        game.g_ManagerController.g_ManagerDataIDLookup = null;
        PlayerList.InitNationalityCounts();
        GameHealthCheck.FixMultiSquadPlayersBug();
        GameHealthCheck.FixInternationalSquadBug();
        game.eventSystemController.EndForgottenLeaves();
        // In older careers the national teams had no managers.
        if (game.InternationalController.ManagerController.InternationalManagers.Count == 0)
            InternationalManagerController.InitManagers();
        FormationData.MakeGridPos();
        game.transfersControllerInstance.PostLoad();
        // Some news are also in the inbox. They were saved in both places, and become one object again.
        if (Game.LastUserClub is { } user)
            user.newsMessages = user.newsMessages.ConvertAll(story => user.messages.Find(message => message.Id == story.Id) ?? story);
        foreach (var cup in game.g_season.Cups)
            if (game.g_CupData.TryGetValue(cup.CupDataID, out var data))
                cup.Honours = data.Honours;
        foreach (var competition in game.g_competitions.Values)
            if (competition.Rules.Domestic is { } cup && game.g_CupData.TryGetValue(cup.CupDataID, out var shared))
                competition.Honours = shared.Honours;
        Cup.RefreshScheduleAfterGameLoad();
        Competition.RefreshScheduleAfterGameLoad();
        // In older careers the tables of other countries were not up to date.
        Helpers.calculateTableEntries();
        game.ConferencePlayoffs.LoadMLSFixtureReferences();
        if (PreSeason.isPreseasonTournamentActive)
            PreSeason.preSeasonSelectedEvent?.LoadTournamentFixtureReferences();
        if (game.g_matchday_nextfix is { } next)
            game.g_matchday_nextfix = InCalendar(game, next);
        if (game.App.matchToReward is { } last)
            game.App.matchToReward = InCalendar(game, last);
        game.g_trainingManager.BeginIfNew();
        Facilities.Open(Game.GetCurrentUserClubID());
        foreach (var built in game.g_ClubFacilities.Values)
        {
            built.RaiseToStartingLevels(game.FacilityManager);
            built.CoverSides();
        }
        // In older careers players who came in an emergency or back from a loan had no squad status.
        if (Game.CurrentUserClubData is { } own && own.squad.playerData.Exists(player => player.SquadStatus == ePlayerSquadStatus.None))
            PlayerSquad.SquadStatusManager.RefreshClub(own.ID);
        // In older careers clubs had no staff, or other people than those who went on scouting trips.
        Staff.GenerateStaff();
        Scouting.Init();
        // Careers from before stadiums could be built have no stands yet.
        if (Game.CurrentUserClub != null)
            Stadium.SetupStadium(Stadium.Yours, forceRegen: false);
        CreateClub.BuildCorners();
    }

    /// <summary>Finds the same match in the calendar. A result in the separate copy would count for nothing.</summary>
    private static Fixture InCalendar(Game game, Fixture match) =>
        game.g_season.Schedule.Index.OfTeam(match.HomeTeamID, (GameMode)match.MatchType)
            .FirstOrDefault(other => other.Time == match.Time && other.AwayTeamID == match.AwayTeamID)
        ?? match;
}
