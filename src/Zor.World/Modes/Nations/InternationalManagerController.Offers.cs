using static Zor.World.InternationalTeam;

namespace Zor.World;

/// <remarks>Which countries would like to have the user.</remarks>
public sealed partial class InternationalManagerController
{
    public const byte UserJobOffersAmount = 3;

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

    /// <summary>A better team than the user's reputation would get him.</summary>
    public InternationalTeam CurrentPremiumJobOffer
    {
        get
        {
            if (currentPremiumJobOffer == null || AreJobOffersInvalid())
                RefreshJobOffers();
            return currentPremiumJobOffer!;
        }
    }

    /// <summary>What the user pays in credits for a team. Only the premium one costs anything.</summary>
    public int PriceOf(InternationalTeam team) => team == CurrentPremiumJobOffer ? team.CreditCost : 0;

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

    /// <summary>Sends the user a letter with new offers.</summary>
    public void AskUser()
    {
        (currentJobOffers, currentPremiumJobOffer) = ([], null);
        MessageManager.InternationalManagementJobOffers();
    }

    public void RefreshJobOffers()
    {
        currentJobOffers = GetUserJobOffers(InternationalExpectations.GetExpectationsForUserManager(), UserJobOffersAmount, true);
        // When no team of that class is left, the best of all others is taken.
        currentPremiumJobOffer =
            GetUserJobOffers(ExpectationOfPremium, int.MaxValue, true).Except(currentJobOffers).FirstOrDefault()
            ?? Game.g_InternationalTeam.Values.Where(team => !IsJobOfferInvalid(team) && !currentJobOffers.Contains(team))
                .MaxBy(team => team.Rating);
    }

    /// <summary>Teams of which exactly this result is expected; any teams when there are none.</summary>
    public static List<InternationalTeam> GetUserJobOffers(CompetitionResult expectation, int offerAmount, bool shuffleResults)
    {
        var all = Game.g_InternationalTeam.Values.Where(team => !IsJobOfferInvalid(team)).ToList();
        var fitting = all.FindAll(team => team.CurrentExpectation == expectation);
        var offers = fitting.Count > 0 ? fitting : all;
        if (shuffleResults)
            offers.Shuffle();
        return offers.Take(offerAmount).ToList();
    }

    /// <summary>
    /// A round more than his reputation gets him. While no team stands there, it is the next one beyond, as the user pays for it.
    /// </summary>
    private static CompetitionResult ExpectationOfPremium
    {
        get
        {
            var wanted = InternationalExpectations.GetExpectationForUserRating() switch
            {
                CompetitionResult.WIN => CompetitionResult.WIN,
                CompetitionResult.NONE => CompetitionResult.R16,
                var usual => usual - 1,
            };
            return Game
                .g_InternationalTeam.Values.Where(team => !IsJobOfferInvalid(team) && team.CurrentExpectation <= wanted)
                .Select(team => team.CurrentExpectation)
                .DefaultIfEmpty(wanted)
                .Max();
        }
    }

    public static bool IsManagerAtHighestExpectation() => InternationalExpectations.GetExpectationForUserRating() == CompetitionResult.WIN;

    public bool AreJobOffersInvalid() =>
        currentJobOffers.Exists(IsJobOfferInvalid) || currentPremiumJobOffer is { } premium && IsJobOfferInvalid(premium);

    /// <summary>Whether the user leads this team already.</summary>
    public static bool IsJobOfferInvalid(InternationalTeam team) => team.IsUserManaged;
}
