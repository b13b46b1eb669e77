using ME;

namespace Zor.World.Tests;

public sealed class TacticsTests
{
    [Fact]
    public void PlacesHaveTheirRoles()
    {
        Assert.Equal(TacticalPos.DLR, Tactics.GetTacticalPosFromPosition([0, 1]));
        Assert.Equal(TacticalPos.AMLR, Tactics.GetTacticalPosFromPosition([1, 7]));
        Assert.Equal([PlayerRoles.FULL_BACK, PlayerRoles.WING_BACK], Tactics.AvailableRoles[TacticalPos.DLR]);
    }

    [Theory]
    [InlineData(InstructionType.CounterAttack, 0, "yes")]
    [InlineData(InstructionType.SweeperKeeper, 1, "no")]
    [InlineData(InstructionType.Width, 3, "inst-width-5")]
    [InlineData(InstructionType.Midfielders, 3, "inst-att-midfielders-1")]
    public void EveryValueHasATitle(InstructionType type, byte value, string key) => Assert.Equal(key, Tactics.GetTitleKey(type, value));
}
