namespace Zor.World;

/// <summary>What boosts do for the men of the user's club, or of his national team while he looks after that.</summary>
public static class PlayerBoosts
{
    private const int Full = 100;
    private const int FitnessOfBoost = 10,
        ChemistryOfBoost = 10,
        DaysOfBoost = 7;

    /// <summary>All kinds, in the order in which they are shown.</summary>
    public static readonly IReadOnlyList<BoostType> Kinds =
    [
        BoostType.Fitness,
        BoostType.Morale,
        BoostType.Chemistry,
        BoostType.Suspension,
        BoostType.Injury,
    ];

    private static ManagedAssociation? Country =>
        Shell.Mode == GameMode.International && Game.GetInstance().ManagesInternationalTeam
            ? InternationalController.Instance.ManagedAssociation
            : null;

    /// <summary>A pardon counts wherever a man of the club is banned, and for a country in what it plays next.</summary>
    private static IEnumerable<OrderedDictionary<int, int>> AllBans =>
        Country is { } country
            ? (country.Data!.CurrentCompetition() ?? country.Data.CurrentOrNextCompetition()) is { } next
                ? [next.Suspensions.MatchBan]
                : []
            : Game.GetInstance()
                .g_competitions.Values.Select(competition => competition.MatchBan)
                .Prepend(Game.GetInstance().g_association[Game.CurrentUserClubAssociationID].MatchBan);

    /// <summary>Those whom the user leads now.</summary>
    public static IReadOnlyList<PlayerData> Squad =>
        (Country is { } country ? country.Data!.Squad.playerData : Game.CurrentUserClubData?.squad.playerData) ?? [];

    public static bool IsOwn(PlayerData player) => StatusOf(player) != null;

    /// <summary>The kinds for one man: whoever is injured is treated, and gets fitter by that.</summary>
    public static IEnumerable<BoostType> KindsFor(PlayerData player) =>
        Kinds.Where(kind => kind != (player.IsInjured ? BoostType.Fitness : BoostType.Injury));

    /// <summary>How many boosts of a kind a player can still profit from.</summary>
    public static int NeededBy(PlayerData player, BoostType kind)
    {
        if (StatusOf(player) is not { } status)
            return 0;
        return kind switch
        {
            BoostType.Injury => player.IsInjured ? Treatments(player, status) : 0,
            BoostType.Fitness => player.IsInjured ? Treatments(player, status) : Steps(Full - status.Fitness, FitnessOfBoost),
            BoostType.Morale => Math.Max(0, PlayerData.MoraleMax - MoraleOf(player)),
            // Nobody pays for less than a point.
            BoostType.Chemistry => Steps(Math.Floor(RoomForChemistry(status.Cohesion)), ChemistryOfBoost),
            BoostType.Suspension => BansOf(player),
            _ => 0,
        };
    }

    /// <summary>Where some boosts would bring a player: what he then has of a thing, or the matches that he would still miss.</summary>
    public static int After(PlayerData player, BoostType kind, int count)
    {
        if (StatusOf(player) is not { } status)
            return 0;
        return kind switch
        {
            BoostType.Morale => Math.Min(MoraleOf(player) + count, PlayerData.MoraleMax),
            BoostType.Chemistry => (int)(
                status.Cohesion.Total + Math.Min(count * ChemistryOfBoost, Math.Max(0, RoomForChemistry(status.Cohesion)))
            ),
            BoostType.Suspension => Math.Max(0, BansOf(player) - count),
            _ => Math.Min(status.Fitness + count * FitnessOfBoost, Full),
        };
    }

    /// <summary>What is left of an injury after some boosts; null once he is healed.</summary>
    public static Absence? After(Absence injury, int count) =>
        After(injury.Player, BoostType.Injury, count) < Full
        && injury.ReturnDate!.Value.AddDays(-DaysOfBoost * count) is var back
        && back > Game.GetInstance().CurrentDate
            ? injury with
            {
                ReturnDate = back,
            }
            : null;

    /// <summary>The matches that he still has to miss, in the competition in which they are most.</summary>
    public static int BansOf(PlayerData player) => AllBans.Select(bans => bans.GetValueOrDefault(player.Id)).DefaultIfEmpty().Max();

    /// <summary>Pays for boosts and gives them to a player. Nobody pays for what would do nothing.</summary>
    public static void Buy(PlayerData player, BoostType kind, Action done)
    {
        if (NeededBy(player, kind) > 0)
            CustomerDataController.ConsumeItem(
                1,
                0,
                "playerBoost",
                () =>
                {
                    Give(player, kind, 1);
                    done();
                }
            );
    }

    /// <summary>What boosts that are paid for do.</summary>
    internal static void Give(PlayerData player, BoostType kind, int count)
    {
        if (StatusOf(player) is not { } status || count <= 0)
            return;
        switch (kind)
        {
            case BoostType.Fitness or BoostType.Injury:
                player.ApplyFitnessBoost(count * FitnessOfBoost, status);
                if (player.IsInjured)
                    Treat(player, status, count);
                break;
            case BoostType.Morale:
                player.ApplyMoraleBoost(count, status);
                break;
            case BoostType.Chemistry:
                GiveChemistry(status.Cohesion, count * ChemistryOfBoost);
                break;
            case BoostType.Suspension:
                foreach (var bans in AllBans)
                    MatchBans.Serve(bans, player.Id, count);
                break;
        }
        AnalyticsController.LogEvent($"boost{NameOf(kind)}", EventParam.GameMode);
        if (kind == BoostType.Suspension)
            AnalyticsController.LogEvent("boostsuspension");
    }

    /// <summary>What events call it.</summary>
    internal static string NameOf(BoostType kind) => kind == BoostType.Injury ? "Heal" : $"{kind}";

    private static PlayerStatusInfo? StatusOf(PlayerData player) =>
        Country is { } country ? country.PlayerStatus.GetValueOrDefault(player.Id)
        : Game.CurrentUserClub != null && player.IsAtUserClub ? player.FindStatusInfo()
        : null;

    private static int MoraleOf(PlayerData player) =>
        Math.Min(player.Morale + (Country == null ? 0 : StatusOf(player)?.moraleBoost ?? 0), PlayerData.MoraleMax);

    private static int Steps(double room, int step) => Math.Max(0, (int)Math.Ceiling(room / step));

    /// <summary>It ends when its time is up, or when he is wholly fit.</summary>
    private static int Treatments(PlayerData player, PlayerStatusInfo status) =>
        Math.Max(1, Math.Min(Steps(player.InjuryDaysLeft, DaysOfBoost), Steps(Full - status.Fitness, FitnessOfBoost)));

    private static void Treat(PlayerData player, PlayerStatusInfo status, int count)
    {
        var register = Game.GetInstance().g_injuredPlayers;
        if (status.Fitness >= Full)
            register.Recovered(player.Id);
        else
            register.ReduceInjuryLength(player.Id, -DaysOfBoost * count);
    }

    private static double RoomForChemistry(PlayerTeamCohesion cohesion)
    {
        if (cohesion.Total >= Full)
            return 0;
        if (cohesion is InternationalPlayerTeamCohesion)
            return Full - cohesion.Total;
        var (_, matches, training) = PlayerTeamCohesion.PercentageDistribution;
        return Math.Min(Full - cohesion.Total, training - cohesion.TrainingAmount + (matches - cohesion.MatchAmount));
    }

    /// <summary>A club's men get it as if they had trained, and what is too much for that as if they had played.</summary>
    private static void GiveChemistry(PlayerTeamCohesion cohesion, float points)
    {
        if (cohesion is InternationalPlayerTeamCohesion)
        {
            cohesion.AlterBoostAmount(points);
            return;
        }
        float trained = Math.Min(points, PlayerTeamCohesion.PercentageDistribution.Training - cohesion.TrainingAmount);
        cohesion.AlterTrainingCohesion(trained);
        cohesion.AlterTacticsCohesion(points - trained);
    }
}
