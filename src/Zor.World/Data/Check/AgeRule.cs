namespace Zor.World;

/// <summary>No generation is missing: retired players are followed by boys, so a gap would stay for decades.</summary>
public sealed class AgeRule() : Rule(StaticDataParser.DataFileName)
{
    protected override void Test(Game game)
    {
        var ages = game.g_PlayerData.Values.CountBy(p => p.Age).ToDictionary();
        double all = game.g_PlayerData.Count;
        for (int age = AgeDraw.Youngest; age <= 32; age++)
        {
            double share = ages.GetValueOrDefault(age) / all;
            Expect(share is >= 0.045 and <= 0.065, $"age {age}", $"holds {share:P1} of the players and not 4.5 to 6.5 %");
        }
        double old = ages.Where(a => a.Key >= 33).Sum(a => a.Value) / all;
        Expect(old <= 0.08, "ages from 33 on", $"hold {old:P1} of the players and not 8 % at most");
    }
}
