using System.Text.Json;
using System.Text.Json.Nodes;

namespace Fenggu.Game;

/// <summary>The values shared by all slots, in one small JSON file. A damaged file gives way to the one before it.</summary>
sealed class KeyStore(DataFolder folder)
{
    public const string FileName = "keys";

    readonly JsonObject values = Parse(() => folder.Read(FileName)) ?? Parse(() => folder.ReadPrevious(FileName)) ?? [];

    public JsonNode? this[DBKey key] => values[key.ToKeyString()];

    public void Store(DBKey key, JsonNode value)
    {
        if (!JsonNode.DeepEquals(this[key], value)) folder.Write(With(key, value));
    }

    /// <summary>Takes the value and leaves the writing to the caller, who has other files to write with it.</summary>
    public DataFile With(DBKey key, JsonNode value)
    {
        values[key.ToKeyString()] = value;
        return new DataFile(FileName, SealedFile.Seal(System.Text.Encoding.UTF8.GetBytes(values.ToJsonString())));
    }

    public static T As<T>(JsonNode? node, T otherwise) => node is JsonValue value && value.TryGetValue(out T? read) ? read : otherwise;

    static JsonObject? Parse(Func<byte[]?> read)
    {
        try
        {
            var strict = new JsonDocumentOptions { AllowDuplicateProperties = false };
            if (read() is not { } file) return null;
            var json = SealedFile.Open(file);
            if (!System.Text.Unicode.Utf8.IsValid(json) || JsonNode.Parse(json, documentOptions: strict) is not JsonObject stored) return null;
            // The other small files of the game are whole too, but have names of letters.
            return stored.All(entry => entry.Key.All(char.IsAsciiDigit)) ? stored : null;
        }
        catch (Exception error) when (error is IOException or JsonException)
        {
            Log.Warning($"The key-value store can't be read: {error.Message}");
            return null;
        }
    }
}
