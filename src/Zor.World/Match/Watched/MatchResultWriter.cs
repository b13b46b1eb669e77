using ME;

namespace Zor.World;

/// <summary>Writes the result of a match that the engine has played into the fixture of the career.</summary>
public static class MatchResultWriter
{
    private const int FullTime = 90;
    private const int LeastMinutesOfTheBest = 30;
    private const int UnknownPerformance = 5;

    /// <summary>How much better rated a player of the losing side must be to become the player of the match.</summary>
    private const int ClearlyBetter = 2;

    /// <summary>
    /// Writes the result, and the fitness of the user's players after the match. A fixture that already has a result keeps it.
    /// </summary>
    public static void Write(Fixture fixture, MatchdayFixture match, cMatchStats stats)
    {
        var sides = match.SeFixture;
        fixture.SetTeams(sides.home.clubDataID, sides.away.clubDataID);
        if (fixture.isPlayed)
            return;
        KeepFitness(fixture, match, stats);
        fixture.InitPreMatch();
        float home = stats.teams[0].realPoss,
            all = home + stats.teams[1].realPoss;
        int possession = all == 0f ? 50 : (int)MathF.Round(home / all * 100f);
        for (int side = 0; side < 2; side++)
        {
            WriteEvents(fixture, match, side, stats.teams[side]);
            var team = stats.teams[side];
            fixture.UpdateClubStats(side, (byte)(side == 0 ? possession : 100 - possession), team.shot, team.shotot, team.corner);
            fixture.FormationId(side, sides.Side((TeamID)side).inst.formationid);
            fixture.fixtureClubs![side].managerId = (short)EngineQuick.ManagerOf(fixture, side);
            WriteLines(fixture.fixtureClubs[side].playerFixtureData, sides.Side((TeamID)side), team);
        }
        fixture.setPenalties((sbyte)stats.teams[0].shootout, (sbyte)stats.teams[1].shootout);
        fixture.isPlayed = true;
        fixture.manofmatch = FindSeDuV(fixture);
    }

    /// <summary>Finds the player of the match: one of the winners, unless a player of the losing side was much better.</summary>
    /// <returns>The player's id; 0 when none has played long enough.</returns>
    public static int FindSeDuV(Fixture fixture)
    {
        FixturePlayer? home = null,
            away = null;
        int goals = 0;
        Find(fixture.tm1, ref home);
        Find(fixture.tm2, ref away);
        int lead = Total(0) - Total(1);
        int better = Performance(home) - Performance(away);
        bool isHome =
            lead > 0 ? better > -ClearlyBetter
            : lead < 0 ? better >= ClearlyBetter
            : better >= 0;
        return (isHome ? home : away)?.Id ?? 0;

        // The number of goals is kept when the search goes on with the other side, so the order of the sides matters.
        void Find(FixturePlayer[] lines, ref FixturePlayer? best)
        {
            foreach (var player in lines)
            {
                if (player.Id == 0 || player.TimePlayed < LeastMinutesOfTheBest)
                    continue;
                int scored = fixture.goal.Count(goal => goal.playerid == player.Id);
                if (player.performance > Performance(best) || player.performance == Performance(best) && scored > goals)
                    (best, goals) = (player, scored);
            }
        }

        int Total(int side) => fixture.score[side] + Math.Max(fixture.penalty[side], (sbyte)0);

        static int Performance(FixturePlayer? player) => player?.performance ?? 0;
    }

    /// <summary>The minute at a time of the match clock, in seconds. 45:00 still belongs to the 45th minute.</summary>
    public static int Minute(float clock) => (int)MathF.Ceiling(clock / 60f);

    private static void KeepFitness(Fixture fixture, MatchdayFixture match, cMatchStats stats)
    {
        int user = (int)(match.SeFixture.home.isAI ? TeamID.AWAY : TeamID.HOME);
        var side = match.SeFixture.Side((TeamID)user);
        if (side.isAI)
            return;
        var team = stats.teams[user];
        for (int number = 1; number < side.players.Length; number++)
            if (side.players[number] is { } player && (number <= Team.Starters || team.sub.Exists(change => change.playerOn == number)))
                Keep(Game.playerData(player.id), (int)team.playerStats[number].fitness);

        void Keep(PlayerData player, int fitness)
        {
            if (fixture.IsInternationalMode)
                InternationalController.Instance.ManagedAssociation.SetFitness(player, fitness);
            else
                player.SetFitness(fitness);
        }
    }

    private static void WriteEvents(Fixture fixture, MatchdayFixture match, int side, cTeamStats team)
    {
        var sides = match.SeFixture;
        fixture.Score(side, team.score);
        foreach (int number in team.scorerIDs)
        foreach (var goal in team.scorerInfo[number]!)
        {
            bool isOwn = goal.goalType == Constants.CONST_GOALTYPE_OWNGOAL;
            int type = isOwn || goal.goalType == Constants.CONST_GOALTYPE_PENALTY ? goal.goalType : Constants.CONST_GOALTYPE_OPENPLAY;
            fixture.addGoal(IdOf(isOwn ? 1 - side : side, number), Minute(goal.time), type);
            if (goal.assister != 0)
                fixture.addAssist(IdOf(side, goal.assister), Minute(goal.time), 0);
        }
        foreach (int number in team.ycIDs)
        foreach (float time in team.ycInfo[number]!)
            fixture.addYellow(IdOf(side, number), Minute(time));
        foreach (int number in team.rcIDs)
            fixture.addRed(IdOf(side, number), Minute(team.rcInfo[number]));
        foreach (int number in team.injIDs)
        {
            var worst = team.WorstInjuryOf(number);
            // Injuries that heal at once are left out. The others are shortened twice, which is a rule of watched matches and no slip: it is
            // more than the club zone's page promises, so that watching a match never costs more days than having it worked out.
            if (worst.injLen > 0)
                fixture.addInjury(IdOf(side, number), Minute(worst.time), Shortened(Shortened(worst.injLen)), worst.injType);
        }
        foreach (var change in team.sub)
        {
            int off = IdOf(side, change.playerOff);
            bool isByUser = !sides.Side((TeamID)side).isAI && !match.TakenOffByAssistant.Contains(off);
            fixture.addSub(off, IdOf(side, change.playerOn), Minute(change.time), isByUser);
        }

        int IdOf(int of, int number) => sides.Side((TeamID)of).players[number]?.id ?? 0;
    }

    /// <summary>The length of an injury after the user's club facilities have shortened it.</summary>
    private static int Shortened(int days) =>
        days
        - Facilities.GetFacilityLevel(Facility.ClubZone) switch
        {
            >= 3 => days / 4,
            2 => days / 6,
            1 => days / 10,
            _ => 0,
        };

    private static void WriteLines(FixturePlayer[] lines, SeFixtureInfoTeamData side, cTeamStats team)
    {
        for (int place = 0; place < lines.Length; place++)
        {
            int number = place + 1;
            if (number >= side.players.Length || side.players[number] is not { } player)
                continue;
            // Whoever only comes on in added time has played, too.
            int started = place < Team.Starters ? 0 : Math.Min(MinuteOf(change => change.playerOn == number) ?? -1, FullTime - 1);
            if (started < 0)
            {
                lines[place].Update(player.id, -1, -1, 0);
                continue;
            }
            int finished = MinuteOf(change => change.playerOff == number) ?? FullTime;
            float performance = team.playerStats[number].performance;
            lines[place]
                .Update(
                    player.id,
                    (short)started,
                    (short)finished,
                    performance is >= 0f and <= 10f ? (byte)performance : (byte)UnknownPerformance
                );
        }

        int? MinuteOf(Predicate<cSubStats> which) => team.sub.FindIndex(which) is >= 0 and var index ? Minute(team.sub[index].time) : null;
    }
}
