using static Zor.Core.Constants;
using static Zor.Core.Translation;
using static Zor.Desktop.TutorialPosition;

namespace Zor.Desktop;

/// <summary>Every tutorial of the game, and the pages that each belongs to.</summary>
// csharpier-ignore
public static class Tutorials
{
    // Tutorials of dialogs belong to no page number, so they are fields.
    public static readonly Tutorial LiveBidsReceive = new(
        "live-transfers",
        new("tut-livebid-receive-1", TopRightSmall, "Bids"),
        new("tut-livebid-receive-2", TopRightSmall, "Appeal"),
        new("tut-livebid-receive-3", TopRightSmall, "Answer"),
        new("tut-livebid-receive-4", TopRightSmall, "DemandMore"),
        new("tut-livebid-receive-5", TopRightSmall, "EndAuction")
    )
    {
        IsOverAnotherModal = true,
    };

    public static readonly Tutorial LiveBidsSend = new(
        "live-transfers",
        new("tut-livebid-send-1"),
        new("tut-livebid-send-2", BottomCentre, "Saying"),
        new("tut-livebid-send-3", BottomRight, "Auction"),
        new("tut-livebid-send-4", MiddleLeft, "NumPad")
    )
    {
        IsOverAnotherModal = true,
    };

    public static readonly Tutorial FinanceGraphs = new(
        "finances",
        new("tut-definition-E0-a", TopRightSmall),
        new("tut-definition-E0-b", TopRightSmall),
        new("tut-definition-E0-c", TopRightSmall),
        new("tut-definition-A0-c", TopRightSmall)
    );

    public static readonly Tutorial Shop = new(
        "shop",
        new("tut-10-1a"),
        new("tut-10-1c"),
        new("tut-freepack-time"),
        new("tut-definition-A0-c")
    )
    {
        IsOverAnotherModal = true,
    };

    public static readonly Tutorial ShopBundles = new("bundles", new("tut-definition-O1-a"), new("tut-definition-O1-b"))
    {
        IsOverAnotherModal = true,
    };

    public static readonly Tutorial ShopCredits = new("upgrades-zor-credits", new("tut-10-1d"), new("tut-10-1b"))
    {
        IsOverAnotherModal = true,
    };

    public static readonly Tutorial ShopCash = new("cash", new("tut-definition-O3-a"), new("tut-definition-O3-b"))
    {
        IsOverAnotherModal = true,
    };

    public static readonly Tutorial ShopSpotlight = new("spotlight", new("tut-definition-O4-a"), new("tut-definition-O4-b"))
    {
        IsOverAnotherModal = true,
    };

    public static readonly Tutorial ShopBoosts = new("boosts", new("tut-definition-F1-b"), new("tut-definition-F1-c"))
    {
        IsOverAnotherModal = true,
    };

    private static readonly TutorialPage Trust = new("tut-definition-C2-a", MiddleRight, "Confidence"),
        Objectives = new("tut-definition-C2-c", TopCentre, "AllObjectives");

    private static readonly (int[] Screens, Tutorial Tutorial)[] Pages =
    [
        (
            [SPLASH_SCREEN, CLUB_PICKER_SCREEN, NEW_GAME_DATA_PACK_SCREEN],
            new("club-select-screen", new("tut-definition-N0-a"), new("tut-definition-N0-b"))
        ),
        ([WORLD_NEWS_SCREEN], new("world-news", new("tut-definition-A0-f", BottomCentre, "NewsTabs"), new("tut-definition-A0-g"))),
        (
            [CLUB_OVERVIEW_SCREEN],
            new(
                "overview",
                new("tut-definition-A0-a"),
                new("tut-definition-A0-b"),
                new("tut-3-1b", MiddleCentre, "SideBar"),
                new("tut-3-1c", MiddleCentre, "ContinueBtn"),
                new("tut-task-list", MiddleCentre, "Tasks"),
                new("tut-extra-help", MiddleCentre, "TopBar/ToolTip"),
                new("tut-definition-A0-c")
            )
        ),
        ([WORLD_SCREEN], new("search", "tut-definition-P0-d")),
        ([SEARCH_SCREEN], new("search", "tut-definition-P0-a")),
        ([SHOP_HOME_SCREEN], Shop),
        (
            [SQUAD_LIST_SCREEN],
            new(
                "faq-5-t",
                new("tut-definition-B0-a"),
                new("tut-definition-B0-b"),
                new("tut-definition-B0-c", MiddleCentre, "SquadOptions"),
                new("tut-4-2b"),
                new("tut-definition-A0-c")
            )
        ),
        (
            [TRAINING_SCREEN, TRAINING_UPGRADES_SCREEN],
            new(
                "training",
                new("tut-definition-I0-a-1"),
                new("tut-definition-I0-a-2"),
                new("tut-definition-I1-a", MiddleLeft, "UpgradePanel"),
                new("tut-definition-I1-b", MiddleLeft, "UpgradePanel"),
                new("tut-definition-zor22-a")
            )
        ),
        (
            [TACTICS_SCREEN],
            new(
                "tactics",
                new("tut-definition-F0-a", MiddleRightSmall, "LineUp"),
                new("tut-definition-F0-b", MiddleRightSmall, "LineUp"),
                new("tut-definition-F1-a", MiddleRight, "TeamChemistry"),
                new("tut-definition-F1-b", MiddleRight, "BoostsButton"),
                new("tut-definition-F1-c", MiddleRight, "BoostsButton"),
                new("tut-definition-F1-d", MiddleRight, "FormationButton"),
                new("tut-definition-F1-e", MiddleRight, "RolesButton"),
                new("tut-definition-F1-f", MiddleRight, "SaveFormation"),
                new("tut-definition-A0-c")
            )
        ),
        (
            [MANAGER_SCREEN],
            new(
                "manager",
                new("tut-definition-C1-a", MiddleRight, "ManagerCard"),
                new("tut-definition-C1-b", MiddleRight, "ManagerAttributes"),
                new("tut-definition-C1-c", MiddleLeftSmall, "ManagerTraits"),
                new("tut-definition-C1-d", MiddleLeftSmall, "ManagerPoints"),
                new("tut-definition-C1-e", MiddleLeftSmall, "ManagerTraits"),
                new("tut-definition-zor22-b", MiddleRight, "ManagerAttributes"),
                new("tut-definition-A0-c")
            )
        ),
        ([MATCHDAY_RESULTS_SCREEN], new("fixtures", new("tut-definition-G0-d"), new("tut-4-3b"))),
        (
            [SCOUT_SCREEN, SCOUT_UPGRADES_SCREEN],
            new(
                "scouting",
                new("tut-definition-K0-a-1"),
                new("tut-definition-K0-a-2"),
                new("tut-definition-K1-a", MiddleLeft, "UpgradePanel"),
                new("tut-definition-K1-b", MiddleLeft, "UpgradePanel"),
                new("tut-definition-zor22-a")
            )
        ),
        (
            [INBOX_SCREEN],
            new(
                "inbox",
                new("tut-definition-A0-d", MiddleRight, "InboxList"),
                new("tut-definition-A0-e", MiddleLeftSmall, "MessageDetails")
            )
        ),
        (
            [PLAYER_PROFILE_SCREEN, UNMANAGED_PLAYER_PROFILE_SCREEN],
            new(
                "player-profile",
                new("tut-definition-T0-a-1", BottomCentre, "PlayerRating"),
                new("tut-definition-T0-a-2", BottomCentre, "NavigationBar"),
                new("tut-definition-T0-a-3", BottomCentre, "PlayerActions")
            )
        ),
        ([UNMANAGED_OVERVIEW_SCREEN, OPPOSITION_CLUB_OVERVIEW_SCREEN], new("club-profile", "tut-definition-U0-a")),
        ([UNMANAGED_SCHEDULE_SCREEN], new("schedule", new("tut-definition-D0-a"), new("tut-definition-D0-b"), new("tut-definition-D0-d"))),
        (
            [CLUB_TRANSFERS_SCREEN],
            new("club-transfers", new("tut-definition-H0-b"), new("tut-definition-H0-a"), new("tut-definition-H0-c"))
        ),
        (
            [YOUTH_SCREEN, YOUTH_UPGRADES_SCREEN],
            new(
                "youth",
                new("tut-definition-M0-a"),
                new("tut-definition-M1-a", MiddleLeft, "UpgradePanel"),
                new("tut-definition-M1-b", MiddleLeft, "UpgradePanel"),
                new("tut-definition-zor22-a")
            )
        ),
        (
            [STADIUM_SCREEN],
            new("stadium", new("tut-definition-J0-a", MiddleLeft, "PieceList"), new("tut-definition-J0-b", MiddleLeft, "PieceList"))
        ),
        ([FACILITIES_OVERVIEW_SCREEN], new("overview", new TutorialPage("tut-definition-Q0-a", TopLeft))),
        ([TRANSFER_SCREEN], new("transfers", new("tut-definition-H0-a"), new("tut-definition-H0-c"))),
        ([CLUB_SEARCH_SCREEN], new("search", new TutorialPage("tut-definition-P0-b", MiddleCentre, "InputField"))),
        ([SQUAD_STATS_SCREEN], new("stats", "tut-definition-B0-d")),
        ([SQUAD_REPORTS_SCREEN], new("reports", "tut-definition-B0-e")),
        (
            [BOARD_SCREEN],
            new(
                "board",
                Trust,
                new("tut-definition-C2-b", MiddleRight, "Confidence"),
                Objectives,
                new("tut-definition-C2-d", MiddleCentre, "BoardTabs")
            )
        ),
        ([MANAGER_STATS_SCREEN], new("stats", new TutorialPage("tut-definition-C3-a", BottomCentre, "NavBar"))),
        (
            [TACTICS_INSTRUCTIONS_SCREEN],
            new(
                "team-instructions",
                new("tut-definition-F2-a", MiddleLeft, "InstructionPitch"),
                new("tut-definition-F2-b", MiddleLeft, "InstructionTabs"),
                new("tut-definition-F2-c", MiddleLeft, "InstructionTabs"),
                new("tut-definition-F2-d", MiddleLeft, "InstructionTabs"),
                new("tut-definition-F2-e", MiddleLeft, "InstructionTabs"),
                new("tut-definition-F2-f", MiddleLeft, "InstructionTabs")
            )
        ),
        ([TACTICS_SQUAD_SCREEN], new("next-fixture", "tut-definition-F3-a")),
        (
            [YOUTH_PLAYERS_SCREEN],
            new("youth-players", new("tut-definition-M2-a-1"), new("tut-definition-M2-a-2", MiddleCentre, "IntakeHeader"))
        ),
        (
            [SCOUT_ASSIGNMENTS_SCREEN],
            new(
                "scout-assignments",
                new("tut-definition-K2-a", MiddleLeft, "ScoutPanel"),
                new("tut-definition-K2-b"),
                new("tut-definition-K2-c")
            )
        ),
        ([SCOUT_REPORTS_SCREEN], new("scout-reports", "tut-definition-K3-a")),
        (
            [TRAINING_DRILLS_SCREEN],
            new(
                "training-drills",
                new("tut-definition-I2-a", MiddleRightSmall, "DrillBoard"),
                new("tut-definition-I2-b", MiddleLeft, "TrainingWeek")
            )
        ),
        ([TRAINING_REPORTS_SCREEN], new("training-reports", new("tut-definition-I3-a-1"), new("tut-definition-I3-a-2"))),
        ([TRANSFERS_WORLD_SCREEN], new("world-transfers", "tut-definition-H0-e")),
        ([YOUTH_REPORTS_SCREEN], new("youth-reports", "tut-definition-M3-a")),
        (
            [CLUBZONE_ACTIONS_SCREEN],
            new(
                "facility-finances",
                new TutorialPage("tut-definition-L2-a", MiddleLeft, "ClubZoneIncome"),
                new("tut-definition-L2-b", MiddleLeft, "ClubZoneIncome")
            )
        ),
        ([CLUBZONE_REPORTS_SCREEN], new("choose-sponsor", new("tut-definition-L3-a"), new("tut-definition-L3-b"))),
        (
            [LEAGUE_SCHEDULE_SCREEN, DOMESTICCUP_SCHEDULE_SCREEN, CONTINENTALCUP_SCHEDULE_SCREEN, INTERNATIONALCUP_SCHEDULE_SCREEN],
            new("schedule", "tut-definition-G0-b")
        ),
        (
            [LEAGUE_TABLE_SCREEN, CONTINENTALCUP_TABLE_SCREEN, INTERNATIONALCUP_TABLE_SCREEN],
            new("table", new("tut-definition-G0-a-1"), new("tut-definition-G0-a-2"), new("tut-definition-G0-c"), new("tut-definition-A0-c"))
        ),
        (
            [LEAGUE_STATS_SCREEN, DOMESTICCUP_STATS_SCREEN, CONTINENTALCUP_STATS_SCREEN, INTERNATIONALCUP_STATS_SCREEN],
            new("stats", "tut-definition-G0-e")
        ),
        (
            [DOMESTICCUP_RESULTS_SCREEN],
            new(
                "results",
                new("tut-definition-G0-a-1"),
                new("tut-definition-G0-a-2"),
                new("tut-definition-G0-d"),
                new("tut-definition-A0-c")
            )
        ),
        (
            [CONTINENTALCUP_HISTORY_SCREEN, DOMESTICCUP_HISTORY_SCREEN, LEAGUE_HISTORY_SCREEN, INTERNATIONALCUP_HISTORY_SCREEN],
            new("history", "tut-definition-G0-f")
        ),
        (
            [TRANSFER_PLAYER_SEARCH_SCREEN],
            new("player-search", new TutorialPage("tut-definition-H0-d", MiddleRight, "QuickSearch", "Interested"))
        ),
        ([SCHEDULE_GRID_SCREEN], new("schedule", new("tut-definition-D0-a"), new("tut-definition-D0-b"), new("tut-definition-D0-c"))),
        (
            [FINANCE_SCREEN],
            new(
                "finances",
                new("tut-definition-E0-a", BottomRight, "Balance"),
                new("tut-definition-E0-b", TopRight, "Months"),
                new("tut-definition-E0-c", TopRight, "Months")
            )
        ),
        (
            [CLUBZONE_SCREEN, CLUBZONE_UPGRADE_SCREEN],
            new(
                "club-zone",
                new("tut-definition-L0-a"),
                new("tut-definition-L0-b"),
                new("tut-definition-L1-a", MiddleLeft, "UpgradePanel"),
                new("tut-definition-L1-b", MiddleLeft, "UpgradePanel"),
                new("tut-definition-zor22-a")
            )
        ),
        (
            [INTERNATIONAL_SQUAD_SCREEN, INTERNATIONAL_COMP_OVERVIEW],
            new("int-management", new("int-management-explanation-1"), new("int-management-explanation-2"))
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
    public static Tutorial? Of(int screenID) =>
        screenID == BOARD_SCREEN && Game.GetInstance().IsCreateClubSave ? OfOwnBoard
        : screenID == LEAGUE_TABLE_SCREEN && LeagueGamePage.Shown?.LeagueDataID == ChosenLeague.ConferenceLeague ? OfConferences
        : ByScreen.GetValueOrDefault(screenID);

    /// <summary>Where conferences play for the title, the colours of the table do not mean what they mean elsewhere.</summary>
    private static Tutorial OfConferences =>
        new("table", new("tut-conferences"), new("tut-definition-G0-a-2"), new("tut-definition-G0-c"), new("tut-definition-A0-c"));

    /// <summary>A club that the user has founded gets a board late, and it cannot dismiss him.</summary>
    private static Tutorial OfOwnBoard =>
        ManagedClubProfile.CanCreateObjectives() ? new("board", new("tut-own-club"), Trust, Objectives) : new("board", "tut-own-club");
}
