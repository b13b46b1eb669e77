using static Zor.Core.Translation;

namespace Zor.Desktop;

/// <summary>The topics of the handbook. It reuses the texts of the tutorials, so that each fact is written only once.</summary>
// csharpier-ignore
public static class Handbook
{
    /// <summary>The topics that the settings open.</summary>
    public static readonly TextKey Keys = "faq-9-t",
        About = "about-the-game";

    public static readonly IReadOnlyList<ManagersHandbookEntry> Topics =
    [
        new(
            "ctrl-1",
            [0, 2, 99, 210],
            new("first-days", "first-days-text", "first-days-later"),
            new("club-select-screen", "tut-definition-N0-a", "tut-definition-N0-b"),
            new("names-of-world", "data-pack-info2", "data-pack-info3")
        ),
        new(
            "home",
            [3, 4, 26, 101, 106, 107, 108],
            new(
                "overview",
                "tut-definition-A0-a",
                "tut-definition-A0-b",
                "tut-3-1b",
                "tut-3-1c",
                "tut-task-list",
                "tut-extra-help",
                "tut-definition-A0-c"
            ),
            new("inbox", "tut-definition-A0-d", "tut-definition-A0-e"),
            new("world-news", "tut-definition-A0-f", "tut-definition-A0-g")
        ),
        new(
            "squad",
            [9, 51, 52, 44],
            new("squad", "tut-definition-B0-a", "tut-definition-B0-b", "tut-definition-B0-c", "tut-4-2b"),
            new("stats", "tut-definition-B0-d"),
            new("reports", "tut-definition-B0-e")
        ),
        new(
            "manager",
            [15, 53, 54, 109, 207, 208],
            new("manager", "tut-definition-C0-a"),
            new(
                "manager-traits",
                "tut-definition-C1-a",
                "tut-definition-C1-b",
                "tut-definition-C1-c",
                "tut-definition-C1-d",
                "tut-definition-C1-e",
                "tut-definition-zor22-b"
            ),
            new("approval-ratings", "tut-definition-C2-a", "tut-definition-C2-b")
            {
                AnswersForFounder = ["tut-own-club", "tut-definition-C2-a"],
            },
            new("objectives", "tut-definition-C2-c", "tut-definition-C2-d", "tut-definition-C3-a")
            {
                AnswersForFounder = ["tut-definition-C2-c", "tut-definition-C3-a"],
            },
            new("mantype-suit", "mantype-suit-desc"),
            new("mantype-tact", "mantype-tact-desc"),
            new("mantype-train", "mantype-train-desc"),
            new("int-management", "int-management-explanation-1", "int-management-explanation-2")
        ),
        new(
            "schedule",
            [38, 95, 100],
            new HandbookQuestion(
                "schedule",
                "tut-definition-D0-a",
                "tut-definition-D0-b",
                "tut-definition-D0-c",
                "tut-definition-D0-d",
                "tut-definition-D0-e"
            )
        ),
        new(
            "finances",
            [96],
            new("finances", "tut-definition-E0-a"),
            new("income", "tut-definition-E0-b"),
            new("expenditure", "tut-definition-E0-c")
        ),
        new(
            "tactics",
            [14, 34, 60, 61],
            new("tactics", "tut-definition-F0-a", "tut-definition-F0-b"),
            new("squad-chemistry", "tut-definition-F1-a"),
            new("boosts", "tut-definition-F1-b", "tut-definition-F1-c"),
            new("Formation", "tut-definition-F1-d"),
            new("player-roles", "tut-definition-F1-e"),
            new("save-tactics", "tut-definition-F1-f"),
            new(
                "tactics-instructions",
                "tut-definition-F2-a",
                "tut-definition-F2-b",
                "tut-definition-F2-c",
                "tut-definition-F2-d",
                "tut-definition-F2-e",
                "tut-definition-F2-f",
                "tut-definition-F3-a"
            )
        ),
        new(
            "competitions",
            [19, 35, 36, 76, 77, 78, 79, 80, 81, 82, 83, 84, 85, 86, 87, 97, 203, 204, 205, 206],
            new("competitions", "tut-definition-G0-a-1", "tut-conferences", "tut-definition-G0-a-2"),
            new("schedule", "tut-definition-G0-b"),
            new("tables", "tut-definition-G0-c"),
            new("results", "tut-definition-G0-d"),
            new("stats", "tut-definition-G0-e"),
            new("history", "tut-definition-G0-f")
        ),
        new(
            "transfers",
            [6, 39, 40, 47, 50, 71, 92],
            new("transfers", "tut-definition-H0-a"),
            new("club-transfers", "tut-definition-H0-b", "tut-definition-H0-c"),
            new("player-search", "tut-definition-H0-d"),
            new("world-transfers", "tut-definition-H0-e")
        ),
        new("stadium", [43, 45, 49], new HandbookQuestion("stadium", "tut-definition-J0-a", "tut-definition-J0-b")),
        new(
            "training",
            [13, 67, 68, 69],
            new HandbookQuestion(
                "training",
                "tut-definition-I0-a-1",
                "tut-definition-I0-a-2",
                "tut-definition-I1-a",
                "tut-definition-I1-b",
                "tut-definition-I2-a",
                "tut-definition-I2-b",
                "drill-percentages",
                "tut-definition-I3-a-1",
                "tut-definition-I3-a-2"
            )
        ),
        new(
            "scouting",
            [20, 64, 65, 66],
            new("scouting", "tut-definition-K0-a-1", "tut-definition-K0-a-2"),
            new("start-scout-report", "tut-definition-K2-a", "tut-definition-K2-b"),
            new("facility-effects", "tut-definition-K2-c", "tut-definition-K3-a")
        ),
        new(
            "club-zone",
            [73, 74, 75, 102],
            new(
                "club-zone",
                "tut-definition-L0-a",
                "tut-definition-L0-b",
                "tut-definition-L1-a",
                "tut-definition-L1-b",
                "tut-definition-L2-a",
                "tut-definition-L2-b"
            ),
            new("choose-sponsor", "tut-definition-L3-a", "tut-definition-L3-b")
        ),
        new(
            "youth",
            [41, 62, 63, 72],
            new HandbookQuestion(
                "youth",
                "tut-definition-M0-a",
                "tut-definition-M1-a",
                "tut-definition-M1-b",
                "tut-definition-M2-a-1",
                "tut-definition-M2-a-2",
                "tut-definition-M3-a"
            )
        ),
        new(Keys, [209], new HandbookQuestion("faq-9-t", "tut-definition-X0-b", "tut-definition-X0-c")),
        new(
            "shop",
            [8],
            new("shop", "tut-10-1a", "tut-10-1c", "tut-freepack-time"),
            new("bundles", "tut-definition-O1-a", "tut-definition-O1-b"),
            new("credits", "tut-10-1d", "tut-10-1b"),
            new("cash", "tut-definition-O3-a", "tut-definition-O3-b"),
            new("spotlight", "tut-definition-O4-a", "tut-definition-O4-b"),
            new("boosts", "tut-definition-F1-b", "tut-definition-F1-c")
        ),
        new(
            "profile",
            [16, 21, 30, 37],
            new("profile", "tut-definition-T0-a-1", "tut-definition-T0-a-2", "tut-definition-T0-a-3"),
            new("club-profile", "tut-definition-U0-a")
        ),
        new("glossary", [], new HandbookQuestion("glossary")),
        new(
            About,
            [],
            // The question about adverts leads to these two.
            new("targeted-adverts-view-privacypolicy", "about-privacy-text"),
            new("terms-of-use", "about-terms-text"),
            new("whats-new", [.. VersionNews.All.SelectMany(news => news.Points).Select(point => point.Text)]),
            new("about-credits", "about-credits-text")
        ),
    ];

    /// <summary>The topic of a page, or the first.</summary>
    public static ManagersHandbookEntry Of(int screen) => Topics.FirstOrDefault(topic => topic.Screens.Contains(screen)) ?? Topics[0];
}
