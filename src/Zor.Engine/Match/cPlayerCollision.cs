namespace ME;

/// <summary>
/// Keeps players from standing in each other when they are shown. Runs are planned without regard to others, so whoever would overlap is
/// shown a little to the side; the match itself never learns of it.
/// </summary>
public sealed class cPlayerCollision
{
    private const float Apart = 0.5f;
    private const float ApartSquared = Apart * Apart;
    private const int KeyBase = 1000;

    /// <summary>From left to right.</summary>
    private readonly List<cPerson> xPersons = [];
    private readonly Dictionary<int, cCollisionPair> collisionPairs = [];
    private readonly List<int> parted = [];

    /// <summary>Begins anew with nobody on the pitch.</summary>
    public void prepareNextState() => xPersons.Clear();

    public void addPerson(cPerson person) => xPersons.Add(person);

    /// <param name="t">the moment shown, from the present of the match's time lines</param>
    public void update(float t)
    {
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
            for (int j = i - 1; j >= 0 && person.collisionInfo.pos.vx < xPersons[j].collisionInfo.pos.vx + Apart; j--)
            {
                if (v3d.distSquaredXY(person.collisionInfo.pos, xPersons[j].collisionInfo.pos) < ApartSquared)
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
        v3d relative = v3d.normalize(a.getVelocity(t) - b.getVelocity(t)),
            between = v3d.flattenZ(a.collisionInfo.pos - b.collisionInfo.pos);
        float along = v3d.dot(relative, between),
            side = between.vx * relative.vy - between.vy * relative.vx;
        float need = cGameutil.safeSqrt(ApartSquared - along * along),
            have = cGameutil.safeSqrt(v3d.lengthSquared(between) - along * along);
        float shift =
            side > 0f ? need - have
            : side < 0f ? have - need
            : need + have;
        v3d offset = new(relative.vy * shift, -relative.vx * shift);

        int first = Math.Min(a.collisionInfo.index, b.collisionInfo.index),
            second = Math.Max(a.collisionInfo.index, b.collisionInfo.index);
        int key = KeyBase * first + second;
        if (!collisionPairs.TryGetValue(key, out var pair))
            collisionPairs.Add(key, pair = new cCollisionPair());
        else if (v3d.distSquaredXY(-offset, pair.lastOffset) < v3d.distSquaredXY(offset, pair.lastOffset))
            offset = -offset;
        pair.active = true;
        pair.lastOffset = offset;
        a.collisionInfo.offset += offset * 0.5f;
        b.collisionInfo.offset -= offset * 0.5f;
    }
}
