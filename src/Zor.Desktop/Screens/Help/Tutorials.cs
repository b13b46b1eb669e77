using static Zor.Core.Constants;
using static Zor.Core.Translation;
using static Zor.Desktop.TutorialPosition;

namespace Zor.Desktop;

/// <summary>Every tutorial of the game, and the pages that each belongs to.</summary>
// csharpier-ignore
public static class Tutorials
{
    // Those of dialogs and of their pages have no number to be found by.
    public static readonly Tutorial LiveBidsReceive = new(
        Key("live-transfers"),
        new(Key("tut-livebid-receive-1-1"), TopRightSmall, "Bids"),
        new(Key("tut-livebid-receive-1-2"), TopRightSmall, "Bids"),
        new(Key("tut-livebid-receive-1-3"), TopRightSmall),
        new(Key("tut-livebid-receive-2a-1"), TopRightSmall, "Appeal"),
        new(Key("tut-livebid-receive-2a-2"), TopRightSmall, "Appeal"),
        new(Key("tut-livebid-receive-2b-1"), TopRightSmall, "Bids"),
        new(Key("tut-livebid-receive-2b-2"), TopRightSmall, "Bids"),
        new(Key("tut-livebid-receive-2b-3"), TopRightSmall, "Bids"),
        new(Key("tut-livebid-receive-3-1"), TopRightSmall, "Answer"),
        new(Key("tut-livebid-receive-3-2"), TopRightSmall, "Answer"),
        new(Key("tut-livebid-receive-4-1"), TopRightSmall, "DemandMore"),
        new(Key("tut-livebid-receive-4-2"), TopRightSmall, "DemandMore"),
        new(Key("tut-livebid-receive-4-3"), TopRightSmall, "DemandMore"),
        new(Key("tut-livebid-receive-5-1"), TopRightSmall, "EndAuction"),
        new(Key("tut-livebid-receive-5-2"), TopRightSmall, "EndAuction")
    )
    {
        IsOverAnotherModal = true,
    };

    public static readonly Tutorial LiveBidsSend = new(
        Key("live-transfers"),
        Key("tut-livebid-send-1-1"),
        Key("tut-livebid-send-1-2"),
        new(Key("tut-livebid-send-2"), BottomCentre, "Saying"),
        new(Key("tut-livebid-send-3"), BottomRight, "InterestedClubs"),
        new(Key("tut-livebid-send-4a"), BottomRight, "Auction"),
        new(Key("tut-livebid-send-4b-1"), BottomRight, "Auction"),
        new(Key("tut-livebid-send-4b-2"), BottomRight, "Auction"),
        new(Key("tut-livebid-send-5-1"), MiddleLeft, "NumPad"),
        new(Key("tut-livebid-send-5-2"), MiddleLeft, "NumPad")
    )
    {
        IsOverAnotherModal = true,
    };

    public static readonly Tutorial FinanceGraphs = new(
        Key("finances"),
        new(Key("tut-definition-E0-a"), TopRightSmall),
        new(Key("tut-definition-E0-b"), TopRightSmall),
        new(Key("tut-definition-E0-c"), TopRightSmall)
    );

    public static readonly Tutorial Shop = new(
        Key("shop"),
        Key("tut-10-1a"),
        Key("tut-10-1c"),
        Key("tut-freepack-time"),
        Key("tut-definition-A0-c")
    )
    {
        IsOverAnotherModal = true,
    };

    public static readonly Tutorial ShopBundles = new(Key("bundles"), Key("tut-definition-O1-a"), Key("tut-definition-O1-b"))
    {
        IsOverAnotherModal = true,
    };

    public static readonly Tutorial ShopCredits = new(Key("upgrades-zor-credits"), Key("tut-10-1d"), Key("tut-10-1b"))
    {
        IsOverAnotherModal = true,
    };

    public static readonly Tutorial ShopCash = new(Key("cash"), Key("tut-definition-O3-a"), Key("tut-definition-O3-b"))
    {
        IsOverAnotherModal = true,
    };

    public static readonly Tutorial ShopSpotlight = new(Key("spotlight"), Key("tut-definition-O4-a"), Key("tut-definition-O4-b"))
    {
        IsOverAnotherModal = true,
    };

    public static readonly Tutorial ShopBoosts = new(Key("boosts"), Key("tut-definition-F1-b"), Key("tut-definition-F1-c"))
    {
        IsOverAnotherModal = true,
    };

    private static readonly (int[] Screens, Tutorial Tutorial)[] Pages =
    [
        (
            [SPLASH_SCREEN, CLUB_PICKER_SCREEN, NEW_GAME_DATA_PACK_SCREEN],
            new(Key("club-select-screen"), Key("tut-definition-N0-a"), Key("tut-definition-N0-b"))
        ),
        (
            [WORLD_NEWS_SCREEN],
            new(Key("world-news"), new(Key("tut-definition-A0-f"), BottomCentre, "NewsTabs"), Key("tut-definition-A0-g"))
        ),
        (
            [CLUB_OVERVIEW_SCREEN],
            new(
                Key("overview"),
                Key("tut-definition-A0-a"),
                Key("tut-definition-A0-b"),
                new(Key("tut-3-1b"), MiddleCentre, "SideBar"),
                new(Key("tut-3-1c"), MiddleCentre, "ContinueBtn"),
                new(Key("tut-task-list"), MiddleCentre, "Tasks"),
                new(Key("tut-extra-help"), MiddleCentre, "TopBar/ToolTip"),
                Key("tut-definition-A0-c")
            )
        ),
        ([WORLD_SCREEN], new(Key("search"), Key("tut-definition-P0-d"))),
        ([SEARCH_SCREEN], new(Key("search"), Key("tut-definition-P0-a"))),
        ([SHOP_HOME_SCREEN], Shop),
        (
            [SQUAD_LIST_SCREEN],
            new(
                Key("faq-5-t"),
                Key("tut-definition-B0-a"),
                Key("tut-definition-B0-b"),
                new(Key("tut-definition-B0-c"), MiddleCentre, "SquadOptions"),
                Key("tut-4-2b"),
                Key("tut-definition-A0-c")
            )
        ),
        (
            [TRAINING_SCREEN, TRAINING_UPGRADES_SCREEN],
            new(
                Key("training"),
                Key("tut-definition-I0-a-1"),
                Key("tut-definition-I0-a-2"),
                new(Key("tut-definition-I1-a"), MiddleLeft, "UpgradePanel"),
                new(Key("tut-definition-I1-b"), MiddleLeft, "UpgradePanel"),
                Key("tut-definition-zor22-a")
            )
        ),
        (
            [TACTICS_SCREEN],
            new(
                Key("tactics"),
                new(Key("tut-definition-F0-a"), MiddleRightSmall, "LineUp"),
                new(Key("tut-definition-F0-b"), MiddleRightSmall, "LineUp"),
                new(Key("tut-definition-F1-a"), MiddleRight, "TeamChemistry"),
                new(Key("tut-definition-F1-b"), MiddleRight, "BoostsButton"),
                new(Key("tut-definition-F1-c"), MiddleRight, "BoostsButton"),
                new(Key("tut-definition-F1-d-1"), MiddleRight, "FormationButton"),
                new(Key("tut-definition-F1-d-2"), MiddleRightSmall, "LineUp"),
                new(Key("tut-definition-F1-e"), MiddleRight, "RolesButton"),
                new(Key("tut-definition-F1-f"), MiddleRight, "SaveFormation"),
                Key("tut-definition-A0-c")
            )
        ),
        (
            [MANAGER_SCREEN],
            new(
                Key("manager"),
                new(Key("tut-definition-C1-a"), MiddleRight, "ManagerCard"),
                new(Key("tut-definition-C1-b"), MiddleRight, "ManagerAttributes"),
                new(Key("tut-definition-C1-c"), MiddleLeftSmall, "ManagerTraits"),
                new(Key("tut-definition-C1-d"), MiddleLeftSmall, "ManagerPoints"),
                new(Key("tut-definition-C1-e"), MiddleLeftSmall, "ManagerTraits"),
                new(Key("tut-definition-zor22-b"), MiddleRight, "ManagerAttributes"),
                Key("tut-definition-A0-c")
            )
        ),
        ([MATCHDAY_RESULTS_SCREEN], new(Key("fixtures"), Key("tut-definition-G0-d"), Key("tut-4-3b"))),
        (
            [SCOUT_SCREEN, SCOUT_UPGRADES_SCREEN],
            new(
                Key("scouting"),
                Key("tut-definition-K0-a-1"),
                Key("tut-definition-K0-a-2"),
                new(Key("tut-definition-K1-a"), MiddleLeft, "UpgradePanel"),
                new(Key("tut-definition-K1-b"), MiddleLeft, "UpgradePanel"),
                Key("tut-definition-zor22-a")
            )
        ),
        (
            [INBOX_SCREEN],
            new(
                Key("inbox"),
                new(Key("tut-definition-A0-d"), MiddleRight, "InboxList"),
                new(Key("tut-definition-A0-e"), MiddleLeftSmall, "MessageDetails")
            )
        ),
        (
            [PLAYER_PROFILE_SCREEN, UNMANAGED_PLAYER_PROFILE_SCREEN],
            new(
                Key("player-profile"),
                new(Key("tut-definition-T0-a-1"), BottomCentre, "PlayerRating"),
                new(Key("tut-definition-T0-a-2"), BottomCentre, "NavigationBar"),
                new(Key("tut-definition-T0-a-3"), BottomCentre, "PlayerActions")
            )
        ),
        ([UNMANAGED_OVERVIEW_SCREEN, OPPOSITION_CLUB_OVERVIEW_SCREEN], new(Key("club-profile"), Key("tut-definition-U0-a"))),
        (
            [UNMANAGED_SCHEDULE_SCREEN],
            new(Key("schedule"), Key("tut-definition-D0-a"), Key("tut-definition-D0-b"), Key("tut-definition-D0-d"))
        ),
        (
            [CLUB_TRANSFERS_SCREEN],
            new(Key("club-transfers"), Key("tut-definition-H0-b"), Key("tut-definition-H0-a"), Key("tut-definition-H0-c"))
        ),
        (
            [YOUTH_SCREEN, YOUTH_UPGRADES_SCREEN],
            new(
                Key("youth"),
                Key("tut-definition-M0-a"),
                new(Key("tut-definition-M1-a"), MiddleLeft, "UpgradePanel"),
                new(Key("tut-definition-M1-b"), MiddleLeft, "UpgradePanel"),
                Key("tut-definition-zor22-a")
            )
        ),
        (
            [STADIUM_SCREEN],
            new(
                Key("stadium"),
                new(Key("tut-definition-J0-a"), MiddleLeft, "PieceList"),
                new(Key("tut-definition-J0-b"), MiddleLeft, "PieceList")
            )
        ),
        ([FACILITIES_OVERVIEW_SCREEN], new(Key("overview"), new TutorialPage(Key("tut-definition-Q0-a"), TopLeft))),
        ([TRANSFER_SCREEN], new(Key("transfers"), Key("tut-definition-H0-a"), Key("tut-definition-H0-c"))),
        ([CLUB_SEARCH_SCREEN], new(Key("search"), new TutorialPage(Key("tut-definition-P0-b"), MiddleCentre, "InputField"))),
        ([SQUAD_STATS_SCREEN], new(Key("stats"), Key("tut-definition-B0-d"))),
        ([SQUAD_REPORTS_SCREEN], new(Key("reports"), Key("tut-definition-B0-e"))),
        (
            [BOARD_SCREEN],
            new(
                Key("board"),
                new(Key("tut-definition-C2-a"), MiddleRight, "Confidence"),
                new(Key("tut-definition-C2-b"), MiddleRight, "Confidence"),
                new(Key("tut-definition-C2-c"), MiddleLeft, "AllObjectives"),
                new(Key("tut-definition-C2-d"), MiddleCentre, "BoardTabs")
            )
        ),
        ([MANAGER_STATS_SCREEN], new(Key("stats"), new TutorialPage(Key("tut-definition-C3-a"), BottomCentre, "NavBar"))),
        (
            [TACTICS_INSTRUCTIONS_SCREEN],
            new(
                Key("team-instructions"),
                new(Key("tut-definition-F2-a"), MiddleLeft, "InstructionPitch"),
                new(Key("tut-definition-F2-b"), MiddleLeft, "InstructionTabs"),
                new(Key("tut-definition-F2-c"), MiddleLeft, "InstructionTabs"),
                new(Key("tut-definition-F2-d"), MiddleLeft, "InstructionTabs"),
                new(Key("tut-definition-F2-e"), MiddleLeft, "InstructionTabs"),
                new(Key("tut-definition-F2-f"), MiddleLeft, "InstructionTabs")
            )
        ),
        ([TACTICS_SQUAD_SCREEN], new(Key("next-fixture"), Key("tut-definition-F3-a"))),
        (
            [YOUTH_PLAYERS_SCREEN],
            new(Key("youth-players"), Key("tut-definition-M2-a-1"), new(Key("tut-definition-M2-a-2"), MiddleCentre, "IntakeHeader"))
        ),
        (
            [SCOUT_ASSIGNMENTS_SCREEN],
            new(
                Key("scout-assignments"),
                new(Key("tut-definition-K2-a"), MiddleLeft, "ScoutPanel"),
                Key("tut-definition-K2-b"),
                Key("tut-definition-K2-c")
            )
        ),
        ([SCOUT_REPORTS_SCREEN], new(Key("scout-reports"), Key("tut-definition-K3-a"))),
        (
            [TRAINING_DRILLS_SCREEN],
            new(
                Key("training-drills"),
                new(Key("tut-definition-I2-a"), MiddleRightSmall, "DrillBoard"),
                new(Key("tut-definition-I2-b"), MiddleLeft, "TrainingWeek")
            )
        ),
        ([TRAINING_REPORTS_SCREEN], new(Key("training-reports"), Key("tut-definition-I3-a-1"), Key("tut-definition-I3-a-2"))),
        ([TRANSFERS_WORLD_SCREEN], new(Key("world-transfers"), Key("tut-definition-H0-e"))),
        ([YOUTH_REPORTS_SCREEN], new(Key("youth-reports"), Key("tut-definition-M3-a"))),
        (
            [CLUBZONE_ACTIONS_SCREEN],
            new(
                Key("facility-finances"),
                new TutorialPage(Key("tut-definition-L2-a"), MiddleLeft, "ClubZoneIncome"),
                new(Key("tut-definition-L2-b"), MiddleLeft, "ClubZoneIncome")
            )
        ),
        ([CLUBZONE_REPORTS_SCREEN], new(Key("choose-sponsor"), Key("tut-definition-L3-a"), Key("tut-definition-L3-b"))),
        (
            [LEAGUE_SCHEDULE_SCREEN, DOMESTICCUP_SCHEDULE_SCREEN, CONTINENTALCUP_SCHEDULE_SCREEN, INTERNATIONALCUP_SCHEDULE_SCREEN],
            new(Key("schedule"), Key("tut-definition-G0-b"))
        ),
        (
            [LEAGUE_TABLE_SCREEN, CONTINENTALCUP_TABLE_SCREEN, INTERNATIONALCUP_TABLE_SCREEN],
            new(
                Key("table"),
                Key("tut-definition-G0-a-1"),
                Key("tut-definition-G0-a-2"),
                Key("tut-definition-G0-c"),
                Key("tut-definition-A0-c")
            )
        ),
        (
            [LEAGUE_STATS_SCREEN, DOMESTICCUP_STATS_SCREEN, CONTINENTALCUP_STATS_SCREEN, INTERNATIONALCUP_STATS_SCREEN],
            new(Key("stats"), Key("tut-definition-G0-e"))
        ),
        (
            [DOMESTICCUP_RESULTS_SCREEN],
            new(
                Key("results"),
                Key("tut-definition-G0-a-1"),
                Key("tut-definition-G0-a-2"),
                Key("tut-definition-G0-d"),
                Key("tut-definition-A0-c")
            )
        ),
        (
            [CONTINENTALCUP_HISTORY_SCREEN, DOMESTICCUP_HISTORY_SCREEN, LEAGUE_HISTORY_SCREEN, INTERNATIONALCUP_HISTORY_SCREEN],
            new(Key("history"), Key("tut-definition-G0-f"))
        ),
        (
            [TRANSFER_PLAYER_SEARCH_SCREEN],
            new(Key("player-search"), new TutorialPage(Key("tut-definition-H0-d"), MiddleRight, "QuickSearch", "Interested"))
        ),
        ([SCHEDULE_GRID_SCREEN], new(Key("schedule"), Key("tut-definition-D0-a"), Key("tut-definition-D0-b"), Key("tut-definition-D0-c"))),
        (
            [FINANCE_SCREEN],
            new(
                Key("finances"),
                new(Key("tut-definition-E0-a"), BottomRight, "Balance"),
                new(Key("tut-definition-E0-b"), TopRight, "Months"),
                new(Key("tut-definition-E0-c"), TopRight, "Months")
            )
        ),
        (
            [CLUBZONE_SCREEN, CLUBZONE_UPGRADE_SCREEN],
            new(
                Key("club-zone"),
                Key("tut-definition-L0-a"),
                Key("tut-definition-L0-b"),
                new(Key("tut-definition-L1-a"), MiddleLeft, "UpgradePanel"),
                new(Key("tut-definition-L1-b"), MiddleLeft, "UpgradePanel"),
                Key("tut-definition-zor22-a")
            )
        ),
        (
            [INTERNATIONAL_SQUAD_SCREEN, INTERNATIONAL_COMP_OVERVIEW],
            new(Key("int-management"), Key("int-management-explanation-1"), Key("int-management-explanation-2"))
        ),
    ];

    private static readonly Dictionary<int, Tutorial> ByScreen = Pages
        .SelectMany(entry => entry.Screens.Select(screen => (screen, entry.Tutorial)))
        .ToDictionary();

    public static IEnumerable<Tutorial> All =>
        [
            LiveBidsReceive,
            LiveBidsSend,
            Shop,
            ShopBundles,
            ShopCredits,
            ShopCash,
            ShopSpotlight,
            ShopBoosts,
            .. Pages.Select(entry => entry.Tutorial),
        ];

    /// <summary>The tutorial of a page, if it has one.</summary>
    public static Tutorial? Of(int screenID) => ByScreen.GetValueOrDefault(screenID);
}
