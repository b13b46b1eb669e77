namespace Zor.World;

/// <remarks>The matches of a tournament, all made at once. The teams of the knockout are filled in later.</remarks>
public partial class Competition
{
    private const int GroupSize = 4;
    private const double LeastFilled = 0.95;

    private void CreateInternationalCompetitionGroups()
    {
        Groups =
        [
            .. ClubIDs
                .Chunk(GroupSize)
                .Take(NumGroups)
                .Select(
                    (teams, number) =>
                        new CupGroup
                        {
                            TeamIDs = [.. teams],
                            ClubIndex = [.. Enumerable.Range(0, teams.Length).Select(place => (byte)place)],
                            NumClubs = teams.Length,
                            GroupNumber = number,
                            Turns = [],
                        }
                ),
        ];
        short own = Game.GetInstance().CurrentManagedAssociationId;
        foreach (var group in Groups.Where(group => group.TeamIDs.Contains(own)))
            MessageManager.InternationalGroupDrawn(ID, Helpers.GetCupGroupLetter(group.GroupNumber), InternationalTeam.GetName(own));
        if (Game.GetInstance().CurrentManagedInternationalTeam is { } team && Format.IsOpenTo(team) && !ClubIDs.Contains(own))
            MessageManager.InternationalLeftOut(ID, team.Name);
        foreach (var day in Plan.Turns)
        {
            StadiumIDs.Shuffle();
            if (day.Stage != InternationalConfig.GroupStage)
                break;
            foreach (var (place, planned) in day.GroupFixtures.Index())
            {
                var group = Groups[planned.Group];
                var time = KickOffOf(day);
                if (group.Turns.Find(turn => turn.Date == time) is not { } turn)
                    group.Turns.Add(turn = new Turn { Date = time, RoundName = day.Stage });
                AddNationalMatch(
                    turn,
                    StadiumIDs[place],
                    Helpers.GetCupGroupLetter(group.GroupNumber),
                    group.TeamIDs[planned.TeamOneOrdinal],
                    group.TeamIDs[planned.TeamTwoOrdinal]
                );
            }
        }
    }

    private void CreateInternationalKnockoutTurns()
    {
        foreach (var day in Plan.Turns)
        {
            StadiumIDs.Shuffle();
            if (day.Stage == InternationalConfig.GroupStage)
                continue;
            var turn = new Turn { Date = KickOffOf(day), RoundName = day.Stage };
            for (int place = 0; place < (day.Fixtures ?? 0); place++)
                AddNationalMatch(turn, StadiumIDs[place]);
            if (day.Stage == InternationalConfig.Final)
                EndDate = turn.Date;
            Cup.Turn.Add(turn);
        }
    }

    private DateTime KickOffOf(InternationalConfig.Turn day) =>
        GetContinentalCompetitionKickOffTime(StartDate.AddDays(day.DayOfTournament), ID);

    private void AddNationalMatch(Turn turn, int stadium, int group = 0, short home = 0, short away = 0)
    {
        var match = new Fixture
        {
            competitiontype = (int)CompetitionType.International,
            CompetitionID = ID,
            MatchType = (int)GameMode.International,
            stadiumid = stadium,
            Time = turn.Date,
            Group = group,
            StageName = turn.RoundName,
            attendance = (int)(StadiumData.GetSize(stadium) * Game.GetInstance().Random.GetRand(LeastFilled, 1)),
        };
        match.SetTeams(home, away);
        turn.Fixture.Add(match);
        Game.GetInstance().g_season.Schedule.AddFixture(match, turn.Date);
    }
}
