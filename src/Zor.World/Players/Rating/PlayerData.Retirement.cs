namespace Zor.World;

public partial class PlayerData
{
    public PlayerLongevity Longevity => GetLongevity(GetDescription(), SupposedPotential);

    public byte RetirementAge => RatingData.RetirementAge;
    public int YearsToRetirement => RetirementAge - YearAge;

    /// <summary>Whether this is his last season; at the user's club that counts once the user has been told.</summary>
    public bool WillRetireSoon =>
        FindStatusInfo()?.RetirementWarned ?? (YearAge >= RatingData.EarliestRetirementAge - 1 && YearsToRetirement <= 1);

    /// <summary>Whether he talks to the user's club about no contract any more.</summary>
    public bool SignsNowhere => Age >= RetirementAge || IsOwnedByManagedClub && IsRetiring;

    /// <summary>As <see cref="WillRetireSoon"/>, and takes him off his club's transfer list: nobody buys him any more.</summary>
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

    /// <summary>The best keepers last longer; of the others it depends on their type.</summary>
    public static PlayerLongevity GetLongevity(byte description, byte potential) =>
        description != Constants.DescKeeper ? GetLongevityFromDesc(description)
        : potential >= 90 ? PlayerLongevity.Good
        : PlayerLongevity.Poor;

    /// <summary>Players who live by their head or their strength last longer than those who live by their legs.</summary>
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
        ForgetSeason();
        Status = ePlayerStatus.RETIRED;
        Game.GetInstance().ActivePlayers.Changed();
        Game.countryData(CountryDataID)?.PlayerRetired(this);
    }

    /// <summary>Drops what only an active player needs, as tens of thousands retire in a long career. What he has done this season becomes history first.</summary>
    private void ForgetSeason()
    {
        if (careerStats?.SeasonStats.AllStats is { Count: > 0 } season)
            SQLiteService.Current.careerTbl.Add(season.Select(entry => (Id, entry)));
        careerStats = null;
        concerns = null;
        ratingData = null;
    }
}
