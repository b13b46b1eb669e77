using System.Runtime.InteropServices;

namespace Zor.World;

/// <summary>The players whom a club would sell.</summary>
/// <remarks>
/// More than a hundred buyers go through the offers of all clubs each day, so the data that they need is kept together here. It is read
/// again when the hour, the squad or the club's list has changed, and every time for the user's club.
/// </remarks>
internal sealed class ClubOffers(Club club)
{
    private readonly List<Offer> offers = [];
    private readonly List<int> listed = [];
    private DateTime time;
    private int version;

    public Club Club => club;

    /// <summary>The offers, in the reverse order of the club's list.</summary>
    public List<Offer> Current
    {
        get
        {
            var now = Game.GetInstance().CurrentDate;
            if (time != now || version != club.squad.Version || !IsListTheSame || club.IsUserManaged)
            {
                Read();
                (time, version) = (now, club.squad.Version);
            }
            return offers;
        }
    }

    private bool IsListTheSame => CollectionsMarshal.AsSpan(listed).SequenceEqual(CollectionsMarshal.AsSpan(club.transferlist));

    /// <summary>
    /// Reads the list. Players who want to join a bigger club are added to it; players who are about to retire take themselves off.
    /// </summary>
    private void Read()
    {
        var list = club.transferlist;
        foreach (int id in club.PlayersWantingBigClubTransfer.List)
            if (!list.Contains(id))
                list.Add(id);
        offers.Clear();
        for (int i = list.Count - 1; i >= 0; i--)
        {
            var player = Game.playerData(list[i]);
            if (player.HasClub && !player.IsTransferBanned && !player.IsRetiring)
                offers.Add(new Offer(player));
        }
        listed.Clear();
        listed.AddRange(list);
    }
}
