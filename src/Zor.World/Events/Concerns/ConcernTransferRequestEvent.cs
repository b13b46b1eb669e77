namespace Zor.World;

/// <summary>A player wants to leave. The event goes on until he has left, or wants to stay after all.</summary>
[DecisionEvent(EventTypes.ConcernTransferRequest, "Concern App Time Transfer Request Event", "transferrequest")]
public sealed class ConcernTransferRequestEvent : ConcernEvent
{
    private const int MonthsToSellHim = 8;

    /// <summary>Whoever has been sold and only waits for the transfer window need not ask.</summary>
    protected override bool CanBegin() => base.CanBegin() && !Player.PendingTransferExists;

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
            if (!Player.PendingTransferExists)
                AddPlayerInboxResponse(Translation.GetText("msg-event-transferrequest-wantstostay"));
            ConcludeEvent();
        }
        else if (EvaluatePromise() == false)
        {
            Punish();
            TimeOutDate = DateTime.MaxValue;
        }
    }

    /// <summary>A player who is sold and waits for the window has been sold in time.</summary>
    protected override bool? EvaluatePromise() => Today >= TimeOutDate && !Player.PendingTransferExists ? false : null;
}
