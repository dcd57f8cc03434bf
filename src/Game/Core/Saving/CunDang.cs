namespace Fenggu.Game;

/// <summary>存档: what the slot chooser shows of a life, and the name of the file it is saved in.</summary>
public sealed record CunDang
{
    public string uid = "";
    public int slotid = -1;
    public string touxiang = "";
    public string playername = "";
    public string old = "";
    public string year = "";
    public string guanzhi = "";
    public bool isplaying = true;
    public string savepath = "";
}
