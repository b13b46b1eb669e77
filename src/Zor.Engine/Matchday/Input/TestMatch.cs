using Zor.Core;

namespace ME;

/// <summary>Builds matches between the test players, for tools, tests and the engine's own page.</summary>
public static class TestMatch
{
    /// <summary>The shirt numbers of the test players whose copies sit on the bench: defenders and one goalkeeper.</summary>
    private static readonly int[] substitutes = [3, 3, 3, 3, 3, 1, 3];

    public static MatchInput Create(
        int seed,
        IClipTable clips,
        mmTeamSkill home = mmTeamSkill.Excellent,
        mmTeamSkill away = mmTeamSkill.Excellent,
        cMatchSetup? setup = null
    ) =>
        new()
        {
            seed = seed,
            clips = clips,
            setup = setup ?? new(),
            formations = TestFormations.All,
            fixture = new SeFixtureInfoData { home = CreateSide("Brackenford Town", home), away = CreateSide("Saltmere Rovers", away) },
        };

    public static SeFixtureInfoTeamData CreateSide(string name, mmTeamSkill skill)
    {
        const string white = "FFFFFF";
        var templates = TestPlayers.CreateAll();
        int first = (int)skill * 100;
        var side = new SeFixtureInfoTeamData
        {
            name = name,
            isAI = true,
            colour = white,
            colourAway = white,
            numberColour = white,
            numberColourAway = white,
            players = new SePlayerInfo?[cTactics.SQUAD_SIZE + 1],
        };
        for (int number = 1; number < side.players.Length; number++)
        {
            int key = number <= cInstructions.SLOTS ? number : substitutes[number - cInstructions.SLOTS - 1];
            side.players[number] = ToInput(templates[first + key], number, skill);
            side.players[number]!.pos = (int)MatchdayTacticsData.GetFormationPosition(TestFormations.All[TestFormations.f442][key - 1].pos);
        }
        return side;
    }

    /// <summary>A copy on the scale of a match's input, 0 to 20.</summary>
    private static SePlayerInfo ToInput(SePlayerInfo template, int number, mmTeamSkill skill)
    {
        var player = new SePlayerInfo
        {
            foreName = "",
            surName = $"{skill} {number}",
            id = ((int)skill + 1) * 100 + number,
            number = number,
            rating = template.rating,
            height = template.height,
            weight = template.weight,
            foot = template.foot,
        };
        player.fitness.value = template.fitness.value;
        foreach (var (to, from) in player.Skills.Zip(template.Skills))
            to.value = from.value * 20f;
        return player;
    }
}
