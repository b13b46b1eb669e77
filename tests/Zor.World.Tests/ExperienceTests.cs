namespace Zor.World.Tests;

/// <summary>The experience that the user gets from matches, and what he can buy with it.</summary>
[Collection(ProcessWide.Name)]
public sealed class ExperienceTests : IDisposable
{
    private const short Own = 1;
    private const short Other = 2;

    private readonly PlainWorld world = new();

    public ExperienceTests()
    {
        UserManagerProfileData.Forget();
        foreach (short id in new[] { Own, Other })
            world.ClubWithSquad(id, 11);
        world.ManageClub(Own);
        world.PlayLeague(1);
    }

    private static UserManagerProfile Profile => UserManagerProfileData.UserManagerProfile;

    public void Dispose()
    {
        UserManagerProfileData.Forget();
        world.Dispose();
    }

    [Theory]
    [InlineData("2-0", true, 30, 55)]
    [InlineData("1-1", false, 8, 33)]
    [InlineData("0-4", true, 0, 25)]
    public void AMatchIsWorthWhatHappenedInIt(string score, bool isHome, int performance, int total)
    {
        var reward = Reward(score, isHome);
        Assert.Equal((performance, total, 1f), (reward.PerformanceTotal, reward.Total, reward.OppStrengthForMod));
    }

    [Fact]
    public void ThreeGoalsOfOnePlayerAndAStrongOpponentCountMore()
    {
        int scorer = Game.clubData(Own)!.squad.playerData[5].Id;
        Assert.Equal(10, Reward("3-1", goals: [scorer, scorer, scorer]).Hatrick);
        Assert.Equal(0, Reward("3-1", goals: [scorer, scorer, scorer + 1]).Hatrick);
        foreach (var player in Game.clubData(Other)!.squad.playerData)
            player.StartRating = player.CacheRating = 90;
        Assert.True(Reward("1-0").Total > 25 + 25);
    }

    [Fact]
    public void WhoHasLostHisClubSinceStillLearnsFromItsMatch()
    {
        string won = Learnt();
        var user = world.Game.g_ManagerController.g_ManagerData[ManagerController.UserManagerID] = new ManagerData();
        user.CareerHistory.CareerEntries.Add(new CareerEntry { ClubID = Own });
        world.Game.managedClub = [];
        Assert.Equal(won, Learnt());
        // His next club has played, too.
        const short next = 3;
        world.ClubWithSquad(next, 11);
        world.ManageClub(next);
        world.Game.g_season.Schedule.AddFixture(
            new Fixture { TeamIDs = [next, Other], isPlayed = true },
            world.Game.CurrentDate.AddHours(-2)
        );
        Assert.Equal(won, Learnt());

        string Learnt()
        {
            var reward = Reward("2-0", isHome: false);
            return $"{reward.IsAway} {reward.OppClubId} {reward.Total}";
        }
    }

    /// <summary>
    /// The first match always leads to the rank of amateur, and the first level of each rank brings its badge and its talents.
    /// </summary>
    [Fact]
    public void LevelsBringPointsBadgesAndTalents()
    {
        UserManagerProfileController.AddManagerXPAfterMatch(55);
        UserManagerProfileController.ManagerLevelUp();
        Assert.Equal((1, 30, ManagerBadge.Amateur), (Profile.ManagerLevel, Profile.ManagerXP, Profile.CurManagerBadge));
        Assert.Equal((2, 5), (Profile.ManagerPoints, Profile.AttributePoints));
        Assert.True(TasklistManager.ContainsType(TaskType.ManagerPointsAvailable));
        UserManagerProfileController.SpendAttributePoints([1]);
        Assert.False(TasklistManager.ContainsType(TaskType.ManagerPointsAvailable));
        UserManagerProfileController.SetUserManagerType(ManagerType.SuitManager);
        Assert.Equal(
            [ManagerTraitArea.PlayerPatience, ManagerTraitArea.StartingBalance],
            Profile.UsersObtainedTraits.Select(trait => trait.Area)
        );

        Profile.ManagerLevel = 5;
        UserManagerProfileController.AddManagerXPAfterMatch(220);
        UserManagerProfileController.ManagerLevelUp();
        Assert.Equal(
            (6, 0, ManagerBadge.Professional, 1),
            (
                Profile.ManagerLevel,
                Profile.ManagerXP,
                Profile.CurManagerBadge,
                UserManagerProfileController.GetCurrentTraitLevel(ManagerTraitArea.StartingBalance)
            )
        );

        (Profile.ManagerLevel, Profile.ManagerXP) = (UserManagerProfileController.MaxManagerLevels, 5000);
        UserManagerProfileController.ManagerLevelUp();
        Assert.Equal((25, 5000), (Profile.ManagerLevel, Profile.ManagerXP));
    }

    [Fact]
    public void ABoughtTalentChangesItsRule()
    {
        int days = StadiumStaticData.GetStadiumPieceBuildDays(1);
        Assert.False(UserManagerProfileController.PurchaseTrait(ManagerTraitArea.FacilityBuildTime));
        Profile.ManagerPoints = 100;
        while (UserManagerProfileController.PurchaseTrait(ManagerTraitArea.FacilityBuildTime)) { }
        Assert.Equal((90, true), (Profile.ManagerPoints, UserManagerProfileController.TraitMaxed(ManagerTraitArea.FacilityBuildTime)));
        Assert.Equal((int)(days * 0.8), StadiumStaticData.GetStadiumPieceBuildDays(1));
        Assert.Equal("-20%", UserManagerProfileController.GetTraitBenefitText((int)ManagerTraitArea.FacilityBuildTime, 3));
    }

    /// <summary>Each level covers higher ratings as well as those before.</summary>
    [Theory]
    [InlineData(0, 79)]
    [InlineData(2, 90)]
    public void TheBandOfATalentGrows(int level, int most)
    {
        Profile.UsersObtainedTraits.Add(
            new UsersManagerTraits(UserManagerProfileController.StaticTraits[(int)ManagerTraitArea.TrainingRate])
            {
                CurrentTraitLevel = level,
            }
        );
        Assert.Equal(
            (75, most),
            (
                UserManagerProfileController.GetTraitMinPlayerRating(ManagerTraitArea.TrainingRate),
                UserManagerProfileController.GetTraitMaxPlayerRating(ManagerTraitArea.TrainingRate)
            )
        );
    }

    [Fact]
    public void AStoredLevelThatThereIsNotBecomesTheNearest()
    {
        var trait = new UsersManagerTraits(UserManagerProfileController.StaticTraits[(int)ManagerTraitArea.StartingBalance])
        {
            CurrentTraitLevel = 99,
            Affect = ManagerTraitAffect.DecreaseValue,
        };
        Assert.Equal(250, trait.ApplyAffect(200));
        Assert.Equal((4, ManagerTraitAffect.IncreasePercentage), (trait.CurrentTraitLevel, trait.Affect));
    }

    [Fact]
    public void ASkillCountsOnceItIsMasteredAndItsPointsCanBeTakenBack()
    {
        Profile.AttributePoints = 30;
        CustomerDataController.SetCreditAmount(499, "");
        int[] changes = new int[UserManagerProfileController.StaticAttributes.Count];
        changes[(int)ManagerAttributes.TransferNegotiator] = 24;
        UserManagerProfileController.SpendAttributePoints(changes);
        Assert.Equal(1000, UserManagerProfileController.ApplyAttributeModifier(ManagerAttributes.TransferNegotiator, 1000));
        changes[(int)ManagerAttributes.TransferNegotiator] = 1;
        UserManagerProfileController.SpendAttributePoints(changes);
        Assert.Equal(800, UserManagerProfileController.ApplyAttributeModifier(ManagerAttributes.TransferNegotiator, 1000), 3);

        UserManagerProfileController.ResetAttributes(() => Assert.Fail("Nobody can pay with credits that he does not have."));
        CustomerDataController.SetCreditAmount(500, "");
        UserManagerProfileController.ResetAttributes(() => { });
        Assert.Equal(
            (0, 30, 0),
            (
                CustomerDataController.Credits,
                Profile.AttributePoints,
                UserManagerProfileController.GetAttributeLevel(ManagerAttributes.TransferNegotiator)
            )
        );
    }

    [Fact]
    public void TraitsCanBeChosenAnewAndThoseOfTheBadgeStay()
    {
        (Profile.BaseManagerType, Profile.CurManagerBadge) = (ManagerType.TrainingManager, ManagerBadge.Professional);
        (Profile.ManagerPoints, Profile.CurObtainedManagerPoints) = (4, 4);
        UserManagerProfileController.AddBaseManagerTraits();
        UserManagerProfileController.IncreaseBaseManagerTraits();
        var given = Levels();
        Assert.True(UserManagerProfileController.PurchaseTrait(ManagerTraitArea.FutureStar));
        Assert.True(UserManagerProfileController.HasSpentManagerPoints);

        CustomerDataController.SetCreditAmount(99, "");
        UserManagerProfileController.ResetManagerPoints(() => Assert.Fail("Nobody can pay with credits that he does not have."));
        CustomerDataController.SetCreditAmount(100, "");
        UserManagerProfileController.ResetManagerPoints(() => { });
        Assert.Equal(
            (0, 4, false),
            (CustomerDataController.Credits, Profile.ManagerPoints, UserManagerProfileController.HasSpentManagerPoints)
        );
        Assert.Equal(given, Levels());

        static List<(ManagerTraitArea, int)> Levels() =>
            Profile.UsersObtainedTraits.ConvertAll(trait => (trait.Area, trait.CurrentTraitLevel));
    }

    [Fact]
    public void ABadgeBringsAllThatItPromisesToWhoWasAnotherKindOfManager()
    {
        (Profile.BaseManagerType, Profile.CurManagerBadge) = (ManagerType.SuitManager, ManagerBadge.Professional);
        UserManagerProfileController.AddManagerTraitToUser(UserManagerProfileController.StaticTraits[(int)ManagerTraitArea.TeamChemistry]);
        int age = DateOfBirth.AgeOn(PlainWorld.Start);
        Assert.True(UserManagerProfileController.SetBaseManager());
        UserManagerReputation.IncreaseBadgeLevel();
        Assert.Equal("+9%", UserManagerProfileController.GetTraitBenefitText((int)ManagerTraitArea.TeamChemistry, 2));
        Assert.Equal(
            (ManagerType.TacticalManager, 2, age),
            (
                Profile.BaseManagerType,
                UserManagerProfileController.GetCurrentTraitLevel(ManagerTraitArea.TeamChemistry),
                DateOfBirth.AgeOn(PlainWorld.Start)
            )
        );
    }

    [Fact]
    public void AManagerIsWhatHeIsBestAt()
    {
        Profile.BaseManagerType = ManagerType.TrainingManager;
        foreach (
            var (area, level) in new[]
            {
                (ManagerTraitArea.BoardPatience, 1),
                (ManagerTraitArea.TeamChemistry, 3),
                (ManagerTraitArea.TopTalent, 2),
                (ManagerTraitArea.PlayerPatience, 4),
            }
        )
            Profile.UsersObtainedTraits.Add(
                new UsersManagerTraits(UserManagerProfileController.StaticTraits[(int)area]) { CurrentTraitLevel = level }
            );
        Assert.True(UserManagerProfileController.SetBaseManager());
        Assert.Equal(ManagerType.SuitManager, Profile.BaseManagerType);
        Assert.False(UserManagerProfileController.SetBaseManager());
    }

    [Fact]
    public void ThreeStartersCanBeBoostedForAMatch()
    {
        var starters = Game.clubData(Own)!.squad.playerData;
        world.Game.CurrentManagedClub.currentTactics.lineUp = [starters[0].Id, starters[1].Id];
        Assert.False(new MatchdayBoost().FillPlayerOptions());
        world.Game.CurrentManagedClub.currentTactics.lineUp = [.. starters.Select(player => player.Id)];
        Profile.UsersObtainedTraits.Add(
            new UsersManagerTraits(UserManagerProfileController.StaticTraits[(int)ManagerTraitArea.PreMatchBoost]) { CurrentTraitLevel = 1 }
        );
        var boost = new MatchdayBoost();
        Assert.True(boost.FillPlayerOptions());
        int chosen = boost.GetBoostPlayerOptions()[1],
            rating = Game.playerData(chosen).DisplayRating;
        Assert.Equal((3, 0f), (boost.GetBoostPlayerOptions().Distinct().Count(), boost.GetSelectedPreMatchBoostAmount(chosen)));

        CustomerDataController.SetCurUserBoostAmount(3);
        boost.BoostButtonClicked(1, MatchdayBoost.Cost, () => { });
        boost.BoostButtonClicked(2, MatchdayBoost.Cost, () => Assert.Fail("He has only one boost left."));
        Assert.Equal(1, CustomerDataController.Boosts);
        Assert.Single(boost.GetBoostPlayerOptions(), player => boost.GetSelectedPreMatchBoostAmount(player) > 0);
        Assert.Equal(
            (7f, rating + (int)Math.Round(rating * .035)),
            (boost.GetSelectedPreMatchBoostAmount(chosen), boost.GetSelectedPreMatchNewRating(chosen))
        );
    }

    private MatchXPReward Reward(string score, bool isHome = true, params int[] goals)
    {
        byte[] result = [.. score.Split('-').Select(byte.Parse)];
        var match = new Fixture { TeamIDs = isHome ? [Own, Other] : [Other, Own], score = result };
        foreach (int scorer in goals)
            match.addGoal(scorer, 10, 0);
        var reward = new MatchXPReward(match);
        reward.CalculateXP();
        reward.ApplyAwayMod();
        reward.ApplyOppMod();
        return reward;
    }
}
