/*
 * Counts the national sides of each continent, then tests each side: its squad, manager, home
 * ground, colours and tactics, and the players of its country. Those players are grouped once
 * beforehand, by a CountryDataID that is the same number as the side's AssociationID. The squad is
 * who has been called up, while the last test looks at everyone who could be.
 */
namespace Zor.World;

/// <summary>Each continent has its national sides, and each side enough men to choose from.</summary>
public sealed class NationalTeamRule() : Rule(StaticDataParser.DataFileName)
{
    /// <summary>
    /// The index is the continent's number. The loop runs from 1 to 6, so the 0 in front only fills
    /// the place; the sides add up to 73.
    /// </summary>
    private static readonly int[] SidesByContinent = [0, 24, 10, 6, 16, 16, 1];
    private const int LeastContrast = 150;

    /// <summary>
    /// The least number of players in each line, with BasicPosition as the index. They add up to
    /// 26, but a country needs 30 in all, so four more may come from any line.
    /// </summary>
    private static readonly int[] Needed = [3, 9, 9, 5];

    protected override void Test(Game game)
    {
        var byCountry = game.g_PlayerData.Values.GroupBy(p => (int)p.CountryDataID).ToDictionary(g => g.Key, g => g.ToList());
        for (int continent = 1; continent <= 6; continent++)
        {
            int sides = game.g_InternationalTeam.Values.Count(t => CountryData.GetContinent(t.AssociationID) == continent);
            Expect(
                sides == SidesByContinent[continent],
                $"continent {continent}",
                $"has {sides} national sides and not {SidesByContinent[continent]}"
            );
        }
        foreach (var side in game.g_InternationalTeam.Values)
        {
            string name = $"national side {side.AssociationID} ({game.g_CountryData[side.AssociationID].Name})";
            int keepers = side.Squad.playerData.Count(p => p.PreferredPosition == (int)PlayerPosition.GK);
            Expect(
                side.Squad.Count == InternationalTeam.MaxSquadSize && keepers == InternationalTeam.MinKeeperCount,
                name,
                $"has called up {side.Squad.Count} players, {keepers} of them keepers"
            );
            // A side's manager is looked up by data id, unlike a club's ManagerID, which is a key
            // of g_ManagerData itself.
            Expect(game.g_ManagerController.g_ManagerDataIDLookup!.ContainsKey(side.ManagerID), name, $"has no manager");
            Expect(
                game.g_StadiumData.TryGetValue(side.StadiumID, out var ground) && ground.CountryDataID == side.AssociationID,
                name,
                $"plays at home in stadium {side.StadiumID}, which is not in its country"
            );
            // Both the second home colour and the first away colour are measured against the first
            // home colour, but not against each other.
            Expect(
                KitDraw.Distance(side.HomeColour1, side.HomeColour2) >= LeastContrast
                    && KitDraw.Distance(side.HomeColour1, side.AwayColour1) >= LeastContrast,
                name,
                $"wears {side.HomeColour1} with {side.HomeColour2}, and {side.AwayColour1} away"
            );
            Expect(
                side.TacklingStyle is >= 3 and <= 5
                    && side.Mentality is >= 1 and <= 5
                    && side.PassingStyleID is >= 1 and <= 4
                    && side.AttackingStyle is >= 1 and <= 5
                    && side.TempoID is >= 1 and <= 3
                    && side.PressingID is >= 1 and <= 3,
                name,
                $"has a tactic out of bounds"
            );
            // A line without players is absent from the counts and reads as 0, so it fails.
            var lines = byCountry[side.AssociationID].CountBy(p => (int)p.BasicPosition).ToDictionary();
            Expect(
                Enumerable.Range(0, 4).All(line => lines.GetValueOrDefault(line) >= Needed[line])
                    && byCountry[side.AssociationID].Count >= 30,
                name,
                $"can choose from {byCountry[side.AssociationID].Count} players only, or lacks a line"
            );
        }
    }
}
