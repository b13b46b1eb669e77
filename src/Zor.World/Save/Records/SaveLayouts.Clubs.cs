namespace Zor.World;

/// <remarks>Clubs, their money and their grounds.</remarks>
internal static partial class SaveLayouts
{
    private static void AddClubs()
    {
        Record<Club>()
            .Rows(c => c.ID, c => c.LeagueID)
            .Stored<byte>(c => c.RGYBCode)
            .Rows(
                c => c.ManagerID,
                c => c.TransferBudget,
                c => c.Archetype,
                c => c.Reputation,
                c => c.CurrentFanbase,
                c => c.Rivals,
                c => c.BitterRivals,
                c => c.RichOwners,
                c => c.LastTransferOutDate,
                c => c.LastTransferInDate,
                c => c.LastLoanOutDate,
                c => c.LastLoanInDate,
                c => c.TeamFormation,
                c => c.TacklingStyle,
                c => c.Mentality,
                c => c.PassingStyleID,
                c => c.AttackingStyle,
                c => c.TempoID,
                c => c.PressingID,
                c => c.Captain,
                c => c.ViceCaptain,
                c => c.CoEfficient,
                c => c.TopPlayers,
                c => c.winTally,
                c => c.unbeatenTally,
                c => c.cleanSheetsTally,
                c => c.AvailableSquadNo,
                c => c.transferTier,
                c => c.squad,
                c => c.transferlist,
                c => c.PlayersWantingBigClubTransfer.List,
                c => c.squadActivityController.AvailableFunds,
                c => c.ClubDataID,
                c => c.Name,
                c => c.Conference,
                c => c.CountryDataID,
                c => c.AssociationID,
                c => c.StadiumDataID,
                c => c.YearFounded,
                c => c.photoFile,
                c => c.ShortName,
                c => c.MediumName,
                c => c.OrigFanbase,
                c => c.OrigAverageRating,
                c => c.KitID,
                c => c.AwayKitID,
                c => c.HomeColour1,
                c => c.HomeColour2,
                c => c.AwayColour1,
                c => c.AwayColour2,
                c => c.KitDesignFilename,
                c => c.KitDesignAwayFilename,
                c => c.HomeShortsColour1,
                c => c.HomeShortsColour2,
                c => c.AwayShortsColour1,
                c => c.AwayShortsColour2,
                c => c.ShortsID,
                c => c.AwayShortsID
            )
            .Rows(c => c.profile.OriginalProfile, c => c.profile.Under21Profile.PlayerCount)
            // These are filled by the rows for colours, designs and tiers.
            .Forgets(c => c.HomeKit, c => c.AwayKit, c => c.BaseTier)
            // These are worked out from the squad.
            .Forgets(c => c.TransferDecisions, c => c.profile.ActiveProfile, c => c.profile.RequiredBands)
            .ForgetsHidden<Club>("strength", "topFifteen", "areDecisionsDue")
            .ForgetsHidden<TransferProfile>("known")
            // The history holds these.
            .Forgets(
                c => c.squadActivityController.CareerActivity,
                c => c.squadActivityController.CurrentWindow,
                c => c.squadActivityController.Changes
            )
            // What clubs have spent since the game was started interests only developers.
            .Forgets(c => c.transferTransactionsManager);
        Record(() => new PlayerSquad(GameMode.International))
            .Rows(p => p.players)
            .Since(4, p => p.ClubId)
            // The owner of the squad sets this.
            .Forgets(p => p.SquadMode)
            // These are worked out from the players.
            .Forgets(p => p.Version)
            .ForgetsHidden<PlayerSquad>("foreigners", "gap", "old", "ownYouth", "ranking", "sortable", "weakest", "young")
            // What the squad has spent since the game was started interests only developers.
            .Forgets(p => p.SquadActivity);
        Record<ClubRating>().Rows(c => c.ClubID, c => c.Rating);
        Record<ClubConfidence>()
            .Rows(
                c => c.BoardConfidence,
                c => c.FanConfidence,
                c => c.CurrentFormPoints,
                c => c.ManagerRating,
                c => c.BoardHighlights,
                c => c.FanHighlights,
                c => c.BoardConfidenceMonth,
                c => c.DebugConfidenceData
            )
            .Since(29, c => c.LastObjectives)
            // The board counts the clubs again each time.
            .Forgets(c => c.numClubs, c => c.numLowMidClubs, c => c.numTopClubs, c => c.numTopMidClubs);
        Record<DebugConfidenceData>()
            .Rows(d => d.Result, d => d.PointsAwarded, d => d.UserClubID, d => d.OppClubID, d => d.UserClubRating, d => d.OppClubRating);
        Record<ClubObjectivesList>().Rows(c => c.ClubObjectives);
        Layouts.Add(typeof(ClubObjectivesData), new ObjectiveCodec());
        Record<CompClubObjective>()
            .Rows(
                c => c.CompID,
                c => c.PositionRequired,
                c => c.ID,
                c => c.Name,
                c => c.ObjType,
                c => c.Length,
                c => c.SubType,
                c => c.StartSeasonID,
                c => c.EndSeasonID,
                c => c.Completed,
                c => c.Failed
            )
            .Since(34, c => c.Hopes);
        Record<FinancialObjective>()
            .Rows(f => f.PercentageAmount, f => f.AmountNeeded, f => f.CurrentAmount)
            .Rows(
                f => f.ID,
                f => f.Name,
                f => f.ObjType,
                f => f.Length,
                f => f.SubType,
                f => f.StartSeasonID,
                f => f.EndSeasonID,
                f => f.Completed,
                f => f.Failed
            );
        Record<GrowthObjective>()
            .Rows(g => g.PercentageAmount, g => g.AmountNeeded, g => g.CurrentAmount)
            .Rows(
                g => g.ID,
                g => g.Name,
                g => g.ObjType,
                g => g.Length,
                g => g.SubType,
                g => g.StartSeasonID,
                g => g.EndSeasonID,
                g => g.Completed,
                g => g.Failed
            );
        Record<ClubTransferTierBoostList>().Rows(c => c.Boosts);
        Record<ClubTransferTierBoost>().Rows(c => c.ClubId, c => c.TerminationDate, c => c.PlayersToSign, c => c.PlayersToRelease);
        Record<TrophyList>().Rows(t => t.Trophies);
        Record<Trophy>().Rows(t => t.TrophyID, t => t.TrophyImagePath, t => t.TimesWon, t => t.SeasonsWon, t => t.Type, t => t.CompID);
        Record<ManagedClub>()
            .Rows(
                m => m.ClubID,
                m => m.AssociationID,
                m => m.StartBalance,
                m => m.Balance,
                m => m.BalanceLog,
                m => m.WageBudget,
                m => m.TransferBudget,
                m => m.BalanceSheet,
                m => m.CurrentBalanceSheet,
                m => m.TicketPrice,
                m => m.TvMoney,
                m => m.SponsorMoney,
                m => m.Attendance,
                m => m.StartWages,
                m => m.StartRating,
                m => m.StartPotential,
                m => m.expectedLeaguePos,
                m => m.expectedCupFinal,
                m => m.LeagueEconomy,
                m => m.AvailableSponsors,
                m => m.CurrentSponsor,
                m => m.DateSponsorTaken,
                m => m.NextSponsorPayment,
                m => m.ContinentalCupPrizeMoney,
                m => m.DomesticCupPrizeMoney,
                m => m.sacked,
                m => m.ScoutKeepersWarned,
                m => m.ScoutDefendersWarned,
                m => m.ScoutMidfieldersWarned,
                m => m.ScoutForwardsWarned,
                m => m.LatestCupRoundDrawn,
                m => m.LatestFirstFixtureDate,
                m => m.LatestSeasonStartDate,
                m => m.LatestFixturePlayedDate,
                m => m.currentTactics,
                m => m.PlayerStatus,
                m => m.TacticsSquadView,
                m => m.TrainingSession,
                m => m.PlayerShortlist,
                m => m.MatchdayType,
                m => m.AssociationUpToDate,
                m => m.FacilityScore,
                m => m.messages,
                m => m.newsMessages,
                m => m.MessageCounter,
                m => m.SponsorSeasonID,
                m => m.PerformanceManager,
                m => m.PlayerOfTheYearId
            )
            .Row(WriteCreatedClub, ReadCreatedClub, m => m.CacData)
            .Optional(m => m.OwnWay, 20)
            .Since(30, m => m.StartFifteenth);
        Record<PlayerPerformanceManager>().Rows(p => p.RecentPerformanceList);
        Record<PlayerPerformanceList>().Rows(p => p.MatchPerformances);
        Record<PlayerPerformanceItem>()
            .Rows(p => p.MinutesPlayed, p => p.Performance, p => p.GoalsScored, p => p.Date, p => p.CompetitionType);
        Record<BalanceSheet>()
            .Rows(
                b => b.Date,
                b => b.PlayerWages,
                b => b.SeasonTicketReceipts,
                b => b.TVRevenue,
                b => b.Sponsor,
                b => b.Merchandise,
                b => b.Hospitality,
                b => b.GateReceipts,
                b => b.CashInjection,
                b => b.TransfersIn,
                b => b.PrizeMoney,
                b => b.OtherIncome,
                b => b.GroundMaintenance,
                b => b.TransfersOut,
                b => b.OtherOutgoings,
                b => b.StaffWages,
                b => b.TrainingGround,
                b => b.YouthAcademy,
                b => b.Administration,
                b => b.Overheads
            );
        Record<Sponsor>().Rows(s => s.ID, s => s.PerSeasonAmount, s => s.Seasons, s => s.PaymentMethod);
        Record<StadiumPiece>()
            .Rows(
                s => s.pieceLocation,
                s => s.pieceLevel,
                s => s.roofType,
                s => s.isCorner,
                s => s.underConstruction,
                s => s.leftCap,
                s => s.rightCap
            );
        Record<StadiumData>()
            .Rows(s => s.Name, s => s.Size, s => s.CountryDataID, s => s.StadiumDataID)
            // These are in the shipped data.
            .Forgets(s => s.Latitude, s => s.Longitude, s => s.StadiumID);
        Record<ClubFacilitites>().Rows(c => c.Stadium, c => c.AddedStadiumSeats, c => c.FacilityLevels);
        Record<FacilityManager>()
            .Rows(f => f.FacilityUnlockInProgress, f => f.FacilityUnlocksInProgress, f => f.FacilityBlobs, f => f.RewardAdUnlock);
        Record<FacilityUnlock>().Rows(f => f.Level, f => f.FacilityID, f => f.UnlockDate);
    }

    /// <summary>Writes the user's own club. Other careers do not have this part; the metadata tells whether it is there.</summary>
    private static void WriteCreatedClub(SaveWriter writer, ManagedClub club)
    {
        if (Game.GetInstance().IsCreateClubSave)
            writer.Write(club.CacData);
    }

    private static void ReadCreatedClub(SaveReader reader, ManagedClub club)
    {
        if (Game.GetInstance().IsCreateClubSave)
            club.CacData = reader.Read<CreatedClubData>();
    }
}
