namespace Zor.World;

/// <summary>The league in a finance report.</summary>
public sealed class LeagueBox(Club club)
{
    public int LeagueID { get; } = club.LeagueID;

    /// <summary>Null while the league is not played.</summary>
    public ChosenLeague? League { get; } = Helpers.GetLeagueFromSeason(club.LeagueID);

    public int CurrentPos { get; } = Economy.GetPlaceForPrize(club);

    /// <summary>The prize of the champions.</summary>
    public int WinPrize { get; } = Economy.AwardPrizeMoney4League(1, false);

    public int CurrentPrize { get; } = Economy.AwardPrizeMoney4League(Economy.GetPlaceForPrize(club), false);
}
