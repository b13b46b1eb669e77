namespace Zor.World;

/// <summary>The injuries that a player can have.</summary>
public static class InjuriesData
{
    /// <summary>The kinds of injury, by id. Their order must not change, since random numbers pick from it.</summary>
    // csharpier-ignore
    public static readonly OrderedDictionary<int, InjuryType> g_newInjuries = new()
    {
        [100] = new("inj-bruised-heel", 1, 5, 1),
        [101] = new("inj-bruised-foot", 1, 5, 1),
        [102] = new("inj-bruised-shin", 1, 5, 1),
        [103] = new("inj-bruised-thigh", 1, 5, 1),
        [104] = new("inj-foot-injury", 1, 5, 1),
        [105] = new("inj-swollen-ankle", 1, 5, 1),
        [106] = new("inj-bruised-ribs", 1, 5, 1),
        [107] = new("inj-foot-injury", 6, 14, 2),
        [108] = new("inj-shin-injury", 6, 14, 2),
        [109] = new("inj-dead-leg", 1, 5, 1),
        [110] = new("inj-twisted-ankle", 6, 14, 2),
        [111] = new("inj-sprained-ankle", 6, 14, 2),
        [112] = new("inj-pulled-calf-muscle", 15, 28, 3),
        [113] = new("inj-strained-hamstring", 15, 28, 3),
        [114] = new("inj-thigh-strain", 15, 28, 3),
        [115] = new("inj-groin-strain", 15, 28, 3),
        [116] = new("inj-shoulder-injury", 15, 21, 3),
        [117] = new("inj-torn-hamstring", 29, 56, 4),
        [118] = new("inj-torn-calf-muscle", 29, 56, 4),
        [119] = new("inj-torn-groin", 29, 56, 4),
        [120] = new("inj-torn-ankle-ligament", 29, 56, 4),
        [121] = new("inj-back-injury", 29, 56, 4),
        [122] = new("inj-fractured-collarbone", 29, 56, 4),
        [123] = new("inj-broken-toe", 29, 56, 4),
        [124] = new("inj-broken-metatarsal", 29, 56, 4),
        [125] = new("inj-knee-injury", 29, 48, 4),
        [126] = new("inj-knee-fracture", 29, 48, 4),
        [127] = new("inj-broken-arm", 29, 56, 4),
        [128] = new("inj-achilles-tendonitis", 29, 56, 4),
        [129] = new("inj-damaged-knee-cartilage", 29, 56, 4),
        [130] = new("inj-torn-achilles-tendon", 57, 84, 5),
        [131] = new("inj-torn-hamstring", 57, 84, 5),
        [132] = new("inj-torn-calf-muscle", 57, 84, 5),
        [133] = new("inj-torn-tendon", 57, 84, 5),
        [134] = new("inj-torn-knee-ligament", 57, 84, 5),
        [135] = new("inj-torn-cruciate-ligament", 57, 84, 5),
        [136] = new("inj-broken-foot", 57, 84, 5),
        [137] = new("inj-broken-shin-bone", 57, 84, 5),
        [138] = new("inj-broken-metatarsal", 57, 84, 5),
        [139] = new("inj-broken-ankle", 57, 84, 5),
        [140] = new("inj-broken-leg", 57, 84, 5),
        [141] = new("inj-damaged-cartilage-in-knee", 57, 84, 5),
        [142] = new("inj-slipped-disc", 57, 84, 5),
        [143] = new("inj-damaged-cruciate-ligament", 57, 84, 5),
        [144] = new("inj-hernia", 57, 84, 5),
        [145] = new("inj-concussion", 2, 3, 1),
        [146] = new("inj-head-injury", 3, 3, 1),
        [147] = new("inj-head-injury", 9, 10, 2),
        [148] = new("inj-fractured-cheekbone", 25, 32, 4),
        [149] = new("inj-tight-hamstring", 2, 3, 1),
        [150] = new("inj-ankle-injury", 4, 6, 2),
        [200] = new("inj-foot-injury", 6, 14, 2, 0, 1, 0),
        [201] = new("inj-shin-injury", 6, 14, 2, 1, 2, 1),
        [202] = new("inj-ankle-injury", 4, 6, 2, 1, 1, 0),
        [203] = new("inj-twisted-ankle", 6, 14, 2, 0, 1, 0),
        [204] = new("inj-sprained-ankle", 6, 14, 2, 0, 1, 0),
        [205] = new("inj-head-injury", 6, 15, 2, 1, 5, 0),
        [206] = new("inj-tight-hamstring", 2, 3, 1, 2, 3, 2),
        [300] = new("inj-pulled-calf-muscle", 15, 28, 3, 2, 3, 1),
        [301] = new("inj-strained-hamstring", 15, 28, 3, 2, 3, 2),
        [302] = new("inj-thigh-strain", 15, 28, 3, 2, 3, 1),
        [303] = new("inj-groin-strain", 15, 28, 3, 2, 3, 0),
        [304] = new("inj-shoulder-injury", 15, 21, 3, 1, 4, 0),
        [305] = new("inj-foot-injury", 5, 15, 3, 0, 1, 0),
        [306] = new("inj-shin-injury", 5, 15, 3, 1, 2, 1),
        [307] = new("inj-ankle-injury", 5, 15, 3, 1, 1, 0),
        [308] = new("inj-leg-muscle-injury", 5, 15, 3, 1, 3, 0),
        [400] = new("inj-fractured-cheekbone", 25, 32, 4, 1, 5, 1),
        [401] = new("inj-torn-hamstring", 29, 56, 4, 2, 3, 2),
        [402] = new("inj-torn-calf-muscle", 29, 56, 4, 2, 3, 1),
        [403] = new("inj-torn-groin", 29, 56, 4, 2, 3, 0),
        [404] = new("inj-torn-ankle-ligament", 29, 56, 4, 2, 1, 2),
        [405] = new("inj-back-injury", 29, 56, 4, 1, 4, 2),
        [406] = new("inj-fractured-collarbone", 29, 56, 4, 1, 5, 0),
        [407] = new("inj-broken-toe", 29, 56, 4, 1, 1, 1),
        [408] = new("inj-broken-metatarsal", 29, 56, 4, 1, 1, 0),
        [409] = new("inj-knee-injury", 29, 48, 4, 1, 2, 1),
        [410] = new("inj-knee-fracture", 29, 48, 4, 1, 2, 1),
        [411] = new("inj-broken-arm", 29, 56, 4, 1, 4, 0),
        [412] = new("inj-achilles-tendonitis", 29, 56, 4, 2, 1, 2),
        [413] = new("inj-damaged-knee-cartilage", 29, 56, 4, 1, 2, 0),
        [500] = new("inj-torn-achilles-tendon", 57, 84, 5, 2, 1, 2),
        [501] = new("inj-torn-hamstring", 57, 84, 5, 2, 3, 2),
        [502] = new("inj-torn-calf-muscle", 57, 84, 5, 2, 3, 1),
        [503] = new("inj-torn-tendon", 57, 84, 5, 2, 1, 2),
        [504] = new("inj-torn-knee-ligament", 57, 84, 5, 2, 2, 0),
        [505] = new("inj-torn-cruciate-ligament", 57, 84, 5, 2, 1, 0),
        [506] = new("inj-broken-foot", 57, 84, 5, 1, 1, 0),
        [507] = new("inj-broken-shin-bone", 57, 84, 5, 1, 2, 1),
        [508] = new("inj-broken-metatarsal", 57, 84, 5, 1, 1, 0),
        [509] = new("inj-broken-ankle", 57, 84, 5, 1, 1, 0),
        [510] = new("inj-broken-leg", 57, 84, 5, 1, 2, 0),
        [511] = new("inj-damaged-cartilage-in-knee", 57, 84, 5, 0, 3, 0),
        [512] = new("inj-slipped-disc", 57, 84, 5, 1, 4, 2),
        [523] = new("inj-damaged-cruciate-ligament", 57, 84, 5, 1, 1, 0),
    };

    private const int DefaultInjury = 100;

    /// <summary>The injuries that can last each number of days. Prepared once, since every match needs them.</summary>
    private static readonly int[][] ByLength =
    [
        .. Enumerable.Range(0, g_newInjuries.Values.Max(injury => injury.MaxDays) + 1).Select(IdsOf),
    ];

    /// <summary>
    /// All injuries that can last so many days, in the order of the table. If there is none, the result is a bruised heel.
    /// </summary>
    public static IReadOnlyList<int> GetInjuryIDsFromLength(int length)
    {
        if ((uint)length < (uint)ByLength.Length && ByLength[length] is { Length: > 0 } ids)
            return ids;
        DebugZor.Log(
            $"InjuriesData::GetInjuryIDsFromLength() - no injury data returned for length: {length} - sending back default injury 100"
        );
        return [DefaultInjury];
    }

    private static int[] IdsOf(int length) =>
        [.. g_newInjuries.Where(row => row.Value.MinDays <= length && length <= row.Value.MaxDays).Select(row => row.Key)];
}
