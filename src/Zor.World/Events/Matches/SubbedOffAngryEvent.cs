namespace Zor.World;

/// <summary>The user has taken off an important player in a match that was lost.</summary>
[DecisionEvent(EventTypes.SubbedOffAngry, "Subbed Off Angry Event", "subbedoffangry", Begins = TriggerPoint.PostMatch)]
public sealed class SubbedOffAngryEvent : LastMatchComplaintEvent
{
    private const int AlmostAMatch = 76;
    private const int LongEnough = 69;

    internal override bool IsPromisedToStayOn => IsPromisedNextMatch == true;

    private bool HasPlayedLongEnough => Player.LastMatchGameTime > LongEnough;

    private bool IsLoyalKeyPlayer => IsKeyPlayer && IsLoyal;

    /// <summary>Whether the player knows that he does not play every week.</summary>
    private bool IsReserve =>
        Player.SquadStatus == ePlayerSquadStatus.Backup || Player.SquadStatus == ePlayerSquadStatus.Rotation && IsAmbitious;

    protected override IEnumerable<PlayerData> GetValidPlayers()
    {
        var last = LastFixture!;
        if (last.GetFixtureResultForTeam(Game.GetCurrentUserClubID()) != Fixture.FixtureResult.Lose)
            return [];
        // Players only complain about substitutions that the user has made himself, and not about those of his assistant.
        return PlayersInPeace()
            .Where(player =>
                last.sub.Exists(change => change.IsByUser && change.playeroffid == player.Id) && !player.IsInjured && IsTouchy(player)
            );
    }

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_SubbedOffAngry_Entry,
            WordsOfLastMatch,
            (0, "msg-event-subbedoffangry-resp-1"),
            (1, "msg-event-subbedoffangry-resp-2"),
            (2, "msg-event-subbedoffangry-resp-3")
        );

    protected override void Decide(int option)
    {
        int roll = Roll();
        if (option == 0)
        {
            PlayInNextGame(roll);
            PromiseNextGame();
            return;
        }
        Take(option == 1 ? LookedTired(roll) : StandByDecision(roll));
        ConcludeEvent();
    }

    /// <summary>Without an answer, the player assumes that the user stands by his decision.</summary>
    protected override void Ignored()
    {
        Take(StandByDecision(Roll()));
        ConcludeEvent();
    }

    protected override bool HasPlayed() => Player.LastMatchGameTime >= AlmostAMatch;

    protected override void Reward() => AlterMorale(1);

    private void PlayInNextGame(int roll)
    {
        if (roll <= 30)
        {
            Take(
                (
                    PlayerResponse.Happy,
                    !HasPlayedLongEnough && Player.Fitness <= 75 ? 2
                    : IsLoyal ? 1
                    : 0
                )
            );
        }
        else if (roll <= 70)
        {
            Take((PlayerResponse.Happy, IsContent ? 1 : 0));
        }
        else
        {
            Take(IsLoyalKeyPlayer || IsFirstTeam ? (PlayerResponse.VeryHappy, 2) : (PlayerResponse.Happy, 0));
        }
    }

    private (PlayerResponse, int) LookedTired(int roll)
    {
        bool agrees = roll switch
        {
            <= 30 => IsAmbitious || !HasPlayedLongEnough && Player.Fitness <= 70,
            <= 70 => IsKeyPlayer || IsFirstTeam && IsLoyal,
            _ => IsReserve,
        };
        return agrees ? (PlayerResponse.Happy, 1) : (PlayerResponse.Unhappy, -1);
    }

    private (PlayerResponse, int) StandByDecision(int roll)
    {
        if (roll is > 30 and <= 60)
            return (PlayerResponse.Unhappy, IsReserve ? -1 : 0);
        bool isFurious =
            roll <= 30
                ? IsFirstTeam || IsLoyalKeyPlayer
                : Player is { Loyalty: AttributeDiscreteValue.Low, Ambition: AttributeDiscreteValue.High };
        return isFurious ? (PlayerResponse.VeryUnhappy, -2) : (PlayerResponse.Unhappy, -1);
    }
}
