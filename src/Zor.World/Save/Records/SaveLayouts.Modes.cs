namespace Zor.World;

/// <remarks>National teams, and the club that the user made.</remarks>
internal static partial class SaveLayouts
{
    private static void AddModes()
    {
        Record<InternationalController>()
            .Rows(
                i => i.ManagedAssociation,
                i => i.PlayerController.InternationalPlayers,
                i => i.PlayerController.InternationalRetiree,
                i => i.ManagerController.InternationalManagers,
                i => i.ManagerController.HiringScheduler
            )
            .Since(20, i => i.ManagerController.OfferedCountries)
            .Gone<DateTime>(37, since: 22)
            // The offers are restored from the list of countries.
            .ForgetsHidden<InternationalManagerController>("currentJobOffers", "currentPremiumJobOffer");
        Record<ManagedAssociation>()
            .Rows(m => m.AssociationID, m => m.CurrentTactics, m => m.PlayerStatus)
            .Since(2, m => m.RequiresSquadSelection)
            .Optional(m => m.OwnWay, 20);
        Record<InternationalPlayerStatusInfo>()
            .Rows(i => i.PlayerId, i => i.shirtNum, i => i.Fitness, i => i.moraleBoost)
            .Row(
                (writer, i) => writer.Write((InternationalPlayerTeamCohesion)i.Cohesion),
                (reader, i) => i.Cohesion = reader.Version >= 9 ? reader.Read<InternationalPlayerTeamCohesion>() : i.Cohesion,
                i => i.Cohesion
            )
            // Only clubs use these.
            .Forgets(
                i => i.AbsentFromSquad,
                i => i.Concerns,
                i => i.ExpectedSquadStatus,
                i => i.IsInstantPurchase,
                i => i.LastEventDate,
                i => i.Morale,
                i => i.RetirementWarned,
                i => i.firstTeam,
                i => i.lastBidDate,
                i => i.moraleBoostDate
            )
            // This is filled by the row for cohesion.
            .ForgetsHidden<InternationalPlayerStatusInfo>("cohesion");
        Record<InternationalPlayerTeamCohesion>()
            .Rows(i => i.RGYBAmount, i => i.MatchAmount, i => i.TrainingAmount)
            .Since(9, i => i.BoostAmount);
        Record<InternationalPlayer>().Rows(i => i.ID, i => i.InternationalCareerStats);
        Record<InternationalCareerStats>().Rows(i => i.SeasonStats);
        Record<InternationalRetiree>().Rows(i => i.ID);
        Record<InternationalManager>()
            .Rows(i => i.ManagerID, i => i.TeamID, i => i.Status, i => i.GamesInTrouble, i => i.BoardConfidence)
            .Since(14, i => i.LastTeamID)
            .Since(28, i => i.TrustChanges);
        Record<TrustChange>().Rows(t => t.Date, t => t.Tournament, t => t.Rounds, t => t.Amount);
        Record<InternationalManagerHiringScheduler>().Rows(i => i.CountriesLookingForManager);
        Record<InternationalHiring>()
            .Rows(i => i.CountryID, i => i.Candidates, i => i.StartDate, i => i.LastSearch, i => i.HasMediaMessage);
        Record<InternationalTeam>()
            .Rows(
                i => i.AssociationID,
                i => i.ShortName,
                i => i.FormationID,
                i => i.ManagerID,
                i => i.HomeColour1,
                i => i.HomeColour2,
                i => i.AwayColour2,
                i => i.AwayColour1,
                i => i.KitID,
                i => i.AwayKitID,
                i => i.KitDesignID,
                i => i.KitDesignAwayID,
                i => i.StadiumID,
                i => i.photoFile,
                i => i.Squad,
                i => i.CurrentExpectation
            )
            .Since(7, i => i.SquadSelectionLockedEnd, i => i.InternationalDutyEnd)
            .Since(16, i => i.FanConfidence)
            .Gone<DateTime>(37, since: 27)
            // A national team's usual tactics are in the shipped data.
            .Forgets(
                i => i.AttackingStyle,
                i => i.Mentality,
                i => i.PassingStyleID,
                i => i.PressingID,
                i => i.TacklingStyle,
                i => i.TempoID
            );
        Record<ManagedInternationalTeamProfile>()
            .Rows(
                m => m.CareerHistory,
                m => m.WonTrophies,
                m => m.RecordAttendance,
                m => m.RecordAttendanceID,
                m => m.RecordWinScore,
                m => m.RecordWinOppositionID,
                m => m.HighestWinStreak,
                m => m.HighestUnbeatenStreak,
                m => m.RecordLossScore,
                m => m.RecordLossOppositionID,
                m => m.CurrentUnbeatenStreak,
                m => m.CurrentWinStreak
            );
        Record<CreatedClubData>()
            .Rows(
                c => c.ClubName,
                c => c.ClubAbbrName,
                c => c.BadgeName,
                c => c.StadiumName,
                c => c.HomeKit,
                c => c.AwayKit,
                c => c.BadgeData
            );
        Record<CreateClubKitData>()
            .Rows(
                c => c.PrimColour,
                c => c.SecColour,
                c => c.Style,
                c => c.ShortsColour,
                c => c.SocksColour,
                c => c.IsPreOrder,
                c => c.CustomKitID
            );
        Record<CreateClubBadgeData>()
            .Rows(
                c => c.BadgeStyle,
                c => c.BadgePrimCol,
                c => c.BadgeSecCol,
                c => c.Motif,
                c => c.MotifCol,
                c => c.TeamNameCol,
                c => c.IsPreorder,
                c => c.TeamName
            );
        Record<InvestorObjective>()
            .Rows(i => i.InitialInvestment, i => i.CompletionReward, i => i.InvestorName, i => i.InvestorImage, i => i.Objectives);
        // The number of months is the same in every career.
        Record<CreateClubGameOverManager>().Rows(c => c.StartDate, c => c.Deadline, c => c.InWarningState).Forgets(c => c.MonthsToImprove);
    }
}
