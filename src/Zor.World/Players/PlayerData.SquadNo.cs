namespace Zor.World;

public partial class PlayerData
{
    private const int BestThirty = 30;

    /// <summary>The number that only goalkeepers take.</summary>
    private const byte UnluckyNo = 13;

    /// <summary>His rank in the club by rating, 0 for the best; also 0 when he does not play there.</summary>
    public int GetRatingInClub(Club clubData) => Math.Max(clubData.RatingInSquad(this), 0);

    /// <summary>Finds a free shirt number that suits him, 0 when there is none. Numbers from a given list are not marked as taken.</summary>
    public byte SetSquadNo(List<byte>? availableNo)
    {
        if (ClubData is not { } club)
            return 0;
        var free = availableNo ?? club.AvailableSquadNo;
        byte number = ChooseSquadNo(free, GetRatingInClub(club));
        if (availableNo == null && number != 0 && free.Contains(number))
            club.SetSquadNoAvailability(number, false);
        return number;
    }

    private byte ChooseSquadNo(List<byte> free, int place)
    {
        var favoured = (PlayerPosition)FavouredPosition();
        if (place >= Club.BestFifteen)
        {
            int bound = place < BestThirty ? 11 : 29;
            return free.Order().FirstOrDefault(no => no == UnluckyNo ? favoured == PlayerPosition.GK : no > bound);
        }
        byte usual = UsualNo(favoured);
        foreach (byte number in (byte[])[usual, SecondNo(favoured), .. NosOfPlaces()])
            if (free.Contains(number))
                return number;
        byte other = free.Order().FirstOrDefault(no => no >= 12 && no != UnluckyNo);
        return other != 0 ? other : usual;
    }

    private static byte UsualNo(PlayerPosition favoured) =>
        favoured switch
        {
            PlayerPosition.GK => 1,
            PlayerPosition.DR or PlayerPosition.DMR => 2,
            PlayerPosition.DL or PlayerPosition.DML => 3,
            PlayerPosition.DC => 4,
            PlayerPosition.DMC or PlayerPosition.MC => 6,
            PlayerPosition.MR or PlayerPosition.AMR => 7,
            PlayerPosition.AMC => 8,
            PlayerPosition.FC => 9,
            PlayerPosition.ML or PlayerPosition.AML => 11,
            _ => 0,
        };

    private static byte SecondNo(PlayerPosition favoured) =>
        favoured switch
        {
            PlayerPosition.DC => 5,
            PlayerPosition.MC => 8,
            PlayerPosition.AMC => 10,
            _ => 0,
        };

    private IEnumerable<byte> NosOfPlaces()
    {
        if (Plays(PlayerPosition.DL | PlayerPosition.DML))
            yield return 2;
        if (Plays(PlayerPosition.DR | PlayerPosition.DMR))
            yield return 3;
        if (Plays(PlayerPosition.DC))
        {
            yield return 4;
            yield return 5;
        }
        if (Plays(PlayerPosition.DMC | PlayerPosition.MC))
            yield return 6;
        if (Plays(PlayerPosition.MR | PlayerPosition.AMR))
            yield return 7;
        if (Plays(PlayerPosition.MC | PlayerPosition.AMC))
            yield return 8;
        if (Plays(PlayerPosition.FC))
            yield return 9;
        if (Plays(PlayerPosition.AMC))
            yield return 10;
        if (Plays(PlayerPosition.ML | PlayerPosition.AML))
            yield return 11;

        bool Plays(PlayerPosition any) => ((PlayerPosition)Position & any) != 0;
    }
}
