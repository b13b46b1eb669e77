namespace Zor.World;

/// <summary>A player wants to leave. The event goes on until he has left, or wants to stay after all.</summary>
[DecisionEvent(EventTypes.ConcernTransferRequest, "Concern App Time Transfer Request Event", "transferrequest")]
public sealed class ConcernTransferRequestEvent : ConcernEvent
{
    private const int MonthsToSellHim = 8;
    private const int MonthsToThink = 2;

    /// <summary>Whether the user has promised to let the player go.</summary>
    public bool IsPromised
    {
        get => Bool1;
        private set => Bool1 = value;
    }

    protected override void CreateInboxMessage()
    {
        var reason = Player.TransferWantedReason;
        if (reason == ePlayerWantsTransferReason.ManagerFallOut)
        {
            Ask(MessageID.PlayerEvent_ManagerFallOut_Entry, (0, "msg-event-managerfallout-resp-1"), (1, "msg-event-managerfallout-resp-3"));
            return;
        }
        var template = reason switch
        {
            ePlayerWantsTransferReason.MoreGameTime => MessageID.PlayerEvent_ConcernGameTimeTransferRequest_Entry,
            ePlayerWantsTransferReason.BiggerClub => MessageID.Concern_ClubStatus_TransferRequest,
            _ => MessageID.PlayerEvent_ConcernTransferRequest_Entry,
        };
        Ask(template, (0, "msg-concern-transferrequest-resp-3"), (1, "msg-concern-transferrequest-resp-2"));
    }

    protected override void Decide(int option)
    {
        if (option == 1)
        {
            RefuseRequest(ignoredRequest: false);
            return;
        }
        PlayerAcceptsPromise(3, Today.AddDays(30), PlayerResponse.Happy, Today.AddMonths(MonthsToSellHim));
        Player.AddToTransferList();
        IsPromised = true;
    }

    protected override void RefuseRequest(bool ignoredRequest)
    {
        // Whoever is for sale by then has not been refused anything.
        if (!ignoredRequest || !MayLeave)
            Refuse(ignoredRequest, -1, PlayerResponse.Unhappy);
        Wait(DateTime.MaxValue);
    }

    protected override void CheckPromise()
    {
        if (!Player.IsTransferWanted)
        {
            // The player only changes his mind after some time, and only when he is really content again. Until then he does not insist on
            // leaving either.
            if (
                Today >= EventStartDate.AddMonths(MonthsToThink)
                && Moment.IsContent
                && Wordings.Next("msg-event-transferrequest-wantstostay", Moment) is { } text
            )
            {
                AddPlayerInboxResponse(Translation.GetText(text));
                ConcludeEvent();
            }
        }
        else if (EvaluatePromise() == false)
        {
            Punish();
            IsPromised = false;
        }
    }

    /// <summary>The promise was a place on the transfer list, not that a club buys the player.</summary>
    protected override bool? EvaluatePromise() => IsPromised && Today < TimeOutDate && !MayLeave ? false : null;
}
