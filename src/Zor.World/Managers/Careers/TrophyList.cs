namespace Zor.World;

/// <summary>The trophies of a team.</summary>
public sealed class TrophyList
{
    public TrophyList() { }

    public TrophyList(Trophy trophy) => Trophies.Add(trophy);

    public List<Trophy> Trophies { get; set; } = [];

    /// <summary>Adds a trophy. If the team has it already, its number of wins rises.</summary>
    public void AddOrUpdate(Trophy trophy)
    {
        if (Trophies.Find(other => other.TrophyID == trophy.TrophyID) is not { } known)
        {
            Trophies.Add(trophy);
            return;
        }
        known.TimesWon++;
        known.SeasonsWon.AddRange(trophy.SeasonsWon);
    }
}
