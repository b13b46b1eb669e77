namespace Zor.World;

/// <summary>A player has been told that nobody needs him.</summary>
[DecisionEvent(EventTypes.ConcernNotNeeded, "Concern Not Needed Event", "squadstatusnotneeded")]
public sealed class ConcernNotNeededEvent : SquadStatusPromiseEvent
{
    protected override bool PromiseKept => Player.SquadStatus != ePlayerSquadStatus.NotNeeded;

    internal override bool IsSettled => PromiseKept;

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_ConcernNotNeeded_Entry,
            (0, "msg-concern-notneeded-resp-1"),
            (1, "msg-concern-notneeded-resp-2"),
            (2, "msg-concern-notneeded-resp-3")
        );

    protected override void Decide(int option)
    {
        if (option == 0)
        {
            // The user keeps his promise by giving the player another part in the squad on that page.
            Shell.Current.ShowModal(GameModal.PlayerContract, PlayerID);
            if (!PromiseKept)
                Helpers.ShowToast(Translation.GetText("change-squad-status"));
            AcceptStatus(2, PlayerResponse.Happy);
        }
        else if (option == 1)
        {
            RefuseRequest(ignoredRequest: false);
        }
        else
        {
            Player.AddToTransferList();
            Refuse(false, -2, PlayerResponse.VeryUnhappy);
            ConcludeEvent();
        }
    }

    protected override void RefuseRequest(bool ignoredRequest)
    {
        Refuse(ignoredRequest, -1, PlayerResponse.Neutral);
        ConcludeEvent();
    }
}
