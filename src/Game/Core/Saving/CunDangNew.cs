using System.Text.Json.Serialization;

namespace Fenggu.Game;

/// <summary>The slot list as it is stored: one list for each field of <see cref="CunDang"/>.</summary>
public sealed class CunDangNew
{
    public List<string> uid = [];
    public List<int> slotid = [];
    public List<string> touxiang = [];
    public List<string> playername = [];
    public List<string> old = [];
    public List<string> year = [];
    public List<string> guanzhi = [];
    public List<bool> isplaying = [];
    [JsonRequired] public List<string> savepath = [];
}
