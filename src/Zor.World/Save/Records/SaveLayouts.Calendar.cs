namespace Zor.World;

/// <remarks>Dates, fixtures and small records.</remarks>
internal static partial class SaveLayouts
{
    private static void AddCalendar()
    {
        Record<Schedule>()
            .Rows(
                s => s.schedule,
                s => s.UnplayedScheduleDate,
                s => s.UnplayedScheduleDateForDisplay,
                s => s.UnplayedScheduleDateForCustomer
            )
            // These are built from the fixtures.
            .ForgetsHidden<Schedule>("index", "lastMatches", "lastMatchesOf");
        Record<FixtureSetList>().Rows(f => f.List);
        Record<FixtureSet>().Rows(f => f.Date, f => f.Fixtures);
        Record<Fixture>()
            .Known(f => f.TeamIDs)
            .Rows(
                f => f.Time,
                f => f.dateoffset,
                f => f.fixtureId,
                f => f.isPlayed,
                f => f.countryid,
                f => f.competitiontype,
                f => f.CompetitionID,
                f => f.MatchType,
                f => f.finalCompetitionFixture
            )
            .Known(f => f.leg1Score, f => f.score, f => f.penalty)
            .Rows(
                f => f.stadiumid,
                f => f.attendance,
                f => f.manofmatch,
                f => f.InternationalFixturePlayedAndProcessed,
                f => f.Group,
                f => f.StageName
            )
            .Since(19, f => f.isProcessed)
            // The line-ups and events of a played match are in the history.
            .Forgets(f => f.fixtureClubs, f => f.goal, f => f.assist, f => f.yellow, f => f.red, f => f.injury, f => f.sub)
            // These are only needed in the hours around the match.
            .Forgets(f => f.homeClubData, f => f.awayClubData, f => f.preMatchPlan, f => f.Banned)
            .ForgetsHidden<Fixture>("absent")
            // The schedule sets this again in its fixtures.
            .Forgets(f => f.Index)
            // These are never set in a career.
            .Forgets(f => f.isPlaceholder, f => f.isTournament);
        Record<Turn>().Rows(t => t.Date, t => t.Fixture, t => t.RoundName);
        Record<FirstFixtureDetails>().Rows(f => f.Date, f => f.Opponent, f => f.Venue, f => f.CompetitionID, f => f.CompetitionType);
        Record<Goal>().Rows(g => g.type, g => g.playerid, g => g.time);
        Record<Assist>().Rows(a => a.type, a => a.playerid, a => a.time);
        Record<Sub>()
            .Rows(s => s.playeronid, s => s.playeroffid, s => s.time)
            // This is only needed right after the match, for players who are angry about being taken off.
            .Forgets(s => s.IsByUser);
        Record<Season>()
            .Rows(
                s => s.SeasonID,
                s => s.Leagues,
                s => s.Cups,
                s => s.Finished,
                s => s.Schedule,
                s => s.CountriesBetweenSeasons,
                s => s.CountriesLeaguesComplete,
                s => s.seasonIdStringManager.seasonIdIndex
            )
            .Since(33, s => s.LeaguesWithChampion);
        Record<SeasonLog>().Rows(s => s.CupWinners, s => s.Leagues, s => s.MatchBan, s => s.SeasonID, s => s.CupRunnersUp);
        Record<PromotionLog>().Rows(p => p.PromotedClubs, p => p.RelegatedClubs, p => p.AllLeaguePositions);
        Record<SeasonHistory>()
            .Rows(
                s => s.SeasonID,
                s => s.Wins,
                s => s.Loses,
                s => s.Draws,
                s => s.GamesPlayed,
                s => s.GamePoints,
                s => s.mediaQuestionsReceived,
                s => s.mediaQuestionsAnswered,
                s => s.WinPercentage,
                s => s.DrawPercentage,
                s => s.LosePercentage,
                s => s.TrophiesWon
            );
        // The look of clubs that the user founded is stored in his account.
        Record<CareerEntry>().Rows(c => c.ClubID, c => c.StartDate, c => c.EndDate, c => c.seasonHistory).Forgets(c => c.Founded);
        Record<CareerEntryList>().Rows(c => c.CareerEntries);
        Record<ScheduledMessage>().Rows(s => s.typeAndParams, s => s.date);
        Record<ArrayInt>().Rows(a => a.Array);
        Record<ListInt>().Rows(l => l.List);
        Record<ListShort>().Rows(l => l.List);
        Record<ListString>().Rows(l => l.List);
        Record<ListDate>().Rows(l => l.List);
        Record<LeagueFinances>().Rows(l => l.keyValues);
        Record<GameDaysElapsedShort>().Rows(g => g.gameDaysElapsed);
        // The number of zeros is only needed while the world is built.
        Record<AverageValue>().Rows(a => a.Total, a => a.Counter).Forgets(a => a.Counter0);
        Record<FormationPosData>().Rows(f => f.pos);
        Record<MatchBanHistoryArray>().Rows(m => m.Array);
        Record<MatchBanHistory>().Rows(m => m.Date, m => m.Length);
        Record<PlayerShortlist>().Rows(p => p.date, p => p.notes);
        Record<ScoutedAttributesPlayer>().Rows(s => s.date, s => s.attributeEffect);
        Record<RequiredYouthPlayer>().Rows(r => r.position, r => r.potential, r => r.time, r => r.isDesperate);
        Record<TasklistTask>()
            .Rows(t => t.Type, t => t.ScreenID, t => t.StartDate, t => t.DeleteDate, t => t.OptionalData, t => t.RemoveOnClick);
        Record<EventDebugData>().Rows(e => e.EventID, e => e.PlayerID, e => e.StartDate);
        Record<ManagedRating>().Rows(m => m.rating, m => m.timestamp);
        Record<ManagedRatingList>().Rows(m => m.List);
        Record<ManagedAttributeChange>().Rows(m => m.attrid, m => m.change);
        Record<ManagedAttributes>().Rows(m => m.attributes, m => m.timestamp);
        Record<ManagedAttributesList>().Rows(m => m.List);
    }
}
