namespace Zor.World;

/// <summary>A player wants to leave. The matter stays open until he does, or wants to stay after all.</summary>
[DecisionEvent(EventTypes.ConcernTransferRequest, "Concern App Time Transfer Request Event", "transferrequest")]
public sealed class ConcernTransferRequestEvent : ConcernEvent
{
    private const int MonthsToSellHim = 8;
    private const int MonthsToThink = 2;

    /// <summary>The user has said that he may go.</summary>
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
        Refuse(ignoredRequest, -1, PlayerResponse.Unhappy);
        Wait(DateTime.MaxValue);
    }

    protected override void CheckPromise()
    {
        if (!Player.IsTransferWanted)
        {
            // With half of his troubles gone he neither insists nor changes his mind, nor does he do so from one day to the next.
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

    /// <summary>He was promised a place on the list, not a buyer.</summary>
    protected override bool? EvaluatePromise() => IsPromised && Today < TimeOutDate && !MayLeave ? false : null;
}
