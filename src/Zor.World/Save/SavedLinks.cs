namespace Zor.World;

/// <summary>Builds what follows from the records of a save, and joins objects again that were one before.</summary>
internal static class SavedLinks
{
    public static void Restore(Game game)
    {
        // What only the first day of a career needs.
        game.g_playerDataIDLookup = null;
        game.g_ManagerController.g_ManagerDataIDLookup = null;
        PlayerList.InitNationalityCounts();
        GameHealthCheck.FixMultiSquadPlayersBug();
        GameHealthCheck.FixInternationalSquadBug();
        // In older careers nobody led the countries.
        if (game.InternationalController.ManagerController.InternationalManagers.Count == 0)
            InternationalManagerController.InitManagers();
        FormationData.MakeGridPos();
        game.transfersControllerInstance.PostLoad();
        // Some news lie in the inbox too, and are read in both places at once.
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
        // In older careers the tables of other countries lagged behind.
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
        // In older careers nobody gave those their place in the user's squad who came in an emergency or back from a loan.
        if (Game.CurrentUserClubData is { } own && own.squad.playerData.Exists(player => player.SquadStatus == ePlayerSquadStatus.None))
            PlayerSquad.SquadStatusManager.RefreshClub(own.ID);
        // Clubs of older careers employed nobody, or others than those who travelled.
        Staff.GenerateStaff();
        Scouting.Init();
        // Careers from before there was anything to build have no pieces yet.
        if (Game.CurrentUserClub != null)
            Stadium.SetupStadium(Stadium.Yours, forceRegen: false);
        CreateClub.BuildCorners();
    }

    /// <summary>The user's match is the one that stands in the calendar, or its result would reach nobody.</summary>
    private static Fixture InCalendar(Game game, Fixture match) =>
        game.g_season.Schedule.Index.OfTeam(match.HomeTeamID, (GameMode)match.MatchType)
            .FirstOrDefault(other => other.Time == match.Time && other.AwayTeamID == match.AwayTeamID)
        ?? match;
}
