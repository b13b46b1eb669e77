using static Zor.Core.Translation;

namespace Zor.Desktop;

/// <summary>The topics of the handbook. It says what the tutorials say, so that nothing has to be kept true twice.</summary>
// csharpier-ignore
public static class Handbook
{
    /// <summary>The topics that settings lead to.</summary>
    public static readonly string Keys = Key("faq-9-t"),
        About = Key("about-the-game");

    public static readonly IReadOnlyList<ManagersHandbookEntry> Topics =
    [
        new(
            Key("ctrl-1"),
            [0, 2, 99, 210],
            new(Key("first-days"), Key("first-days-text"), Key("first-days-later")),
            new(Key("club-select-screen"), Key("tut-definition-N0-a"), Key("tut-definition-N0-b")),
            new(Key("names-of-world"), Key("data-pack-info2"), Key("data-pack-info3"))
        ),
        new(
            Key("home"),
            [3, 4, 26, 101, 106, 107, 108],
            new(
                Key("overview"),
                Key("tut-definition-A0-a"),
                Key("tut-definition-A0-b"),
                Key("tut-3-1b"),
                Key("tut-3-1c"),
                Key("tut-task-list"),
                Key("tut-extra-help")
            ),
            new(Key("inbox"), Key("tut-definition-A0-d"), Key("tut-definition-A0-e")),
            new(Key("world-news"), Key("tut-definition-A0-f"), Key("tut-definition-A0-g"))
        ),
        new(
            Key("squad"),
            [9, 51, 52, 44],
            new(Key("squad"), Key("tut-definition-B0-a"), Key("tut-definition-B0-b"), Key("tut-definition-B0-c"), Key("tut-4-2b")),
            new(Key("stats"), Key("tut-definition-B0-d")),
            new(Key("reports"), Key("tut-definition-B0-e"))
        ),
        new(
            Key("manager"),
            [15, 53, 54, 109, 207, 208],
            new(Key("manager"), Key("tut-definition-C0-a")),
            new(
                Key("manager-traits"),
                Key("tut-definition-C1-a"),
                Key("tut-definition-C1-b"),
                Key("tut-definition-C1-c"),
                Key("tut-definition-C1-d"),
                Key("tut-definition-C1-e"),
                Key("tut-definition-zor22-b")
            ),
            new(Key("approval-ratings"), Key("tut-definition-C2-a"), Key("tut-definition-C2-b")),
            new(Key("objectives"), Key("tut-definition-C2-c"), Key("tut-definition-C2-d"), Key("tut-definition-C3-a")),
            new(Key("mantype-suit"), Key("mantype-suit-desc")),
            new(Key("mantype-tact"), Key("mantype-tact-desc")),
            new(Key("mantype-train"), Key("mantype-train-desc")),
            new(Key("int-management"), Key("int-management-explanation-1"), Key("int-management-explanation-2"))
        ),
        new(
            Key("schedule"),
            [38, 95, 100],
            new HandbookQuestion(
                Key("schedule"),
                Key("tut-definition-D0-a"),
                Key("tut-definition-D0-b"),
                Key("tut-definition-D0-c"),
                Key("tut-definition-D0-d"),
                Key("tut-definition-D0-e")
            )
        ),
        new(
            Key("finances"),
            [96],
            new(Key("finances"), Key("tut-definition-E0-a")),
            new(Key("income"), Key("tut-definition-E0-b")),
            new(Key("expenditure"), Key("tut-definition-E0-c"))
        ),
        new(
            Key("tactics"),
            [14, 34, 60, 61],
            new(Key("tactics"), Key("tut-definition-F0-a"), Key("tut-definition-F0-b")),
            new(Key("squad-chemistry"), Key("tut-definition-F1-a")),
            new(Key("boosts"), Key("tut-definition-F1-b"), Key("tut-definition-F1-c")),
            new(Key("Formation"), Key("tut-definition-F1-d-1"), Key("tut-definition-F1-d-2")),
            new(Key("player-roles"), Key("tut-definition-F1-e")),
            new(Key("save-tactics"), Key("tut-definition-F1-f")),
            new(
                Key("tactics-instructions"),
                Key("tut-definition-F2-a"),
                Key("tut-definition-F2-b"),
                Key("tut-definition-F2-c"),
                Key("tut-definition-F2-d"),
                Key("tut-definition-F2-e"),
                Key("tut-definition-F2-f"),
                Key("tut-definition-F3-a")
            )
        ),
        new(
            Key("competitions"),
            [19, 35, 36, 76, 77, 78, 79, 80, 81, 82, 83, 84, 85, 86, 87, 97, 203, 204, 205, 206],
            new(Key("competitions"), Key("tut-definition-G0-a-1"), Key("tut-definition-G0-a-2")),
            new(Key("schedule"), Key("tut-definition-G0-b")),
            new(Key("tables"), Key("tut-definition-G0-c")),
            new(Key("results"), Key("tut-definition-G0-d")),
            new(Key("stats"), Key("tut-definition-G0-e")),
            new(Key("history"), Key("tut-definition-G0-f"))
        ),
        new(
            Key("transfers"),
            [6, 39, 40, 47, 50, 71, 92],
            new(Key("transfers"), Key("tut-definition-H0-a")),
            new(Key("club-transfers"), Key("tut-definition-H0-b"), Key("tut-definition-H0-c")),
            new(Key("player-search"), Key("tut-definition-H0-d")),
            new(Key("world-transfers"), Key("tut-definition-H0-e"))
        ),
        new(Key("stadium"), [43, 45, 49], new HandbookQuestion(Key("stadium"), Key("tut-definition-J0-a"), Key("tut-definition-J0-b"))),
        new(
            Key("training"),
            [13, 67, 68, 69],
            new HandbookQuestion(
                Key("training"),
                Key("tut-definition-I0-a-1"),
                Key("tut-definition-I0-a-2"),
                Key("tut-definition-I1-a"),
                Key("tut-definition-I1-b"),
                Key("tut-definition-I2-a"),
                Key("tut-definition-I2-b"),
                Key("tut-definition-I3-a-1"),
                Key("tut-definition-I3-a-2")
            )
        ),
        new(
            Key("scouting"),
            [20, 64, 65, 66],
            new(Key("scouting"), Key("tut-definition-K0-a-1"), Key("tut-definition-K0-a-2")),
            new(Key("start-scout-report"), Key("tut-definition-K2-a"), Key("tut-definition-K2-b")),
            new(Key("facility-effects"), Key("tut-definition-K2-c"), Key("tut-definition-K3-a"))
        ),
        new(
            Key("club-zone"),
            [73, 74, 75, 102],
            new HandbookQuestion(
                Key("club-zone"),
                Key("tut-definition-L0-a"),
                Key("tut-definition-L0-b"),
                Key("tut-definition-L1-a"),
                Key("tut-definition-L1-b"),
                Key("tut-definition-L2-a"),
                Key("tut-definition-L2-b"),
                Key("tut-definition-L3-a"),
                Key("tut-definition-L3-b")
            )
        ),
        new(
            Key("youth"),
            [41, 62, 63, 72],
            new HandbookQuestion(
                Key("youth"),
                Key("tut-definition-M0-a"),
                Key("tut-definition-M1-a"),
                Key("tut-definition-M1-b"),
                Key("tut-definition-M2-a-1"),
                Key("tut-definition-M2-a-2"),
                Key("tut-definition-M3-a")
            )
        ),
        new(Keys, [209], new HandbookQuestion(Key("faq-9-t"), Key("tut-definition-X0-b"), Key("tut-definition-X0-c"))),
        new(
            Key("shop"),
            [8],
            new(Key("shop"), Key("tut-10-1a"), Key("tut-10-1c"), Key("tut-freepack-time")),
            new(Key("bundles"), Key("tut-definition-O1-a"), Key("tut-definition-O1-b")),
            new(Key("credits"), Key("tut-10-1d"), Key("tut-10-1b")),
            new(Key("cash"), Key("tut-definition-O3-a"), Key("tut-definition-O3-b")),
            new(Key("spotlight"), Key("tut-definition-O4-a"), Key("tut-definition-O4-b")),
            new(Key("boosts"), Key("tut-definition-F1-b"), Key("tut-definition-F1-c"))
        ),
        new(
            Key("profile"),
            [16, 21, 30, 37],
            new(Key("profile"), Key("tut-definition-T0-a-1"), Key("tut-definition-T0-a-2"), Key("tut-definition-T0-a-3")),
            new(Key("club-profile"), Key("tut-definition-U0-a"))
        ),
        new(Key("glossary"), [], new HandbookQuestion(Key("glossary"))),
        new(
            About,
            [],
            new(Key("whats-new"), [.. VersionNews.All.SelectMany(news => news.Points).Select(point => point.Text)]),
            new(Key("about-credits"), Key("about-credits-text")),
            new(Key("about-terms"), Key("about-terms-text"))
        ),
    ];

    /// <summary>The topic of a page, or the first.</summary>
    public static ManagersHandbookEntry Of(int screen) => Topics.FirstOrDefault(topic => topic.Screens.Contains(screen)) ?? Topics[0];
}
