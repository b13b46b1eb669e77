namespace Zor.World;

/// <remarks>Improves a side after it was picked.</remarks>
public sealed partial class Team
{
    /// <summary>What a point of a man's rating counts: more than the places and the ages of three men together.</summary>
    private const int Point = 200;

    /// <summary>What it counts that a man plays in his position, besides the points that he loses elsewhere: more than anybody's age.</summary>
    private const int OwnPosition = 50;

    /// <summary>What it counts that a man belongs to the first eleven: more than anybody's age.</summary>
    private const int Regular = 45;

    /// <summary>More than any player is worth.</summary>
    private const int WordOfHonour = 1_000_000;

    private const int FullFitness = 100;

    /// <summary>A side that lacks so much fitness plays as if each man were rated a point lower.</summary>
    private const int FitnessOfAPoint = 8;

    /// <summary>How many points the side may lose in goal when its first keeper rests in the cup.</summary>
    private const int PriceOfRest = 5;

    /// <summary>The value of a man in a place that he must not take.</summary>
    private const int OutOfTheQuestion = -100 * WordOfHonour;

    /// <summary>Picks the side that the assistant recommends to the user.</summary>
    /// <param name="next">The match for which the side is picked; null ignores suspensions.</param>
    public void PickBestSide(byte formation, Fixture? next, bool justFirstTeam)
    {
        int type = next?.competitiontype ?? (IsInternationalMode ? (int)CompetitionType.InternationalFriendly : -1),
            competition = next?.CompetitionID ?? -1,
            // On the evening after a match most men are tired, and long before the next one they no longer are.
            tired = PoorFitness - PlayerData.RestBefore(next);
        if (IsInternationalMode)
            PickInternationalTeam(this, formation, PickStrongest, type, competition, ignoreAvailability: false, tired);
        else
            PickClubTeam(formation, PickStrongest, type, competition, justFirstTeam, ignoreAvailability: false, tired);
        formationid = formation;
        var candidates = Candidates(type, competition, justFirstTeam, ignoreAvailability: false);
        // The bench is improved twice: a player who comes to the bench may be good enough for the eleven, and one who drops out of the
        // eleven may be too weak for the bench.
        StrengthenBench(candidates, next);
        // Whoever rests leaves his place to a man of his position. Otherwise those who were promised a place would take it.
        Settle(next);
        KeepPromises(next);
        Settle(next);
        StrengthenBench(candidates, next);
        PutFirstKeeperInGoal(PriceOfRest);
        CountOnWhoIsBack(next);
    }

    /// <summary>Whether a player would be in a club's best eleven if he were there, in the formation that the club plays.</summary>
    public static bool WouldStart(PlayerData player, Club club)
    {
        bool isOwn = club.IsUserManaged;
        var side = new Team { teamID = club.ID, formationid = PlayedFormation(club) };
        var candidates = side.Candidates(-1, -1, justFirstTeam: isOwn, ignoreAvailability: true);
        if (!candidates.Contains(player))
            candidates.Add(player);
        int seed = Chance.GetSeed();
        side.Pick(candidates, side.formationid, PickStrongest, restKeeper: false, []);
        Chance.SetSeed(seed);
        // Other clubs do not move their men for somebody who is good but whose place is taken.
        if (isOwn)
            side.Settle(match: null);
        return Array.IndexOf(side.lineup, player.Id) is >= 0 and < Starters;
    }

    /// <summary>Lets the better of the side's keepers play, even in a cup match.</summary>
    /// <param name="lead">By how many points he must be better.</param>
    public void PutFirstKeeperInGoal(int lead = 0)
    {
        int place = Array.FindIndex(
            lineup,
            Starters,
            id =>
                id > 0
                && Game.playerData(id) is { IsGoalKeeper: true } keeper
                && ValueOf(keeper) > ValueOf(Game.playerData(lineup[0])) + Point * lead
        );
        if (place > 0)
            (lineup[0], lineup[place]) = (lineup[place], lineup[0]);
    }

    /// <summary>Fills places for which no player is available today with players who will be back for the match.</summary>
    private void CountOnWhoIsBack(Fixture? next)
    {
        for (int place = 0; place < lineup.Length; place++)
            if (lineup[place] == 0)
                lineup[place] =
                    Squad
                        .playerData.Where(player =>
                            player.IsGoalKeeper == (place == 0) && !lineup.Contains(player.Id) && player.IsBackFor(next)
                        )
                        .MaxBy(ValueOf)
                        ?.Id
                    ?? 0;
    }

    /// <summary>
    /// A player's value for the line-up. It uses the rating that the user sees, so that he agrees with the choice. Whoever was promised a
    /// place comes first.
    /// </summary>
    private int ValueOf(PlayerData player) =>
        Point * player.DisplayRating + StandingOf(player) + (PromiseTo(player) == true ? WordOfHonour : 0);

    /// <summary>
    /// Of equally good players, those who belong to their club's first eleven count most, since they would ask for their place, and of the
    /// others the older one.
    /// </summary>
    private int StandingOf(PlayerData player) =>
        IsClubMode && player.SquadStatus is (ePlayerSquadStatus.KeyPlayer or ePlayerSquadStatus.FirstTeam) ? Regular : player.Age;

    /// <summary>A player's value for a match. Tired legs cost him some of it, unless he keeps goal.</summary>
    private int ValueFor(Fixture? match, PlayerData player) =>
        ValueOf(player)
        - (match == null || player.IsGoalKeeper ? 0 : Point * (Math.Max(FullFitness - FitnessFor(match, player), 0) / FitnessOfAPoint));

    /// <summary>
    /// A player's value in a place. Of elevens that are equally good, the one with more men in their positions is worth more. Whoever was
    /// promised a rest is worth more on the bench than in the eleven.
    /// </summary>
    private int ValueAt(PlayerData player, int place, Fixture? match) =>
        place >= Starters
            ? 0
            : ValueFor(match, player)
                - (OutOfPosition(player, formationid, place) is > 0 and var lost ? Point * lost + OwnPosition : 0)
                - (PromiseTo(player) == false ? WordOfHonour : 0);

    /// <inheritdoc cref="EventSystemController.PromiseOfNextMatch"/>
    private bool? PromiseTo(PlayerData player) => IsInternationalMode ? null : EventSystemController.PromiseOfNextMatch(player.Id);

    /// <summary>How fit a player will be for a match if he only rests until then.</summary>
    private int FitnessFor(Fixture? match, PlayerData player) =>
        PlayerData.RestBefore(match) + (IsInternationalMode ? Game.GetInternationalTeam(teamID)!.FitnessOf(player) : player.Fitness);

    /// <summary>Lets substitutes who were promised a place start where this costs the side least.</summary>
    private void KeepPromises(Fixture? next)
    {
        for (int other = Starters; other < lineup.Length; other++)
        {
            if (lineup[other] == 0 || Game.playerData(lineup[other]) is var player && PromiseTo(player) != true)
                continue;
            int place = Enumerable
                .Range(0, Starters)
                .Where(place => lineup[place] > 0 && Game.playerData(lineup[place]).IsGoalKeeper == player.IsGoalKeeper)
                .DefaultIfEmpty(other)
                .MaxBy(place => ValueAt(player, place, next) - ValueAt(Game.playerData(lineup[place]), place, next));
            (lineup[place], lineup[other]) = (lineup[other], lineup[place]);
        }
    }

    /// <summary>
    /// Moves players as long as the eleven get better, so that no substitute would do better than a starter. Two swap their places, or three
    /// move on in a circle: a winger comes in for a striker who stood on his wing, and who now takes the place of a weaker one. Substitutes
    /// who were promised a place are left to <see cref="KeepPromises"/>, since here they would take the first place that comes.
    /// </summary>
    private void Settle(Fixture? match)
    {
        int[] places = [.. Enumerable.Range(1, lineup.Length - 1).Where(place => lineup[place] > 0 && !Man(place).IsGoalKeeper)];
        // For the man in each place, what he is worth in all of them.
        int[][] values = new int[lineup.Length][];
        foreach (int place in places)
        {
            var man = Man(place);
            bool stays = place >= Starters && (FitnessFor(match, man) <= PoorFitness || PromiseTo(man) == true);
            values[place] =
            [
                .. Enumerable
                    .Range(0, lineup.Length)
                    .Select(other => stays && other < Starters ? OutOfTheQuestion : ValueAt(man, other, match)),
            ];
        }
        bool hasChanged;
        do
        {
            hasChanged = false;
            foreach (int here in places)
            foreach (int there in places.TakeWhile(place => place < Starters))
            foreach (int next in places)
            {
                // Where the next place is the first one again, two men swap.
                if (
                    there == here
                    || there == next
                    || values[here][there] + values[there][next] + values[next][here]
                        <= values[here][here] + values[there][there] + values[next][next]
                )
                    continue;
                (lineup[here], lineup[next], lineup[there]) = (lineup[next], lineup[there], lineup[here]);
                (values[here], values[next], values[there]) = (values[next], values[there], values[here]);
                hasChanged = true;
            }
        } while (hasChanged);

        PlayerData Man(int place) => Game.playerData(lineup[place]);
    }

    /// <summary>
    /// Replaces substitutes by better players of the same position or line who are not in the side. A keeper who is rested may come to the
    /// bench too.
    /// </summary>
    private void StrengthenBench(List<PlayerData> candidates, Fixture? next)
    {
        for (int place = Starters; place < lineup.Length; place++)
        {
            if (lineup[place] == 0)
                continue;
            var here = Game.playerData(lineup[place]);
            var better = candidates
                .Where(player =>
                    ((player.Position & here.Position) != 0 || player.BasicPosition == here.BasicPosition)
                    && FitnessFor(next, player) > PoorFitness
                    && !lineup.Contains(player.Id)
                )
                .MaxBy(player => ValueFor(next, player));
            if (better == null || ValueFor(next, better) <= ValueFor(next, here))
                continue;
            lineup[place] = better.Id;
            // The player who drops out may be better than a substitute checked before, so the check starts again.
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
