namespace Zor.World;

public partial class PlayerData
{
    public PlayerLongevity Longevity => GetLongevity(GetDescription(), SupposedPotential);

    public byte RetirementAge => RatingData.RetirementAge;
    public int YearsToRetirement => RetirementAge - YearAge;

    /// <summary>Whether he retires so soon that no club sells him any more, whatever the price.</summary>
    public bool IsTooOldToSell => YearsToRetirement < 1;

    /// <summary>Whether this is his last season. At the user's club it only counts as such once the user has been informed.</summary>
    public bool WillRetireSoon =>
        FindStatusInfo()?.RetirementWarned ?? (YearAge >= RatingData.EarliestRetirementAge - 1 && YearsToRetirement <= 1);

    /// <summary>Whether he no longer signs contracts, because he is about to retire.</summary>
    public bool SignsNowhere => Age >= RetirementAge || IsOwnedByManagedClub && IsRetiring;

    /// <summary>
    /// Like <see cref="WillRetireSoon"/>, but also takes him off his club's transfer list, since nobody buys him any more.
    /// </summary>
    public bool IsRetiring
    {
        get
        {
            if (!WillRetireSoon)
                return false;
            if (FindStatusInfo() == null)
                ClubData?.transferlist.Remove(Id);
            return true;
        }
    }

    /// <summary>How well he ages. For goalkeepers the potential decides, for others the player type.</summary>
    public static PlayerLongevity GetLongevity(byte description, byte potential) =>
        description != Constants.DescKeeper ? GetLongevityFromDesc(description)
        : potential >= 90 ? PlayerLongevity.Good
        : PlayerLongevity.Poor;

    /// <summary>Players who depend on skill or strength stay good for longer than those who depend on speed.</summary>
    public static PlayerLongevity GetLongevityFromDesc(int description) =>
        description switch
        {
            Constants.DescStopper
            or Constants.DescBallPlayingDef
            or Constants.DescDeepPlaymaker
            or Constants.DescPlayMaker
            or Constants.DescAdvPlaymaker
            or Constants.DescTargetMan
            or Constants.DescFinisher
            or Constants.DescDeepFwd => PlayerLongevity.Good,
            _ => PlayerLongevity.Poor,
        };

    /// <summary>Ends his career. His record stays in the store for good.</summary>
    public void Retire()
    {
        Debug.Assert(!IsOnLoan, "Cant retire loaned out players");
        Market.PlayerRetired(Id);
        if (ClubData is { } club)
        {
            Game.GetInstance().g_trainingManager.RemovePlayer(Id);
            club.RetirePlayer(this);
            SquadNo = 0;
            ClubId = 0;
        }
        InternationalController.Instance.RetirePlayer(this);
        RemoveFromShortList();
        Scouting.CallBackFrom(Id);
        ForgetSeason();
        Status = ePlayerStatus.RETIRED;
        Game.GetInstance().ActivePlayers.Retired();
        Game.countryData(CountryDataID)?.PlayerRetired(this);
    }

    /// <summary>
    /// Drops what only active players need, since tens of thousands retire in a long career. His statistics of this season are moved to the
    /// history before.
    /// </summary>
    private void ForgetSeason()
    {
        if (careerStats?.SeasonStats.AllStats is { Count: > 0 } season)
            SQLiteService.Current.careerTbl.Add(season.Select(entry => (Id, entry)));
        careerStats = null;
        concerns = null;
        ratingData = null;
    }
}
