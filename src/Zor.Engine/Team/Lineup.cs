using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace ME;

/// <summary>
/// Players with a number each, in the order in which they were added. Decisions go through them thousands of times a second, so they lie in
/// a plain array.
/// </summary>
public sealed class Lineup
{
    private readonly cPlayer?[] byNumber = new cPlayer?[cTactics.SQUAD_SIZE + 1];
    private readonly cPlayer[] men = new cPlayer[cTactics.SQUAD_SIZE];
    private readonly int[] numbers = new int[cTactics.SQUAD_SIZE];

    public int Count { get; private set; }

    public ArraySegment<int> Keys => new(numbers, 0, Count);

    public Men Values => new(men, Count);

    public cPlayer this[int number]
    {
        get => GetValueOrDefault(number) ?? throw new KeyNotFoundException($"Nobody has number {number}.");
        set
        {
            if (ContainsKey(number))
                men[Array.IndexOf(numbers, number, 0, Count)] = byNumber[number] = value;
            else
                Add(number, value);
        }
    }

    public cPlayer? GetValueOrDefault(int number) => (uint)number < (uint)byNumber.Length ? byNumber[number] : null;

    public bool TryGetValue(int number, [NotNullWhen(true)] out cPlayer? player) => (player = GetValueOrDefault(number)) is not null;

    public bool ContainsKey(int number) => GetValueOrDefault(number) is not null;

    public void Add(int number, cPlayer player)
    {
        if (byNumber[number] is not null)
            throw new ArgumentException($"Somebody has number {number} already.", nameof(number));
        byNumber[number] = player;
        numbers[Count] = number;
        men[Count++] = player;
    }

    public void Remove(int number)
    {
        int place = Array.IndexOf(numbers, number, 0, Count);
        if (place < 0)
            return;
        byNumber[number] = null;
        Count--;
        Array.Copy(numbers, place + 1, numbers, place, Count - place);
        Array.Copy(men, place + 1, men, place, Count - place);
    }

    public void Clear()
    {
        Array.Clear(byNumber);
        Count = 0;
    }

    public Enumerator GetEnumerator() => new(this);

    /// <summary>Men without their numbers. A loop over them costs hardly more than one over the array.</summary>
    public readonly struct Men(cPlayer[] men, int count) : IEnumerable<cPlayer>
    {
        public int Count => count;

        public cPlayer this[int place] => men[place];

        public ReadOnlySpan<cPlayer> AsSpan() => men.AsSpan(0, count);

        public Walk GetEnumerator() => new(men, count);

        IEnumerator<cPlayer> IEnumerable<cPlayer>.GetEnumerator() => men.Take(count).GetEnumerator();

        IEnumerator IEnumerable.GetEnumerator() => men.Take(count).GetEnumerator();

        public struct Walk(cPlayer[] men, int count)
        {
            private int place = -1;

            public readonly cPlayer Current => men[place];

            public bool MoveNext() => ++place < count;
        }
    }

    /// <summary>Walks the men together with their numbers.</summary>
    public struct Enumerator(Lineup lineup)
    {
        private int place = -1;

        public readonly (int Number, cPlayer Player) Current => (lineup.numbers[place], lineup.men[place]);

        public bool MoveNext() => ++place < lineup.Count;
    }
}
