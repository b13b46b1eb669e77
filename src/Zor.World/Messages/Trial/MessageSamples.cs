using System.Reflection;

namespace Zor.World;

/// <summary>
/// Provides players, clubs, matches and other values from the open career for trial messages. Which value is used depends on the type and
/// name of the parameter.
/// </summary>
internal sealed class MessageSamples
{
    private const int Million = 1_000_000;

    private readonly short own = Game.GetCurrentUserClubID();
    private readonly short other;
    private readonly int ownPlayer;
    private readonly int otherPlayer;
    private readonly List<Fixture> matches;

    public MessageSamples()
    {
        var club = Game.CurrentUserClubData ?? throw new InvalidOperationException("Messages are written to who leads a club.");
        other = (short)club.League.ClubIDs.First(id => id != own);
        (ownPlayer, otherPlayer) = (Club.GetTopPlayer(own), Club.GetTopPlayer(other));
        matches = club.Schedule.Select(entry => entry.Fixture).OfType<Fixture>().ToList();
    }

    private static Game Game => World.Game.GetInstance();

    /// <summary>The arguments for one call, or for several calls when a message has several wordings, reasons or states.</summary>
    public IEnumerable<object?[]> CallsOf(MethodInfo operation)
    {
        var choices = operation.GetParameters().Select(parameter => Choices(operation.Name, parameter)).ToList();
        int calls = choices.Count == 0 ? 1 : choices.Max(choice => choice.Count);
        for (int call = 0; call < calls; call++)
            yield return [.. choices.Select(choice => choice[call % choice.Count])];
    }

    private List<object?> Choices(string operation, ParameterInfo parameter)
    {
        string name = parameter.Name!.ToLowerInvariant();
        var type = parameter.ParameterType;
        if (name is "stringtouse" or "statement")
            return [.. Enumerable.Range(0, WordingsOf(operation)).Cast<object?>()];
        if (type.IsEnum)
            return [.. Enum.GetValues(type).Cast<object?>()];
        return type == typeof(TransferBid) ? [.. Bids(operation)] : [One(operation, name, type)];
    }

    /// <summary>The number of wordings in the template with the same name as the method.</summary>
    private static int WordingsOf(string operation) =>
        Enum.GetValues<MessageID>()
            .Where(id => id.ToString().Replace("_", "") == operation)
            .Select(id => Messages.GetTemplate(id).TextStrings.Count)
            .FirstOrDefault(1);

    private object? One(string operation, string name, Type type)
    {
        if (type == typeof(short))
            return (object)(
                name.Contains("league") ? (short)Club.GetLeagueDataId(own)
                : name.Contains("oppo") || name.Contains("preferred") || name.Contains("from") ? other
                : own
            );
        if (type == typeof(int))
            return Number(operation, name);
        if (type == typeof(byte) || type == typeof(bool) || type == typeof(char))
            return Convert.ChangeType(type == typeof(char) ? 'A' : 1, type, CultureInfo.InvariantCulture);
        if (type == typeof(string))
            return name.Contains("season") ? Association.GetCurrentSeasonID(Game.CurrentUserClubAssociationID) : "Brazil";
        if (type == typeof(DateTime))
            return Game.CurrentDate.AddDays(30);
        if (type == typeof(Fixture))
            return MatchFor(operation);
        if (type == typeof(Cup))
            return Association.GetAllCups(Game.CurrentUserClubAssociationID)[0];
        if (type == typeof(Competition))
            return Game.g_competitions[(int)CompetitionID.FifaWorldCup];
        if (type == typeof(InternationalTeam))
            return Game.g_InternationalTeam.Values.First();
        if (type == typeof(Injury))
            return new Injury
            {
                playerid = ownPlayer,
                time = 60,
                length = 180,
                type = 12,
            };
        if (type == typeof(LoanBid))
            return operation.Contains("PlayerDeciding") || operation.Contains("Recieved")
                ? Fill(new LoanBid(), other, own, ownPlayer)
                : Fill(new LoanBid(), own, other, otherPlayer);
        if (type == typeof(LoanReturn))
            return Fill(new LoanReturn { ReturnDate = Game.CurrentDate.AddDays(90) }, other, own, ownPlayer);
        if (type == typeof(PendingTransfer))
            return Fill(new PendingTransfer(), own, other, otherPlayer);
        if (type == typeof(TransferBase))
            return operation.StartsWith("Outgoing", StringComparison.Ordinal)
                ? Fill(new TransferBase(), other, own, ownPlayer)
                : Fill(new TransferBase(), own, other, otherPlayer);
        if (type.IsAssignableFrom(typeof(List<int>)))
            return (List<int>)[.. Club.GetPlayers(own).playerData.Take(3).Select(player => player.Id)];
        if (type.IsAssignableFrom(typeof(List<short>)))
            return Game.CurrentUserClubData!.League.ClubIDs.Take(4).Select(id => (short)id).ToList();
        if (type == typeof(List<FirstFixtureDetails>))
            return (List<FirstFixtureDetails>)[FirstFixtureDetails.Of(matches[0], own), .. Game.GetImportantFixtures(own)];
        if (type == typeof(List<LoanReturn>))
            return new List<LoanReturn> { Fill(new LoanReturn { ReturnDate = Game.CurrentDate.AddDays(90) }, other, own, ownPlayer) };
        if (type == typeof(SquadGap))
            return new SquadGap(SquadGapKind.OwnPlayers, 21, 22);
        throw new NotSupportedException($"Nothing is known for {type.Name} {name}");
    }

    private object Number(string operation, string name) =>
        name.Contains("player") || name.Contains("winner") ? ownPlayer
        : name.Contains("manager") ? Club.GetManagerID(other)
        : name.Contains("league") ? Club.GetLeagueDataId(own)
        : name.Contains("comp")
            ? operation.StartsWith("International", StringComparison.Ordinal) || operation.StartsWith("Pick", StringComparison.Ordinal)
                    ? (int)CompetitionID.FifaWorldCup
                : Game.g_competitions.Values.First(competition => competition.IsClubMode).ID
        : name is "country" ? Game.CurrentUserClubAssociationID
        : name is "sponsorid" or "injuryid" or "position" or "seednumber" or "ownplayercount" or "roundsshort" ? 2
        : name.Contains("length") || name.Contains("days") || name.Contains("months") ? 9
        : Million;

    /// <summary>A match that suits the message: one that was won or lost, or the next one.</summary>
    private Fixture MatchFor(string operation)
    {
        var played = matches.FindAll(match => match.IsPlayed);
        var match =
            Has("Lost", "Unhappy", "KnockedOut") ? played.FindLast(match => match.GetGoalDifferenceForClub(own) < 0)
            : Has("Won", "Happy", "Progress", "Win", "Result") ? played.FindLast(match => match.GetGoalDifferenceForClub(own) > 0)
            : Has("NotIn") ? Game.clubData(other)!.Schedule.Select(entry => entry.Fixture).Last(match => match is { IsPlayed: true })
            : matches.Find(match => !match.IsPlayed);
        return match ?? throw new InvalidOperationException("The club has no such match yet");

        bool Has(params string[] words) => Array.Exists(words, word => operation.Contains(word, StringComparison.Ordinal));
    }

    private IEnumerable<TransferBid> Bids(string operation)
    {
        bool isAbroad =
            operation.StartsWith("Unmanaged", StringComparison.Ordinal)
            || operation.StartsWith("TransferShortlist", StringComparison.Ordinal);
        if (isAbroad)
            return [Bid((short)Game.CurrentUserClubData!.League.ClubIDs.Last(id => id != own && id != other), other, otherPlayer)];
        if (operation.Contains("Renewed"))
            return [Bid(own, own, ownPlayer)];
        if (operation.Contains("Recieved") || operation.Contains("ManagedPlayer"))
            return [Bid(other, own, ownPlayer)];
        return operation.Contains("Rejected")
            ? Enum.GetValues<eBidStatus>()
                .Select(state =>
                {
                    var bid = Bid(own, other, otherPlayer);
                    bid.Processed = state;
                    return bid;
                })
            : [Bid(own, other, otherPlayer), Bid(other, own, ownPlayer)];
    }

    private static TransferBid Bid(short from, short to, int player) =>
        Fill(new TransferBid { SuggestedAmount = 55 * Million, Processed = eBidStatus.Unprocessed }, from, to, player);

    private static T Fill<T>(T deal, short from, short to, int player)
        where T : TransferBase
    {
        (deal.ClubBidFromId, deal.ClubBidToId, deal.PlayerId, deal.Amount) = (from, to, player, 65 * Million);
        deal.Date = Game.CurrentDate;
        return deal;
    }
}
