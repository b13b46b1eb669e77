namespace Zor.World;

public partial class Club
{
    private const int Bands = 10;
    private const int BandOfStrangers = 6;

    /// <summary>1 for the weakest clubs of a league to 10 for the strongest.</summary>
    public byte ClubDifficulty(int leagueid)
    {
        var ratings = Game.GetInstance().g_LeagueData[leagueid].Clubs.ConvertAll(club => (club.ID, Rating: club.AverageRatingPrecise));
        float low = ratings.Min(entry => entry.Rating);
        float step = (ratings.Max(entry => entry.Rating) - low) / 5;
        float own = AverageRatingPrecise;
        for (int band = 1; band <= Bands; band++)
            if (own >= low + (band - 1) * step / 2 && own < low + band * step / 2)
                return (byte)band;
        return ratings.MaxBy(entry => entry.Rating).ID == ID ? (byte)Bands : (byte)1;
    }

    /// <summary>
    /// From 1 for the poorest club of its league to 10 for the richest, by profit. Clubs that earn more than twice as much as the next one
    /// do not count for the scale.
    /// </summary>
    public short GetFinancialDifficulty()
    {
        var table = Game.GetInstance().g_LeagueFinances.GetValueOrDefault(LeagueID)?.keyValues.ToList() ?? [];
        int outliers = 0;
        if (table.Count > 2)
            while (table.Count >= 2 && table[1].Value > 0 && table[0].Value > 2 * table[1].Value)
            {
                table.RemoveAt(0);
                outliers++;
            }
        int place = table.FindIndex(entry => entry.Key == ID);
        if (place <= 0)
            return place == 0 ? (short)Bands : (short)BandOfStrangers;
        double own = table[place].Value,
            low = table[^1].Value;
        double step = (table[0].Value - low) / 5;
        for (int band = 1; band <= Bands; band++)
            if (own >= low + (band - 1) * step / 2 && own < low + band * step / 2)
                return (short)Math.Min(band + outliers, Bands);
        return Bands;
    }
}
