namespace Zor.World;

/// <summary>One of the best players of the year offers to join the user's club at once, for credits.</summary>
[DecisionEvent(EventTypes.SpotlightPlayer, "Spotlight Player Event", "spotlightplayer")]
public sealed class SpotlightPlayerEvent : PlayerEvent
{
    private const int Entry = 0;
    private const int Cost = 50;

    protected override int TriggerChance => Game.CurrentUserClubData!.IsTransferWindowOpen ? 100 : 0;

    protected override DateTime AnswerDeadline => Today.AddDays(7);

    protected override bool ShouldTrigger() =>
        !EventSystemController.EventAlreadyExists(EventTypes.SpotlightPlayer) && base.ShouldTrigger();

    /// <summary>The player belongs to another club. The offer ends when he has joined the user's, or has ended his career.</summary>
    internal override bool IsAboutSquad(List<int> squad) => !squad.Contains(PlayerID) && !Player.IsRetired;

    internal override bool TryBegin(int playerID)
    {
        if (!ShouldTrigger() || GetValidPlayers().ToList() is not { Count: > 0 } valid)
            return false;
        Int1 = valid.RandomElement().Id;
        CommenceEvent();
        return true;
    }

    protected override IEnumerable<PlayerData> GetValidPlayers() =>
        TransfersController.GetInstance().BigPlayers.PlayersList.List.Select(Game.playerData).Where(player => !player.IsAtUserClub);

    protected override IEnumerable<Node> CreateNodes() => [new OptionsNode(Entry, TriggerPoint.NewDay, this, Decide, ConcludeEvent)];

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_SpotlightPlayer_Entry,
            EventStringReplacements.Offer(Cost.ToString(AppState.Culture), "Credits"),
            (0, "msg-event-spotlightplayer-resp-1"),
            (1, "msg-event-spotlightplayer-resp-2")
        );

    private void Decide(int option)
    {
        if (option == 0)
            CustomerDataController.ConsumeItem(0, Cost, "spotlightEvent", Sign, Decline);
        else
            Decline();
    }

    private void Decline() => End(Translation.GetText("msg-event-spotlightplayer-rejected"));

    private void End(string note)
    {
        MessageChain.UpdateMessage(EventMessage, note, ChosenOptionText, neutralResponse: true);
        ConcludeEvent();
    }

    private void Sign()
    {
        AnalyticsController.LogEvent(
            "playerSigned_credits",
            ("creditsSpent", Cost),
            ("age", Player.Age),
            ("position", Helpers.GetBasicPositionAnalyticString(Player.Position)),
            EventParam.GameMode
        );
        TransfersController.GetInstance().BoughtPlayerWithCoins(Player);
        End(Translation.GetText("msg-event-spotlightplayer-accepted"));
        Helpers.ShowToast(
            Player.IsFirstTeam
                ? Translation.GetText("cheat-sign-player-message-title")
                : Translation.GetText("waits-in-reserves", ("Player Name", Player.ShortName))
        );
        Shell.Current.CloseAllModals();
        Shell.Current.SaveCareer();
    }
}
