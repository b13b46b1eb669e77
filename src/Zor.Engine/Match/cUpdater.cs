namespace ME;

/// <summary>The queue of everything that falls due in a match.</summary>
public sealed class cUpdater(cMatch match)
{
    /// <summary>Sorted with the latest first, so that the next one is taken from the end.</summary>
    private readonly List<cEvent> events = [];

    public int Count => events.Count;

    public int add(float time, cEvent.Type type) => _add(new(time, type));

    public int add(float time, cEvent.Type type, cPerson person, eventStates state) => _add(new(time, type, person, state));

    /// <summary>
    /// Queues an event. It goes before the earliest one if that is due at the same time, but after later ones that are due at its time.
    /// </summary>
    public int _add(cEvent ev)
    {
        int index = events.Count;
        if (index > 0 && ev.time > events[^1].time)
        {
            index = 0;
            while (events[index].time > ev.time)
                index++;
        }
        events.Insert(index, ev);
        return index;
    }

    public float nextEventTime() => events.Count == 0 ? float.PositiveInfinity : events[^1].time;

    /// <summary>Handles the next event if it is due by a time.</summary>
    public cEvent.Type updateOne(float limit)
    {
        if (events.Count == 0 || events[^1].time > limit)
            return cEvent.Type.NONE;
        var ev = events[^1];
        events.RemoveAt(events.Count - 1);
        switch (ev.type)
        {
            case cEvent.Type.MATCH:
                try
                {
                    match.generateState();
                }
                finally
                {
                    // A state that fails stays due: whoever plays the match on meets the fault again, instead of waiting for ever.
                    add(match.nextStateTime, cEvent.Type.MATCH);
                }
                break;
            case cEvent.Type.PERSON:
                match.simTime = ev.time;
                ev.person?.update(ev.time, ev);
                break;
        }
        return ev.type;
    }

    public bool update(float limit)
    {
        bool any = false;
        while (updateOne(limit) != cEvent.Type.NONE)
            any = true;
        return any;
    }

    /// <summary>Removes every event of a kind, or only one person's.</summary>
    public bool removeType(cEvent.Type type, cPerson? person = null)
    {
        int kept = 0;
        for (int i = 0; i < events.Count; i++)
        {
            var ev = events[i];
            if (ev.type != type || (person is not null && type == cEvent.Type.PERSON && ev.person != person))
                events[kept++] = ev;
        }
        bool any = kept < events.Count;
        events.RemoveRange(kept, events.Count - kept);
        return any;
    }

    /// <summary>Copies the queued events in their order.</summary>
    public void Keep(List<cEvent> due)
    {
        due.Clear();
        due.AddRange(events);
    }

    public void Restore(List<cEvent> due)
    {
        events.Clear();
        events.AddRange(due);
    }
}
