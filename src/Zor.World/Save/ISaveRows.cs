using System.Linq.Expressions;

namespace Zor.World;

/// <summary>What the layout of a record says about its values, for those who look whether any is missing.</summary>
internal interface ISaveRows
{
    Type Record { get; }

    /// <summary>The places of all values that are saved, and of those that are forgotten on purpose.</summary>
    IEnumerable<Expression> Values { get; }

    /// <summary>The private fields that are forgotten on purpose.</summary>
    IEnumerable<(Type Owner, string Field)> Hidden { get; }

    /// <summary>Makes the method that reads such a record, which takes longer than reading many of them.</summary>
    void PrepareReading();
}
