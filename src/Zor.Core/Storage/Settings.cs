using System.Globalization;

namespace Zor.Core;

/// <summary>The stored settings: one flat table from key to number or text, kept in settings.json.</summary>
public static class Settings
{
    private static readonly Lock gate = new();
    private static SettingsFile? file;
    private static Dictionary<string, object> values = new();

    /// <summary>Reads the settings of a data folder; until then they live in memory only.</summary>
    public static void Open(string path)
    {
        lock (gate)
        {
            file = new SettingsFile(path);
            values = file.Read();
        }
    }

    /// <summary>Forgets the file and everything read from it.</summary>
    public static void Close()
    {
        lock (gate)
        {
            file = null;
            values = new();
        }
    }

    public static bool HasKey(string key)
    {
        lock (gate)
            return values.ContainsKey(key);
    }

    public static int GetInt(string key, int def = 0) => Get(key) is double number && number == (int)number ? (int)number : def;

    public static float GetFloat(string key, float def = 0f) => Get(key) is double number ? (float)number : def;

    public static string GetString(string key, string def = "") => Get(key) as string ?? def;

    public static void SetInt(string key, int value) => Set(key, (double)value);

    /// <summary>A value that no file can hold (infinity, not a number) is refused.</summary>
    public static void SetFloat(string key, float value)
    {
        if (!float.IsFinite(value))
            throw new ArgumentOutOfRangeException(nameof(value), value, $"The setting {key} must be a finite number.");
        // The number is converted through text, so that 0.1 is stored as 0.1 and not as 0.10000000149.
        Set(key, double.Parse(value.ToString(CultureInfo.InvariantCulture), CultureInfo.InvariantCulture));
    }

    public static void SetString(string key, string value) => Set(key, value);

    public static void DeleteKey(string key)
    {
        lock (gate)
            values.Remove(key);
    }

    /// <summary>Writes the settings to their file.</summary>
    /// <returns>False when the file could not be written; the log says why and the old file still stands.</returns>
    public static bool Save()
    {
        lock (gate)
            return file == null || file.Write(values);
    }

    private static object? Get(string key)
    {
        lock (gate)
            return values.GetValueOrDefault(key);
    }

    private static void Set(string key, object value)
    {
        lock (gate)
            values[key] = value;
    }
}
