/*
 * Checks the factors by which DecisionWeights changes the base weights of cMatchSetup for a role,
 * a level of ability and a rating. Decide builds a player whose skills are all equal and returns
 * the modified weights; the tests compare these with the base weight times the expected factor.
 * The setup is shared by both sides of the comparison, so its base values can change without
 * breaking most of these checks.
 */
using Xunit;

namespace ME.Tests;

/// <summary>How role and abilities change the weights of a player's decisions on the ball.</summary>
public class DecisionWeightTests
{
    private readonly cMatchSetup setup = new();

    [Fact]
    public void An_average_man_keeps_the_weights_of_his_role()
    {
        var weights = Decide(0.4f, PlayerRoles.WINGER, 85);
        Assert.Equal(setup.DRIBBLE_WEIGHT * 1.4f, weights.MODDED_DRIBBLE_WEIGHT, 0.1f);
        Assert.Equal(setup.BACKPASS_WEIGHT * 0.7f, weights.MODDED_BACKPASS_WEIGHT, 0.1f);
        Assert.Equal(setup.PASS_WEIGHT.Value, weights.MODDED_PASS_WEIGHT, 0.01f);
        // Missing ability makes a player clear the ball more often, and catching has a stricter scale.
        Assert.Equal(setup.CLEAR_WEIGHT * 1.05f, weights.MODDED_CLEAR_WEIGHT, 0.1f);
        // This number is absolute and not a multiple of a weight in the setup.
        Assert.Equal(0.92f, weights.MODDED_CATCH_WEIGHT, 0.001f);
        Assert.Equal<float>(setup.HOLD_WEIGHT, weights.MODDED_HOLD_WEIGHT);
    }

    [Theory]
    [InlineData(0.05f, 0.8f, 0.8f, 0.8f)]
    [InlineData(0.9f, 1.2f, 1.1f, 0.5f)]
    public void Abilities_bend_them_within_limits(float ability, float dribble, float pass, float shoot)
    {
        var weights = Decide(ability, PlayerRoles.EMPTY, 85);
        Assert.Equal(setup.DRIBBLE_WEIGHT * dribble, weights.MODDED_DRIBBLE_WEIGHT, 0.1f);
        Assert.Equal(setup.PASS_WEIGHT * pass, weights.MODDED_PASS_WEIGHT, 0.01f);
        Assert.Equal(setup.SHOOT_WEIGHT * shoot, weights.MODDED_SHOOT_WEIGHT, 0.1f);
    }

    [Theory]
    [InlineData(49, 1.1f)]
    [InlineData(85, 1f)]
    public void A_weak_man_hits_it_long(int rating, float factor) =>
        Assert.Equal(setup.LONGBALL_WEIGHT * factor, Decide(0.4f, PlayerRoles.EMPTY, rating).MODDED_LONGBALL_WEIGHT, 0.001f);

    private DecisionWeights Decide(float ability, PlayerRoles role, int rating)
    {
        var attributes = new SePlayerInfo();
        foreach (var skill in attributes.Skills)
            skill.value = ability;
        var weights = new DecisionWeights(setup);
        weights.ModDecisionWeights(role, attributes, rating);
        // The second call must start from the base weights again. If it built on the first, a
        // winger's dribble factor of 1.4 would become 1.96.
        weights.ModDecisionWeights(role, attributes, rating);
        return weights;
    }
}
