namespace Fenggu.Game;

/// <summary>The status tab: who a person is and how he serves, beside a glance at his strengths, skills and items.</summary>
public sealed class CharacterStatus : HBox
{
    const string None = "—";
    const int TraitsShowAbove = 8, LikesShowAbove = 11;
    static readonly Color Healthy = Color.Bytes(244, 197, 54), Ill = Color.Bytes(208, 161, 217);

    public CharacterStatus() : base(gap: 48) => Align = Align.Stretch;

    public void Show(M_S_WuJiang person, bool isChild)
    {
        DestroyChildren();
        var facts = isChild ? ChildFacts(person) : new VBox(30) { Origins(person), Career(person), Means(person) };
        Add(facts.Grown(), new CharacterGlance(person, isChild).Sized(width: 660));
    }

    static Section Origins(M_S_WuJiang person)
    {
        var isPlayer = person.IsPlayer();
        var likes = $"<size={Theme.Small}>{person.GetLiWuRare()}或以上</size> {Likes(person)}";
        return new("身世", 8)
        {
            Fields(
                new("性别", person.f_sex), new("年龄", Either(isPlayer || !Option.I.f_is_huanxiang, person.f_old)),
                new("亲密", Either(!isPlayer, Closeness.Shown(person)))),
            new Field("性格", Traits(person)),
            new Field("喜好", Either(!isPlayer, likes)),
        };
    }

    static Section Career(M_S_WuJiang person)
    {
        var serves = person.HoldsGrade();
        var isPlayer = person.IsPlayer();
        return new("仕途", 8)
        {
            Fields(
                new("势力", new NameLink().Show(person.GetShiLi())), new("所属", new NameLink().Show(person.GetSuoShuCity())),
                new("身份", person.f_shenfen), new("职别", person.f_wj_zhiye), new("官阶", Either(serves, person.f_guanjie)),
                new("仕官", Either(serves, $"{person.f_shiguan}年")), new("俸禄", Either(serves, person.f_fenglu)),
                new("忠诚", Either(serves && !isPlayer, Math.Clamp(person.f_zhongcheng, 0, 100))), new("名声", person.f_mingsheng)),
        };
    }

    static Section Means(M_S_WuJiang person)
    {
        var stamina = new StatBar("体力", color: person.f_isshengbing ? Ill : Healthy);
        stamina.Show(person.f_tili, figure: $"{person.f_tili}%");
        return new("近况", 8)
        {
            Fields(
                new("资金", Either(person.IsPlayer(), person.f_gold)), new("贡献", Either(person.IsPlayer(), person.f_gongxian)),
                new("兵力", person.GetBuQus().GetTotalBingLi())),
            new HBox(Theme.Gap) { new Field("士气", person.f_shiqi).Grown(), stamina.Grown(2.08f) },
        };
    }

    static VBox ChildFacts(M_S_WuJiang child) => new(22)
    {
        new Section("身世", 8)
        {
            Fields(new("性别", child.f_sex), new("年龄", child.f_old), new("亲密", Closeness.Shown(child))),
            new Field("性格", Either(child.f_old > TraitsShowAbove, Traits(child))),
            new Field("喜好", Either(child.f_old > LikesShowAbove, Likes(child))),
        },
        new Section("仕途", 8) { Fields([.. "势力 所属 身份 职别 官阶 仕官 俸禄 忠诚 名声".Split(' ').Select(label => new Field(label, None))]) },
    };

    static Grid Fields(params Field[] fields) => new(3, Theme.Gap) { RowGap = 10, Children = { fields } };

    static string Either(bool isShown, object value) => isShown ? $"{value}" : None;

    static string Traits(M_S_WuJiang person) => string.Join(" · ", person.f_xingges);

    static string Likes(M_S_WuJiang person) => string.Join(" · ", person.Likes());
}
