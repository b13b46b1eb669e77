/*
 * Compares the precomputed names of sides with what ToString gives for the enum.
 */
using Zor.Core;

namespace ME.Tests;

public class EnumNamesTests
{
    [Theory]
    [InlineData(TeamID.UNDEFINED)]
    [InlineData(TeamID.HOME)]
    [InlineData(TeamID.BOTH)]
    public void SidesAreNamedAsTheyAreDeclared(TeamID side) => Assert.Equal(side.ToString(), EnumPrecompute.TeamID_ToString(side));
}
