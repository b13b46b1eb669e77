using Xunit;

namespace ME.Tests;

/// <summary>The squad during a match: which changes are allowed, when they take effect, and how they are taken back.</summary>
public class SquadTests
{
    private readonly cSquad squad = new WatchedMatch().Match.squads[0];

    public static TheoryData<int, int, string> Swaps =>
        new()
        {
            { 3, 14, "" },
            { 0, 16, "" },
            { 0, 4, "keeper-outfield" },
            { 4, 5, "" },
            { 0, 14, "outfield-in-goal" },
        };

    [Theory, MemberData(nameof(Swaps))]
    public void A_change_of_line_up_is_tested(int first, int second, string reason)
    {
        var result = squad.requestChanges(new cTactics(0f, null, Swap(first, second), false), 100f, false);
        Assert.Equal(reason, result.swapResult.reason);
        Assert.Equal(reason == "", squad.hasPendingInstructions());
    }

    [Fact]
    public void A_substitution_applies_from_its_time_and_can_be_taken_back()
    {
        squad.requestChanges(new cTactics(0f, null, Swap(3, 14), false), 100f, false);
        var pending = squad.testPendingInstructions();
        Assert.Equal(
            [
                [4],
                [15],
            ],
            pending.subs
        );
        Assert.True(squad.doPendingInstructions(120f).success);
        Assert.False(squad.hasPendingInstructions());
        Assert.Equal(1, squad.numSubsMade);

        squad.update(119f);
        Assert.Contains(3, squad.getPlayersOnPitch());
        squad.update(120f);
        Assert.DoesNotContain(3, squad.getPlayersOnPitch());
        Assert.Contains(14, squad.getPlayersOnPitch());
        Assert.Equal(
            "subbed-off-player-on-pitch ",
            squad.requestChanges(new cTactics(0f, null, Swap(0, 0), false), 130f, false).swapResult.reason
        );

        squad.invalidateFuture(110f);
        Assert.Equal(0, squad.numSubsMade);
        Assert.Contains(3, squad.getPlayersOnPitch());
        Assert.Single(squad.timeline);
    }

    /// <summary>Two substitutes come on; the one with the higher number takes the position of the first man who went off.</summary>
    [Fact]
    public void Who_takes_a_mans_place_has_come_on_for_him()
    {
        int[] lineUp = Swap(3, 14);
        (lineUp[5], lineUp[12]) = (lineUp[12], lineUp[5]);
        squad.requestChanges(new cTactics(0f, null, lineUp, false), 100f, false);
        Assert.Equal(
            [
                [4, 6],
                [15, 13],
            ],
            squad.testPendingInstructions().subs
        );
    }

    [Fact]
    public void Nothing_new_leaves_nothing_waiting()
    {
        var result = squad.requestChanges(new cTactics(0f, squad.getCurrentInstStringKeys(), Swap(0, 0), false), 100f, false);
        Assert.True(result.success);
        Assert.False(result.hasChanges);
        Assert.False(squad.hasPendingInstructions());
    }

    [Fact]
    public void No_more_than_the_permitted_men_come_on()
    {
        int[] lineUp = Swap(0, 0);
        for (int i = 0; i < 6; i++)
            (lineUp[i + 2], lineUp[i + 11 == 16 ? 17 : i + 11]) = (lineUp[i + 11 == 16 ? 17 : i + 11], lineUp[i + 2]);
        Assert.Equal("used-subs", squad.requestChanges(new cTactics(0f, null, lineUp, false), 100f, false).swapResult.reason);
    }

    [Fact]
    public void A_second_yellow_card_sends_a_man_off()
    {
        Assert.False(squad.giveYC(5, 50f));
        Assert.True(squad.giveYC(5, 70f));
        squad.update(60f);
        Assert.Single(squad.getYCs(5));
        Assert.Contains(5, squad.getPlayersOnPitch());
        squad.update(70f);
        Assert.DoesNotContain(5, squad.getPlayersOnPitch());
        squad.invalidateFuture(65f);
        squad.update(90f);
        Assert.Contains(5, squad.getPlayersOnPitch());
    }

    private static int[] Swap(int first, int second)
    {
        int[] lineUp = [.. Enumerable.Range(0, cTactics.SQUAD_SIZE)];
        (lineUp[first], lineUp[second]) = (lineUp[second], lineUp[first]);
        return lineUp;
    }
}
