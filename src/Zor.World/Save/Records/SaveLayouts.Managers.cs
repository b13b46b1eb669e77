namespace Zor.World;

/// <remarks>Managers, their careers and the staff.</remarks>
internal static partial class SaveLayouts
{
    private static void AddManagers()
    {
        Record<ManagerController>()
            .Rows(m => m.g_NextManagerID, m => m.g_ManagerData, m => m.HiringScheduler, m => m.g_UnemployedManagers)
            // This is only needed on the first day of a career.
            .Forgets(m => m.g_ManagerDataIDLookup);
        Record<ManagerData>()
            .Rows(
                m => m.Id,
                m => m.Forename,
                m => m.WrittenSurname,
                m => m.CountryDataID,
                m => m.DateOfBirth,
                m => m.photoFileName.UrlId,
                m => m.photoFileName.FileName,
                m => m.ClubID,
                m => m.ManagerDataID,
                m => m.Rating,
                m => m.TeamFormation,
                m => m.CareerHistory,
                m => m.HasMediaSpeculation,
                m => m.HasBoardMessage,
                m => m.RetireThisSeason,
                m => m.ResignThisSeason,
                m => m.Status,
                m => m.GamesInTrouble,
                m => m.BoardConfidence,
                m => m.InTroubleConfidence
            )
            .Since(19, m => m.RGYBCode)
            // Which player the manager used to be is only needed while the world is built.
            .Forgets(m => m.PlayerDataID);
        Record<ManagerHiringScheduler>().Rows(m => m.ClubsLookingForManager);
        Record<ClubHiring>().Rows(c => c.ClubID, c => c.Candidates, c => c.StartDate, c => c.LastSearch, c => c.HasMediaMessage);
        Record<ManagedClubProfile>()
            .Gone<string>(8)
            .Rows(
                m => m.CurrentClubID,
                m => m.CurrentClubConfidence,
                m => m.CareerHistory,
                m => m.WonTrophies,
                m => m.CustomFormations,
                m => m.SeasonObjective,
                m => m.ObjectivesList,
                m => m.CurInvestorObjective,
                m => m.RecordSigningAmount,
                m => m.RecordSigningPlayerID,
                m => m.RecordSigningReceivedAmount,
                m => m.RecordSigningReceivedPlayerID,
                m => m.RecordAttendance,
                m => m.RecordAttendanceID,
                m => m.RecordWinOppositionID,
                m => m.RecordWinScore,
                m => m.RecordLossOppositionID,
                m => m.RecordLossScore,
                m => m.CurrentUnbeatenStreak,
                m => m.HighestUnbeatenStreak,
                m => m.CurrentWinStreak,
                m => m.HighestWinStreak,
                m => m.GoalsScoredSeason,
                m => m.GoalsConcededSeason,
                m => m.CleanSheetsSeason,
                m => m.AverageAttendanceSeason,
                m => m.HomeMatchesSeason
            )
            .Since(19, m => m.HasNewObjectives)
            // The account gets these when the career has been saved.
            .ForgetsHidden<ManagedClubProfile>("unsavedTrophies");
        Record<JobApplicationManager>()
            .Rows(j => j.jobsOfferedToUser, j => j.appliedClubs, j => j.applicationLimitDate)
            .Since(32, j => j.OpenOffers)
            .Gone<OrderedDictionary<short, DateTime>>(37, since: 35);
        Record<ManagerCreationSaveData>()
            .Rows(
                m => m.NationalityID,
                m => m.SkinColour,
                m => m.HeadID,
                m => m.HairID,
                m => m.HairColour,
                m => m.FacialHairID,
                m => m.FacialHairColour,
                m => m.ShoulderID,
                m => m.TorsoID,
                m => m.LegsID,
                m => m.ShoesID
            );
        Record<Staff>().Rows(s => s.Type, s => s.CountryDataID, s => s.Attributes, s => s.Rating, s => s.ClubID).Since(12, s => s.Name);
    }
}
