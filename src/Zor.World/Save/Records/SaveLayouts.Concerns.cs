namespace Zor.World;

/// <remarks>Players' concerns, and the events that follow from them.</remarks>
internal static partial class SaveLayouts
{
    private static readonly SaveType<RandomGameEvent> EventState = new SaveType<RandomGameEvent>()
        .Rows(
            r => r.EventName,
            r => r.EventStartDate,
            r => r.TimeOutDate,
            r => r.LastUpdated,
            r => r.CurrentNodeID,
            r => r.EventMessageID,
            r => r.Int1,
            r => r.Int2,
            r => r.Int3,
            r => r.Int4,
            r => r.Bool1,
            r => r.DateTime1,
            r => r.DateTime2,
            r => r.DateTime3,
            r => r.StoredOptionTexts,
            r => r.StoredOptionIDs
        )
        // These follow from the kind of event, whose number is written before it.
        .Forgets(r => r.EventID, r => r.EventStringIdentifier)
        .ForgetsHidden<RandomGameEvent>("nodes")
        // This is only needed while the user's answer is handled.
        .Forgets(r => r.ChosenOptionText);

    private static void AddConcerns()
    {
        var isolated = new SaveType<ConcernsTrigger>()
            .Rows(t => t.dateLastTriggered, t => t.clubIdQueue, t => t.clubIdPriorityQueue, t => t.queueDailyProcessNum)
            // This is set by the class.
            .ForgetsHidden<ConcernsTrigger>("kind");
        var counted = new SaveType<ConcernsTrigger>().Rows(
            t => t.dateLastTriggered,
            t => t.queueDailyProcessNum,
            t => t.clubIdQueue,
            t => t.clubIdPriorityQueue
        );
        var queues = new ConcernsCodec<ConcernsTrigger>(t => t.PlayerConcernType, isolated, () => new ConcernsTriggerClubStatus());
        var levels = new ConcernsCodec<PlayerConcern>(
            c => c.PlayerConcernType,
            new SaveType<PlayerConcern>().Rows(c => c.Concern),
            () => new PlayerConcernClubStatus()
        );
        Record<PlayerConcernsScheduler>()
            .Part(s => s.concernsTriggerClubResults, isolated)
            .Part(s => s.concernsTriggerClubStatus, isolated)
            .Part(s => s.concernsTriggerColourCode, counted)
            .Part(s => s.concernsTriggerContractWage, isolated)
            .Part(s => s.concernsTriggerGameTime, isolated)
            .Part(s => s.concernsTriggerPlayerForm, counted)
            .Part(s => s.concernsTriggerSquadStatus, isolated)
            .Part(s => s.Others, queues, 18)
            // This list contains the same objects as above. The one for trust in the manager has nothing to save.
            .ForgetsHidden<PlayerConcernsScheduler>("triggers");
        Record<ConcernsQueueJob>().Rows(c => c.ClubID, c => c.RunDate);
        Record<PlayerConcernsManager>()
            .Rows(p => p.PlayerForm.Concern, p => p.ContractWage.Concern, p => p.ContractSquadStatus.Concern)
            .Rows(p => p.ClubResults.Concern)
            .Known(p => p.ClubResults.LastLevelChange)
            .Rows(p => p.ClubStatus.Concern, p => p.ColourCode.Concern)
            .Part(p => p.Others, levels, 18);
        Record<PlayerConcernsManagedClub>()
            .Rows(p => p.PlayerFormExtra.LastLevelChange, p => p.PlayerFormExtra.Concern, p => p.PlayerGameTime.Concern)
            .Rows(
                p => p.ManagerRelationship.Concern,
                p => p.ContractSquadStatusExtra.ConcernReason,
                p => p.ContractSquadStatusExtra.Concern
            )
            .Rows(
                p => p.MoraleModifiers,
                p => p.PlayerMemory.RefusalCount,
                p => p.PlayerMemory.BrokenPromiseCount,
                p => p.PlayerMemory.PastEvents
            )
            .Rows(p => p.ConcernUnpauseDate)
            .Part(p => p.Others, levels, 18)
            .Since(19, p => p.PlayerGameTime.LastLevelChange);
        Record<EventMoraleModifier>().Rows(e => e.EventID, e => e.MoraleText, e => e.MoraleModifier, e => e.ExpiryDate);
        Record<EventSystemController>().Row(WriteEvents, ReadEvents, e => e.PooledEvents).Rows(_ => Game.GetInstance().EventHistory);
    }

    /// <summary>Writes the events. The kind of each comes first, since it decides which class is created.</summary>
    private static void WriteEvents(SaveWriter writer, EventSystemController events)
    {
        writer.Write(events.PooledEvents.Count);
        foreach (var running in events.PooledEvents)
        {
            writer.Write(running.EventID);
            EventState.Write(writer, running);
        }
    }

    private static void ReadEvents(SaveReader reader, EventSystemController events)
    {
        events.PooledEvents.Clear();
        for (int left = reader.Read<int>(); left > 0; left--)
        {
            var type = (EventTypes)reader.Read<int>();
            // An event that the game no longer has is dropped, but must be read to get to the next one.
            bool isPlayed = EventSystemFactory.IsPlayed(type);
            var running = EventSystemFactory.Create(isPlayed ? type : EventSystemFactory.PlayedTypes[0]);
            EventState.ReadInto(reader, running);
            if (isPlayed)
                events.PooledEvents.Add(running);
            else
                Debug.LogWarning($"The event {running.EventName} of the kind {type} is dropped, since nobody plays it any more.");
        }
    }
}
