namespace Zor.World;

/// <remarks>The last look at a picked side.</remarks>
public sealed partial class Team
{
    private const int OlderThanAnybody = 100;

    /// <summary>The side that a user is advised to send out.</summary>
    /// <param name="next">The match that it is for; without one nobody counts as suspended.</param>
    public void PickBestSide(byte formation, Fixture? next, bool justFirstTeam)
    {
        var (type, competition) = (next?.competitiontype ?? -1, next?.CompetitionID ?? -1);
        PickClubTeam(formation, PickStrongest, type, competition, justFirstTeam, ignoreAvailability: false);
        formationid = formation;
        var candidates = Candidates(type, competition, justFirstTeam, ignoreAvailability: false);
        // Whoever comes to the bench may be good enough for the eleven, and whoever leaves it too weak for the bench.
        StrengthenBench(candidates);
        Settle();
        StrengthenBench(candidates);
        CountOnWhoIsBack(next);
    }

    /// <summary>Places for which nobody is here today go to men who will be back for the match.</summary>
    private void CountOnWhoIsBack(Fixture? next)
    {
        for (int place = 0; place < lineup.Length; place++)
            if (lineup[place] == 0)
                lineup[place] =
                    Club.GetPlayers(teamID)
                        .playerData.Where(player =>
                            player.IsGoalKeeper == (place == 0) && !lineup.Contains(player.Id) && player.IsBackFor(next)
                        )
                        .MaxBy(ValueOf)
                        ?.Id
                    ?? 0;
    }

    /// <summary>By the rating that the user reads, or he would put the side right by hand. Of equals the older one plays.</summary>
    private static int ValueOf(PlayerData player) => OlderThanAnybody * player.DisplayRating + player.Age;

    /// <summary>Two men change places as long as the eleven gain by it, so that nobody sits on the bench who would do better than a man in the field.</summary>
    private void Settle()
    {
        bool hasChanged;
        do
        {
            hasChanged = false;
            for (int place = 1; place < Starters; place++)
            for (int other = place + 1; other < lineup.Length; other++)
            {
                if (lineup[place] == 0 || lineup[other] == 0)
                    continue;
                var (here, there) = (Game.playerData(lineup[place]), Game.playerData(lineup[other]));
                if (here.IsGoalKeeper || there.IsGoalKeeper || other >= Starters && there.Fitness <= PoorFitness)
                    continue;
                if (ValueAt(there, place) + ValueAt(here, other) <= ValueAt(here, place) + ValueAt(there, other))
                    continue;
                (lineup[place], lineup[other]) = (lineup[other], lineup[place]);
                hasChanged = true;
            }
        } while (hasChanged);

        int ValueAt(PlayerData player, int place) =>
            place < Starters ? ValueOf(player) - OlderThanAnybody * OutOfPosition(player, formationid, place) : 0;
    }

    /// <summary>Nobody stays at home who is better than a substitute who plays where he does, or in the same line. A keeper who is spared waits there too.</summary>
    private void StrengthenBench(List<PlayerData> candidates)
    {
        for (int place = Starters; place < lineup.Length; place++)
        {
            if (lineup[place] == 0)
                continue;
            var here = Game.playerData(lineup[place]);
            var better = candidates
                .Where(player =>
                    ((player.Position & here.Position) != 0 || player.BasicPosition == here.BasicPosition)
                    && player.Fitness > PoorFitness
                    && !lineup.Contains(player.Id)
                )
                .MaxBy(ValueOf);
            if (better == null || ValueOf(better) <= ValueOf(here))
                continue;
            lineup[place] = better.Id;
            // Whoever had to go may still be better than somebody who was looked at before.
            place = Starters - 1;
        }
    }

    /// <summary>In which line a place of a formation stands.</summary>
    public static BasicPosition LineOf(int formation, int place) =>
        FormationData.Formations[formation].PosData[place].pos[1] switch
        {
            0 => BasicPosition.Keeper,
            1 or 2 => BasicPosition.Defender,
            >= 3 and <= 5 => BasicPosition.Midfielder,
            _ => BasicPosition.Forward,
        };

    /// <summary>How many points of his rating a man loses in a place of a formation.</summary>
    public static int OutOfPosition(PlayerData player, int formation, int place)
    {
        int[] cell = FormationData.Formations[formation].PosData[place].pos;
        return Enumerable
            .Range(0, FormationData.NumPositions)
            .Where(bit => (player.Position & 1 << bit) != 0)
            .Select(bit => (int)FormationData.Grid_outtapos_multi[bit, cell[1], cell[0]])
            .DefaultIfEmpty(100)
            .Min();
    }
}
