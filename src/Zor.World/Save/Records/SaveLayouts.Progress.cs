namespace Zor.World;

/// <remarks>The state of the calendar, with which a career continues.</remarks>
internal static partial class SaveLayouts
{
    private static void AddProgress()
    {
        var side = Side();
        Record<CareerProgress>()
            .Rows(c => c.Chance, c => c.OtherChance, c => c.LastHourWorked, c => c.UnfinishedRollOvers)
            .Gone<OrderedDictionary<int, FreeAgent>>(
                19,
                agents => Market.UnattachedPlayerManager.freeAgentManager.allFreeAgentsList = agents
            )
            .Gone<List<RGYBCode>>(19, GiveManagersTheirColours)
            .Gone<Dictionary<int, List<short>>>(19, GivePlayersTheirPreviousClubs)
            .Gone<PlayerRespawnClubManager>(19, clubs => Open.PlayerRespawnClubManager = clubs)
            .Gone<int>(19, games => Open.NumGamesPlayedThisSeason = games)
            .Gone<bool>(19, isNew => Open.ManagedClubProfile.HasNewObjectives = isNew)
            .Gone<DateTime>(19, day => Open.NextContractExpiryWarningDate = day)
            .Gone<List<int>>(19, LeaveMatchesUnprocessed)
            .Part(_ => Game.GetInstance().g_tacticinfo, Report())
            .Part(_ => Game.GetInstance().g_tacticaction, Decision())
            .Part(_ => Game.GetInstance().g_tm[0], side)
            .Part(_ => Game.GetInstance().g_tm[1], side)
            .Since(10, c => c.ChanceZeroStates)
            .Gone<List<int>>(19, players => Market.TransferBidManager.TransferBlackList = players, since: 11)
            .Gone<List<short>>(19, clubs => Market.PendingTransferList.clubsToRefresh = clubs, since: 11)
            .Gone<Dictionary<int, AssociationTransferWindow>>(19, GiveCountriesTheirWindows, since: 11)
            .Gone<OrderedDictionary<int, List<int>>>(19, clubs => Market.PlayerDataClubsInterested = clubs, since: 11)
            .Gone<List<string>>(19, GiveScoutsTheirNames, since: 12)
            .Gone<Dictionary<int, GameDaysElapsedShort>>(19, GivePlayersTheirWorries, since: 12)
            .Gone<List<string>>(19, orders => Open.PaidOrders = orders, since: 13)
            .Gone<bool>(19, isChanged => Open.IsChangedByDeveloper = isChanged, since: 15)
            .Gone<int>(19, place => Open.App.matchToReward = Played().ElementAtOrDefault(place), since: 17);
        Record<ME.SubOffInfo>().Whole();
        Record<ME.PlayerOffInfo>().Whole();
        // Only the review of the season uses these, and can do without them.
        Record<SeasonRollOver>()
            .Rows(s => s.Date, s => s.Countries, s => s.StepsDone)
            .ForgetsHidden<SeasonRollOver>("books", "places", "crowd");
    }

    /// <summary>The values that a team keeps from one match to the next, since each match uses the same object.</summary>
    private static SaveType<Team> Side() =>
        new SaveType<Team>()
            .Rows(t => t.TeamType, t => t.teamID, t => t.aim, t => t.lineup, t => t.plyrating, t => t.formationid)
            .Rows(t => t.tacklingstyle, t => t.mentality, t => t.passingstyleid, t => t.attackingstyle, t => t.tempoid, t => t.pressingid)
            .Rows(t => t.counterattack, t => t.menbehindball, t => t.tightmarking)
            .Rows(t => t.playoffside, t => t.useplaymaker, t => t.usetargetman)
            .Rows(t => t.captain, t => t.penaltytaker, t => t.deadballtakerleft, t => t.deadballtakerright)
            .Rows(t => t.cornertakerleft, t => t.cornertakerright, t => t.playmaker, t => t.targetman)
            .Rows(t => t.width, t => t.backline, t => t.creativity, t => t.formationFluidity, t => t.workRate, t => t.timeWasting)
            .Rows(t => t.sweeperKeeper, t => t.attforwards, t => t.attmidfielders, t => t.attwingers, t => t.buildUpPlay)
            .Rows(t => t.plyrinst, t => t.playerRoles);

    private static SaveType<ME.TacticInfo> Report() =>
        new SaveType<ME.TacticInfo>()
            .Rows(t => t.plyix, t => t.fitness, t => t.numsubsmade, t => t.subsmade, t => t.numinj, t => t.injinfo)
            .Rows(t => t.numreds, t => t.redinfo, t => t.numreds_opp)
            .Stored<int>(t => t.formationid, t => t.tacklingstyle, t => t.mentality, t => t.passingstyleid)
            .Stored<int>(t => t.attackingstyle, t => t.tempoid, t => t.pressingid)
            .Rows(t => t.counterattack, t => t.menbehindball, t => t.tightmarking)
            .Rows(t => t.playoffside, t => t.useplaymaker, t => t.usetargetman)
            .Stored<int>(t => t.captain, t => t.penaltytaker, t => t.deadballtakerleft, t => t.cornertakerleft, t => t.playmaker)
            .Stored<int>(t => t.targetman, t => t.workRate, t => t.formationFluidity, t => t.buildUpPlay)
            .Rows(t => t.sweeperKeeper)
            .Stored<int>(t => t.timeWasting)
            .Rows(t => t.width, t => t.backline, t => t.creativity, t => t.attforwards, t => t.attmidfielders, t => t.attwingers)
            .Rows(t => t.plyrinst, t => t.playerRoles, t => t.changedesc);

    private static SaveType<ME.TacticAction> Decision() =>
        new SaveType<ME.TacticAction>()
            .Rows(t => t.plyix, t => t.plyrinst, t => t.playerRoles)
            .Stored<int>(t => t.formationid)
            .Rows(t => t.captain, t => t.penaltytaker, t => t.deadballtakerleft, t => t.deadballtakerright)
            .Rows(t => t.cornertakerleft, t => t.cornertakerright, t => t.passingstyleid, t => t.mentality, t => t.tacklingstyle)
            .Rows(t => t.targetman, t => t.playmaker, t => t.pressingid, t => t.tempoid, t => t.attackingstyle)
            .Rows(t => t.counterattack, t => t.menbehindball, t => t.tightmarking)
            .Rows(t => t.playoffside, t => t.useplaymaker, t => t.usetargetman)
            .Rows(t => t.workRate, t => t.formationFluidity, t => t.buildUpPlay, t => t.sweeperKeeper, t => t.timeWasting)
            .Rows(t => t.width, t => t.backline, t => t.creativity, t => t.attforwards, t => t.attmidfielders, t => t.attwingers);
}
