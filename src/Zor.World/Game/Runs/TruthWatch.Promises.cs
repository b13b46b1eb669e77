namespace Zor.World;

/// <remarks>Checks what players say about promises that the user has made.</remarks>
public sealed partial class TruthWatch
{
    private const string Kept = "msg-event-keptpromise",
        Broken = "msg-event-brokepromise";

    /// <summary>The open talks with players by the id of their message, and how much of each was already checked.</summary>
    private readonly Dictionary<int, Talk> promises = [];

    private void CheckPromises()
    {
        foreach (var running in Career.eventSystemController.PooledEvents.OfType<PlayerEvent>())
            promises.TryAdd(running.EventMessageID, new Talk((EventTypes)running.EventID, running.PlayerID, running.EventStartDate));
        foreach (var (id, talk) in promises.ToList())
        {
            if (User.messages.Find(message => message.Id == id) is not { } message)
            {
                promises.Remove(id);
                continue;
            }
            foreach (string text in message.Words.Skip(talk.Read))
                if (text.StartsWith(Kept, StringComparison.Ordinal))
                    CheckPraise(talk);
                else if (text.StartsWith(Broken, StringComparison.Ordinal))
                    CheckBlame(talk);
            talk.Read = message.Words.Count;
            talk.WantedGames = Game.playerData(talk.Player).HasGameTimeConcerns;
        }
    }

    private void CheckPraise(Talk talk)
    {
        bool isFalse = talk.Kind switch
        {
            EventTypes.PlayNextGame or EventTypes.DroppedLastMatch or EventTypes.SubbedOffAngry => MinutesSince(talk) == 0,
            EventTypes.ConcernGameTime or EventTypes.NewSigningConcern => Game.playerData(talk.Player).HasGameTimeConcerns
                && !HasAskedAgain(talk),
            EventTypes.NeedRest => MatchesSince(talk) is [var match, ..] && match.MinutesOf(talk.Player) > 0,
            _ => false,
        };
        if (isFalse)
            find($"{Game.playerData(talk.Player).Name} thanks for a promise that was broken: {talk.Kind}");
    }

    private void CheckBlame(Talk talk)
    {
        var player = Game.playerData(talk.Player);
        bool isFalse = talk.Kind switch
        {
            EventTypes.PlayNextGame or EventTypes.DroppedLastMatch => MinutesSince(talk) > 0,
            EventTypes.SubbedOffAngry => player.IsInjured,
            EventTypes.ConcernGameTime or EventTypes.NewSigningConcern => !player.HasGameTimeConcerns && !talk.WantedGames,
            EventTypes.ContractExtension => TransfersController.GetInstance().TransferBidManager.HasRenewedSince(talk.Player, talk.Start),
            EventTypes.ConcernTransferRequest => player.PendingTransferExists,
            EventTypes.NewChallenge => player.IsTransferListed,
            _ => false,
        };
        if (isFalse)
            find($"{player.Name} speaks of a broken promise that was kept, or could not be: {talk.Kind}");
    }

    /// <summary>Whether a player who has thanked in the morning has worried anew since.</summary>
    private static bool HasAskedAgain(Talk talk) =>
        Career
            .eventSystemController.PooledEvents.OfType<ConcernGameTimeEvent>()
            .Any(running => running.PlayerID == talk.Player && running.EventStartDate > talk.Start);

    private static int MinutesSince(Talk talk) => MatchesSince(talk).Sum(match => match.MinutesOf(talk.Player));

    /// <summary>The matches since a talk, the earliest first.</summary>
    private static List<Fixture> MatchesSince(Talk talk)
    {
        var matches = Game.CurrentUserClubData!.GetPlayedFixturesSince(talk.Start).ConvertAll(entry => entry.Fixture!);
        matches.ForEach(match => match.RestoreFromSQL());
        return matches;
    }

    private sealed record Talk(EventTypes Kind, int Player, DateTime Start)
    {
        public int Read { get; set; }

        /// <summary>Whether he wanted to play more at the last look, since a match may have satisfied him after his letter.</summary>
        public bool WantedGames { get; set; }
    }
}
