using static Zor.World.InternationalTeam;

namespace Zor.World;

/// <remarks>Which countries would like to have the user.</remarks>
public sealed partial class InternationalManagerController
{
    public const byte UserJobOffersAmount = 3;

    private const int DaysBetweenLetters = 60;

    private List<InternationalTeam> currentJobOffers = [];
    private InternationalTeam? currentPremiumJobOffer;

    /// <summary>Teams that fit his name; the same ones until he takes one.</summary>
    public IReadOnlyList<InternationalTeam> CurrentJobOffers
    {
        get
        {
            if (currentJobOffers.Count == 0 || AreJobOffersInvalid())
                RefreshJobOffers();
            return currentJobOffers;
        }
    }

    /// <summary>A better team than his name is good for.</summary>
    public InternationalTeam CurrentPremiumJobOffer
    {
        get
        {
            if (currentPremiumJobOffer == null || AreJobOffersInvalid())
                RefreshJobOffers();
            return currentPremiumJobOffer!;
        }
    }

    /// <summary>What the user pays in credits for a country. Nobody pays for what he gets as good for nothing.</summary>
    public int PriceOf(InternationalTeam team) =>
        team == CurrentPremiumJobOffer
        && !Game.g_InternationalTeam.Values.Any(other => other != team && !IsJobOfferInvalid(other) && other.Rating >= team.Rating)
            ? team.CreditCost
            : 0;

    /// <summary>The day on which countries have last asked the user; the minimum date before they ever have.</summary>
    public DateTime LastLetter { get; set; }

    /// <summary>The countries behind all these offers, the premium one first; none before somebody has asked.</summary>
    public List<int> OfferedCountries
    {
        get => currentPremiumJobOffer is { } premium ? [premium.AssociationID, .. currentJobOffers.Select(team => team.AssociationID)] : [];
        set
        {
            var teams = value.ConvertAll(id => Game.g_InternationalTeam[id]);
            (currentPremiumJobOffer, currentJobOffers) = (teams.FirstOrDefault(), [.. teams.Skip(1)]);
        }
    }

    /// <summary>Whoever has been asked is left in peace for a while.</summary>
    public void AskUser()
    {
        if ((Game.CurrentDate - LastLetter).Days < DaysBetweenLetters)
            return;
        LastLetter = Game.CurrentDate;
        MessageManager.InternationalManagementJobOffers();
    }

    /// <summary>Once in a career, unless he leads a country already.</summary>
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
        var better = InternationalExpectations.GetExpectationForUserRating() switch
        {
            CompetitionResult.WIN => CompetitionResult.WIN,
            CompetitionResult.NONE => CompetitionResult.R16,
            var usual => usual - 1,
        };
        // Where few teams are that good, the best of them may be among the others.
        currentPremiumJobOffer =
            GetUserJobOffers(better, int.MaxValue, true).Find(team => !currentJobOffers.Contains(team))
            ?? Game.g_InternationalTeam.Values.Where(team => !IsJobOfferInvalid(team) && !currentJobOffers.Contains(team))
                .MaxBy(team => team.Rating);
    }

    /// <summary>Teams of which so much is expected; all there are when there is none.</summary>
    public static List<InternationalTeam> GetUserJobOffers(CompetitionResult expectation, int offerAmount, bool shuffleResults)
    {
        var all = Game.g_InternationalTeam.Values.Where(team => !IsJobOfferInvalid(team)).ToList();
        var fitting = all.FindAll(team => team.CurrentExpectation == expectation);
        var offers = fitting.Count > 0 ? fitting : all;
        if (shuffleResults)
            offers.Shuffle();
        return offers.Take(offerAmount).ToList();
    }

    /// <summary>His name is another one now, and so are those who want him.</summary>
    public void ForgetOffers() => (currentJobOffers, currentPremiumJobOffer) = ([], null);

    public bool AreJobOffersInvalid() =>
        currentJobOffers.Exists(IsJobOfferInvalid) || currentPremiumJobOffer is { } premium && IsJobOfferInvalid(premium);

    /// <summary>Nobody is offered what he has, or cannot have.</summary>
    public static bool IsJobOfferInvalid(InternationalTeam team) => team.IsUserManaged || team.RefusalOfUser != null;
}
