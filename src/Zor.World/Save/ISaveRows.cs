using System.Linq.Expressions;

namespace Zor.World;

/// <summary>Lists the values in a record's layout, so that a test can find values that it lacks.</summary>
internal interface ISaveRows
{
    Type Record { get; }

    /// <summary>All values that are saved, and those that are left out on purpose.</summary>
    IEnumerable<Expression> Values { get; }

    /// <summary>The private fields that are left out on purpose.</summary>
    IEnumerable<(Type Owner, string Field)> Hidden { get; }

    /// <summary>
    /// Compiles the method that reads such a record. Compiling takes longer than reading many records, so it is done ahead.
    /// </summary>
    void PrepareReading();
}
