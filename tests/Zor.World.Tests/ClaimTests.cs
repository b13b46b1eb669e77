namespace Zor.World.Tests;

/// <summary>Players say nothing that is untrue, and don't repeat themselves while there are other texts.</summary>
[Collection(ProcessWide.Name)]
public sealed class ClaimTests : IDisposable
{
    private readonly MarketWorld world = new();
    private readonly Moment now;

    public ClaimTests()
    {
        world.Game.g_season.Schedule.schedule = new FixtureSetList();
        now = new Moment { Player = world.Player(MarketWorld.Own) };
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void EveryTextOfAConversationSaysWhatItClaims() =>
        Assert.DoesNotContain(
            Translation.Keys,
            key =>
                (key.StartsWith("msg-event-", StringComparison.Ordinal) || key.StartsWith("msg-concern-", StringComparison.Ordinal))
                && !Claims.IsStated(TextKey.Unchecked(key))
        );

    /// <summary>Texts that only state facts need no check of their claims.</summary>
    [Fact]
    public void FactsClaimNothing() =>
        Assert.DoesNotContain(Translation.Keys, key => Wordings.IsFact(key) && Claims.IsStated(TextKey.Unchecked(key)));

    /// <summary>The founder of a club and a player back from a loan have no date of their last transfer.</summary>
    [Fact]
    public void NobodyHasSpentMoreYearsHereThanTheCareerKnows()
    {
        now.Player.LastTransferDate = DateTime.MinValue;
        Assert.Equal((world.Game.CurrentDate - world.Game.StartDate).Days, now.Player.DaysAtClub);
        Assert.False(Claims.Holds("msg-event-contractextension-pos-1", now));
    }

    [Fact]
    public void WhoIsYoungSpeaksOfNoDaughterAndWhoPlayedHalfAMatchOfNoLastMinutes()
    {
        now.Player.DateOfBirth = PlainWorld.Start.AddYears(-18).AddDays(-9);
        Assert.DoesNotContain("msg-event-fansturnonplayer-entry-4", Say(MessageID.PlayerEvent_FansTurnOnPlayer_Entry, 50));
        Assert.DoesNotContain("msg-event-needrest-entry-9", Say(MessageID.PlayerEvent_NeedRest_Entry, 50));
    }

    [Theory]
    [InlineData(95, ConfidenceHighlight.MeetingExpectations, true)]
    [InlineData(95, ConfidenceHighlight.NotMeetingExpectations, false)]
    [InlineData(40, ConfidenceHighlight.CompletedObjective, false)]
    public void ABoardThatIsContentSpeaksOfNoConsequences(int trust, ConfidenceHighlight opinion, bool isContent)
    {
        var confidence = world.Game.ManagedClubProfile.CurrentClubConfidence;
        (confidence.BoardConfidence, confidence.BoardHighlights) = (trust, [opinion]);
        Assert.Equal(isContent, Moment.IsBoardContent);
    }

    /// <summary>A player who calls from home can't slam a door, so he needs other texts.</summary>
    [Fact]
    public void ThereIsAlwaysSomethingToSay()
    {
        var atHome = new Moment { Player = now.Player, IsElsewhere = true };
        Assert.False(Claims.Holds("msg-event-veryunhappyoutcome-1", atHome));
        foreach (string outcome in new[] { "happy", "veryhappy", "unhappy", "veryunhappy", "neutral", "ignored" })
            Assert.Contains(Enumerable.Range(1, 9), i => Claims.Holds(TextKey.Unchecked($"msg-event-{outcome}outcome-{i}"), atHome));
    }

    [Fact]
    public void NothingIsSaidAgainBeforeAllElseHasBeenSaid()
    {
        var first = Say(MessageID.PlayerEvent_SquadIllness_Entry, 6);
        Assert.Equal(6, first.Distinct().Count());
        Assert.Equal(first, Say(MessageID.PlayerEvent_SquadIllness_Entry, 6));
    }

    [Fact]
    public void AHintIsGivenOnce()
    {
        var template = MessageID.PlayerEvent_BigGamePlayers_Entry;
        Assert.Equal([2, 1, 1], Enumerable.Range(0, 3).Select(_ => Write(template).Count));
    }

    private List<string> Say(MessageID id, int times) => [.. Enumerable.Range(0, times).Select(_ => Write(id)[0])];

    private List<string> Write(MessageID id)
    {
        var template = Wordings.Choose(Messages.GetTemplate(id), now);
        return template.TextStrings[template.StringToUse].value;
    }
}
