namespace Zor.World;

/// <remarks>The draw of the groups, and their tables.</remarks>
public partial class Competition
{
    private const int Pots = 4;

    /// <summary>
    /// Divides the clubs into pots in the order of the list, so that those of the strongest countries are in the first pot.
    /// </summary>
    public static List<List<short>> CreatePots(List<short> clubids, int numPots = Pots)
    {
        int size = Math.Max(clubids.Count / numPots, 1);
        List<List<short>> pots = [.. Enumerable.Range(0, numPots).Select(_ => new List<short>())];
        foreach (var (place, club) in clubids.Index())
            pots[Math.Min(place / size, numPots - 1)].Add(club);
        foreach (var pot in pots)
            pot.Shuffle();
        return pots;
    }

    /// <summary>Clubs of one country are kept apart where that can be done. The draw depends on the career and the competition alone.</summary>
    public static void CreateGroups(Competition comp, string seasonid)
    {
        var game = Game.GetInstance();
        game.Random.DrawFrom(
            comp.ID + game.Seed,
            () =>
            {
                var start = TimeDateHelpers
                    .GetNthDayOfMonth(2, DayOfWeek.Wednesday, comp.StartMonth, Season.GetStartYear(seasonid))
                    .AddDays(-1);
                comp.Groups = [.. comp.DrawGroups(comp.ClubIDs).Select(clubs => new CupGroup { TeamIDs = clubs })];
                foreach (var (number, group) in comp.Groups.Index())
                    CupGroup.Init(group, comp.ID, number, 2, (byte)group.TeamIDs.Count, start);
            }
        );
        comp.Status = ContinentalCompStatus.GroupStage;
    }

    /// <summary>The groups that would be drawn if these clubs entered; the competition does not change.</summary>
    public List<List<short>> DrawGroups(List<short> clubs) =>
        DrawGroups(CreatePots(clubs), NumGroups, NumGroups == 0 ? 0 : NumClubs / NumGroups);

    public static void UpdateGroupTables(int compid) => Game.GetInstance().g_competitions[compid].Groups.ForEach(group => group.Recount());

    public static bool AreGroupGamesFinished(int compid) =>
        Game.GetInstance()
            .g_competitions[compid]
            .Groups.TrueForAll(group => group.Turns.TrueForAll(turn => turn.Fixture.TrueForAll(match => match.IsPlayed)));

    /// <summary>Removes clubs that are in the list twice. In Europe, other clubs fill up the list.</summary>
    private void CompleteClubs()
    {
        int entered = ClubIDs.Count;
        ClubIDs = [.. Enumerable.Reverse(ClubIDs).Distinct().Reverse()];
        if (ClubIDs.Count < entered)
            Debug.LogError($"{Name} had {entered - ClubIDs.Count} clubs twice.");
        while (Continents.Contains((int)Continent.Europe) && ClubIDs.Count < NumClubs && GetBackupClub() is > 0 and var club)
            ClubIDs.Add(club);
    }

    private static List<List<short>> DrawGroups(List<List<short>> pots, int count, int size)
    {
        var groups = pots[0].Take(count).Select(club => new List<short> { club }).ToList();
        while (groups.Count < count)
            groups.Add([]);
        List<short> left = [.. pots[0].Skip(count)];
        foreach (var pot in pots.Skip(1))
        foreach (short club in pot)
        {
            short country = Club.GetAssociationID(club);
            var open = groups.FindAll(group => group.Count < size && !group.Exists(other => Club.GetAssociationID(other) == country));
            if (open.Count == 0)
                left.Add(club);
            else
                open[Game.GetInstance().Random.GetRand(0, open.Count - 1)].Add(club);
        }
        foreach (var group in groups)
            while (group.Count < size && left.Count > 0)
            {
                group.Add(left.Pop());
                KeepApart(group, groups);
            }
        return groups;
    }

    /// <summary>
    /// If the last club of a group meets one of its own country, it changes places with a club of another group where neither does. Clubs
    /// of the first pot stay.
    /// </summary>
    private static void KeepApart(List<short> group, List<List<short>> groups)
    {
        short last = group[^1];
        if (!MeetsItsCountry(last, last, group))
            return;
        foreach (var other in groups)
            for (int place = 1; place < other.Count; place++)
                if (!MeetsItsCountry(last, other[place], other) && !MeetsItsCountry(other[place], last, group))
                {
                    (group[^1], other[place]) = (other[place], last);
                    return;
                }

        static bool MeetsItsCountry(short club, short insteadOf, List<short> group) =>
            group.Exists(other => other != insteadOf && Club.GetAssociationID(other) == Club.GetAssociationID(club));
    }
}
