namespace Zor.World;

/// <summary>Boosts that the user has chosen for his players and not paid for yet. He pays for all of them together.</summary>
/// <param name="isForOne">Whether the boosts are for one player alone. Then one boost a day is free.</param>
public sealed class BoostPlan(bool isForOne = false)
{
    /// <summary>The order in which a player gets boosts when there are too few for everything.</summary>
    private static readonly BoostType[] ByNeed =
    [
        BoostType.Injury,
        BoostType.Fitness,
        BoostType.Chemistry,
        BoostType.Morale,
        BoostType.Suspension,
    ];

    private readonly Dictionary<(PlayerData Player, BoostType Kind), int> chosen = [];

    public int Pending => chosen.Values.Sum();

    /// <summary>How many of the boosts are free.</summary>
    public int Free => isForOne && FreeHelp.IsAvailable(FreeHelp.Kind.Boost) ? 1 : 0;

    /// <summary>How many more boosts the user can choose.</summary>
    public int Available => CustomerDataController.Boosts + Free - Pending;

    public int CountOf(PlayerData player, BoostType kind) => chosen.GetValueOrDefault((player, kind));

    public bool CanAdd(PlayerData player, BoostType kind) => CountOf(player, kind) < PlayerBoosts.NeededBy(player, kind);

    /// <summary>Adds one boost. If the user has none left, he sees where to get more.</summary>
    public void Add(PlayerData player, BoostType kind)
    {
        if (!CanAdd(player, kind))
            return;
        if (Available > 0)
            chosen[(player, kind)] = CountOf(player, kind) + 1;
        else
            CustomerDataController.ShowNotEnoughModal(isCredits: false, Pending + 1 - Free);
    }

    public void Remove(PlayerData player, BoostType kind)
    {
        int count = CountOf(player, kind);
        if (count > 1)
            chosen[(player, kind)] = count - 1;
        else
            chosen.Remove((player, kind));
    }

    /// <summary>Adds all boosts that a player can use, as far as the user has them. If none can be added, he sees why.</summary>
    public void AddAll(PlayerData player)
    {
        int needed = PlayerBoosts.KindsFor(player).Sum(kind => PlayerBoosts.NeededBy(player, kind) - CountOf(player, kind));
        if (needed <= 0)
        {
            Helpers.ShowToast(Translation.GetText("boosts-all-at-best", ("Player", player.GetSurname(true))));
            return;
        }
        if (Available <= 0)
        {
            CustomerDataController.ShowNotEnoughModal(isCredits: false, Pending + needed - Free);
            return;
        }
        foreach (var kind in ByNeed.Intersect(PlayerBoosts.KindsFor(player)))
        {
            int more = Math.Min(PlayerBoosts.NeededBy(player, kind) - CountOf(player, kind), Available);
            if (more > 0)
                chosen[(player, kind)] = CountOf(player, kind) + more;
        }
    }

    public void Clear() => chosen.Clear();

    /// <summary>Pays for the chosen boosts and applies them.</summary>
    public void Apply(Action done)
    {
        if (Pending == 0)
            return;
        var given = chosen.ToList();
        bool isFree = Free > 0;
        if (Free == 0)
            CustomerDataController.ConsumeItem(Pending, 0, "squadBoosts", Give);
        else if (Pending == Free)
            FreeHelp.Take(FreeHelp.Kind.Boost, Give);
        else
            FreeHelp.Take(FreeHelp.Kind.Boost, () => CustomerDataController.ConsumeItem(Pending - 1, 0, "squadBoosts", Give));

        void Give()
        {
            if (isFree)
                AnalyticsController.LogEvent($"adReward_boost{PlayerBoosts.NameOf(given[0].Key.Kind)}");
            foreach (var ((player, kind), count) in given)
                PlayerBoosts.Give(player, kind, count);
            Clear();
            done();
        }
    }
}
