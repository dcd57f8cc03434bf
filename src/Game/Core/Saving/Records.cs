using System.Text.Json;
using System.Text.Json.Serialization;

namespace Fenggu.Game;

/// <summary>The encoding of the small records of the data folder: the slot list and the past lives.</summary>
[JsonSourceGenerationOptions(IncludeFields = true, RespectNullableAnnotations = true)]
[JsonSerializable(typeof(CunDangNew))]
[JsonSerializable(typeof(HistoryList))]
[JsonSerializable(typeof(History))]
sealed partial class Records : JsonSerializerContext
{
    public static DataFile File<T>(string name, T record) =>
        new(name, SealedFile.Seal(JsonSerializer.SerializeToUtf8Bytes(record, typeof(T), Default)));

    /// <summary>Throws an IOException when the bytes are not such a record.</summary>
    public static T Read<T>(byte[] bytes) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize(SealedFile.Open(bytes), typeof(T), Default) as T
                ?? throw new IOException("The record is empty.");
        }
        catch (JsonException error)
        {
            throw new IOException(error.Message, error);
        }
    }
}
