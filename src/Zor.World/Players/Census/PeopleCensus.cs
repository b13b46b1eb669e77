namespace Zor.World;

/// <summary>
/// Counts the players of a career every year and reports when their numbers, ages or ratings have changed too much. For developers.
/// </summary>
public sealed class PeopleCensus(Game game, WorldFigures figures)
{
    /// <summary>
    /// Retirements are only judged after so many months, since a career may begin in the middle of other countries' seasons.
    /// </summary>
    private const int MonthsOfSeason = 11;

    /// <summary>Smaller groups are not compared, since their size varies by chance.</summary>
    private const int FewTalents = 400;

    private const int SummerMonth = 7;

    private const int TwoGroups = 2;

    /// <summary>
    /// The month of the yearly count. By then all countries of Europe have begun their season, and new players have a club.
    /// </summary>
    private const int Month = 8;

    private const int WinterMonth = 1;

    private const int Day = 10;

    private const int BestClubs = 50;
    private const int OutfieldOfEleven = 10;
    private const int Great = 85,
        Outstanding = 95;

    private readonly HashSet<int> retired = [];
    private int nextId = game.g_player_respawnprofile.firstRespawnPlayerId;
    private int releases;

    public List<PeopleCount> Counts { get; } = [];

    public List<RunFinding> Findings { get; } = [];

    /// <summary>Whether this is the hour of the yearly count.</summary>
    public static bool IsDue(DateTime now) => now is { Month: Month, Day: Day, Hour: 0 };

    /// <summary>The next day on which something is counted, or the first of the next month.</summary>
    public static DateTime NextStop(DateTime today) =>
        today is { Month: WinterMonth or SummerMonth or Month, Day: < Day }
            ? new DateTime(today.Year, today.Month, Day)
            : TimeDateHelpers.GetStartOfMonth(today).AddMonths(1);

    /// <summary>Notes how many players have no club while transfers are possible: poor clubs depend on them.</summary>
    public void NoteFreeAgents()
    {
        if (game.CurrentDate.Month is SummerMonth or WinterMonth)
            figures.Note(
                game.CurrentDate.Month == SummerMonth ? WorldFigure.FreeInSummer : WorldFigure.FreeInWinter,
                game.CurrentDate.Year,
                game.ActivePlayers.All.Count(player => player.IsFreeAgent)
            );
    }

    public PeopleCount Count()
    {
        var active = game.ActivePlayers.All;
        var ages = active.ConvertAll(player => player.Age);
        var ratings = active.ConvertAll(player => (int)player.RatingQuick);
        var squads = game.g_ClubData.Values.Select(club => club.squad.Count).ToList();
        var gone = game.g_PlayerData.Values.Where(player => player.IsRetired && retired.Add(player.Id)).ToList();
        var made = Enumerable.Range(nextId, game.g_PlayerData_NextPlayerID - nextId).Select(Game.playerData).ToList();
        int released = game.transfersControllerInstance.HistoryManager.Releases;
        var count = new PeopleCount
        {
            Date = game.CurrentDate,
            Active = active.Count,
            FreeAgents = active.Count(player => player.IsFreeAgent),
            MeanAge = ages.Average(),
            Oldest = ages.Max(),
            Under21 = ages.Count(age => age < 21) / (double)ages.Count,
            From30 = ages.Count(age => age >= 30) / (double)ages.Count,
            MeanRating = ratings.Average(),
            Rated80 = ratings.Count(rating => rating >= 80),
            Rated85 = ratings.Count(rating => rating >= 85),
            Rated90 = ratings.Count(rating => rating >= 90),
            Rated95 = ratings.Count(rating => rating >= 95),
            Talents = CountTalents(active),
            MeanPotential = active.Average(player => player.GeneratedPotential),
            MeanWage = active.Where(player => player.HasClub).Average(player => player.Contract.Wage),
            Retired = gone.Count,
            Followed = gone.Count == 0 ? 1 : gone.Count(player => player.IsRespawned) / (double)gone.Count,
            Made = made.Count,
            Emergencies = made.Count(player => player.AgeAtDate(player.RespawnDate) == PlayerRespawnController.InstantRespawnAge),
            ContractsEnded = released - releases,
            SmallestSquad = squads.Min(),
            MeanSquad = squads.Average(),
            LargestSquad = squads.Max(),
        };
        nextId = game.g_PlayerData_NextPlayerID;
        releases = released;
        if (Counts.Count > 0)
            NoteStars(active);
        Compare(count);
        Counts.Add(count);
        return count;
    }

    /// <summary>Uses today's ratings, since the ones cached for young players can be a year old.</summary>
    private void NoteStars(List<PlayerData> active)
    {
        var great = active.FindAll(player => player.Rating >= Great);
        Note(WorldFigure.GreatBoys, great.Count(player => player.Age <= 20));
        Note(WorldFigure.GreatYoungMen, great.Count(player => player.Age is > 20 and <= 25));
        Note(WorldFigure.GreatestMen, great.Count(player => player.Rating >= Outstanding));
        var elevens = game
            .g_ClubData.Values.OrderByDescending(club => club.AverageRatingPrecise)
            .Take(BestClubs)
            .SelectMany(BestEleven)
            .ToList();
        Note(WorldFigure.YoungInBestElevens, elevens.Count(player => player.Age < 21));
        Note(WorldFigure.AgeOfBestElevens, elevens.Average(player => player.Age));

        void Note(WorldFigure figure, double value) => figures.Note(figure, game.CurrentDate.Year, value);
    }

    private static IEnumerable<PlayerData> BestEleven(Club club)
    {
        var best = club.squad.playerData.OrderByDescending(player => player.Rating).ToList();
        return best.Where(player => player.IsGoalKeeper).Take(1).Concat(best.Where(player => !player.IsGoalKeeper).Take(OutfieldOfEleven));
    }

    private static IReadOnlyList<int[]> CountTalents(List<PlayerData> active)
    {
        var talents = Enum.GetValues<eRatingBand>().Select(_ => new int[TwoGroups]).ToArray();
        foreach (var player in active)
            if (PlayerRespawnProfile.GetRespawnProfileAgeCategory(player.Age) is >= 0 and var group)
                talents[(int)RatingBand.Calculate(player.SupposedPotential)][group]++;
        return talents;
    }

    private void Compare(PeopleCount now)
    {
        if (Counts.Count == 0)
        {
            Expect(now.Made == 0, $"{now.Made} players had to be made on the first day");
            return;
        }
        var first = Counts[0];
        Expect(
            now.Active == Counts[^1].Active + now.Made - now.Retired,
            $"{now.Active} players are active, but {Counts[^1].Active} were, {now.Made} came and {now.Retired} went"
        );
        Within("active players against the start", now.Active / (double)first.Active, 0.97, 1.15);
        if (now.Date > Counts[^1].Date.AddMonths(MonthsOfSeason))
            Within("share of players who retired", now.Retired / (double)now.Active, 0.02, 0.10);
        // Retired players without a club are only replaced while there are too few free players.
        Within("share of the retired who were followed", now.Followed, 0.85, 1);
        Within("mean age", now.MeanAge, 23.5, 27);
        Within("age of the oldest", now.Oldest, 0, 43);
        Within("mean rating against the start", now.MeanRating - first.MeanRating, -4, 4);
        Within("players rated 85 and more against the start", now.Rated85 / (double)first.Rated85, 0.70, 1.60);
        Within("mean wage against the start", now.MeanWage / first.MeanWage, 0.75, 1.25);
        CompareTalents();
        Within("smallest squad", now.SmallestSquad, 15, 45);
        Within("largest squad", now.LargestSquad, 15, 45);
        Within("mean squad", now.MeanSquad, 26, 32);

        // New players replace retired ones, so an age group that is too small on the first day stays too small for decades.
        void CompareTalents()
        {
            const int Greatest = (int)eRatingBand._90_94;
            // The shipped data describes the world in July. A career that begins in January is only comparable after its first summer.
            var start = first.Date.Month >= SummerMonth ? first : Counts.ElementAtOrDefault(2) ?? now;
            for (int band = 0; band < Greatest; band++)
            for (int group = 0; group < TwoGroups; group++)
                if (start.Talents[band][group] >= FewTalents)
                    Within(
                        $"talents {(group == 0 ? "under 19" : "of 19 to 21")} with potential {RatingBand.RatingBandToString((eRatingBand)band)} against the start",
                        now.Talents[band][group] / (double)start.Talents[band][group],
                        // An age group may be a tenth smaller by chance alone.
                        0.75,
                        1.25
                    );
            if (start.Talents.Skip(Greatest).Sum(groups => groups.Sum()) is > 0 and var great)
                Within("greater talents against the start", now.Talents.Skip(Greatest).Sum(groups => groups.Sum()) / (double)great, 0.5, 2);
        }

        void Within(string what, double value, double least, double most) =>
            Expect(
                value >= least && value <= most,
                string.Create(CultureInfo.InvariantCulture, $"{what} is {value:0.###}, not {least} to {most}")
            );

        void Expect(bool holds, string finding)
        {
            if (!holds)
                Findings.Add(new RunFinding(now.Date, finding));
        }
    }
}
