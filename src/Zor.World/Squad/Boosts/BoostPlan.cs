namespace Zor.World;

/// <summary>Boosts that the user means to give to some of his men. They are paid for together.</summary>
/// <param name="isForOne">Whoever looks after one man alone has a boost free each day.</param>
public sealed class BoostPlan(bool isForOne = false)
{
    /// <summary>What a man needs first when there are too few boosts for all.</summary>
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

    /// <summary>How many of them cost nothing.</summary>
    public int Free => isForOne && FreeHelp.IsAvailable(FreeHelp.Kind.Boost) ? 1 : 0;

    /// <summary>What the user has beyond those.</summary>
    public int Available => CustomerDataController.Boosts + Free - Pending;

    public int CountOf(PlayerData player, BoostType kind) => chosen.GetValueOrDefault((player, kind));

    public bool CanAdd(PlayerData player, BoostType kind) => CountOf(player, kind) < PlayerBoosts.NeededBy(player, kind);

    /// <summary>One more; who has none left is told where they come from.</summary>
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

    /// <summary>All that a player can use, as far as the user's boosts go. Where nothing can be added he is told why.</summary>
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

    /// <summary>Pays for all of them and gives them.</summary>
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
