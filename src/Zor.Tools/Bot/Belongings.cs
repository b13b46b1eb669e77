using System.Globalization;
using Zor.Core;
using Zor.Desktop;
using Zor.World;

namespace Zor.Tools;

/// <summary>
/// What a user would miss, or pay for twice: his money, players, contracts, staff, bids, deals, matches and saved careers, each under a name
/// that a person understands.
/// </summary>
public sealed class Belongings
{
    public const string Credits = "credits",
        Boosts = "boosts",
        Money = "money";

    private const int ToSeasonsEnd = 300;

    private readonly Dictionary<string, string> things = [];

    private Belongings()
    {
        foreach (var (slot, career) in Save.GetSaveGameSlotMetadata())
            Add($"the career in slot {slot}", $"{career.Name} on {career.GameDate:yyyy-MM-dd HH:mm}");
        var account = CustomerDataController.CustomerDataHolder.Userdata;
        Add(Credits, account.Credits);
        Add(Boosts, account.Boosts);
        Add("careers that are open", UI.Current == null ? 0 : 1);
        if (UI.Current == null || Game.instance is not { } game)
            return;
        Add("the day", $"{game.CurrentDate:yyyy-MM-dd HH:mm}");
        if (game.CurrentManagedInternationalTeam is { } country)
        {
            Add("his country", country.Name);
            foreach (int player in country.Squad.players)
                Add($"{Game.playerData(player).Name} in the national squad", "called up");
        }
        if (Game.CurrentUserClub is { } club)
            AddClub(game, club);
    }

    /// <summary>How many aims of the board he has reached. It pays for each.</summary>
    public int ReachedAims { get; private set; }

    /// <summary>Must be called on the window's thread.</summary>
    /// <returns>Null while the game is busy: then the world belongs to a worker.</returns>
    public static Belongings? Read() => StallWatch.IsSignShown ? null : new Belongings();

    /// <summary>What has come, gone or changed since an earlier look.</summary>
    public IEnumerable<(string Thing, string Change)> Since(Belongings earlier) =>
        from thing in earlier.things.Keys.Union(things.Keys)
        let before = earlier.things.GetValueOrDefault(thing, "nothing")
        let now = things.GetValueOrDefault(thing, "nothing")
        where before != now
        select (thing, $"{before} > {now}");

    private void AddClub(Game game, ManagedClub club)
    {
        Add("his club", club.ClubID);
        Add(Money, Math.Round(club.Balance));
        ReachedAims = game.ManagedClubProfile.AllObjectives.Count(aim => aim.Completed);
        Add("ticket price", club.TicketPrice);
        Add("sponsor", $"{club.CurrentSponsor.ID} for {club.CurrentSponsor.Seasons} seasons");
        foreach (var player in game.g_PlayerData.Values.Where(player => player.IsAtUserClub || player.LoanParentClubId == club.ClubID))
            Add(
                $"the contract of {player.Name}",
                $"{player.Contract.Wage} a week until {player.Contract.ExpiryDate:yyyy-MM-dd}, {player.SquadStatus}, at club {player.ClubId}"
            );
        var market = game.transfersControllerInstance;
        foreach (var bid in market.TransferBidManager.TransferBids.Where(bid => bid.IsManagedClubInvolved()))
            Add($"the bid of {bid.ClubBidFromName} for {bid.PlayerName}", $"{bid.Amount}, {bid.Processed}");
        foreach (var bid in market.LoanManager.loanBids.Where(bid => bid.IsManagedClubInvolved()))
            Add($"the loan bid of {bid.ClubBidFromName} for {bid.PlayerName}", $"{bid.Amount}, {bid.Processed}");
        foreach (var deal in market.PendingTransferList.list.Where(deal => deal.IsManagedClubInvolved()))
            Add($"the deal of {deal.ClubBidFromName} for {deal.PlayerName}", $"{deal.Amount} on {deal.Date:yyyy-MM-dd}");
        foreach (var scout in game.g_scoutManager.g_Scouts.Values)
            Add($"scout {scout.Name}", $"away since {scout.GetCurrentSearch()?.datestart:yyyy-MM-dd}");
        foreach (var works in game.FacilityManager.FacilityUnlocksInProgress)
            Add($"the works at {works.FacilityID}", $"level {works.Level} on {works.UnlockDate:yyyy-MM-dd}");
        Add("seats that are being built", game.g_BuildingSeats);
        foreach (var match in game.g_season.Schedule.MatchesAround(club.ClubID, game.CurrentDate, ToSeasonsEnd))
            Add($"the match of {match.Time:yyyy-MM-dd}", $"{match.HomeTeamID} v {match.AwayTeamID}");
    }

    /// <summary>Of two things with the same name, such as two bids of one club for a player, the second gets a number.</summary>
    private void Add(string thing, IFormattable value) => Add(thing, value.ToString(null, CultureInfo.InvariantCulture));

    private void Add(string thing, string value)
    {
        for (int number = 2; !things.TryAdd(thing, value); number++)
            thing = $"{thing.Split(" (no. ")[0]} (no. {number})";
    }
}
