namespace Fenggu.Game;

/// <summary>What an army's generals can do together: the commander counts in full, each deputy with a fifth.</summary>
sealed class Staff(List<M_S_WuJiang> generals)
{
    const float DeputysShare = 0.2f;

    readonly List<CharacterNengLi> abilities = generals.ConvertAll(general => general.GetNengLi());

    public float this[string column]
    {
        get
        {
            var sum = 0f;
            for (var i = 0; i < abilities.Count; i++) sum += abilities[i].Get(column).total * (i == 0 ? 1f : DeputysShare);
            return sum;
        }
    }

    /// <summary>Mounted archers fight as riders and shoot as archers.</summary>
    public float Skill(M_G_BingZhong troops, bool shooting) => this[troops.f_type switch
    {
        BingZhongType.步兵 => "js_bubing",
        BingZhongType.骑兵 => "js_qibing",
        BingZhongType.弓骑兵 when !shooting => "js_qibing",
        _ => "js_gongbing",
    }];

    /// <summary>What a soldier with such arms is worth under this command.</summary>
    public float Worth(float skill, int arms) => this["r_junshi"] * (skill / 100 + 0.5f) * arms / 30;

    /// <summary>The factor by which a siege raises an army's strengths.</summary>
    public float Siegecraft(bool isAttacker) => this[isAttacker ? "js_gongcheng" : "js_shouguan"] / 700 + 1;
}
