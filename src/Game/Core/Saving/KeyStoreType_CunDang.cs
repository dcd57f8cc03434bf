using System.Text.Json.Nodes;

namespace Fenggu.Game;

/// <summary>The spare copy of the slot list in the key-value store: nine values a slot.</summary>
static class KeyStoreType_CunDang
{
    public static JsonArray Write(List<CunDang> slots) => new([.. slots.Select(slot => new JsonArray(
        slot.uid, slot.slotid, slot.touxiang, slot.playername, slot.old, slot.year, slot.guanzhi, slot.isplaying, slot.savepath))]);

    public static List<CunDang> Read(JsonNode? stored) =>
        stored is JsonArray list ? [.. list.OfType<JsonArray>().Where(values => values.Count == 9).Select(ReadSlot)] : [];

    static CunDang ReadSlot(JsonArray values) => new()
    {
        uid = KeyStore.As(values[0], ""),
        slotid = KeyStore.As(values[1], -1),
        touxiang = KeyStore.As(values[2], ""),
        playername = KeyStore.As(values[3], ""),
        old = KeyStore.As(values[4], ""),
        year = KeyStore.As(values[5], ""),
        guanzhi = KeyStore.As(values[6], ""),
        isplaying = KeyStore.As(values[7], true),
        savepath = KeyStore.As(values[8], ""),
    };
}
