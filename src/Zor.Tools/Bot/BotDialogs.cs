using System.Globalization;
using System.Text.RegularExpressions;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.VisualTree;
using Zor.Core;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>Answers the dialogs that the game opens, as a player would who wants to go on.</summary>
public sealed partial class BotDialogs(Driver driver, BotReport report, BotAlbum album)
{
    /// <summary>What leads on in most dialogs, the best answer first.</summary>
    private static readonly string[] Answers =
    [
        "AcceptBtn",
        "JoinBtn",
        "AutoPick",
        "Submit",
        "ConfirmBtn",
        "SkipBtn",
        "WaitBtn",
        "CloseBtn",
        "CancelBtn",
    ];

    /// <summary>Talks come to an end after so many offers.</summary>
    private const int MostOffers = 8;

    private const string Advert = "HouseAdvertModal";

    /// <summary>No advert lasts so many seconds.</summary>
    private const int LongestAdvert = 60;

    private readonly Dictionary<string, int> tries = [];

    /// <summary>Answers the dialog on top.</summary>
    /// <returns>False when none is open.</returns>
    public bool AnswerTop()
    {
        CloseMenu();
        if (driver.Look(NameOfTop) is not { } name)
        {
            tries.Clear();
            return false;
        }
        album.Visit();
        int before = tries.GetValueOrDefault(name);
        tries[name] = before + 1;
        bool isDone = name switch
        {
            "TransferBidsModal" when before < MostOffers => Bid(before),
            "TransferBidsReceivedModal" => Sell(before),
            "OfferContractModal" when before < MostOffers => OfferContract(before),
            "InternationalSquadSelectionModal" => driver.TryClick("ConfirmBtn") || driver.TryClick("AutoPick"),
            Advert => WatchAdvert(),
            "JobOffersModal" => driver.TryClick("CloseBtn"),
            "PreSeasonCompModal" => before == 0 && driver.TryClick("FreeInvitations"),
            "InvestorModal" => driver.TryClick($"InvestorPanel{before % 3 + 1}") && driver.TryClick("ConfirmButton"),
            _ => false,
        };
        if (!isDone)
            LeadOn(name, before);
        return true;
    }

    /// <summary>Answers until none is left.</summary>
    public void AnswerAll()
    {
        for (int answer = 0; answer < 40 && AnswerTop(); answer++) { }
    }

    /// <summary>Closes what stands open without deciding anything.</summary>
    public void CloseAll()
    {
        CloseMenu();
        for (int dialog = 0; dialog < 8 && driver.Look(() => ModalController.Instance.IsModalDisplayed); dialog++)
        {
            if (driver.Look(NameOfTop) == Advert)
                WatchAdvert();
            else if (!driver.TryClick("CloseBtn") && !driver.TryClick("CancelBtn"))
                driver.Strike(Key.Escape);
        }
    }

    private void CloseMenu()
    {
        if (driver.Look(() => Driver.Menu != null))
            driver.Strike(Key.Escape);
        if (driver.Look(() => Driver.Menu != null))
            driver.PressBeside();
    }

    private static string? NameOfTop() => ModalController.Instance.Top is { } top ? Node.GetId(top) ?? top.GetType().Name : null;

    private void LeadOn(string name, int before)
    {
        // The same answer again and again would not help; the next one may.
        foreach (string answer in Answers.Skip(before / 2))
        {
            if (driver.TryClick(answer))
                return;
        }
        if (before > 2 * Answers.Length)
            report.Find($"the dialog {name} cannot be closed");
        else if (driver.Find(button => button.Classes.Contains("primary")) is { } main && driver.Click(main))
            return;
        else if (driver.Find(_ => true) is { } any && driver.Click(any))
            return;
        driver.Strike(Key.Escape);
    }

    /// <summary>To the end, for what it brings.</summary>
    private bool WatchAdvert()
    {
        for (int second = 0; second < LongestAdvert && driver.Look(NameOfTop) == Advert; second++)
            driver.Pass(1, frame: 1);
        return driver.Look(NameOfTop) != Advert;
    }

    /// <summary>Begins with what the seller has named, and goes up from there.</summary>
    private bool Bid(int round)
    {
        if (driver.IsInteractable("SubmitBid") && driver.Look(() => Driver.Scope.FindShown("NumPad") is { IsEffectivelyEnabled: false }))
            return driver.TryClick("SubmitBid");
        if (driver.Look(() => AmountsIn("Saying")).LastOrDefault() is not (> 0 and var price))
            return driver.TryClick("CloseBtn");
        driver.Type((price * (10 + round) / 10).ToString(CultureInfo.InvariantCulture));
        return driver.TryClick("SubmitBid") || driver.TryClick("CloseBtn");
    }

    /// <summary>Asks for more once, and takes what there is then.</summary>
    private bool Sell(int round) =>
        round == 0 && driver.TryClick("DemandMore")
        || driver.Find(button => Node.GetId(button)?.StartsWith("Accept", StringComparison.Ordinal) == true) is { } accept
            && driver.Click(accept)
        || driver.TryClick("DemandMore")
        || driver.TryClick("EndAuction")
        || driver.TryClick("CloseBtn");

    /// <summary>Offers the wage that the player wants, and a little more each time.</summary>
    private bool OfferContract(int round)
    {
        string wants = Translation.GetText("wants", ("Wish", ""));
        long wage = driver.Look(() =>
            Driver
                .Scope.GetVisualDescendants()
                .OfType<TextBlock>()
                .Where(text => text.Text?.StartsWith(wants, StringComparison.Ordinal) == true)
                .SelectMany(text => Numbers(text.Text!))
                .DefaultIfEmpty()
                .Max()
        );
        if (wage == 0)
            return false;
        driver.Type((wage * (10 + round) / 10).ToString(CultureInfo.InvariantCulture));
        return driver.TryClick("SubmitBtn");
    }

    private static IEnumerable<long> AmountsIn(string part) =>
        Driver.Scope.FindShown(part) is RichText { Text: { } words } ? Numbers(words) : [];

    /// <summary>Every amount of a sentence, its separators taken out.</summary>
    private static IEnumerable<long> Numbers(string text) =>
        Amount().Matches(text).Select(match => long.Parse(string.Concat(match.Value.Where(char.IsDigit)), CultureInfo.InvariantCulture));

    [GeneratedRegex(@"\d[\d,.\u00a0\u202f ]*")]
    private static partial Regex Amount();
}
