namespace Zor.World;

/// <remarks>When and where national teams hold their tournaments, and who takes part.</remarks>
public partial class Competition
{
    private const int MonthsBetweenChecks = 3;
    internal const int GroundsOfHost = 10;

    private InternationalConfig? internationalConfig;

    /// <summary>The tournament's plan, read when it is first needed. A tournament without a plan is never held.</summary>
    private InternationalConfig.Root Plan =>
        (internationalConfig ??= new InternationalConfig(GetInternationalScheduleDatasourceFilename(ID)!)).Data ??=
            new InternationalConfig.Root();

    /// <summary>The opening day of the next edition; the minimum date when none is planned.</summary>
    public DateTime GetStartDateForFutureCompetition() =>
        Plan.Config.ValidYears.Select(GetTargetStartDate).FirstOrDefault(date => date > Game.GetInstance().CurrentDate);

    /// <summary>The opening day of this edition, or of the next; the minimum date when none is planned.</summary>
    public DateTime NextStart => Status != ContinentalCompStatus.NotInitialised ? StartDate : GetStartDateForFutureCompetition();

    /// <summary>The host country of this edition, or of the next; 0 while it is unknown.</summary>
    public short NextHost =>
        Status != ContinentalCompStatus.NotInitialised
            ? HostAssociation
            : Plan.Hosts.Find(host => host.Year == GetStartDateForFutureCompetition().Year)?.AssociationID ?? 0;

    public DateTime GetTargetStartDate(int targetYear) => new(targetYear, Plan.Config.StartMonth, Plan.Config.TargetStartDay);

    /// <summary>Whether it is time to prepare an edition: in its own year or the year before.</summary>
    public bool ShouldStartInternationalCompetition()
    {
        if (Format.FirstYear == 0)
            return false;
        var now = Game.GetInstance().CurrentDate;
        int year = Plan.Config.ValidYears.Contains(now.Year) ? now.Year : now.Year + 1;
        return Plan.Config.ValidYears.Contains(year) && GetTargetStartDate(year) > now;
    }

    private void TryCreateOrResetInternationalCompetition()
    {
        var now = Game.GetInstance().CurrentDate;
        if (now <= NextTimeToCheckIfNeedsInitialising)
            return;
        NextTimeToCheckIfNeedsInitialising = now.AddMonths(MonthsBetweenChecks);
        if (Status == ContinentalCompStatus.NotInitialised && ShouldStartInternationalCompetition())
            BeginEdition();
        else if (
            Status != ContinentalCompStatus.NotInitialised
            && EndDate.AddMonths(MonthsBetweenChecks) < now
            && !Plan.Config.ValidYears.Contains(now.Year)
        )
            ForgetEdition();
    }

    private void BeginEdition()
    {
        StartDate = GetStartDateForFutureCompetition();
        Status = ContinentalCompStatus.GroupStage;
        SetInternationalHostData();
        PopulateInternationalGroupStageEntrants();
        if (ClubIDs.Remove(HostAssociation))
            ClubIDs.Insert(0, HostAssociation);
        GameHealthCheck.SetGroupStageSuccessState(ID, false);
        CreateInternationalCompetitionGroups();
        GameHealthCheck.SetGroupStageSuccessState(ID, GameHealthCheck.CheckGroupStageCreatedFully(this));
        CreateInternationalKnockoutTurns();
        InternationalExpectations.SetExpectations(this);
        Suspensions.Configure(
            new PlayerSuspensionsConfig
            {
                RedCardBanLength = InternationalConfig.SuspensionMatches,
                TwoYellowCardInMatchBanLength = InternationalConfig.SuspensionMatches,
                NumYellowCardsForBan = InternationalConfig.NumYellowCardsForSuspension,
                YellowCardsBanLength = InternationalConfig.SuspensionMatches,
            }
        );
        MessageManager.InternationalHostConfirmedNews(this);
    }

    private void ForgetEdition()
    {
        Game.GetInstance().g_season.Schedule.RemoveFixturesForCompetition(ID);
        Reset();
    }

    /// <summary>Sets the host country. An edition without a planned host draws one, without using the career's random numbers.</summary>
    private void SetInternationalHostData()
    {
        var game = Game.GetInstance();
        if (Plan.Hosts.Find(host => host.Year == StartDate.Year) is { } known)
        {
            HostAssociation = known.AssociationID;
            GivenName = $"{GivenPackName} ({game.g_CountryData[HostAssociation].Name})";
        }
        else
        {
            var hosts = Plan.Config.PossibleHostAssociations;
            // The seed counts editions, because with seeds four years apart the same of Asia's four hosts would always win.
            int edition = StartDate.Year / InternationalConfig.YearsBetweenEditions;
            game.Random.DrawFrom(game.Seed + ID + edition, () => HostAssociation = hosts[game.Random.GetRand(0, hosts.Count - 1)]);
            GivenName = GivenPackName;
        }
        StadiumIDs = game
            .g_StadiumData.Where(entry => entry.Value.CountryDataID == HostAssociation)
            .OrderByDescending(entry => entry.Value.Size)
            .Take(GroundsOfHost)
            .Select(entry => entry.Key)
            .ToList();
    }

    private void PopulateInternationalGroupStageEntrants()
    {
        ClubIDs = [.. Format.BestTeams.Select(team => team.AssociationID)];
        ClubIDs.Shuffle();
        if (ClubIDs.Count != NumClubs)
            Debug.LogError($"Did not get correct number of teams for {Name}");
    }
}
