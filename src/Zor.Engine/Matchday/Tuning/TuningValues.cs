using System.Reflection;

namespace ME;

/// <summary>The values that a match is tuned by, by their names; those of balls into space stand last.</summary>
public static class TuningValues
{
    private static readonly FieldInfo[] general = FieldsOf(typeof(cMatchSetup)),
        spaceball = FieldsOf(typeof(cSpaceballConfig));

    public static IEnumerable<(string Name, EditableFloat Value)> Of(cMatchSetup setup) =>
        [.. Read(general, setup), .. Read(spaceball, setup.spaceball)];

    public static EditableFloat? Find(cMatchSetup setup, string name) => Of(setup).FirstOrDefault(tuning => tuning.Name == name).Value;

    private static FieldInfo[] FieldsOf(Type type) =>
        [.. type.GetFields(BindingFlags.Public | BindingFlags.Instance).Where(field => field.FieldType == typeof(EditableFloat))];

    private static IEnumerable<(string, EditableFloat)> Read(FieldInfo[] fields, object owner) =>
        fields.Select(field => (field.Name, (EditableFloat)field.GetValue(owner)!));
}
