using System.Runtime.InteropServices;

namespace Zor.World;

/// <summary>The players whom a club offers.</summary>
/// <remarks>
/// More than a hundred buyers look through the offers of all clubs on a day of trade, and the records of the players lie all over the memory.
/// They are read again when the hour, the squad or the club's list has changed; the user's players change at any time.
/// </remarks>
internal sealed class ClubOffers(Club club)
{
    private readonly List<Offer> offers = [];
    private readonly List<int> listed = [];
    private DateTime time;
    private int version;

    /// <summary>From the last on the club's list to the first.</summary>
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

    /// <summary>Whoever dreams of a bigger club is on the list as well. Who retires leaves it as soon as he is asked.</summary>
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
