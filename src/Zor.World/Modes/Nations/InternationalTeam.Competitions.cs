namespace Zor.World;

/// <remarks>The tournaments of a country.</remarks>
public partial class InternationalTeam
{
    /// <summary>Null between two tournaments.</summary>
    public Competition? CurrentCompetition()
    {
        var now = Game.GetInstance().CurrentDate;
        return Game.GetInstance()
            .g_competitions.Values.FirstOrDefault(competition =>
                IsCompSuitable(competition) && competition.StartDate <= now && competition.EndDate >= now
            );
    }

    /// <summary>The tournament that the team plays in, or else the next one that it has qualified for.</summary>
    public Competition? CurrentOrNextCompetition() => IsStillInTournament ? CurrentCompetition() : NextCompetition();

    /// <summary>The tournament of its next matches, also if only the one for third place is left; else the next one.</summary>
    public Competition? TournamentAhead => HasMatchesLeft ? CurrentCompetition() : NextCompetition();

    /// <summary>The next tournament for teams of its continent whose teams are not known yet; null once the team is in one.</summary>
    public Competition? OpenTournament =>
        TournamentAhead != null
            ? null
            : Game.GetInstance()
                .g_competitions.Values.Where(tournament =>
                    tournament is { IsInternationalMode: true, Status: ContinentalCompStatus.NotInitialised }
                    && tournament.NextStart != DateTime.MinValue
                    && TournamentRules.Of(tournament.ID)?.IsOpenTo(this) == true
                )
                .MinBy(tournament => tournament.NextStart);

    /// <summary>Whether the round ahead depends on what the other groups still play.</summary>
    public bool MayStillGoOut => IsStillInTournament && CurrentCompetition()?.IsThirdForNow(AssociationID) == true;

    /// <summary>Whether the team is still playing: when it goes out, its players leave before the tournament ends.</summary>
    public bool IsStillInTournament => CurrentCompetition() is { } running && InternationalDutyEnd > running.EndDate;

    /// <summary>Whether it has matches left in a tournament. After a lost semi-final the one for third place can be left.</summary>
    public bool HasMatchesLeft => IsStillInTournament || PlaysForThirdPlace;

    /// <summary>Whether only the match for third place is left. What the team has reached no longer depends on it.</summary>
    public bool PlaysForThirdPlace =>
        !IsStillInTournament
        && CurrentCompetition()?.Cup.Turn.Find(turn => turn.RoundName == InternationalConfig.ThirdPlace) is { } turn
        && turn.Fixture.Exists(match => !match.IsPlayed && match.TeamIDs.Contains(AssociationID));

    private Competition? NextCompetition() =>
        Game.GetInstance()
            .g_competitions.Values.Where(competition =>
                IsCompSuitable(competition) && competition.StartDate > Game.GetInstance().CurrentDate
            )
            .MinBy(competition => competition.StartDate);

    /// <summary>
    /// The round that the team reaches if it survives its last known match; null outside a tournament, and when no round follows.
    /// </summary>
    public RoundData? RoundAhead()
    {
        if (!IsStillInTournament || CurrentCompetition() is not { } running)
            return null;
        string? last = Game.GetInstance()
            .g_season.Schedule.GetFixturesForInternationalTeam(AssociationID, includePastFixtures: true)
            .LastOrDefault(match => match.competitiontype == (int)CompetitionType.International && match.CompetitionID == running.ID)
            ?.StageName;
        // Group matches are not found among the rounds of the knockout, which then all lie ahead.
        var ahead = running
            .Cup.Turn.Skip(running.Cup.Turn.FindLastIndex(turn => turn.RoundName == last) + 1)
            .Where(turn => turn.RoundName != InternationalConfig.ThirdPlace)
            .ToList();
        // A round lasts for days, and the team may have its place on one of them before it has an opponent.
        if (ahead.Find(turn => turn.Fixture.Exists(match => match.TeamIDs.Contains(AssociationID))) is { } own)
            return new RoundData { RoundName = own.RoundName, Dates = [own.Date] };
        if (ahead.Count == 0)
            return null;
        var (first, end) = (ahead[0], ahead.FindLast(turn => turn.RoundName == ahead[0].RoundName)!);
        return new RoundData
        {
            RoundName = first.RoundName,
            Dates = [first.Date],
            LastPossibleDay = end.Date.Date > first.Date.Date ? end.Date : null,
        };
    }

    /// <summary>How many rounds further than expected the team has come with a result; below 0 when it has not come as far.</summary>
    public int RoundsBeyondAim(CompetitionResult result) =>
        TournamentRules.Of(CurrentCompetition()?.ID ?? 0) is { } rules
            ? rules.StepsTo(result) - rules.StepsTo(CurrentExpectation)
            : CurrentExpectation - result;

    public bool CurrentlyInComp() => CurrentCompetition() != null;

    public bool IsCompSuitable(Competition competition) => competition.IsInternationalMode && competition.ClubIDs.Contains(AssociationID);

    /// <summary>The team has gone out, or won: tomorrow its players travel home, and the day after they can play for their clubs.</summary>
    public void ProcessCompRemoval(CompetitionResult result)
    {
        Manager?.CompEndCheck(result);
        var today = Game.GetInstance().CurrentDate;
        (SquadSelectionLockedEnd, InternationalDutyEnd) = (today.AddDays(1), today.Date.AddDays(2));
    }
}
