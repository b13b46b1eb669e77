using System.Globalization;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Starts decision events, and shows which are under way and what the squad remembers of earlier ones.</summary>
public sealed class EventsTab : DeveloperTab
{
    /// <summary>Most events begin only by chance, so they are tried this often.</summary>
    private const int Tries = 100;

    private const int LastMatches = 5;

    public override string Name => "Events";

    public override bool NeedsClub => true;

    private static IReadOnlyList<RandomGameEvent> Running => Game.eventSystemController.PooledEvents;

    public override Control Draw()
    {
        var shown = new Panel();
        var kinds = EventSystemFactory.PlayedTypes;
        var kind = Choice("Event", kinds.Select(type => type.ToString()), Math.Max(0, kinds.IndexOf(EventTypes.SquadIllness)));
        var squad = UserSquad;
        var player = Choice("Player", squad.Select(one => one.ShortName).Prepend("whom it fits"));
        var choices = Pose.Row(
            12,
            kind,
            player,
            Change(
                "Start it",
                () =>
                {
                    Start(kinds[kind.SelectedIndex], player.SelectedIndex > 0 ? squad[player.SelectedIndex - 1].Id : 0);
                    Show("Under way", Active());
                }
            ),
            Change(
                "Break a promise to this player",
                () =>
                {
                    BreakPromise(squad[Math.Max(0, player.SelectedIndex - 1)]);
                    Show("Memories", Memories());
                }
            )
        );
        var messages = MessageTrial.Operations.OrderBy(one => one.Name, StringComparer.Ordinal).ToList();
        var message = Choice("Message", messages.Select(one => one.Name));
        var letters = Pose.Row(
            12,
            message,
            Change("Write it to the user", () => Send(messages[message.SelectedIndex])),
            Change(
                "Forget all moods that events have left",
                () =>
                    UserSquad.ForEach(one =>
                        one.FindStatusInfo()
                            ?.Concerns.MoraleModifiers.RemoveAll(memory => memory.EventID != EventMoraleModifier.MoraleModifierID.None)
                    )
            )
        );
        var lists = Pose.Row(
            12,
            Do("Under way", () => Show("Under way", Active())),
            Do("Asked lately", () => Put(History())),
            Do("Asked, by kind", () => Put(Kinds())),
            Do("Their messages", () => Put(Letters())),
            Do("Memories", () => Show("Memories", Memories())),
            Do("Moods that events have left", () => Show("Moods that events have left", Modifiers())),
            Do("Recent goals", () => Show("Recent goals", Goals()))
        );
        var bar = Pose.Column(8, choices, letters, lists);
        bar.Margin = new Avalonia.Thickness(0, 0, 0, 12);
        DockPanel.SetDock(bar, Dock.Top);
        Show("Under way", Active());
        return new DockPanel { Children = { bar, shown } };

        void Show(string heading, IEnumerable<string> lines) => Put(DataSheet.OfLines(heading, lines));

        void Put(Control sheet)
        {
            shown.Children.Clear();
            shown.Children.Add(sheet);
        }
    }

    /// <summary>Starts an event. When the event finds no suitable player by itself, it is tried with each player of the squad.</summary>
    private static void Start(EventTypes type, int playerID)
    {
        var begun = Begin(type, playerID);
        for (int i = 0; begun == null && playerID == 0 && i < UserSquad.Count; i++)
            begun = Begin(type, UserSquad[i].Id);
        if (begun == null)
            Say($"{type} cannot begin now", ToastKind.Bad);
        else
            Say($"{type}: {NameOf(begun)}", ToastKind.Good);
    }

    private static void Send(System.Reflection.MethodInfo message)
    {
        int before = World.Game.CurrentUserClub!.messages.Count;
        try
        {
            MessageTrial.Send(message);
        }
        catch (InvalidOperationException fault)
        {
            Say(fault.Message, ToastKind.Bad);
            return;
        }
        bool isWritten = World.Game.CurrentUserClub.messages.Count > before;
        Say(isWritten ? "It lies in the inbox" : $"{message.Name} is news, or has no reason to come now");
    }

    /// <summary>Has the same effect as a real promise whose date has passed.</summary>
    private static void BreakPromise(PlayerData player)
    {
        if (player.ConcernsManagedClub is not { } concerns)
            return;
        concerns.PlayerMemory.BrokenPromiseCount++;
        concerns.AddMoraleModifier(new(EventMoraleModifier.MoraleModifierID.BrokenPromise, "", -2, Game.CurrentDate.AddMonths(1)));
        Say($"A promise to {player.ShortName} is broken");
    }

    private static RandomGameEvent? Begin(EventTypes type, int playerID) =>
        Enumerable.Range(0, Tries).Select(_ => EventSystemFactory.Start(type, playerID)).FirstOrDefault(begun => begun != null);

    private static IEnumerable<string> Active() =>
        Running.Select(running =>
            $"{running.EventName} | {NameOf(running)} | step {running.CurrentNode?.NodeID} | since {Day(running.EventStartDate)} | message {running.EventMessageID}"
            + (running.EventMessage == null ? ", thrown away" : "")
        );

    private static DataSheet History() =>
        new(("Player", 0), ("Id", 100), ("Event", 320), ("Begun", 160))
        {
            Rows =
            [
                .. Game.EventHistory.Select(asked =>
                    new[]
                    {
                        World.Game.playerData(asked.PlayerID).FullName,
                        $"{asked.PlayerID}",
                        $"{asked.EventID}",
                        asked.IsWaiting ? "waits" : asked.StartDate.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture),
                    }
                ),
            ],
        };

    private static DataSheet Kinds() =>
        new(("Event", 0), ("Times", 120))
        {
            Rows =
            [
                ["All", $"{Game.EventHistory.Count}"],
                ["Under way", $"{Running.Count}"],
                .. Game
                    .EventHistory.CountBy(asked => $"{asked.EventID}")
                    .OrderByDescending(kind => kind.Value)
                    .ThenBy(kind => kind.Key, StringComparer.Ordinal)
                    .Select(kind => new[] { kind.Key, $"{kind.Value}" }),
            ],
        };

    /// <summary>Lists the messages about events together with the running events, because either can exist without the other.</summary>
    private static DataSheet Letters()
    {
        var inbox = World.Game.CurrentUserClub!.messages;
        return new(("Message", 100), ("Title", 0), ("Event", 260), ("About", 220), ("Begun", 160))
        {
            Rows =
            [
                .. from id in inbox
                    .Where(message => message.Type == Constants.CONST_MESSAGE_TYPE_EVENT)
                    .Select(message => message.Id)
                    .Union(Running.Select(running => running.EventMessageID))
                    .Order()
                let running = Running.FirstOrDefault(one => one.EventMessageID == id)
                select (string[])
                    [
                        $"{id}",
                        inbox.Find(message => message.Id == id)?.title ?? "<color=red>thrown away</color>",
                        running?.EventName ?? "<color=red>none under way</color>",
                        running == null ? "" : NameOf(running),
                        running == null ? "" : Day(running.EventStartDate),
                    ],
            ],
        };
    }

    private static IEnumerable<string> Memories()
    {
        var memories = (
            from player in UserSquad
            let memory = player.FindStatusInfo()?.Concerns.PlayerMemory
            where memory is { RefusalCount: > 0 } or { BrokenPromiseCount: > 0 }
            select (player.FullName, memory.RefusalCount, memory.BrokenPromiseCount)
        ).ToList();
        return memories
            .Select(one => $"{one.FullName}: Refusals: {one.RefusalCount} | Broken Promises: {one.BrokenPromiseCount}")
            .Prepend(
                $"Total Refusals: {memories.Sum(one => one.RefusalCount)} | Total Broken Promises: {memories.Sum(one => one.BrokenPromiseCount)}"
            );
    }

    private static IEnumerable<string> Modifiers() =>
        from player in UserSquad
        from memory in player.FindStatusInfo()?.Concerns.MoraleModifiers ?? []
        select $"{player.FullName}: {memory.EventID} {memory.MoraleText} | {memory.MoraleModifier} | {Day(memory.ExpiryDate)}";

    private static IEnumerable<string> Goals() =>
        UserSquad.Select(player =>
            $"{player.FullName}'s Goals: {World.Game.CurrentUserClub!.PerformanceManager.GoalsFromLastNAppearances(player.Id, LastMatches, false)} "
            + $"Days at Club: {player.DaysAtClub} Last Transfer Date: {Day(player.LastTransferDate)}"
        );

    private static string NameOf(RandomGameEvent running) =>
        running is PlayerEvent about ? World.Game.playerData(about.PlayerID).FullName : "the club";

    private static string Day(DateTime date) => date.ToString("dd MMMM yy", CultureInfo.InvariantCulture);
}
