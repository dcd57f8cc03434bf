namespace Fenggu.Game;

/// <summary>A kind of commission or encounter. A life has one object of each kind, which works on the row bound last.</summary>
public interface IEvent
{
    /// <summary>Makes a row from the template for the city, unless the world has no place or person for it.</summary>
    void Create(M_G_Event eventg, M_S_City city);

    void Init(M_S_Event eventg);

    void ReceiveMsg(QuestInfo info);

    /// <summary>The player has come to the place and is spoken to.</summary>
    void Prepare();

    /// <summary>He sets to work, unless he is ill or out of days.</summary>
    void Start();

    EventInfo Info();

    void Accept();

    /// <summary>What the inn's waiter says of it.</summary>
    string WeiTuoString();

    /// <summary>Deletes the row with its marker and its notice.</summary>
    void Clear();
}

/// <summary>What the preview of a marker promises; an empty reward and 0 stamina are not shown.</summary>
public sealed record EventInfo(string reward = "", int tili = 0);

/// <summary>A message to the running commission or quest.</summary>
public sealed class QuestInfo(string msg = "")
{
    public string Msg { get; set; } = msg;

    public Dictionary<string, object> Params { get; } = [];

    public void AddParam(string key, object value) => Params.Add(key, value);
}
