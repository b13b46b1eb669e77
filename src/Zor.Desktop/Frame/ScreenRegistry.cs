using System.Reflection;

namespace Zor.Desktop;

/// <summary>The pages that exist, by number. Buttons that lead to any other page are hidden.</summary>
public sealed class ScreenRegistry
{
    /// <summary>Facilities and their pages. A facility without a page of its own opens the first of them.</summary>
    // csharpier-ignore
    private static readonly Dictionary<int, int[]> Facilities = new()
    {
        [Constants.TRAINING_SCREEN] = [Constants.TRAINING_DRILLS_SCREEN, Constants.TRAINING_REPORTS_SCREEN, Constants.TRAINING_UPGRADES_SCREEN],
        [Constants.SCOUT_SCREEN] = [Constants.SCOUT_ASSIGNMENTS_SCREEN, Constants.SCOUT_REPORTS_SCREEN, Constants.SCOUT_UPGRADES_SCREEN],
        [Constants.YOUTH_SCREEN] = [Constants.YOUTH_PLAYERS_SCREEN, Constants.YOUTH_REPORTS_SCREEN, Constants.YOUTH_UPGRADES_SCREEN],
        [Constants.CLUBZONE_SCREEN] = [Constants.CLUBZONE_ACTIONS_SCREEN, Constants.CLUBZONE_REPORTS_SCREEN, Constants.CLUBZONE_UPGRADE_SCREEN],
        [Constants.STADIUM_SCREEN] = [Constants.FACILITIES_OVERVIEW_SCREEN, Constants.STADIUM_SCREEN],
    };

    /// <summary>Groups whose tabs stand in another order than the one in which the rules list them.</summary>
    private static readonly int[][] TabOrders =
    [
        [Constants.WORLD_NEWS_SCREEN, Constants.CLUB_OVERVIEW_SCREEN, Constants.INBOX_SCREEN],
        [Constants.INTERNATIONAL_WORLD_NEWS_SCREEN, Constants.INTERNATIONAL_OVERVIEW_SCREEN, Constants.INTERNATIONAL_INBOX_SCREEN],
        [Constants.SQUAD_LIST_SCREEN, Constants.SQUAD_STATS_SCREEN, Constants.SQUAD_REPORTS_SCREEN, Constants.ASSISTANT_SCREEN],
        [Constants.TACTICS_SCREEN, Constants.TACTICS_INSTRUCTIONS_SCREEN, Constants.TACTICS_SQUAD_SCREEN],
        .. Facilities.Values,
    ];

    private readonly Dictionary<int, (Type Page, ScreenAttribute Entry)> pages;

    public ScreenRegistry(params IEnumerable<Type> types) =>
        pages = types
            .SelectMany(type => type.GetCustomAttributes<ScreenAttribute>().Select(entry => (type, entry)))
            .ToDictionary(page => page.entry.Id);

    /// <summary>Every page of the game.</summary>
    public static ScreenRegistry All { get; } = new(typeof(ScreenRegistry).Assembly.GetTypes());

    public bool Has(int screenID) => pages.ContainsKey(PageFor(screenID));

    /// <summary>The page that opens for a number. For a facility without a page of its own, that is the first page inside it.</summary>
    public int PageFor(int screenID) =>
        !pages.ContainsKey(screenID)
        && Facilities.TryGetValue(screenID, out int[]? inside)
        && Array.Find(inside, pages.ContainsKey) is not 0 and var first
            ? first
            : screenID;

    public bool IsFullWindow(int screenID) => pages.TryGetValue(screenID, out var page) && page.Entry.IsFullWindow;

    public bool HasContinue(int screenID) => !pages.TryGetValue(screenID, out var page) || page.Entry.HasContinue;

    public bool IsAboutOne(int screenID) => pages.TryGetValue(screenID, out var page) && page.Entry.IsAboutOne;

    /// <summary>Whether the page is shut because the user leads no club. The pages of his country stay open.</summary>
    public bool IsShut(int screenID) =>
        Game.CurrentUserClub == null && UI.IsClubMode && pages.TryGetValue(PageFor(screenID), out var page) && page.Entry.IsOfOwnClub;

    public GamePage Create(int screenID) => (GamePage)Activator.CreateInstance(pages[screenID].Page)!;

    /// <summary>The pages that have tabs beside this one, itself included; empty for a page that stands alone.</summary>
    public IReadOnlyList<int> TabsOf(int screenID)
    {
        // The other tabs belong to his club, and would take him away from his country.
        if (screenID == Constants.MANAGER_SCREEN && !UI.IsClubMode)
            return [];
        if (Array.Find(TabOrders, order => order.Contains(screenID)) is { } order)
            return order.Where(pages.ContainsKey).ToList();
        var (isGrouped, group) = Constants.GetScreenGroup(screenID);
        return isGrouped ? Constants.GetScreenGroupMembers(group)!.Select(id => (int)id).Where(Has).ToList() : [];
    }
}
