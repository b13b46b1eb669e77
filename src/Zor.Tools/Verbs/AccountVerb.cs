using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using System.Text.Json;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Proves that no credit is lost or booked twice, whenever the game is killed: a buyer of its own is killed again and again.</summary>
public sealed class AccountVerb : Command<AccountVerb.Options>
{
    private const string Buyer = "--buy",
        Ready = "ready",
        CareerFile = "career.json",
        Boosts = "zor24_boost_1";

    private const int Rich = 1_000_000,
        FirstBoosts = 5,
        GoodsCost = 5,
        LongestLife = 500;

    public sealed class Options : VerbOptions
    {
        [CommandOption("--kills <N>")]
        [Description("How often the buyer is killed")]
        [DefaultValue(20)]
        public int Kills { get; init; }

        [CommandOption(Buyer)]
        [Description("Buys until somebody kills it; needs --data")]
        public bool IsBuyer { get; init; }
    }

    /// <summary>The little that a career has to remember here.</summary>
    private sealed record Career(int Goods, List<string> PaidOrders);

    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        if (options.IsBuyer)
            return Buy();
        var chance = new Rand(Environment.TickCount & int.MaxValue | 1);
        (int Goods, int Boosts) last = default;
        for (int kill = 1; kill <= options.Kills; kill++)
        {
            using var buyer = Process.Start(
                new ProcessStartInfo(Environment.ProcessPath!, [.. Host, "account", Buyer, "--data", DataFolder.PathOf("buyer")])
                {
                    RedirectStandardOutput = true,
                }
            )!;
            string? state = buyer.StandardOutput.ReadLine();
            if (state == null || !state.StartsWith(Ready, StringComparison.Ordinal))
            {
                Console.WriteLine($"After {kill - 1} kills: {state ?? "the buyer does not start"}");
                buyer.Kill();
                return ExitCodes.Findings;
            }
            var now = Read(state);
            if (now.Goods < last.Goods || now.Boosts < last.Boosts)
            {
                Console.WriteLine($"After {kill - 1} kills: {last} had been saved, and {now} are there");
                buyer.Kill();
                return ExitCodes.Findings;
            }
            Thread.Sleep(chance.Int(LongestLife));
            buyer.Kill();
            // What it has said before its end was saved before.
            while (buyer.StandardOutput.ReadLine() is { } line)
                if (line.EndsWith('.'))
                    now = Read(line);
            last = now;
            buyer.WaitForExit();
        }
        if (last.Goods == 0)
        {
            Console.WriteLine("The buyer was killed each time before he could buy anything");
            return ExitCodes.Findings;
        }
        Console.WriteLine($"{options.Kills} kills, {last.Goods} goods and {last.Boosts} boosts bought: nothing lost, nothing paid twice");
        return ExitCodes.Success;
    }

    /// <summary>What the runtime has to be told first, where it does not run as a program of its own.</summary>
    private static string[] Host =>
        Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet" ? [typeof(AccountVerb).Assembly.Location] : [];

    private static (int Goods, int Boosts) Read(string line)
    {
        string[] words = line.TrimEnd('.').Split(' ');
        return (int.Parse(words[1], CultureInfo.InvariantCulture), int.Parse(words[2], CultureInfo.InvariantCulture));
    }

    private static int Buy()
    {
        UserManagerProfileData.LoadUserManagerProfile();
        var user = CustomerDataController.CustomerDataHolder.Userdata;
        if (UserManagerProfileData.NeedNewProfile)
        {
            user.Credits = Rich;
            UserManagerProfileData.SaveUserManagerProfile();
        }
        var career = File.Exists(DataFolder.PathOf(CareerFile))
            ? JsonSerializer.Deserialize<Career>(File.ReadAllText(DataFolder.PathOf(CareerFile)))!
            : new Career(0, []);
        int goods = career.Goods;
        (Save.CurrentSlot, Save.saveUID) = (0, "buyer");
        Game.GetInstance().PaidOrders = career.PaidOrders;
        CustomerDataController.SettleOrders();
        int spent = goods * GoodsCost + (user.Boosts - FirstBoosts) / 3 * 25;
        if (user.Credits + spent != Rich)
        {
            Console.WriteLine($"{user.Credits} credits are left after {spent} were spent of {Rich}");
            return ExitCodes.Findings;
        }
        Console.WriteLine($"{Ready} {goods} {user.Boosts}");
        for (int turn = 1; ; turn++)
        {
            CustomerDataController.ConsumeItem(0, GoodsCost, "proof", () => goods++);
            if (turn % 2 == 0)
                CustomerDataController.BuyNonIapItem(Boosts, _ => { });
            if (turn % 3 != 0)
                continue;
            string file = DataFolder.PathOf(CareerFile);
            WholeFile.Write(file, stream => JsonSerializer.Serialize(stream, new Career(goods, Game.GetInstance().PaidOrders)));
            CustomerDataController.CloseOrders();
            Console.WriteLine($"saved {goods} {user.Boosts}.");
        }
    }
}
