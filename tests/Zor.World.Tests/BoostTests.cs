namespace Zor.World.Tests;

/// <summary>Boosts help the user's players, never more than they need, and are paid for once.</summary>
[Collection(ProcessWide.Name)]
public sealed class BoostTests : IDisposable
{
    private readonly MarketWorld world = new();
    private readonly PlayerData player;
    private readonly PlayerStatusInfo status;

    public BoostTests()
    {
        UserManagerProfileData.Forget();
        player = world.Player(MarketWorld.Own);
        status = player.StatusInfo!;
        (status.Fitness, status.Cohesion.TrainingAmount, status.Cohesion.MatchAmount) = (95, 15, 10);
    }

    public void Dispose()
    {
        UserManagerProfileData.Forget();
        world.Dispose();
    }

    [Fact]
    public void NobodyPaysForMoreThanAPlayerCanUse()
    {
        int boosts = CustomerDataController.Boosts;
        Give(BoostType.Fitness, 3);
        Assert.Equal((100, boosts - 1), (status.Fitness, CustomerDataController.Boosts));
        // Chemistry from training is filled up first, the rest counts as chemistry from matches.
        Give(BoostType.Chemistry, 1);
        Assert.Equal((20, 15), (status.Cohesion.TrainingAmount, status.Cohesion.MatchAmount));
        Give(BoostType.Chemistry, 5);
        Assert.Equal((20, boosts - 3), (status.Cohesion.MatchAmount, CustomerDataController.Boosts));
        Give(BoostType.Injury, 1);
        PlayerBoosts.Buy(world.Player(MarketWorld.Seller), BoostType.Fitness, () => Assert.Fail("He is not ours."));
        world.User.sacked = true;
        PlayerBoosts.Buy(player, BoostType.Morale, () => Assert.Fail("He is not ours any more."));
        Assert.Equal(boosts - 3, CustomerDataController.Boosts);
    }

    [Fact]
    public void ATraitThatMakesMoreOfChemistrySavesABoost()
    {
        (status.Cohesion.RGYBAmount, status.Cohesion.TrainingAmount, status.Cohesion.MatchAmount) = (60, 8.5f, 9);
        Assert.Equal(3, PlayerBoosts.NeededBy(player, BoostType.Chemistry));
        UserManagerProfileController.AddManagerTraitToUser(UserManagerProfileController.StaticTraits[(int)ManagerTraitArea.TeamChemistry]);
        Assert.Equal((79, 2), (status.Cohesion.Total, PlayerBoosts.NeededBy(player, BoostType.Chemistry)));
        int promised = PlayerBoosts.After(player, BoostType.Chemistry, 2);
        Give(BoostType.Chemistry, 3);
        Assert.Equal((100, 100), (promised, status.Cohesion.Total));
    }

    [Fact]
    public void AnInjuryEndsEarlierAndABanIsShorter()
    {
        var today = world.Game.CurrentDate;
        status.Fitness = 60;
        world.Game.g_injuredPlayers.AddPlayerInjury(player.Id, today, today.AddDays(30), 112);
        // The preview that the user sees before he pays.
        var injury = player.AbsenceFrom(null)!.Value;
        Assert.Equal((today.AddDays(23), null), (PlayerBoosts.After(injury, 1)!.Value.ReturnDate, PlayerBoosts.After(injury, 4)));
        Give(BoostType.Injury, 1);
        Assert.Equal((70, today.AddDays(23)), (status.Fitness, player.InjuryReturnDate));
        Give(BoostType.Fitness, 3);
        Assert.Equal((100, false), (status.Fitness, player.IsInjured));

        CustomerDataController.SetCurUserBoostAmount(9);
        var bans = world.Game.g_association[Game.CurrentUserClubAssociationID].MatchBan;
        bans[player.Id] = 2;
        // A boost for one player shortens his bans in every competition.
        var abroad = new Competition { MatchBan = { [player.Id] = 1 } };
        world.Game.g_competitions[77] = abroad;
        Give(BoostType.Suspension, 1);
        Assert.Equal((1, false), (bans[player.Id], abroad.MatchBan.ContainsKey(player.Id)));
        Give(BoostType.Suspension, 4);
        Assert.Equal((false, 7), (bans.ContainsKey(player.Id), CustomerDataController.Boosts));
        // Those of a whole squad only count where the next match is played.
        (bans[player.Id], abroad.MatchBan[player.Id]) = (1, 1);
        PlayerBoosts.Give(player, BoostType.Suspension, 1);
        Assert.Equal((false, 1), (bans.ContainsKey(player.Id), abroad.MatchBan[player.Id]));
    }

    [Fact]
    public void APlanStopsAtWhatTheUserHasAndIsPaidOnce()
    {
        CustomerDataController.SetCurUserBoostAmount(3);
        status.Fitness = 75;
        var plan = new BoostPlan();
        plan.AddAll(player);
        Assert.Equal((3, 3, 0), (plan.CountOf(player, BoostType.Fitness), plan.Pending, plan.Available));
        plan.Add(player, BoostType.Chemistry);
        Assert.Equal(3, plan.Pending);
        int given = 0;
        plan.Apply(() => given++);
        plan.Apply(() => given++);
        Assert.Equal((1, 0, 100), (given, CustomerDataController.Boosts, status.Fitness));
    }

    [Fact]
    public void AnInjuryComesBeforeChemistryAndThatBeforeMorale()
    {
        CustomerDataController.SetCurUserBoostAmount(4);
        status.Fitness = 80;
        player.ChangeMorale(-5);
        world.Game.g_injuredPlayers.AddPlayerInjury(player.Id, world.Game.CurrentDate, world.Game.CurrentDate.AddDays(30), 112);
        var plan = new BoostPlan();
        plan.AddAll(player);
        Assert.Equal(
            (2, 2, 0),
            (plan.CountOf(player, BoostType.Injury), plan.CountOf(player, BoostType.Chemistry), plan.CountOf(player, BoostType.Morale))
        );
    }

    private void Give(BoostType kind, int presses)
    {
        for (int press = 0; press < presses; press++)
            PlayerBoosts.Buy(player, kind, () => { });
    }
}
