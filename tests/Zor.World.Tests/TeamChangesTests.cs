using ME;

namespace Zor.World.Tests;

/// <summary>A 4-4-2 in which each player's place in the line-up is his id minus one, with a substitute for each line.</summary>
[Collection(ProcessWide.Name)]
public sealed class TeamChangesTests : IDisposable
{
    private const int RightBack = 1,
        LeftBack = 4,
        RightForward = 9,
        LeftForward = 10;
    private const int BenchKeeper = 11,
        BenchDefender = 12,
        BenchForward = 14,
        SecondDefender = 15;

    private readonly PlainWorld world = new();
    private readonly TacticInfo info;
    private readonly TacticAction action;

    public TeamChangesTests()
    {
        PlayerPosition[] places =
        [
            PlayerPosition.GK,
            PlayerPosition.DR,
            PlayerPosition.DC,
            PlayerPosition.DC,
            PlayerPosition.DL,
            PlayerPosition.MR,
            PlayerPosition.MC,
            PlayerPosition.MC,
            PlayerPosition.ML,
            PlayerPosition.FC,
            PlayerPosition.FC,
            PlayerPosition.GK,
            PlayerPosition.DC,
            PlayerPosition.MC,
            PlayerPosition.FC,
            PlayerPosition.DC,
            PlayerPosition.MC,
            PlayerPosition.FC,
        ];
        var club = world.Club(1);
        var team = world.Game.g_tm[0];
        team.teamID = 1;
        foreach (var (index, position) in places.Index())
        {
            club.squad.AddPlayer(world.Player(position, id: index + 1, club: 1).Id, eSquadAction.Ignore);
            team.lineup[index] = index + 1;
        }
        info = world.Game.g_tacticinfo;
        action = world.Game.g_tacticaction;
        for (int i = 0; i < places.Length; i++)
            info.plyix[i] = i;
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void AForwardCoversForADefenderWhoWasSentOffAndMakesWayForOne()
    {
        SendOff(RightBack, 50);
        Assert.Equal(TacticChange.SwapPlayer | TacticChange.Sub, Team.ChangeTactics(50, 0, 0, 0));
        Assert.Equal(
            (BenchDefender, RightBack, RightForward),
            (action.plyix[RightBack], action.plyix[RightForward], action.plyix[BenchDefender])
        );
        // Without substitutions left, the forward himself stays in defence.
        info.numsubsmade = NumberOfSubs.maxSubsForFixture;
        for (int i = 0; i < info.numsubsmade; i++)
            info.subsmade[i].plyoff = 17;
        Assert.Equal(TacticChange.SwapPlayer, Team.ChangeTactics(50, 0, 0, 0));
        Assert.Equal((RightForward, RightBack), (action.plyix[RightBack], action.plyix[RightForward]));
    }

    [Fact]
    public void ALostForwardIsNotReplacedWhileAnotherIsLeft()
    {
        SendOff(LeftForward, 50);
        Assert.Equal(TacticChange.None, Team.ChangeTactics(50, 0, 0, 0));
        SendOff(RightForward, 51);
        Assert.Equal(TacticChange.SwapPlayer | TacticChange.Sub, Team.ChangeTactics(52, 0, 0, 0));
        Assert.Equal(BenchForward, action.plyix[RightForward]);
    }

    /// <summary>The second change of a minute must not bring back the player taken off in the first.</summary>
    [Fact]
    public void EveryInjuredManIsReplacedBySomebodyFresh()
    {
        Injure(RightBack, 30);
        Injure(LeftBack, 30);
        Injure(RightForward, 29);
        Assert.Equal(TacticChange.Sub, Team.ChangeTactics(30, 0, 0, 0));
        Assert.Equal(
            (BenchDefender, SecondDefender, RightForward),
            (action.plyix[RightBack], action.plyix[LeftBack], action.plyix[RightForward])
        );
        Assert.Equal(BenchKeeper, Team.GetBestSub(0, 0));
    }

    [Theory]
    [InlineData(Team.AimDraw, 80, 1, 0, 3, TacticChange.None, 1)]
    [InlineData(Team.AimDraw, 80, 0, 1, 3, TacticChange.Attacking, 4)]
    [InlineData(Team.AimMustWin, 59, 0, 1, 3, TacticChange.Attacking, 5)]
    [InlineData(Team.AimWin, 85, 2, 1, 3, TacticChange.Defensive, 2)]
    public void TheScoreAndTheClockChangeTheMentality(
        int aim,
        int minute,
        int own,
        int other,
        byte before,
        TacticChange change,
        byte mentality
    )
    {
        var team = world.Game.g_tm[0];
        team.aim = aim;
        team.mentality = before;
        info.mentality = change == TacticChange.None ? mentality : before;
        Assert.Equal(change, Team.ChangeTactics(minute, own, other, 0));
        Assert.Equal(mentality, action.mentality);
    }

    private void SendOff(int index, int minute) => (info.redinfo[info.numreds].plyoff, info.redinfo[info.numreds++].time) = (index, minute);

    private void Injure(int index, int minute) => (info.injinfo[info.numinj].plyoff, info.injinfo[info.numinj++].time) = (index, minute);
}
