using System.Text.Json.Serialization;

namespace Fenggu.Game;

/// <summary>前世: a life that has ended, with its whole chronicle.</summary>
public sealed class History
{
    public string xing = "", ming = "", zi = "";
    public Sex sex;
    public string guanzhi = "", touxiang = "";
    public int old;
    public float point;
    public string dbfile = "";
    public int junshi, neizheng, moulue, wencai, wuyi;
    [JsonRequired] public List<HistoryLife> lives = [];
    public long time;
}

/// <summary>A line of a past life's chronicle, with the person it speaks of as he was then.</summary>
public sealed class HistoryLife
{
    public int year, month;
    public JiJie jijie;
    public string desc = "";
    public bool isTitle, isBlank;
    public string touxiang = "", xingming = "", guanwei = "";
    public int old;

    public static HistoryLife Of(M_S_Life line) => new()
    {
        year = line.f_year, month = line.f_month, jijie = line.f_jijie,
        desc = line.f_desc, isTitle = line.f_is_title, isBlank = line.f_is_blank,
        touxiang = line.f_touxiang, xingming = line.f_xingming, guanwei = line.f_guanwei, old = line.f_old,
    };
}
