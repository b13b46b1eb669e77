namespace Zor.World;

/// <remarks>Countries, leagues, cups and continents.</remarks>
internal static partial class SaveLayouts
{
    private static void AddCompetitions()
    {
        Record<Association>().Since(3, a => a.ID).Rows(a => a.MatchBan, a => a.MatchBanHistory).Since(19, a => a.TransferWindowDates);
        // The transfer windows of every year are in the shipped data.
        Record<AssociationTransferWindow>().Rows(w => w.StartDate, w => w.EndDate, w => w.NextStartDate).Forgets(a => a.TransferWindows);
        Record<AssociationSeasonLogList>().Rows(a => a.List);
        Record<CountryData>()
            .Rows(
                c => c.Code,
                c => c.Name,
                c => c.Nationality,
                c => c.ContinentId,
                c => c.Economy,
                c => c.Latitude,
                c => c.Longitude,
                c => c.Popular,
                c => c.FlagID,
                c => c.HomeColour1
            )
            // The players are counted when a career is opened.
            .Forgets(c => c.PositionCounts)
            // This is in the shipped data.
            .Forgets(c => c.internationalTransferAssociationPartners);
        Record<LeagueData>()
            .Rows(l => l.Id, l => l.Name)
            .Text(l => l.PhotoFilename, missing: "", back: "")
            .Rows(
                l => l.BaseImgURLType,
                l => l.AssociationID,
                l => l.Division,
                l => l.NumPromoted,
                l => l.NumRelegated,
                l => l.NumRounds,
                l => l.NumTeams,
                l => l.SeasonOneStart,
                l => l.SeasonOneEnd,
                l => l.SeasonOneBreak,
                l => l.SeasonOneBreakLength,
                l => l.BeginTransferMonth,
                l => l.BeginTransferDay,
                l => l.EndTransferMonth,
                l => l.EndTransferDay,
                l => l.ClubIDs,
                l => l.Honours,
                l => l.NumPlayoffPromoted,
                l => l.NumPlayoffRelegated,
                l => l.OrigAverageRating
            )
            // These are in the shipped data.
            .Forgets(
                l => l.LeagueToLeagueTransfer,
                l => l.Foreigners,
                l => l.SecTierContAuto,
                l => l.SecTierContQual,
                l => l.TopTierContAuto,
                l => l.TopTierContQual
            );
        Record<LeagueEconomy>().Rows(l => l.AveTicketPrice, l => l.AveAttendance, l => l.WeeklyTVMoney, l => l.PrizeMoneyPot);
        Record<ChosenLeague>()
            .Rows(
                c => c.ClubID,
                c => c.ClubIX,
                c => c.GamesPld,
                c => c.GamesWon,
                c => c.GamesDrawn,
                c => c.GoalsFor,
                c => c.GoalsAgainst,
                c => c.Form,
                c => c.PredictedStandings,
                c => c.LeagueDataID
            )
            // Without these the table is counted again.
            .ForgetsHidden<ChosenLeague>("counted", "countedFor");
        Record<Cup>()
            .Rows(
                c => c.AssocID,
                c => c.NumRounds,
                c => c.CurrentRound,
                c => c.DrawIsDue,
                c => c.InCup,
                c => c.GroupWinners,
                c => c.Turn,
                c => c.HideCurrentRoundUntil,
                c => c.CupOrderIndex
            )
            .Text(c => c.LogoFilename, missing: "NULL", back: null)
            .Text(c => c.Name, missing: "Cup", back: "Cup")
            .Rows(
                c => c.CupRating,
                c => c.NumTeamsPerRound,
                c => c.LeagueTeamsForRound,
                c => c.ByesForRound,
                c => c.LegsForRound,
                c => c.ExtraTimeForRound,
                c => c.TeamsLeftToJoin,
                c => c.ContinentalTeamsForRound,
                c => c.CurrentTurnIx,
                c => c.CupDataID,
                c => c.RoundNames,
                c => c.Honours
            )
            // The plan of the rounds is only needed for the draw of a new season, which reads it again.
            .Forgets(c => c.RoundsData);
        Record<CupTeamsInfo>().Rows(c => c.ContinentalQualified, c => c.Division, c => c.LeaguePos, c => c.ClubId);
        Record<CupData>()
            .Rows(
                c => c.CupDataID,
                c => c.Name,
                c => c.LogoFilename,
                c => c.stadiumID,
                c => c.CountryCode,
                c => c.SubType,
                c => c.CupOrderIndex,
                c => c.LastSeasonsWinner,
                c => c.Honours,
                c => c.Entrants
            );
        Record<Competition>()
            .Rows(
                c => c.Status,
                c => c.SeasonID,
                c => c.ID,
                c => c.GivenName,
                c => c.GivenPackName,
                c => c.Continents,
                c => c.NumClubs,
                c => c.ClubIDs,
                c => c.StadiumIDs,
                c => c.StartMonth,
                c => c.Associations,
                c => c.Groups,
                c => c.NumGroups,
                c => c.Cup,
                c => c.MatchBan,
                c => c.Suspensions
            )
            .Text(c => c.LogoFilename, missing: "NULL", back: "")
            .Rows(
                c => c.CurrentCupTurnID,
                c => c.Qualifiers,
                c => c.WinnerQualifyStatus,
                c => c.CurrentQualiferTurnID,
                c => c.PlayoffAutoQualifyClubIDs
            )
            .Known(c => c.Honours)
            .Rows(
                c => c.QualifiersConfig,
                c => c.GroupStageConfig,
                c => c.KnockoutConfig,
                c => c.Mode,
                c => c.StartDate,
                c => c.EndDate,
                c => c.NextTimeToCheckIfNeedsInitialising
            )
            .Since(8, c => c.HostAssociation)
            // The displayed names are worked out from the given ones and the language.
            .Forgets(c => c.Name, c => c.PackName)
            // This is in the shipped data.
            .ForgetsHidden<Competition>("internationalConfig");
        Record<ContinentalCompAssocInfo>().Rows(c => c.associd, c => c.minteams);
        Record<ContinentalRound>().Rows(c => c.NumTeams, c => c.NumLegs, c => c.RoundName, c => c.FixtureWeekNums);
        Record<CupGroup>()
            .Rows(
                c => c.NumClubs,
                c => c.TeamIDs,
                c => c.ClubIndex,
                c => c.GamesPlayed,
                c => c.GamesWon,
                c => c.GamesDrawn,
                c => c.GoalsFor,
                c => c.GoalsAgainst,
                c => c.Form,
                c => c.Turns,
                c => c.GroupNumber,
                c => c.Finished
            );
        Record<ContinentalSeasonLogDictionary>().Rows(c => c.Dictionary);
        Record<CompetitionStatsInfo>().Rows(c => c.Type, c => c.Id);
        Record<MLSPlayoffs>()
            .Rows(m => m.clubsInPlayoffsList, m => m.RoundTurnsDictionary, m => m.Honours, m => m.CurrentRound, m => m.CurrentTurnIx)
            .Rows(m => m.isMLSPlayoffsActive, m => m.isMLSPlayoffsFinished, m => m.MLSPlayoffsStartDate, m => m.MLSPlayoffsEndDate);
        Record<TurnListWrapper>().Rows(t => t.turnList);
        Record<PreSeasonCompetition>()
            .Rows(
                p => p.tournamentLeagueTable,
                p => p.tournamentTeamsList,
                p => p.startDateTime,
                p => p.finalMatchDateTime,
                p => p.isPlayingFinalMatch
            )
            .Rows(
                p => p.rewardMoneyPrize,
                p => p.hostCountry,
                p => p.hostTeamStadium,
                p => p.tournamentMatchCounter,
                p => p.competitionName
            )
            .Rows(p => p.tournamentFixtures, p => p.isTournamentActive, p => p.competitionType, p => p.sponsorID);
    }
}
