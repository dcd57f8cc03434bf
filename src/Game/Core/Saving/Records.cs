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

    /// <summary>Writes and reads a record of each kind in memory: the first of a kind takes as long as two frames.</summary>
    public static void GetReady()
    {
        static void TryOut<T>(T record) where T : class => Read<T>(File("", record).Bytes);
        TryOut(new CunDangNew { slotid = [0], isplaying = [true], savepath = [""] });
        TryOut(new HistoryList { list = [new()] });
        TryOut(new History { lives = [new()] });
    }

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
