namespace ME;

/// <summary>
/// Keeps players from overlapping in the picture. Runs are planned without regard to others, so a player who would overlap is shown a
/// little to the side; this never changes the match.
/// </summary>
public sealed class cPlayerCollision
{
    /// <summary>How near players come to each other during play, in metres.</summary>
    public const float Close = 0.5f;

    private const int KeyBase = 1000;

    /// <summary>Two men whose speeds differ by less than half a metre a second do not pass each other.</summary>
    private const float AlikeSquared = 0.25f;

    /// <summary>Sorted from left to right.</summary>
    private readonly List<cPerson> xPersons = [];
    private readonly Dictionary<int, cCollisionPair> collisionPairs = [];
    private readonly List<int> parted = [];
    private float apart = Close;

    /// <summary>Begins anew with nobody on the pitch.</summary>
    public void prepareNextState() => xPersons.Clear();

    public void addPerson(cPerson person) => xPersons.Add(person);

    /// <param name="t">the moment shown, in seconds from the present moment of the match</param>
    /// <param name="apart">the room between two men</param>
    public void update(float t, float apart = Close)
    {
        this.apart = apart;
        updateXPlayers();
        updateCollision(t);
    }

    private void updateXPlayers()
    {
        for (int i = 0; i < xPersons.Count; i++)
        {
            var person = xPersons[i];
            person.collisionInfo.pos = person.livePosition;
            person.collisionInfo.offset = default;
            int place = i;
            for (; place > 0 && xPersons[place - 1].collisionInfo.pos.vx > person.livePosition.vx; place--)
                xPersons[place] = xPersons[place - 1];
            xPersons[place] = person;
        }
    }

    private void updateCollision(float t)
    {
        for (int i = 1; i < xPersons.Count; i++)
        {
            var person = xPersons[i];
            for (int j = i - 1; j >= 0 && person.collisionInfo.pos.vx < xPersons[j].collisionInfo.pos.vx + apart; j--)
            {
                if (v3d.distSquaredXY(person.collisionInfo.pos, xPersons[j].collisionInfo.pos) < apart * apart)
                    Separate(person, xPersons[j], t);
            }
        }
        parted.Clear();
        foreach (var (key, pair) in collisionPairs)
        {
            if (!pair.active)
                parted.Add(key);
            pair.active = false;
        }
        foreach (int key in parted)
            collisionPairs.Remove(key);
    }

    /// <summary>Moves two men apart across the way in which they pass each other, always on the same side.</summary>
    private void Separate(cPerson a, cPerson b, float t)
    {
        // The pair is ordered by index, not by who is further left: that changes as they pass, and they would swap sides.
        if (a.collisionInfo.index > b.collisionInfo.index)
            (a, b) = (b, a);
        int key = KeyBase * a.collisionInfo.index + b.collisionInfo.index;
        v3d between = v3d.flattenZ(a.collisionInfo.pos - b.collisionInfo.pos);
        if (!collisionPairs.TryGetValue(key, out var pair))
            collisionPairs.Add(key, pair = new cCollisionPair { shown = between });

        v3d relative = v3d.flattenZ(a.getVelocity(t) - b.getVelocity(t));
        if (v3d.lengthSquared(relative) > AlikeSquared)
        {
            v3d way = v3d.normalize(relative),
                across = new(way.vy, -way.vx);
            float along = v3d.dot(way, between),
                aside = cGameutil.safeSqrt(apart * apart - along * along);
            pair.shown = way * along + across * (v3d.dot(across, pair.shown) < 0f ? -aside : aside);
        }
        else
        {
            // Men who stand or run alike do not pass each other, so each is moved further to the side that he is on.
            v3d way = v3d.normalize(pair.shown + between);
            pair.shown = (way == default ? new v3d(0f, 1f) : way) * apart;
        }
        pair.active = true;
        v3d offset = pair.shown - between;
        a.collisionInfo.offset += offset * 0.5f;
        b.collisionInfo.offset -= offset * 0.5f;
    }
}
