namespace Zor.World;

/// <remarks>What the calendar needs to go on.</remarks>
internal static partial class SaveLayouts
{
    private static void AddProgress()
    {
        // A side begins with what the one before it has left.
        var side = new SaveType<Team>().Whole();
        Record<CareerProgress>()
            .Rows(
                c => c.Chance,
                c => c.OtherChance,
                c => c.LastHourWorked,
                c => c.UnfinishedRollOvers,
                c => c.FreeAgents,
                c => c.ManagerColours
            )
            .Rows(c => c.PreviousClubs, c => c.NewcomersClubs, c => c.GamesThisSeason, c => c.HasNewObjectives, c => c.NextContractWarning)
            .Rows(c => c.Unprocessed)
            .Part(_ => Game.GetInstance().g_tacticinfo, new SaveType<ME.TacticInfo>().Whole())
            .Part(_ => Game.GetInstance().g_tacticaction, new SaveType<ME.TacticAction>().Whole())
            .Part(_ => Game.GetInstance().g_tm[0], side)
            .Part(_ => Game.GetInstance().g_tm[1], side)
            .Since(10, c => c.ChanceZeroStates)
            .Since(11, c => c.TransferBlackList, c => c.ClubsToRefresh, c => c.TransferWindows, c => c.ClubsInterested)
            .Since(12, c => c.ScoutNames, c => c.GameTimeWorries)
            .Since(13, c => c.PaidOrders)
            .Since(15, c => c.IsChangedByDeveloper);
        Record<AssociationTransferWindow>().Rows(w => w.StartDate, w => w.EndDate, w => w.NextStartDate);
        Record<ME.SubOffInfo>().Whole();
        Record<ME.PlayerOffInfo>().Whole();
        Record<PlayerRespawnClubManager>()
            .Rows(p => p.clubsForUKAndIrelandRespawns, p => p.clubsForAfricanRespawns, p => p.clubsForContinents);
        Record<SeasonRollOver>().Rows(s => s.Date, s => s.Countries, s => s.StepsDone);
    }
}
