using static Zor.World.InternationalTeam;

namespace Zor.World;

/// <remarks>Which countries would like to have the user.</remarks>
public sealed partial class InternationalManagerController
{
    public const byte UserJobOffersAmount = 3;

    private const int DaysBetweenLetters = 60;

    private List<InternationalTeam> currentJobOffers = [];
    private InternationalTeam? currentPremiumJobOffer;

    /// <summary>Teams that fit the user's reputation. They stay the same until one of them can no longer be had.</summary>
    public IReadOnlyList<InternationalTeam> CurrentJobOffers
    {
        get
        {
            if (currentJobOffers.Count == 0 || AreJobOffersInvalid())
                RefreshJobOffers();
            return currentJobOffers;
        }
    }

    /// <summary>A better team than the user's reputation would get him, and than his own if there is one.</summary>
    public InternationalTeam CurrentPremiumJobOffer
    {
        get
        {
            if (currentPremiumJobOffer == null || AreJobOffersInvalid())
                RefreshJobOffers();
            return currentPremiumJobOffer!;
        }
    }

    /// <summary>
    /// What the user pays in credits for a team. Only the premium one costs anything, and only if neither his own nor another free team is
    /// as good.
    /// </summary>
    public int PriceOf(InternationalTeam team) =>
        team == CurrentPremiumJobOffer
        && IsStepUp(team)
        && !Game.g_InternationalTeam.Values.Any(other => other != team && !IsJobOfferInvalid(other) && other.Rating >= team.Rating)
            ? team.CreditCost
            : 0;

    /// <summary>The day of the last letter with offers to the user; the minimum date before the first one.</summary>
    public DateTime LastLetter { get; set; }

    /// <summary>The countries of all these offers, the premium one first; empty before the offers have been drawn up.</summary>
    public List<int> OfferedCountries
    {
        get => currentPremiumJobOffer is { } premium ? [premium.AssociationID, .. currentJobOffers.Select(team => team.AssociationID)] : [];
        set
        {
            var teams = value.ConvertAll(id => Game.g_InternationalTeam[id]);
            (currentPremiumJobOffer, currentJobOffers) = (teams.FirstOrDefault(), [.. teams.Skip(1)]);
        }
    }

    /// <summary>Sends the user a letter with offers, unless he got one not long ago or leads a country that is better than any of them.</summary>
    /// <returns>Whether a letter was sent.</returns>
    public bool AskUser()
    {
        // In Asia the first friendlies are before the first league match, after which a newcomer is told what such a job is.
        if (LastLetter == default && !Game.ManagesInternationalTeam && World.Game.CurrentUserClubData is { NumberOfLeagueGamesPlayed: 0 })
            return false;
        if ((Game.CurrentDate - LastLetter).Days < DaysBetweenLetters || LeadsTheBest)
            return false;
        LastLetter = Game.CurrentDate;
        // Offers that he has had for long may have been better only than his country of that time.
        if (!OfferedCountries.Exists(id => IsStepUp(Game.g_InternationalTeam[id])))
            ForgetOffers();
        MessageManager.InternationalManagementJobOffers();
        return true;
    }

    /// <summary>Tells the user once in a career that he can lead a national team too, unless he leads one already.</summary>
    public void TellNewcomer()
    {
        if (LastLetter != default || Game.ManagesInternationalTeam)
            return;
        LastLetter = Game.CurrentDate;
        MessageManager.InternationalManagementFirstAdvisory();
    }

    public void RefreshJobOffers()
    {
        currentJobOffers = GetUserJobOffers(InternationalExpectations.GetExpectationsForUserManager(), UserJobOffersAmount, true);
        // When no team of that class is left, the best of all free teams is taken.
        currentPremiumJobOffer =
            GetUserJobOffers(ExpectationOfPremium, int.MaxValue, true).Except(currentJobOffers).OrderByDescending(IsStepUp).FirstOrDefault()
            ?? Game.g_InternationalTeam.Values.Where(team => !IsJobOfferInvalid(team) && !currentJobOffers.Contains(team))
                .MaxBy(team => team.Rating);
    }

    /// <summary>
    /// Free teams of which exactly this result is expected; any free teams when there are none. Those that are too weak for every tournament
    /// ask nobody, since their manager would have nothing but friendlies.
    /// </summary>
    public static List<InternationalTeam> GetUserJobOffers(CompetitionResult expectation, int offerAmount, bool shuffleResults)
    {
        var all = TournamentRules
            .All.Where(rules => rules.FirstYear > 0)
            .SelectMany(rules => rules.BestTeams)
            .Distinct()
            .Where(team => !IsJobOfferInvalid(team))
            .ToList();
        var fitting = all.FindAll(team => team.CurrentExpectation == expectation);
        var offers = fitting.Count > 0 ? fitting : all;
        if (shuffleResults)
            offers.Shuffle();
        return offers.Take(offerAmount).ToList();
    }

    /// <summary>Drops the offers when the user's reputation has changed, since other countries want him now.</summary>
    public void ForgetOffers() => (currentJobOffers, currentPremiumJobOffer) = ([], null);

    /// <summary>Whether a team is better than the one that the user leads; any is to a user without one.</summary>
    public static bool IsStepUp(InternationalTeam team) => !(Game.CurrentManagedInternationalTeam?.Rating >= team.Rating);

    private static CompetitionResult ExpectationOfPremium =>
        InternationalExpectations.GetExpectationForUserRating() switch
        {
            CompetitionResult.WIN => CompetitionResult.WIN,
            CompetitionResult.NONE => CompetitionResult.R16,
            var usual => usual - 1,
        };

    /// <summary>Whether no country that could be the premium offer is better than the user's own. Nothing is drawn for this.</summary>
    private static bool LeadsTheBest =>
        Game.ManagesInternationalTeam && !GetUserJobOffers(ExpectationOfPremium, int.MaxValue, shuffleResults: false).Exists(IsStepUp);

    public bool AreJobOffersInvalid() =>
        currentJobOffers.Exists(IsJobOfferInvalid) || currentPremiumJobOffer is { } premium && IsJobOfferInvalid(premium);

    /// <summary>Whether the user leads this team already, or cannot have it.</summary>
    public static bool IsJobOfferInvalid(InternationalTeam team) => team.IsUserManaged || team.RefusalOfUser != null;
}
