using System.Text.Json.Serialization;

namespace Fenggu.Game;

/// <summary>The index of past lives, oldest first.</summary>
public sealed class HistoryList
{
    [JsonRequired] public List<HistoryInfo> list = [];
}

/// <summary>What the list of past lives shows of one, and the file that holds the rest.</summary>
public sealed class HistoryInfo
{
    public string file = "", showname = "", touxiang = "";
    public int old;
    public float point;
    public long time;
    public string dbfile = "";
}
