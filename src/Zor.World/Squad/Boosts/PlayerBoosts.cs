namespace Zor.World;

/// <summary>The effects of boosts on players of the user's club, or of his national team while he manages that.</summary>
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

    /// <summary>The bans that hold for the team's next match.</summary>
    private static OrderedDictionary<int, int>? NextBans
    {
        get
        {
            if (Country is { } country)
                return (country.Data!.CurrentCompetition() ?? country.Data.CurrentOrNextCompetition())?.Suspensions.MatchBan;
            var next = FixtureListHelpers.GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club)?.fixture;
            return MatchBans.Of(
                next?.competitiontype ?? (int)CompetitionType.League,
                next?.CompetitionID ?? 0,
                Game.CurrentUserClubAssociationID
            );
        }
    }

    /// <summary>The players of the team that the user manages now.</summary>
    public static IReadOnlyList<PlayerData> Squad =>
        (Country is { } country ? country.Data!.Squad.playerData : Game.CurrentUserClubData?.squad.playerData) ?? [];

    public static bool IsOwn(PlayerData player) => StatusOf(player) != null;

    /// <summary>The kinds of boost for a player. An injured one is treated, which also restores fitness.</summary>
    public static IEnumerable<BoostType> KindsFor(PlayerData player) =>
        Kinds.Where(kind => kind != (player.IsInjured ? BoostType.Fitness : BoostType.Injury));

    /// <summary>How many more boosts of a kind would still help a player.</summary>
    public static int NeededBy(PlayerData player, BoostType kind)
    {
        if (StatusOf(player) is not { } status)
            return 0;
        return kind switch
        {
            BoostType.Injury => player.IsInjured ? Treatments(player, status) : 0,
            BoostType.Fitness => player.IsInjured ? Treatments(player, status) : Steps(Full - status.Fitness, FitnessOfBoost),
            BoostType.Morale => Math.Max(0, PlayerData.MoraleMax - MoraleOf(player)),
            // A boost that would add less than a whole point is not offered, nor one that full chemistry doesn't need.
            BoostType.Chemistry => Enumerable
                .Range(0, Steps(Math.Floor(RoomForChemistry(status.Cohesion)), ChemistryOfBoost))
                .Count(given => status.Cohesion.TotalWith(given * ChemistryOfBoost) < Full),
            BoostType.Suspension => BansOf(player),
            _ => 0,
        };
    }

    /// <summary>A player's value after some boosts; for bans the matches that he would still miss.</summary>
    public static int After(PlayerData player, BoostType kind, int count)
    {
        if (StatusOf(player) is not { } status)
            return 0;
        return kind switch
        {
            BoostType.Morale => Math.Min(MoraleOf(player) + count, PlayerData.MoraleMax),
            BoostType.Chemistry => status.Cohesion.TotalWith(Math.Min(count * ChemistryOfBoost, RoomForChemistry(status.Cohesion))),
            BoostType.Suspension => Math.Max(0, BansOf(player) - count),
            _ => Math.Min(status.Fitness + count * FitnessOfBoost, Full),
        };
    }

    /// <summary>The injury after some boosts; null when he would be healed.</summary>
    public static Absence? After(Absence injury, int count) =>
        After(injury.Player, BoostType.Injury, count) < Full
        && injury.ReturnDate!.Value.AddDays(-DaysOfBoost * count) is var back
        && back > Game.GetInstance().CurrentDate
            ? injury with
            {
                ReturnDate = back,
            }
            : null;

    /// <summary>How many matches he is banned for where the next one is played.</summary>
    public static int BansOf(PlayerData player) => NextBans?.GetValueOrDefault(player.Id) ?? 0;

    /// <summary>Pays for a boost and gives it to a player, unless it would have no effect.</summary>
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
                    if (kind == BoostType.Suspension && Country == null)
                        ShortenOtherBans(player);
                    done();
                }
            );
    }

    /// <summary>Applies boosts that are paid for.</summary>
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
            case BoostType.Suspension when NextBans is { } bans:
                MatchBans.Serve(bans, player.Id, count);
                break;
        }
        AnalyticsController.LogEvent($"boost{NameOf(kind)}", EventParam.GameMode);
        if (kind == BoostType.Suspension)
            AnalyticsController.LogEvent("boostsuspension");
    }

    /// <summary>A boost that is bought for one player alone also takes a match off his bans elsewhere.</summary>
    private static void ShortenOtherBans(PlayerData player)
    {
        var game = Game.GetInstance();
        var all = game
            .g_competitions.Values.Select(competition => competition.MatchBan)
            .Prepend(game.g_association[Game.CurrentUserClubAssociationID].MatchBan);
        foreach (var bans in all.Where(bans => bans != NextBans))
            MatchBans.Serve(bans, player.Id);
    }

    /// <summary>The name of a boost in the events of the analytics service.</summary>
    internal static string NameOf(BoostType kind) => kind == BoostType.Injury ? "Heal" : $"{kind}";

    private static PlayerStatusInfo? StatusOf(PlayerData player) =>
        Country is { } country ? country.PlayerStatus.GetValueOrDefault(player.Id)
        : Game.CurrentUserClub != null && player.IsAtUserClub ? player.FindStatusInfo()
        : null;

    private static int MoraleOf(PlayerData player) =>
        Math.Min(player.Morale + (Country == null ? 0 : StatusOf(player)?.moraleBoost ?? 0), PlayerData.MoraleMax);

    private static int Steps(double room, int step) => Math.Max(0, (int)Math.Ceiling(room / step));

    /// <summary>How many treatments end an injury. It ends when no days are left or when he is fully fit.</summary>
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

    /// <summary>The points that boosts can still add; the user's trait makes more of each.</summary>
    private static double RoomForChemistry(PlayerTeamCohesion cohesion)
    {
        if (cohesion is InternationalPlayerTeamCohesion)
            return Full - cohesion.BoostAmount;
        var (_, matches, training) = PlayerTeamCohesion.PercentageDistribution;
        return training - cohesion.TrainingAmount + (matches - cohesion.MatchAmount);
    }

    /// <summary>
    /// Adds cohesion. At a club it counts as gained by training, and beyond the most that training can give, as gained in matches.
    /// </summary>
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
