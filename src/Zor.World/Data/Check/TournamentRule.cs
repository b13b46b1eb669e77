/*
 * Goes through the rules of all tournaments, loads the plan that belongs to each and tests its
 * years, its hosts, its group matches and its knockout. The plan is one list of turns: the group
 * stage stands at its head, and what follows is the knockout. TestGroups measures the first part
 * against the number of groups, and TestKnockout measures the rest against the turns that the game
 * assigns to each round.
 */
namespace Zor.World;

/// <summary>The plans of the national teams' tournaments fit the rounds that the game lays out and the grounds that a host has.</summary>
public sealed class TournamentRule() : Rule(InternationalConfig.Folder)
{
    private const int MatchesOfGroup = 6,
        MostMatchesADay = 8,
        Rest = 3;

    protected override void Test(Game game)
    {
        foreach (var rules in TournamentRules.All)
        {
            var (id, name) = (rules.ID, rules.Plan);
            if (new InternationalConfig(name).Data is not { } plan)
            {
                Expect(false, name, $"is missing");
                continue;
            }
            var years = plan.Config.ValidYears;
            Expect(
                years.FirstOrDefault() == rules.FirstYear,
                name,
                $"is first held in {years.FirstOrDefault()} and not in {rules.FirstYear}"
            );
            // A first year of 0 exempts a tournament from the regular series, and below also from
            // the least size of its grounds. The test before this one accepts an empty list of
            // years for it, since FirstOrDefault then gives 0.
            Expect(
                rules.FirstYear == 0 || IsHeldForEver(years),
                name,
                $"is not held every {InternationalConfig.YearsBetweenEditions} years for ever"
            );
            Expect(plan.Config.PossibleHostAssociations.Count > 0, name, $"has nobody who could be host");
            int least = rules.FirstYear == 0 ? 0 : StadiumDraw.LeastOfTournament;
            // Covers those who may become host as well as those already named in the plan, since
            // both need enough grounds.
            foreach (short host in plan.Config.PossibleHostAssociations.Concat(plan.Hosts.Select(host => host.AssociationID)))
                Expect(
                    game.g_StadiumData.Values.Count(stadium => stadium.CountryDataID == host && stadium.Size >= least)
                        >= Competition.GroundsOfHost,
                    name,
                    $"has the host {host}, who has not the ten large grounds it takes"
                );
            // Four teams who each meet once make 6 matches a group, so 8 groups need 48.
            TestGroups(name, plan, rules.Groups * MatchesOfGroup, game.g_competitions[(int)id].NumGroups);
            TestKnockout(name, plan, (int)id);
        }
    }

    /// <summary>
    /// The series has to reach so far that one more edition would lie beyond the year 9999, the
    /// last that DateTime knows, and no gap may differ from the fixed interval. An empty list gives
    /// 0 as its last year and fails.
    /// </summary>
    private static bool IsHeldForEver(List<int> years) =>
        years.LastOrDefault() + InternationalConfig.YearsBetweenEditions > DateTime.MaxValue.Year
        && years.Zip(years.Skip(1)).All(pair => pair.Second - pair.First == InternationalConfig.YearsBetweenEditions);

    private void TestGroups(string name, InternationalConfig.Root plan, int expected, int groups)
    {
        // Stops at the first turn of another stage. A group turn that came later would be counted
        // with the knockout.
        var turns = plan.Turns.TakeWhile(turn => turn.Stage == InternationalConfig.GroupStage).ToList();
        var matches = turns.SelectMany(turn => turn.GroupFixtures.Select(match => (Match: match, Day: turn.DayOfTournament))).ToList();
        Expect(matches.Count == expected, name, $"has {matches.Count} group matches and not {expected}");
        Expect(
            turns.TrueForAll(turn => turn.GroupFixtures.Count is >= 1 and <= MostMatchesADay),
            name,
            $"has a day with more than {MostMatchesADay} group matches, or none"
        );
        for (int group = 0; group < groups; group++)
        for (int team = 0; team < 4; team++)
        {
            var days = matches
                .Where(m => m.Match.Group == group && (m.Match.TeamOneOrdinal == team || m.Match.TeamTwoOrdinal == team))
                .Select(m => m.Day)
                .ToList();
            // The days are taken in the order of the plan and not sorted. Days 1, 4 and 7 pass,
            // while 1, 3 and 7 do not. The count comes first, so that the indexes exist.
            Expect(
                days.Count == 3 && days[1] - days[0] >= Rest && days[2] - days[1] >= Rest,
                $"{name} group {group}",
                $"does not give team {team} three matches with three days between them"
            );
        }
    }

    private void TestKnockout(string name, InternationalConfig.Root plan, int id)
    {
        var turns = plan.Turns.SkipWhile(turn => turn.Stage == InternationalConfig.GroupStage).ToList();
        int round = 0,
            last = -1;
        // Runs until the game has no further round. If it has none at all, last stays -1 and the
        // plan must not have any knockout turns.
        for (; Competition.GetTurnTrackerForRound(round, id) is { } tracker; round++)
        {
            last = tracker.LastTurnIndex;
            bool isLast = Competition.GetTurnTrackerForRound(round + 1, id) == null;
            // The indexes count from the first knockout turn. A plan that is too short ends the
            // loop early, and the count after it reports what is missing.
            for (int i = tracker.FirstTurnIndex; i <= last && i < turns.Count; i++)
                Expect(
                    isLast
                        ? turns[i].Stage == InternationalConfig.Final == (i == last) && turns[i].Fixtures == 1
                        : turns[i].Stage == turns[tracker.FirstTurnIndex].Stage && (round > 0 || turns[i].Fixtures == 2),
                    $"{name} turn {turns[i].TurnID}",
                    $"is a {turns[i].Stage} with {turns[i].Fixtures} matches, which round {round} does not have"
                );
        }
        Expect(turns.Count == last + 1, name, $"has {turns.Count} days in its knockout and not {last + 1}");
        // This covers the whole plan, groups included, and two turns on the same day are reported
        // as well.
        Expect(
            plan.Turns.Zip(plan.Turns.Skip(1)).All(pair => pair.First.DayOfTournament < pair.Second.DayOfTournament),
            name,
            $"has days in the wrong order"
        );
    }
}
