using System.Text.Json.Nodes;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>
/// Counts the user's credits separately: what he earns and spends must match the amount in his account's file at the end.
/// </summary>
public sealed class BotLedger : IAnalytics
{
    private readonly BotReport report;
    private readonly IAnalytics? next = OnlineServices.Analytics;
    private readonly int opening = User.Credits;
    private readonly SortedDictionary<string, int> spent = new(StringComparer.Ordinal);

    // The thread that runs the calendar logs events too.
    private readonly Lock gate = new();

    private int earned;

    private BotLedger(BotReport report) => this.report = report;

    private static UserDataContainer User => CustomerDataController.CustomerDataHolder.Userdata;

    private int Balance => opening + earned - spent.Values.Sum();

    /// <summary>Begins to receive all events.</summary>
    public static BotLedger Open(BotReport report)
    {
        var ledger = new BotLedger(report);
        OnlineServices.Analytics = ledger;
        return ledger;
    }

    /// <remarks>The event comes before the account changes.</remarks>
    public void Log(string eventName, ReadOnlySpan<(string Name, object? Value)> parameters)
    {
        next?.Log(eventName, parameters);
        if (eventName is not ("creditsIn" or "creditsOut"))
            return;
        int amount = (int)parameters[0].Value!;
        lock (gate)
        {
            Compare("the account", User.Credits);
            if (eventName == "creditsIn")
                earned += amount;
            else
                Pay((string)parameters[^1].Value!, amount);
        }
    }

    /// <summary>Compares the amount with the one in the account's file.</summary>
    /// <returns>The sums.</returns>
    public string Close()
    {
        lock (gate)
        {
            string path = DataFolder.PathOf(UserManagerProfileData.SaveFileUserProfile);
            Compare("the account's file", (int)JsonNode.Parse(File.ReadAllText(path))![nameof(UserDataContainer.Credits)]!);
            string goods = string.Join(", ", spent.Select(item => $"{item.Key} {item.Value}"));
            return $"credits: {opening} at first, {earned} earned, {spent.Values.Sum()} spent ({goods}), {Balance} left";
        }
    }

    private void Pay(string source, int amount)
    {
        spent[source] = spent.GetValueOrDefault(source) + amount;
        if (CustomerDataController.CustomerDataHolder.Metadata.InGameItems.Find(source) is { } product && product.Cost != amount)
            report.Find($"{source} costs {product.Cost} credits, and {amount} were taken");
    }

    private void Compare(string place, int credits)
    {
        if (credits != Balance)
            report.Find(
                $"credits in {place} do not add up",
                $"{credits}, with {opening} at first, {earned} earned and {spent.Values.Sum()} spent"
            );
    }
}
