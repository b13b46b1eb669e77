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
        ([0, 2, 99], new(Key("club-select-screen"), Key("tut-definition-N0-a"), Key("tut-definition-N0-b"))),
        ([3], new(Key("world-news"), new(Key("tut-definition-A0-f"), BottomCentre, "NewsTabs"), Key("tut-definition-A0-g"))),
        (
            [4],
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
        ([5], new(Key("search"), Key("tut-definition-P0-d"))),
        ([6], new(Key("search"), Key("tut-definition-P0-a"))),
        ([8], Shop),
        (
            [9],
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
            [13, 68],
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
            [14],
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
            [15],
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
        ([19], new(Key("fixtures"), Key("tut-definition-G0-d"), Key("tut-4-3b"))),
        (
            [20, 65],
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
            [26],
            new(
                Key("inbox"),
                new(Key("tut-definition-A0-d"), MiddleRight, "InboxList"),
                new(Key("tut-definition-A0-e"), MiddleLeftSmall, "MessageDetails")
            )
        ),
        (
            [21, 30],
            new(
                Key("player-profile"),
                new(Key("tut-definition-T0-a-1"), BottomCentre, "PlayerRating"),
                new(Key("tut-definition-T0-a-2"), BottomCentre, "NavigationBar"),
                new(Key("tut-definition-T0-a-3"), BottomCentre, "PlayerActions")
            )
        ),
        ([37, 155], new(Key("club-profile"), Key("tut-definition-U0-a"))),
        ([38], new(Key("schedule"), Key("tut-definition-D0-a"), Key("tut-definition-D0-b"), Key("tut-definition-D0-d"))),
        ([40], new(Key("club-transfers"), Key("tut-definition-H0-b"), Key("tut-definition-H0-a"), Key("tut-definition-H0-c"))),
        (
            [41, 62],
            new(
                Key("youth"),
                Key("tut-definition-M0-a"),
                new(Key("tut-definition-M1-a"), MiddleLeft, "UpgradePanel"),
                new(Key("tut-definition-M1-b"), MiddleLeft, "UpgradePanel"),
                Key("tut-definition-zor22-a")
            )
        ),
        (
            [43],
            new(
                Key("stadium"),
                new(Key("tut-definition-J0-a"), MiddleLeft, "PieceList"),
                new(Key("tut-definition-J0-b"), MiddleLeft, "PieceList")
            )
        ),
        ([45], new(Key("overview"), new TutorialPage(Key("tut-definition-Q0-a"), TopLeft))),
        ([47], new(Key("transfers"), Key("tut-definition-H0-a"), Key("tut-definition-H0-c"))),
        ([50], new(Key("search"), new TutorialPage(Key("tut-definition-P0-b"), MiddleCentre, "InputField"))),
        ([51], new(Key("stats"), Key("tut-definition-B0-d"))),
        ([52], new(Key("reports"), Key("tut-definition-B0-e"))),
        (
            [53],
            new(
                Key("board"),
                new(Key("tut-definition-C2-a"), MiddleRight, "Confidence"),
                new(Key("tut-definition-C2-b"), MiddleRight, "Confidence"),
                new(Key("tut-definition-C2-c"), MiddleLeft, "AllObjectives"),
                new(Key("tut-definition-C2-d"), MiddleCentre, "BoardTabs")
            )
        ),
        ([54], new(Key("stats"), new TutorialPage(Key("tut-definition-C3-a"), BottomCentre, "NavBar"))),
        (
            [60],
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
        ([61], new(Key("next-fixture"), Key("tut-definition-F3-a"))),
        ([63], new(Key("youth-players"), Key("tut-definition-M2-a-1"), new(Key("tut-definition-M2-a-2"), MiddleCentre, "IntakeHeader"))),
        (
            [64],
            new(
                Key("scout-assignments"),
                new(Key("tut-definition-K2-a"), MiddleLeft, "ScoutPanel"),
                Key("tut-definition-K2-b"),
                Key("tut-definition-K2-c")
            )
        ),
        ([66], new(Key("scout-reports"), Key("tut-definition-K3-a"))),
        (
            [67],
            new(
                Key("training-drills"),
                new(Key("tut-definition-I2-a"), MiddleRightSmall, "DrillBoard"),
                new(Key("tut-definition-I2-b"), MiddleLeft, "TrainingWeek")
            )
        ),
        ([69], new(Key("training-reports"), Key("tut-definition-I3-a-1"), Key("tut-definition-I3-a-2"))),
        ([71], new(Key("world-transfers"), Key("tut-definition-H0-e"))),
        ([72], new(Key("youth-reports"), Key("tut-definition-M3-a"))),
        (
            [74],
            new(
                Key("facility-finances"),
                new TutorialPage(Key("tut-definition-L2-a"), MiddleLeft, "ClubZoneIncome"),
                new(Key("tut-definition-L2-b"), MiddleLeft, "ClubZoneIncome")
            )
        ),
        ([75], new(Key("choose-sponsor"), Key("tut-definition-L3-a"), Key("tut-definition-L3-b"))),
        ([76, 79, 82, 203], new(Key("schedule"), Key("tut-definition-G0-b"))),
        (
            [77, 83, 204],
            new(
                Key("table"),
                Key("tut-definition-G0-a-1"),
                Key("tut-definition-G0-a-2"),
                Key("tut-definition-G0-c"),
                Key("tut-definition-A0-c")
            )
        ),
        ([78, 81, 84, 205], new(Key("stats"), Key("tut-definition-G0-e"))),
        (
            [80],
            new(
                Key("results"),
                Key("tut-definition-G0-a-1"),
                Key("tut-definition-G0-a-2"),
                Key("tut-definition-G0-d"),
                Key("tut-definition-A0-c")
            )
        ),
        ([85, 86, 87, 206], new(Key("history"), Key("tut-definition-G0-f"))),
        ([92], new(Key("player-search"), new TutorialPage(Key("tut-definition-H0-d"), MiddleRight, "QuickSearch", "Interested"))),
        ([95], new(Key("schedule"), Key("tut-definition-D0-a"), Key("tut-definition-D0-b"), Key("tut-definition-D0-c"))),
        (
            [96],
            new(
                Key("finances"),
                new(Key("tut-definition-E0-a"), BottomRight, "Balance"),
                new(Key("tut-definition-E0-b"), TopRight, "Months"),
                new(Key("tut-definition-E0-c"), TopRight, "Months")
            )
        ),
        (
            [102, 73],
            new(
                Key("club-zone"),
                Key("tut-definition-L0-a"),
                Key("tut-definition-L0-b"),
                new(Key("tut-definition-L1-a"), MiddleLeft, "UpgradePanel"),
                new(Key("tut-definition-L1-b"), MiddleLeft, "UpgradePanel"),
                Key("tut-definition-zor22-a")
            )
        ),
        ([109, 207], new(Key("int-management"), Key("int-management-explanation-1"), Key("int-management-explanation-2"))),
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
