using SQLite;

namespace Zor.World;

/// <summary>A country that can be host to a tournament before the season.</summary>
public sealed class PreSeasonTournamentTierRec
{
    [PrimaryKey]
    public int CountryID { get; set; }

    public string CountryName { get; set; } = "";

    [SQLite.NotNull]
    public int ContinentID { get; set; }

    /// <summary>Data ids of clubs whose grounds are used; 0 for none.</summary>
    [SQLite.NotNull]
    public int StadiumID1 { get; set; }

    [SQLite.NotNull]
    public int StadiumID2 { get; set; }

    [SQLite.NotNull]
    public int StadiumID3 { get; set; }

    [SQLite.NotNull]
    public int StadiumID4 { get; set; }

    [SQLite.NotNull]
    public int StadiumID5 { get; set; }

    /// <summary>1 when the country holds the great tournaments too.</summary>
    [SQLite.NotNull]
    public int IsAlsoTierOne { get; set; }
}
