using System.Linq.Expressions;
using System.Reflection;

namespace Zor.World.Tests;

/// <summary>Finds values in a career's records that its save leaves out.</summary>
public sealed class ForgottenValueTests
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    [Fact]
    public void EveryValueIsSavedOrForgottenOnPurpose()
    {
        var named = new NamedValues();
        foreach (var rows in SaveLayouts.All)
            named.Add(rows);
        // Concerns without rows of their own are saved as their levels alone.
        foreach (var concern in ConcernKinds.Unnamed)
            named.Of(concern).Add(nameof(PlayerConcern.Concern));
        var forgotten = named
            .Records.SelectMany(record => ValuesOf(record).Except(named.Of(record)).Select(value => $"{record.Name}.{value}"))
            .Order(StringComparer.Ordinal)
            .ToList();
        Assert.True(
            forgotten.Count == 0,
            $"No save keeps {string.Join(", ", forgotten)}: raise Save.CurrentVersion and end the record's rows in Save/Records with "
                + ".Since(that version, r => r.Value), or name it there in .Forgets(r => r.Value), with the reason, if a career can go on without."
        );
    }

    /// <summary>The names of all values in a record; a property's backing field has the property's name.</summary>
    private static IEnumerable<string> ValuesOf(Type record)
    {
        for (var type = record; type != null && type != typeof(object); type = type.BaseType)
            foreach (var field in type.GetFields(Own))
                yield return field.Name.Split('<', '>') is [_, var property, ..] ? property : field.Name;
    }

    /// <summary>Collects the values that the save's rows name, also those of parts that have no rows of their own.</summary>
    private sealed class NamedValues : ExpressionVisitor
    {
        private readonly Dictionary<Type, HashSet<string>> values = [];

        public IEnumerable<Type> Records => values.Keys;

        public void Add(ISaveRows rows)
        {
            Of(rows.Record);
            foreach (var (owner, field) in rows.Hidden)
                Of(owner).Add(field);
            foreach (var value in rows.Values)
                Visit(value);
        }

        public HashSet<string> Of(Type record) => values.TryGetValue(record, out var named) ? named : values[record] = [];

        protected override Expression VisitMember(MemberExpression node)
        {
            if (node.Expression is { Type: var record } && record.Assembly.GetName().Name!.StartsWith("Zor.", StringComparison.Ordinal))
                Of(record).Add(node.Member.Name);
            return base.VisitMember(node);
        }

        protected override Expression VisitConstant(ConstantExpression node)
        {
            if (node.Value is ISaveRows rows)
                Add(rows);
            return base.VisitConstant(node);
        }
    }
}
