using System.Reflection;

namespace Zor.Desktop;

/// <summary>Which pages there are. What leads to a page that is not here is not shown.</summary>
public sealed class ScreenRegistry
{
    /// <summary>Groups whose tabs stand in another order than rules count them in.</summary>
    private static readonly int[][] TabOrders =
    [
        [Constants.WORLD_NEWS_SCREEN, Constants.CLUB_OVERVIEW_SCREEN, Constants.INBOX_SCREEN],
        [Constants.SQUAD_LIST_SCREEN, Constants.SQUAD_STATS_SCREEN, Constants.SQUAD_REPORTS_SCREEN],
        [Constants.TACTICS_SCREEN, Constants.TACTICS_INSTRUCTIONS_SCREEN, Constants.TACTICS_SQUAD_SCREEN],
    ];

    private readonly Dictionary<int, (Type Page, ScreenAttribute Entry)> pages;

    public ScreenRegistry(params IEnumerable<Type> types) =>
        pages = types.SelectMany(type => type.GetCustomAttributes<ScreenAttribute>().Select(entry => (type, entry))).ToDictionary(page => page.entry.Id);

    /// <summary>Every page of the game.</summary>
    public static ScreenRegistry All { get; } = new(typeof(ScreenRegistry).Assembly.GetTypes());

    public bool Has(int screenID) => pages.ContainsKey(screenID);

    public bool IsFullWindow(int screenID) => pages.TryGetValue(screenID, out var page) && page.Entry.IsFullWindow;

    public bool HasContinue(int screenID) => !pages.TryGetValue(screenID, out var page) || page.Entry.HasContinue;

    public GamePage Create(int screenID) => (GamePage)Activator.CreateInstance(pages[screenID].Page)!;

    /// <summary>The pages beside this one, itself included; nothing for a page that stands alone.</summary>
    public IReadOnlyList<int> TabsOf(int screenID)
    {
        var (isGrouped, group) = Constants.GetScreenGroup(screenID);
        if (!isGrouped)
            return [];
        var members = Array.Find(TabOrders, order => order.Contains(screenID)) ?? Constants.GetScreenGroupMembers(group)!.Select(id => (int)id);
        return members.Where(Has).ToList();
    }
}
