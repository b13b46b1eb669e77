namespace Zor.World;

public partial class Competition
{
    /// <summary>Reads the winners from pairs of club and year, newest first. The pair that is read last holds the title.</summary>
    public void LoadCupHonors(List<short> honours)
    {
        if (honours.Count % 2 != 0)
            return;
        Honours = [];
        for (int i = honours.Count - 2; i >= 0; i -= 2)
            if (honours[i + 1] <= Game.GameStartDate.Year)
                Honours.TryAdd(honours[i + 1], honours[i]);
    }
}
